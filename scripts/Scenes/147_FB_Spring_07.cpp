// Dungeon 147, Spring 07.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"147_FB_Spring_07", {{"TitleWord_147", TitleCard{70412, 70420, 70423}}}};
