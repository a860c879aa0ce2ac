// Elite dungeon 115, YunMengShan 01.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Ties gates, objectives and a boss warning to the monster triggers, after a title card. Several
// scripts set the same objective: 70130 comes with MonsterTrigger1 in two of them, 70131 with
// MonsterTrigger2 or MonsterTrigger3, and 70132 with MonsterTrigger4 or MonsterTrigger7, so the
// ids have to be kept in step. A trigger may appear twice in one list, as MonsterTrigger7 does for
// its warning and its objective.
static const SceneScripts scene = {
    "115_JYFB_YunMengShan_01",
    {
        {"TitleWord_105", TitleCard{1200, 1319}},
        {"Door_Trigger",
         Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                         {"MonsterTrigger2", "Door_1"},
                         {"MonsterTrigger4", "Door_3"}},
               .opens = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger2", "Door_2"}},
               .entered = {{"MonsterTrigger1", Objective(70130)},
                           {"MonsterTrigger2", Objective(70131)},
                           {"MonsterTrigger4", Objective(70132).After(9)}},
               .cleared = {{"MonsterTrigger4", Objective(-1)}, {"", ShowEffects({"Guide_2"})}}}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}},
                                .counted = {"Door_1", 2},
                                .entered = {{"MonsterTrigger1", Objective(70130)}}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_2"}},
                                .counted = {"Door_3", 3},
                                .entered = {{"MonsterTrigger3", Objective(70131)}}}},
        {"Door_Trigger3",
         Gates{.shuts = {{"MonsterTrigger6", "Door_4"}},
               .entered = {{"MonsterTrigger7", WarnOfBoss()}, {"MonsterTrigger7", Objective(70132)}}}},
    }};
