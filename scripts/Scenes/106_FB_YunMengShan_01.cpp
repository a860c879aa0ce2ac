// Dungeon 106, YunMengShan 01.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"106_FB_YunMengShan_01",
                                   {{"TitleWord_106", TitleCard{70010, 70046, 1608}}}};
