// Dungeon 564, ZhiYanGuangMo 04.
#include "framework/scene/Gates.h"

// Shuts Door_1 for BossTrigger with a rise of 2000.
static const SceneScripts scene = {
    "564_FB_ZhiYanGuangMo_04",
    {
        {"Door_Trigger", Gates{.shuts = {{"BossTrigger", "Door_1"}}, .rise = 2000}},
    }};
