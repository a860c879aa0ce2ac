// Elite dungeon 179, UndergroundPalace 09.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"179_JYFB_UndergroundPalace_09",
                                   {{"TitleWord_179", TitleCard{70206, 70218, 70230}}}};
