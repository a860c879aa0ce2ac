// Dungeon 185, ChiYanShan 05.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"185_FB_ChiYanShan_05",
                                   {{"TitleWord_185", TitleCard{70462, 70487, 70437}}}};
