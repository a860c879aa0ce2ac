// Elite dungeon 151, YunMengShan 04.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"151_JYFB_YunMengShan_04",
                                   {{"TitleWord_151", TitleCard{70480, 70505, 70455}}}};
