// Elite dungeon 118, ZhiYanGuangMo 02.
#include "framework/scene/Gates.h"

// Passes the player from gate to gate by monster trigger. MonsterTrigger1 shuts Door_1 and opens
// Door_2, which MonsterTrigger2 shuts in turn as it opens Door_3. MonsterTrigger4 only shuts
// Door_5, and MonsterTrigger5 moves no gate but sets objective 70330 with a delay of 6.
static const SceneScripts scene = {
    "118_JYFB_ZhiYanGuangMo_02",
    {
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_2"},
                                         {"MonsterTrigger3", "Door_4"},
                                         {"MonsterTrigger4", "Door_5"}},
                               .opens = {{"MonsterTrigger1", "Door_2"},
                                         {"MonsterTrigger2", "Door_3"},
                                         {"MonsterTrigger3", "Door_5"}},
                               .showGateEffect = true,
                               .entered = {{"MonsterTrigger1", Objective(70328).After(3)},
                                           {"MonsterTrigger5", Objective(70330).After(6)}},
                               .cleared = {{"MonsterTrigger3", Objective(70329)}}}},
    }};
