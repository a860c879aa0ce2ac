// Elite dungeon 458, JiQiaoTang 02.
#include "framework/scene/Gates.h"

// Shuts Door_3 for MonsterTrigger3, with objective 70315 attached to that very shutting, and
// removes JQBY07 and JQBY08 on entry.
static const SceneScripts scene = {
    "458_JYFB_JiQiaoTang_02",
    {
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_3", Objective(70315)}},
                                .rise = 1800,
                                .entered = {{"", RemoveEntities({"JQBY07", "JQBY08"})}}}},
    }};
