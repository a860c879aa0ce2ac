// Dungeon 164, UndergroundPalace 04.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"164_FB_UndergroundPalace_04",
                                   {{"TitleWord_164", TitleCard{70023, 70060, 70080}}}};
