// Dungeon 428, JiQiaoTang 05.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_428 object.
static const SceneScripts scene = {"428_FB_JiQiaoTang_05",
                                   {
                                       {"TitleWord_428", TitleCard{70252, 70044, 1349}},
                                   }};
