// Dungeon 177, UndergroundPalace 17.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"177_FB_UndergroundPalace_17",
                                   {{"Scene_Script_177", OpeningDialogue{542}}}};
