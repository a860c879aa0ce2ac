// Dungeon 542, Volcano 01.
#include "framework/scene/Gates.h"

// Shuts and opens Door_2 with MonsterTrigger1; MonsterTrigger2 shuts Door_3, MonsterTrigger3 opens
// Door_4, and BossTrigger shuts Door_5.
static const SceneScripts scene = {
    "542_FB_Volcano_01",
    {
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_2"},
                                         {"MonsterTrigger2", "Door_3"},
                                         {"BossTrigger", "Door_5"}},
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger3", "Door_4"}}}},
    }};
