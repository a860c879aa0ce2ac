// Elite dungeon 131, ZhiYanGuangMo 01.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Works the gates for four monster triggers through two scripts. Door_Trigger2 repeats the moves
// of MonsterTrigger3 and MonsterTrigger4, such as Door_2 shut and Door_3 opened, so a change to
// these has to be made in both. MonsterTrigger5 only shuts Door_5.
static const SceneScripts scene = {
    "131_JYFB_ZhiYanGuangMo_01",
    {
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger3", "Door_2"},
                                         {"MonsterTrigger4", "Door_4"},
                                         {"MonsterTrigger5", "Door_5"}},
                               .opens = {{"MonsterTrigger1", "Door_2"},
                                         {"MonsterTrigger3", "Door_3"},
                                         {"MonsterTrigger4", "Door_5"}},
                               .showGateEffect = true}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_2"}, {"MonsterTrigger4", "Door_4"}},
                                .opens = {{"MonsterTrigger3", "Door_3"}, {"MonsterTrigger4", "Door_5"}}}},
    }};
