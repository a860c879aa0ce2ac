// Elite dungeon 120, ZhiYanGuangMo 04.
#include "framework/scene/Gates.h"

// Drives three gated fights from one script. MonsterTrigger1 and MonsterTrigger3 each shut one
// door and open another, whereas MonsterTrigger5 only shuts Door_4 and sets objective 70340 with a
// delay of 4.
static const SceneScripts scene = {
    "120_JYFB_ZhiYanGuangMo_04",
    {
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger3", "Door_5"},
                                         {"MonsterTrigger5", "Door_4"}},
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger3", "Door_3"}},
                               .entered = {{"MonsterTrigger1", Objective(70338).After(2)},
                                           {"MonsterTrigger5", Objective(70340).After(4)}},
                               .cleared = {{"MonsterTrigger3", Objective(70339)}}}},
    }};
