// Dungeon 178, UndergroundPalace 18.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"178_FB_UndergroundPalace_18",
                                   {{"TitleWord_178", TitleCard{70414, 70421, 70430}}}};
