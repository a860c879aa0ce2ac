// Elite dungeon 114, YunMengShan 02.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"114_JYFB_YunMengShan_02",
                                   {{"TitleWord_114", TitleCard{70473, 70498, 70448}}}};
