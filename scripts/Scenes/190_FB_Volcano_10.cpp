// Dungeon 190, Volcano 10.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {
    "190_FB_Volcano_10",
    {{"TitleWord_190", TitleCard{70461, 70070, 70090}}, {"190_MainLayer", OpeningDialogue{5092}}}};
