// Dungeon 121, ZhiYanGuangMo 01.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"121_FB_ZhiYanGuangMo_01",
                                   {{"TitleWord_121", TitleCard{70032, 70485, 70435}}}};
