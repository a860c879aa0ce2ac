// Elite dungeon 464, Snowberg 02.
#include "framework/scene/Gates.h"

// Shuts Door_1 for MonsterTriggerB, a trigger named by letter and not by number.
static const SceneScripts scene = {"464_JYFB_Snowberg_02",
                                   {
                                       {"Door_Trigger", Gates{.shuts = {{"MonsterTriggerB", "Door_1"}}}},
                                   }};
