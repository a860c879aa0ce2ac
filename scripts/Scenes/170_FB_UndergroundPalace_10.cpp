// Dungeon 170, UndergroundPalace 10.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"170_FB_UndergroundPalace_10",
                                   {{"TitleWord_170", TitleCard{70459, 70058, 70078}}}};
