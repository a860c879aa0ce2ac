// Elite dungeon 339, JiQiaoTang 09.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Two door triggers share Door_5: MissionTrigger4 shuts it through the first and MissionTrigger7
// through the second, while MonsterTrigger1 opens Door_2 and brings objective 70312.
static const SceneScripts scene = {
    "339_JYFB_JiQiaoTang_09",
    {
        {"TitleWord_339", TitleCard{70201, 70213, 70225}},
        {"Door_Trigger1", Gates{.shuts = {{"MissionTrigger4", "Door_5"}},
                                .opens = {{"MonsterTrigger1", "Door_2", Objective(70312)}}}},
        {"Door_Trigger2", Gates{.shuts = {{"MissionTrigger7", "Door_5"}}}},
    }};
