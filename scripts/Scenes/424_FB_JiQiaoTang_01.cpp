// Dungeon 424, JiQiaoTang 01.
#include "framework/scene/Openings.h"

// Opens the scene with dialogue 5400 on the main layer and a title card on TitleWord_424.
static const SceneScripts scene = {"424_FB_JiQiaoTang_01",
                                   {
                                       {"424_MainLayer", OpeningDialogue{5400}},
                                       {"TitleWord_424", TitleCard{70244, 70486, 70436}},
                                   }};
