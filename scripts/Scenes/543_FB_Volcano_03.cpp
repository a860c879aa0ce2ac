// Dungeon 543, Volcano 03.
#include "framework/scene/Gates.h"

// Shuts Door_2 for MonsterTrigger1 and opens it for MonsterTrigger2; MonsterTrigger3 shuts Door_3.
static const SceneScripts scene = {
    "543_FB_Volcano_03",
    {
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger3", "Door_3"}},
                               .opens = {{"MonsterTrigger2", "Door_2"}}}},
    }};
