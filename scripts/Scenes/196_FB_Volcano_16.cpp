// Dungeon 196, Volcano 16.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"196_FB_Volcano_16", {{"TitleWord_196", TitleCard{70004, 70040, 1341}}}};
