// Dungeon 529, TianGong 19.
#include "framework/scene/Gates.h"
#include "framework/scene/Portals.h"

// Moves the player on without doors: clearing MonsterTrigger1 opens P1, entering MonsterTrigger2
// shuts P2, and clearing Door_Trigger2 teleports him.
static const SceneScripts scene = {
    "529_FB_TianGong_19",
    {
        {"Door_Trigger1", Gates{.cleared = {{"MonsterTrigger1", OpenPortal("P1")}}}},
        {"Door_Trigger2", Gates{.entered = {{"MonsterTrigger2", ShutPortal("P2")}},
                                .cleared = {{"", TeleportPlayer({13900, -3230, 7600})}}}},
    }};
