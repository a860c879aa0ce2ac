// Dungeon 107, YunMengShan 01.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"107_FB_YunMengShan_01",
                                   {{"TitleWord_107", TitleCard{70018, 70054, 70074}}}};
