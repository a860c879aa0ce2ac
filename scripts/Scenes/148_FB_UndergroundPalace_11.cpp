// Dungeon 148, UndergroundPalace 11.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"148_FB_UndergroundPalace_11",
                                   {{"TitleWord_148", TitleCard{70015, 70051, 1613}}}};
