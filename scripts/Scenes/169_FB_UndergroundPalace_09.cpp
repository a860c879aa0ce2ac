// Dungeon 169, UndergroundPalace 09.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {
    "169_FB_UndergroundPalace_09",
    {{"TitleWord_169", TitleCard{70014, 70053, 70073}}, {"Scene_Script", OpeningDialogue{431}}}};
