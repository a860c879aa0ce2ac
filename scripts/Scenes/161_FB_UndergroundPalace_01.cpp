// Dungeon 161, UndergroundPalace 01.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {
    "161_FB_UndergroundPalace_01",
    {{"TitleWord_161", TitleCard{70021, 70057, 70077}}, {"Scene_Script", OpeningDialogue{481}}}};
