// Dungeon 429, JiQiaoTang 06.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_429 object.
static const SceneScripts scene = {"429_FB_JiQiaoTang_06",
                                   {
                                       {"TitleWord_429", TitleCard{70253, 70062, 70082}},
                                   }};
