// Dungeon 525, TianGong 15.
#include "framework/scene/Gates.h"

// Shuts and opens Door_1 with MonsterTrigger1, while Door_3 is just shut, for MonsterTrigger4.
static const SceneScripts scene = {
    "525_FB_TianGong_15",
    {
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger4", "Door_3"}},
                                .opens = {{"MonsterTrigger1", "Door_1"}}}},
    }};
