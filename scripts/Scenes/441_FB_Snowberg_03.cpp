// Dungeon 441, Snowberg 03.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Shows a title card and works three doors. Door_1 shuts and opens with MonsterTrigger1, while
// Door_3 is opened by MonsterTrigger2 and shut by BossTrigger.
static const SceneScripts scene = {
    "441_FB_Snowberg_03",
    {
        {"TitleWord_441", TitleCard{70276, 70490, 70440}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                          {"MonsterTrigger2", "Door_2"},
                                          {"BossTrigger", "Door_3"}},
                                .opens = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger2", "Door_3"}}}},
    }};
