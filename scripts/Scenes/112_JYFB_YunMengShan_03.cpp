// Elite dungeon 112, YunMengShan 03.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"112_JYFB_YunMengShan_03",
                                   {{"TitleWord_112", TitleCard{70474, 70499, 70449}}}};
