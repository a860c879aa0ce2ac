// Elite dungeon 155, Spring 05.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"155_JYFB_Spring_05", {{"TitleWord_155", TitleCard{70198, 70210, 70222}}}};
