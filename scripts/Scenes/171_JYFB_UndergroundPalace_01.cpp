// Elite dungeon 171, UndergroundPalace 01.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"171_JYFB_UndergroundPalace_01",
                                   {{"TitleWord_171", TitleCard{70478, 70503, 70453}}}};
