// Dungeon 164, UndergroundPalace 04: whoever clears an obstacle on the way calls up another wave.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Pairs triggers with the gates of dungeon 164 and lets cleared obstacles fire further triggers. A
// gate opened by one stage is shut by the next: MonsterTrigger1 opens Door_2 and MonsterTrigger3
// shuts it. Obs1 and Obs2 each choose between two triggers whose numbers are four apart, such as
// ObsMonsterDeadTrigger1 or 5, while Obs3 and Obs4 name one each.
static const SceneScripts scene = {
    "164_FB_UndergroundPalace_04",
    {
        {"TitleWord_164", TitleCard{70023, 70060, 70080}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger3", "Door_2"},
                                         {"MonsterTrigger5", "Door_3"}},
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger3", "Door_3"}},
                               .entered = {{"MonsterTrigger5", Objective(70326)}},
                               .cleared = {{"MonsterTrigger1", Objective(70325)}}}},
        {"ObsDeadMonster",
         Gates{.cleared = {{"Obs1", FireOneOf({"ObsMonsterDeadTrigger1", "ObsMonsterDeadTrigger5"})},
                           {"Obs2", FireOneOf({"ObsMonsterDeadTrigger2", "ObsMonsterDeadTrigger6"})},
                           {"Obs3", FireOneOf({"ObsMonsterDeadTrigger3"})},
                           {"Obs4", FireOneOf({"ObsMonsterDeadTrigger4"})}}}},
    }};
