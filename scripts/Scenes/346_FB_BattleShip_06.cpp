// Dungeon 346, BattleShip 06.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Opens with dialogue 5260 and then leaves the level to three door triggers. MonsterTrigger1 shuts
// Door_2 with a rise of 1000 and MonsterTrigger2 opens it with a fall of -1000, equal and opposite
// moves.
static const SceneScripts scene = {
    "346_FB_BattleShip_06",
    {
        {"Scene_Script_346", OpeningDialogue{5260}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_2"}},
                                .rise = 1000,
                                .opens = {{"MonsterTrigger2", "Door_2"}},
                                .fall = -1000}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_3"}},
                                .opens = {{"MonsterTrigger4", "Door_4"}},
                                .fall = -2000}},
        {"Door_Trigger3", Gates{.shuts = {{"MonsterTrigger5", "Door_5"}}, .rise = 2000}},
    }};
