// Dungeon 548, Volcano 08.
#include "framework/scene/Gates.h"

// Opens Door_1 for MonsterTrigger1; MonsterTrigger2 shuts Door_2 and opens Door_3, and BossTrigger
// shuts Door_4.
static const SceneScripts scene = {
    "548_FB_Volcano_08",
    {
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger2", "Door_2"}, {"BossTrigger", "Door_4"}},
                                .opens = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger2", "Door_3"}}}},
    }};
