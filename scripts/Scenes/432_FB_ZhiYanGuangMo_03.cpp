// Dungeon 432, ZhiYanGuangMo 03.
#include "framework/scene/Openings.h"

// Opens the scene with dialogue 5610 on the main layer and a title card on TitleWord_432.
static const SceneScripts scene = {"432_FB_ZhiYanGuangMo_03",
                                   {
                                       {"432_MainLayer", OpeningDialogue{5610}},
                                       {"TitleWord_432", TitleCard{70264, 70063, 70083}},
                                   }};
