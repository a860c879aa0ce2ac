// Dungeon 184, ChiYanShan 04.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"184_FB_ChiYanShan_04",
                                   {{"TitleWord_184", TitleCard{70024, 70060, 70080}}}};
