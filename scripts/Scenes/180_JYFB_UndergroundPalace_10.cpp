// Elite dungeon 180, UndergroundPalace 10.
#include "framework/scene/Gates.h"

// Chains three doors: MonsterTrigger1 shuts Door_1 and opens Door_2, MonsterTrigger2 shuts Door_2
// and opens Door_3, and MonsterTrigger3 shuts Door_3.
static const SceneScripts scene = {
    "180_JYFB_UndergroundPalace_10",
    {
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_2"},
                                         {"MonsterTrigger3", "Door_3"}},
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger2", "Door_3"}}}},
    }};
