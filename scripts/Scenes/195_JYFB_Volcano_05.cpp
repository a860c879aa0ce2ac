// Elite dungeon 195, Volcano 05.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"195_JYFB_Volcano_05",
                                   {{"TitleWord_185", TitleCard{70025, 70061, 70081}}}};
