// Dungeon 528, TianGong 18.
#include "framework/scene/Gates.h"
#include "framework/scene/Portals.h"

// Shuts and opens Door_3 with MonsterTrigger1, then hands over to portals: clearing
// MonsterTrigger2 opens P1, and entering MonsterTrigger3 shuts P2.
static const SceneScripts scene = {
    "528_FB_TianGong_18",
    {
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_3"}},
                               .opens = {{"MonsterTrigger1", "Door_3"}},
                               .entered = {{"MonsterTrigger3", ShutPortal("P2")}},
                               .cleared = {{"MonsterTrigger2", OpenPortal("P1")}}}},
    }};
