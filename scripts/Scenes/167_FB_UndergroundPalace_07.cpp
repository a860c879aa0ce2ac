// Dungeon 167, UndergroundPalace 07.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"167_FB_UndergroundPalace_07",
                                   {{"TitleWord_167", TitleCard{70030, 70064, 70084}}}};
