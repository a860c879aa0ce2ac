// Dungeon 188, ChiYanShan 08.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {
    "188_FB_ChiYanShan_08",
    {{"TitleWord_188", TitleCard{70466, 70491, 70441}}, {"Scene_Script_188", OpeningDialogue{5140}}}};
