// Elite dungeon 173, UndergroundPalace 03.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"173_JYFB_UndergroundPalace_03",
                                   {{"TitleWord_163", TitleCard{70013, 70049, 1611}}}};
