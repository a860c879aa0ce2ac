// Dungeon 544, Volcano 04.
#include "framework/scene/Gates.h"

// Shuts Door_3 for MonsterTrigger3 and teleports the player after the clear.
static const SceneScripts scene = {
    "544_FB_Volcano_04",
    {
        {"Door_Trigger2",
         Gates{.shuts = {{"MonsterTrigger3", "Door_3"}}, .cleared = {{"", TeleportPlayer({650, -700, 0})}}}},
    }};
