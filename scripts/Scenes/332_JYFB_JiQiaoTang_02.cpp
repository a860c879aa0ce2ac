// Elite dungeon 332, JiQiaoTang 02.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Shuts doors for the waves behind a title card. Door_2 has a count of 2, as many as the waves
// listed beside it.
static const SceneScripts scene = {
    "332_JYFB_JiQiaoTang_02",
    {
        {"TitleWord_332", TitleCard{70476, 70501, 70451}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger3", "Door_3"}},
                                .counted = {"Door_2", 2}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_3"}}, .rise = 1100}},
    }};
