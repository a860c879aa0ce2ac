// Elite dungeon 138, ZhiYanGuangMo 03.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Shows a title card and works the gates of two fights. MonsterTrigger3 shuts Door_4 under
// Door_Trigger but Door_2 under Door_Trigger2; both scripts have Door_3 as the gate to open.
static const SceneScripts scene = {
    "138_JYFB_ZhiYanGuangMo_03",
    {
        {"TitleWord_138", TitleCard{70204, 70216, 70228}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger3", "Door_4"}},
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger3", "Door_3"}},
                               .showGateEffect = true}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_2"}}, .counted = {"Door_3", 2}}},
    }};
