// Dungeon 130, ZhiYanGuangMo 10.
#include "framework/scene/Openings.h"

// Shows a title card and opens with dialogue 411.
static const SceneScripts scene = {
    "130_FB_ZhiYanGuangMo_10",
    {{"TitleWord_130", TitleCard{70008, 70484, 70434}}, {"Scene_Script", OpeningDialogue{411}}}};
