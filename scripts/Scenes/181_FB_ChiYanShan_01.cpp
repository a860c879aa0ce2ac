// Dungeon 181, ChiYanShan 01.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {
    "181_FB_ChiYanShan_01",
    {{"TitleWord_181", TitleCard{70458, 70069, 70089}}, {"Scene_Script_181", OpeningDialogue{5060}}}};
