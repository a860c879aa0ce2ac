// Dungeon 448, BattleShip 04.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Shows a title card and leads through the doors fight by fight. MonsterTrigger1 shuts Door_1 and
// opens Door_2, MonsterTrigger2 opens Door_3, MonsterTrigger3 shuts Door_3 again and opens Door_4,
// and MonsterTrigger4 shuts Door_5. Rise and fall are equal and opposite, which matters for
// Door_3, as it moves both ways.
static const SceneScripts scene = {"448_FB_BattleShip_04",
                                   {
                                       {"TitleWord_448", TitleCard{70287, 70501, 70451}},
                                       {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                                                        {"MonsterTrigger3", "Door_3"},
                                                                        {"MonsterTrigger4", "Door_5"}},
                                                              .rise = 2000,
                                                              .opens = {{"MonsterTrigger1", "Door_2"},
                                                                        {"MonsterTrigger2", "Door_3"},
                                                                        {"MonsterTrigger3", "Door_4"}},
                                                              .fall = -2000}},
                                   }};
