// Elite dungeon 174, UndergroundPalace 04.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"174_JYFB_UndergroundPalace_04",
                                   {{"TitleWord_164", TitleCard{1596, 1612}}}};
