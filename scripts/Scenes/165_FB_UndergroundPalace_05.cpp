// Dungeon 165, UndergroundPalace 05.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {
    "165_FB_UndergroundPalace_05",
    {{"TitleWord_165", TitleCard{70026, 70068, 70088}}, {"Scene_Script_165", OpeningDialogue{515}}}};
