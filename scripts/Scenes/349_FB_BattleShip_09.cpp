// Dungeon 349, BattleShip 09.
#include "framework/scene/Gates.h"

// Has MonsterTrigger2 shut Door_3, with a cleared rule that teleports the player.
static const SceneScripts scene = {
    "349_FB_BattleShip_09",
    {
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger2", "Door_3"}},
                                .cleared = {{"", TeleportPlayer({-200, -700, 350})}}}},
    }};
