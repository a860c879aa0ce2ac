// Elite dungeon 252, Snowberg 02.
#include "framework/scene/Gates.h"

// Ties three waves to four doors. MonsterTrigger2 shuts Door_2 and opens a different one, Door_3.
static const SceneScripts scene = {
    "252_JYFB_Snowberg_02",
    {
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger2", "Door_2"}, {"MonsterTrigger3", "Door_4"}},
                               .opens = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger2", "Door_3"}}}},
    }};
