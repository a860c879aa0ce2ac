// Dungeon 145, Spring 05.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"145_FB_Spring_05", {{"TitleWord_145", TitleCard{70005, 70041, 1343}}}};
