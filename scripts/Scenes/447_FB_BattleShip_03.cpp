// Dungeon 447, BattleShip 03.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Shows a title card and runs the doors under two triggers. Door_2 is both shut by MonsterTrigger1
// and counted. Both scripts keep rise and fall equal and opposite, 1000 and -1000, so change the
// two together.
static const SceneScripts scene = {
    "447_FB_BattleShip_03",
    {
        {"TitleWord_447", TitleCard{70286, 70500, 70450}},
        {"Door_Trigger1",
         Gates{.shuts = {{"MonsterTrigger1", "Door_2"}}, .rise = 1000, .fall = -1000, .counted = {"Door_2"}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_3"},
                                          {"MonsterTrigger4", "Door_5"},
                                          {"MonsterTrigger5", "Door_6"}},
                                .rise = 1000,
                                .opens = {{"MonsterTrigger3", "Door_4"}},
                                .fall = -1000}},
    }};
