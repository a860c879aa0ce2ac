// Dungeon 426, JiQiaoTang 03.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_426 object.
static const SceneScripts scene = {"426_FB_JiQiaoTang_03",
                                   {
                                       {"TitleWord_426", TitleCard{70246, 70043, 1347}},
                                   }};
