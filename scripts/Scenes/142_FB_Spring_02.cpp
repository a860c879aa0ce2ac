// Dungeon 142, Spring 02.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"142_FB_Spring_02", {{"TitleWord_142", TitleCard{70027, 70483, 70433}}}};
