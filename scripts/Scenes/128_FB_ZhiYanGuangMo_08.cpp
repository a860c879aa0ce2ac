// Dungeon 128, ZhiYanGuangMo 08.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"128_FB_ZhiYanGuangMo_08",
                                   {{"Scene_Script", OpeningDialogue{.dialogue = 491, .wait = 0.1f}}}};
