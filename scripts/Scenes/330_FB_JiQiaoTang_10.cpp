// Dungeon 330, JiQiaoTang 10.
#include "framework/scene/Openings.h"

// Shows the title card and does nothing else of its own.
static const SceneScripts scene = {"330_FB_JiQiaoTang_10",
                                   {
                                       {"TitleWord_330", TitleCard{70030, 70062, 70082}},
                                   }};
