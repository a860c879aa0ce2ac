// Dungeon 511, TianGong 01.
#include "framework/scene/Gates.h"

// Shuts Door_2 for MonsterTrigger3 and handles Door_1 by a count of 2; rise and fall are equal and
// opposite, so change them together.
static const SceneScripts scene = {"511_FB_TianGong_01",
                                   {
                                       {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger3", "Door_2"}},
                                                               .rise = 1500,
                                                               .fall = -1500,
                                                               .counted = {"Door_1", 2}}},
                                   }};
