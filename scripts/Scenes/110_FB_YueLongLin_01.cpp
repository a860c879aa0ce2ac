// Dungeon 110, YueLongLin 01.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {
    "110_FB_YueLongLin_01",
    {{"TitleWord_110", TitleCard{70469, 70494, 70444}}, {"Scene_Script_110", OpeningDialogue{5171}}}};
