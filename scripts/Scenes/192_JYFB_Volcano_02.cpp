// Elite dungeon 192, Volcano 02.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"192_JYFB_Volcano_02",
                                   {{"TitleWord_182", TitleCard{70022, 70058, 70078}}}};
