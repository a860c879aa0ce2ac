// Dungeon 449, BattleShip 02.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Shows a title card and handles a single door, Door_2, which MonsterTrigger1 shuts and which is
// also counted.
static const SceneScripts scene = {
    "449_FB_BattleShip_02",
    {
        {"TitleWord_449", TitleCard{70288, 70502, 70452}},
        {"Door_Trigger1",
         Gates{.shuts = {{"MonsterTrigger1", "Door_2"}}, .rise = 2000, .counted = {"Door_2"}}},
    }};
