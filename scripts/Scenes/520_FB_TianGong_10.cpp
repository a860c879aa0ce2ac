// Dungeon 520, TianGong 10.
#include "framework/scene/Gates.h"
#include "framework/scene/Portals.h"

// Joins two groups of doors by portals: clearing MonsterTrigger2 opens P1, and entering
// MonsterTrigger3 shuts P2. MonsterTrigger3 also shuts Door_5 and opens Door_6, and BossTrigger
// shuts Door_7.
static const SceneScripts scene = {
    "520_FB_TianGong_10",
    {
        {"Door_Trigger1",
         Gates{.counted = {"Door_3", 2}, .cleared = {{"MonsterTrigger2", OpenPortal("P1")}}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_5"}, {"BossTrigger", "Door_7"}},
                                .rise = 1500,
                                .opens = {{"MonsterTrigger3", "Door_6"}},
                                .fall = -1500,
                                .entered = {{"MonsterTrigger3", ShutPortal("P2")}}}},
    }};
