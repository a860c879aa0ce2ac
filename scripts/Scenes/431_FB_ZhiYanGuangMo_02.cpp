// Dungeon 431, ZhiYanGuangMo 02.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Shows a title card and shuts doors whose numbers differ from their triggers': MonsterTrigger3
// takes Door_5, MonsterTrigger4 takes Door_4.
static const SceneScripts scene = {
    "431_FB_ZhiYanGuangMo_02",
    {
        {"TitleWord_431", TitleCard{70258, 70056, 70076}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_5"}, {"MonsterTrigger4", "Door_4"}},
                                .counted = {"Door_3", 1}}},
    }};
