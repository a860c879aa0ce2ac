// Dungeon 127, ZhiYanGuangMo 07.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {
    "127_FB_ZhiYanGuangMo_07",
    {{"TitleWord_127", TitleCard{70033, 70067, 70087}}, {"Scene_Script", OpeningDialogue{571}}}};
