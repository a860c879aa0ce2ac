// Dungeon 163, UndergroundPalace 03.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"163_FB_UndergroundPalace_03",
                                   {{"TitleWord_163", TitleCard{70029, 70049, 1611}}}};
