// Dungeon 108, YueLongLin 01.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"108_FB_YueLongLin_01",
                                   {{"TitleWord_108", TitleCard{70034, 70066, 70086}}}};
