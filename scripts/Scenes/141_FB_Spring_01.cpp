// Dungeon 141, Spring 01.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"141_FB_Spring_01", {{"TitleWord_141", TitleCard{70019, 70055, 70075}}}};
