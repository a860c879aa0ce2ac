// Elite dungeon 191, Volcano 01.
#include "framework/scene/Gates.h"

// Ties waves to the doors they shut and open. MonsterTrigger1 shuts Door_1 but opens Door_2, so
// Door_1 gets its opening from MonsterTrigger4, which shuts it as well. MonsterTrigger3 shuts
// Door_5, and no row here opens that door.
static const SceneScripts scene = {"191_JYFB_Volcano_01",
                                   {
                                       {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                                                        {"MonsterTrigger2", "Door_3"},
                                                                        {"MonsterTrigger3", "Door_5"},
                                                                        {"MonsterTrigger4", "Door_1"}},
                                                              .opens = {{"MonsterTrigger1", "Door_2"},
                                                                        {"MonsterTrigger2", "Door_4"},
                                                                        {"MonsterTrigger4", "Door_1"}}}},
                                   }};
