// Dungeon 111, YueLongLin 04.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"111_FB_YueLongLin_04",
                                   {{"TitleWord_111", TitleCard{70470, 70495, 70445}}}};
