// Dungeon 571, TianGong 31.
#include "framework/scene/Gates.h"

// One rise of 1500 is given for both shuts and one fall of -1500 for the opening: equal distances,
// opposite signs.
static const SceneScripts scene = {
    "571_FB_TianGong_31",
    {
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}, {"BossTrigger", "Door_3"}},
                                .rise = 1500,
                                .opens = {{"MonsterTrigger2", "Door_2"}},
                                .fall = -1500}},
    }};
