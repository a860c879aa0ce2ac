// Dungeon 189, ChiYanShan 09.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"189_FB_ChiYanShan_09",
                                   {{"TitleWord_189", TitleCard{70481, 70506, 70456}}}};
