// Elite dungeon 157, UndergroundPalace 06.
#include "framework/scene/Gates.h"

// Pairs triggers with gates in two scripts. Door_2 is opened by MonsterTrigger1 and shut by
// MonsterTrigger2, while Door_3 is opened by MonsterTrigger2 and also counted, to 2, in the second
// script.
static const SceneScripts scene = {
    "157_JYFB_UndergroundPalace_06",
    {
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_2"},
                                         {"MonsterTrigger3", "Door_4"}},
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger2", "Door_3"}}}},
        {"Door_Open_trigger", Gates{.shuts = {{"MonsterTrigger6", "Door_6"}}, .counted = {"Door_3", 2}}},
    }};
