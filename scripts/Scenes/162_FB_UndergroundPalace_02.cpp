// Dungeon 162, UndergroundPalace 02.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"162_FB_UndergroundPalace_02",
                                   {{"TitleWord_162", TitleCard{70022, 70050, 1612}}}};
