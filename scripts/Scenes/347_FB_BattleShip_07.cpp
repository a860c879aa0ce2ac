// Dungeon 347, BattleShip 07.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Opens with dialogue 5270, then works two door triggers. Door_2 is shut by MonsterTrigger1 and
// opened by MonsterTrigger2, while MonsterTrigger3 shuts Door_3 and MonsterTrigger4 opens Door_4,
// all with the default rise and fall.
static const SceneScripts scene = {"347_FB_BattleShip_07",
                                   {
                                       {"Scene_Script_347", OpeningDialogue{5270}},
                                       {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_2"}},
                                                               .opens = {{"MonsterTrigger2", "Door_2"}}}},
                                       {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_3"}},
                                                               .opens = {{"MonsterTrigger4", "Door_4"}}}},
                                   }};
