// Elite dungeon 179, UndergroundPalace 09.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Ties five doors to five monster triggers, with the gate effect on. Four of the triggers open a
// door each; MonsterTrigger3 shuts Door_7 and carries objective 70321 with it. Objective 70320
// goes with MonsterTrigger1 being cleared.
static const SceneScripts scene = {
    "179_JYFB_UndergroundPalace_09",
    {
        {"TitleWord_179", TitleCard{70206, 70218, 70230}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger3", "Door_7", Objective(70321)}},
                               .opens = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_2"},
                                         {"MonsterTrigger4", "Door_5"},
                                         {"MonsterTrigger5", "Door_6"}},
                               .showGateEffect = true,
                               .cleared = {{"MonsterTrigger1", Objective(70320)}}}},
    }};
