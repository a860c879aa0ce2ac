// Dungeon 125, ZhiYanGuangMo 05.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"125_FB_ZhiYanGuangMo_05",
                                   {{"TitleWord_125", TitleCard{70035, 70067, 70087}}}};
