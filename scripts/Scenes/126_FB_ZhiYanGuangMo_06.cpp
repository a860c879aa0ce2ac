// Dungeon 126, ZhiYanGuangMo 06.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"126_FB_ZhiYanGuangMo_06",
                                   {{"TitleWord_126", TitleCard{70031, 70063, 70083}}}};
