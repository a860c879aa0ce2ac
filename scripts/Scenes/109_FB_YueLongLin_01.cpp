// Dungeon 109, YueLongLin 01.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"109_FB_YueLongLin_01",
                                   {{"TitleWord_109", TitleCard{70035, 70065, 70085}}}};
