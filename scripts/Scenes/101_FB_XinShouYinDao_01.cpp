// Dungeon 101, XinShouYinDao 01.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"101_FB_XinShouYinDao_01",
                                   {{"TitleWord_101", TitleCard{70000, 70036, 1615}}}};
