// Elite dungeon 153, Spring 03.
#include "framework/scene/Gates.h"

// Pairs triggers with gates and objectives in one script. MonsterTrigger1 and 2 both shut Door_1,
// but only the first opens it. MonsterTrigger4 moves no gate and just brings objective 70132,
// after a delay of 7.
static const SceneScripts scene = {
    "153_JYFB_Spring_03",
    {
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_1"},
                                         {"MonsterTrigger3", "Door_3"}},
                               .opens = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger2", "Door_2"}},
                               .entered = {{"MonsterTrigger1", Objective(70130)},
                                           {"MonsterTrigger2", Objective(70131)},
                                           {"MonsterTrigger4", Objective(70132).After(7)}}}},
    }};
