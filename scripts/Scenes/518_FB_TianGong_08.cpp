// Dungeon 518, TianGong 08.
#include "framework/scene/Gates.h"
#include "framework/scene/Portals.h"

// Opens portal P1 when MonsterTrigger2 is cleared and shuts portal P2 when the player enters
// MonsterTrigger3.
static const SceneScripts scene = {
    "518_FB_TianGong_08",
    {
        {"Door_Trigger1", Gates{.entered = {{"MonsterTrigger3", ShutPortal("P2")}},
                                .cleared = {{"MonsterTrigger2", OpenPortal("P1")}}}},
    }};
