// Elite dungeon 354, JiQiaoTang 07.
#include "framework/scene/Gates.h"

// MonsterTrigger1 shuts Door_1 and opens Door_2, and the entered rule removes the entities JQBY03
// and JQBY06.
static const SceneScripts scene = {
    "354_JYFB_JiQiaoTang_07",
    {
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}},
                                .opens = {{"MonsterTrigger1", "Door_2"}},
                                .entered = {{"", RemoveEntities({"JQBY03", "JQBY06"})}}}},
    }};
