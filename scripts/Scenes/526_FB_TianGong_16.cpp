// Dungeon 526, TianGong 16.
#include "framework/scene/Gates.h"

// Shuts Door_1 for MonsterTrigger1 and counts to 2 for it; BossTrigger shuts Door_2 under a second
// script.
static const SceneScripts scene = {
    "526_FB_TianGong_16",
    {
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}}, .counted = {"Door_1", 2}}},
        {"Door_Trigger2", Gates{.shuts = {{"BossTrigger", "Door_2"}}, .rise = 10000}},
    }};
