// Dungeon 176, UndergroundPalace 16.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"176_FB_UndergroundPalace_16",
                                   {{"TitleWord_176", TitleCard{70460, 70071, 70091}}}};
