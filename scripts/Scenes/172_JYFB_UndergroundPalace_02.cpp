// Elite dungeon 172, UndergroundPalace 02.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"172_JYFB_UndergroundPalace_02",
                                   {{"TitleWord_172", TitleCard{70202, 70214, 70226}}}};
