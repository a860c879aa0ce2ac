// Dungeon 117, YunMengShan 05.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"117_FB_YunMengShan_05",
                                   {{"TitleWord_117", TitleCard{70199, 70211, 70223}}}};
