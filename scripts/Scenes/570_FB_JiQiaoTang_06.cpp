// Dungeon 570, JiQiaoTang 06.
#include "framework/scene/Gates.h"

// The one gate shuts Door_1 for BossTrigger and lists no door to open.
static const SceneScripts scene = {"570_FB_JiQiaoTang_06",
                                   {
                                       {"Door_Trigger", Gates{.shuts = {{"BossTrigger", "Door_1"}}}},
                                   }};
