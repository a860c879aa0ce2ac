// Elite dungeon 171, UndergroundPalace 01.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Spreads the control of its doors over six Gates, several of which name the same door. Door_3 is
// opened by MonsterTrigger4 in Door_Trigger and is counted, with 2, in both Door_Trigger2 and
// Door_Trigger8, so changing one door means reading all six. Objectives are tied to
// MonsterTrigger2 being cleared and to MonsterTrigger5 being entered and cleared.
static const SceneScripts scene = {
    "171_JYFB_UndergroundPalace_01",
    {
        {"TitleWord_171", TitleCard{70478, 70503, 70453}},
        {"Door_Trigger",
         Gates{.shuts = {{"MonsterTrigger3", "Door_1"},
                         {"MonsterTrigger4", "Door_6"},
                         {"MonsterTrigger5", "Door_4"}},
               .opens = {{"MonsterTrigger2", "Door_1"},
                         {"MonsterTrigger3", "Door_6"},
                         {"MonsterTrigger4", "Door_3"}},
               .entered = {{"MonsterTrigger5", Objective(70319)}},
               .cleared = {{"MonsterTrigger2", Objective(70317)}, {"MonsterTrigger5", Objective(-1)}}}},
        {"Door_Trigger1", Gates{.counted = {"Door_6", 2}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger2", "Door_6"}}, .counted = {"Door_3", 2}}},
        {"Door_Trigger4", Gates{.shuts = {{"MonsterTrigger4", "Door_4"}}}},
        {"Door_Trigger8", Gates{.counted = {"Door_3", 2}}},
        {"Door_Trigger9", Gates{.counted = {"Door_4", 2}}},
    }};
