// Dungeon 147, Spring 07.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Shows the title card and pairs three triggers with five gates. MonsterTrigger1 and 3 each shut
// one gate and open the next, such as Door_1 and Door_2, while MonsterTrigger5 only shuts Door_5.
static const SceneScripts scene = {
    "147_FB_Spring_07",
    {
        {"TitleWord_147", TitleCard{70412, 70420, 70423}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger3", "Door_3"},
                                         {"MonsterTrigger5", "Door_5"}},
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger3", "Door_4"}},
                               .showGateEffect = true}},
    }};
