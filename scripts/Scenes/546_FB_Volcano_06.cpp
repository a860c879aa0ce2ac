// Dungeon 546, Volcano 06.
#include "framework/scene/Gates.h"

// Shuts Door_1 for MonsterTrigger1, opens Door_2 for MonsterTrigger2 and shuts Door_3 for
// MonsterTrigger3.
static const SceneScripts scene = {
    "546_FB_Volcano_06",
    {
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger3", "Door_3"}},
                               .opens = {{"MonsterTrigger2", "Door_2"}}}},
    }};
