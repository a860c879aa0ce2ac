// Dungeon 123, ZhiYanGuangMo 03.
#include "framework/scene/Openings.h"

// Shows a title card and attaches nothing else to the scene.
static const SceneScripts scene = {"123_FB_ZhiYanGuangMo_03",
                                   {{"TitleWord_123", TitleCard{70024, 70052, 70072}}}};
