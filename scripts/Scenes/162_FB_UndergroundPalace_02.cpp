// Dungeon 162, UndergroundPalace 02: whoever clears an obstacle on the way calls up another wave.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Pairs triggers with the gates of dungeon 162 and lets cleared obstacles fire further triggers.
// Obs1 to Obs3 each choose between two triggers whose numbers are three apart, such as
// ObsMonsterDeadTrigger2 or 5 for Obs2; Obs4 and Obs5 name one each, so nothing is left to choose.
// Door_4 is shut by MonsterTrigger4 but opened by MonsterTrigger8. Objective 70321 belongs to the
// move that shuts Door_7, while 70320 waits until MonsterTrigger1 is cleared.
static const SceneScripts scene = {
    "162_FB_UndergroundPalace_02",
    {
        {"TitleWord_162", TitleCard{70022, 70050, 1612}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_8"},
                                         {"MonsterTrigger2", "Door_1"},
                                         {"MonsterTrigger3", "Door_3"},
                                         {"MonsterTrigger4", "Door_4"},
                                         {"MonsterTrigger6", "Door_7", Objective(70321)}},
                               .opens = {{"MonsterTrigger1", "Door_8"},
                                         {"MonsterTrigger2", "Door_2"},
                                         {"MonsterTrigger4", "Door_5"},
                                         {"MonsterTrigger5", "Door_6"},
                                         {"MonsterTrigger8", "Door_4"}},
                               .showGateEffect = true,
                               .cleared = {{"MonsterTrigger1", Objective(70320)}}}},
        {"ObsDeadMonster",
         Gates{.cleared = {{"Obs1", FireOneOf({"ObsMonsterDeadTrigger1", "ObsMonsterDeadTrigger4"})},
                           {"Obs2", FireOneOf({"ObsMonsterDeadTrigger2", "ObsMonsterDeadTrigger5"})},
                           {"Obs3", FireOneOf({"ObsMonsterDeadTrigger3", "ObsMonsterDeadTrigger6"})},
                           {"Obs4", FireOneOf({"ObsMonsterDeadTrigger7"})},
                           {"Obs5", FireOneOf({"ObsMonsterDeadTrigger8"})}}}},
    }};
