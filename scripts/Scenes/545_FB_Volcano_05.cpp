// Dungeon 545, Volcano 05.
#include "framework/scene/Gates.h"

// Opens Door_2 for MonsterTrigger2 and shuts Door_3 for MonsterTrigger3, so each door moves one
// way.
static const SceneScripts scene = {"545_FB_Volcano_05",
                                   {
                                       {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger3", "Door_3"}},
                                                              .opens = {{"MonsterTrigger2", "Door_2"}}}},
                                   }};
