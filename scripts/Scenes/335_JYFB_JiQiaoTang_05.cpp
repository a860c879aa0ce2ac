// Elite dungeon 335, JiQiaoTang 05.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Pairs a title card with one door trigger: MonsterTrigger1 shuts Door_1 and brings objective
// 70316 after a delay of 9, and clearing it sets objective -1.
static const SceneScripts scene = {
    "335_JYFB_JiQiaoTang_05",
    {
        {"TitleWord_325", TitleCard{1352, 1608}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1", Objective(70316).After(9)}},
                                .cleared = {{"MonsterTrigger1", Objective(-1)}}}},
    }};
