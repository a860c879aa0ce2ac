// Dungeon 434, ZhiYanGuangMo 05.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_434 object.
static const SceneScripts scene = {"434_FB_ZhiYanGuangMo_05",
                                   {
                                       {"TitleWord_434", TitleCard{70266, 70067, 70087}},
                                   }};
