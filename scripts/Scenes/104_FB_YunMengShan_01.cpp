// Dungeon 104, YunMengShan 01.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"104_FB_YunMengShan_01",
                                   {{"TitleWord_104", TitleCard{70003, 70039, 1340}}}};
