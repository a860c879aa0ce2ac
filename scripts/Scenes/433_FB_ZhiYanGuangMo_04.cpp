// Dungeon 433, ZhiYanGuangMo 04.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_433 object.
static const SceneScripts scene = {"433_FB_ZhiYanGuangMo_04",
                                   {
                                       {"TitleWord_433", TitleCard{70265, 70485, 70435}},
                                   }};
