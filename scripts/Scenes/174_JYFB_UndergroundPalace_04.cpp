// Elite dungeon 174, UndergroundPalace 04.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Shows a title card and chains three doors: MonsterTrigger1 shuts Door_1 and opens Door_2,
// MonsterTrigger3 shuts Door_2 and opens Door_3, and MonsterTrigger5 shuts Door_3.
static const SceneScripts scene = {
    "174_JYFB_UndergroundPalace_04",
    {
        {"TitleWord_164", TitleCard{1596, 1612}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger3", "Door_2"},
                                         {"MonsterTrigger5", "Door_3"}},
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger3", "Door_3"}}}},
        {"Door_Trigger3", Gates{.shuts = {{"MonsterTrigger5", "Door_3"}}}},
    }};
