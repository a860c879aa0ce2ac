// Elite dungeon 115, YunMengShan 01.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"115_JYFB_YunMengShan_01", {{"TitleWord_105", TitleCard{1200, 1319}}}};
