// Elite dungeon 251, Snowberg 01.
#include "framework/scene/Gates.h"

// Ties waves to doors and sets the objectives: 70320 once MonsterTrigger1 is cleared, 70321 with
// the shutting of Door_3. Door_2 is shut by MonsterTriggerB but opened by MonsterTrigger2.
static const SceneScripts scene = {
    "251_JYFB_Snowberg_01",
    {
        {"Door_Trigger",
         Gates{.shuts = {{"MonsterTrigger3", "Door_3", Objective(70321)}, {"MonsterTriggerB", "Door_2"}},
               .opens = {{"MonsterTrigger1", "Door_1"},
                         {"MonsterTrigger2", "Door_2"},
                         {"MonsterTrigger4", "Door_5"},
                         {"MonsterTrigger5", "Door_6"}},
               .showGateEffect = true,
               .cleared = {{"MonsterTrigger1", Objective(70320)}}}},
    }};
