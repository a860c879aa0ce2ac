// Dungeon 527, TianGong 17.
#include "framework/scene/Gates.h"

// Shuts and opens Door_2 with MonsterTrigger1, but has MonsterTrigger2 shut Door_3 and open
// Door_4. Door_Trigger2 shuts Door_5 and Door_6 together.
static const SceneScripts scene = {
    "527_FB_TianGong_17",
    {
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger2", "Door_3"}},
                                .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger2", "Door_4"}}}},
        {"Door_Trigger2", Gates{.shuts = {{"", "Door_5"}, {"", "Door_6"}}}},
    }};
