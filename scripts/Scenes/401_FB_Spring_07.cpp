// Dungeon 401, Spring 07.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Opens with dialogue 5430 and spreads the doors over two entities. MonsterTrigger1 opens Door_1
// through Door_Trigger but shuts it through Door_Trigger1, so both tables must be read together.
// Door_4 has two shutting rules, from MonsterTrigger4 and MonsterTrigger3.
static const SceneScripts scene = {
    "401_FB_Spring_07",
    {
        {"401_MainLayer", OpeningDialogue{5430}},
        {"TitleWord_401", TitleCard{70247, 70038, 1339}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger2", "Door_2"}, {"MonsterTrigger4", "Door_4"}},
                               .opens = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger3", "Door_3"}},
                               .cleared = {{"MonsterTrigger1", RestartEffects({"A2", "A3"})},
                                           {"MonsterTrigger3", RestartEffects({"A4"})}}}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger3", "Door_4"}},
                                .counted = {"Door_2"},
                                .entered = {{"MonsterTrigger1", Objective(70334).After(2)}}}},
    }};
