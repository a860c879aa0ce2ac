// Dungeon 186, Volcano 06.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"186_FB_Volcano_06", {{"TitleWord_186", TitleCard{70012, 70048, 1610}}}};
