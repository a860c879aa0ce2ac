// Dungeon 168, UndergroundPalace 08.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"168_FB_UndergroundPalace_08",
                                   {{"TitleWord_168", TitleCard{70011, 70047, 1609}}}};
