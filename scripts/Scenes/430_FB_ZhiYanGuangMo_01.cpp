// Dungeon 430, ZhiYanGuangMo 01.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_430 object.
static const SceneScripts scene = {"430_FB_ZhiYanGuangMo_01",
                                   {
                                       {"TitleWord_430", TitleCard{70257, 70052, 70072}},
                                   }};
