// Dungeon 427, JiQiaoTang 04.
#include "framework/scene/Openings.h"

// Opens the scene with dialogue 5450 on the main layer and a title card on TitleWord_427.
static const SceneScripts scene = {"427_FB_JiQiaoTang_04",
                                   {
                                       {"427_MainLayer", OpeningDialogue{5450}},
                                       {"TitleWord_427", TitleCard{70249, 70045, 1351}},
                                   }};
