// Elite dungeon 457, JiQiaoTang 01.
#include "framework/scene/Gates.h"

// Shuts and opens the same door, Door_5, with MonsterTrigger5, and removes the entities JQBY09 and
// JQBY10 on entry.
static const SceneScripts scene = {
    "457_JYFB_JiQiaoTang_01",
    {
        {"Door_Trigger3", Gates{.shuts = {{"MonsterTrigger5", "Door_5"}},
                                .rise = 1000,
                                .opens = {{"MonsterTrigger5", "Door_5"}},
                                .entered = {{"", RemoveEntities({"JQBY09", "JQBY10"})}}}},
    }};
