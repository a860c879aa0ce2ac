// Dungeon 122, ZhiYanGuangMo 02.
#include "framework/scene/Openings.h"

// Shows a title card; the scene has no other script.
static const SceneScripts scene = {"122_FB_ZhiYanGuangMo_02",
                                   {{"TitleWord_122", TitleCard{70022, 70484, 70434}}}};
