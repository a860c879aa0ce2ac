// Dungeon 105, YunMengShan 01.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"105_FB_YunMengShan_01",
                                   {{"TitleWord_105", TitleCard{70001, 70037, 1319}}}};
