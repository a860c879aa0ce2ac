// Dungeon 561, ZhiYanGuangMo 01.
#include "framework/scene/Gates.h"

// Works the doors in two groups with the same rise and fall, 2000 and -2000. The first handles
// Door_2 by a count of 2; in the second, MonsterTrigger3 shuts Door_3 and opens Door_4.
static const SceneScripts scene = {
    "561_FB_ZhiYanGuangMo_01",
    {
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}},
                                .rise = 2000,
                                .fall = -2000,
                                .counted = {"Door_2", 2}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_3"}, {"BossTrigger", "Door_5"}},
                                .rise = 2000,
                                .opens = {{"MonsterTrigger3", "Door_4"}},
                                .fall = -2000}},
    }};
