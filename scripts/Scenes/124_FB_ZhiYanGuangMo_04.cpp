// Dungeon 124, ZhiYanGuangMo 04.
#include "framework/scene/Openings.h"

// Shows a title card, the one script of this scene.
static const SceneScripts scene = {"124_FB_ZhiYanGuangMo_04",
                                   {{"TitleWord_124", TitleCard{70025, 70056, 70076}}}};
