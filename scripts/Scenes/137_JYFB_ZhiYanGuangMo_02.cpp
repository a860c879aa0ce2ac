// Elite dungeon 137, ZhiYanGuangMo 02.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Leads through two gates: MonsterTrigger1 opens Door_1, MonsterTrigger3 shuts it and opens
// Door_2, and MonsterTrigger5 shuts that. Door_Trigger1 has only a counted gate and no moves by
// trigger.
static const SceneScripts scene = {
    "137_JYFB_ZhiYanGuangMo_02",
    {
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger3", "Door_1"}, {"MonsterTrigger5", "Door_2"}},
                               .opens = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger3", "Door_2"}}}},
        {"Door_Trigger1", Gates{.counted = {"Door_1", 2}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_1"}}, .counted = {"Door_2", 2}}},
        {"Door_Trigger3", Gates{.shuts = {{"MonsterTrigger5", "Door_2"}}}},
    }};
