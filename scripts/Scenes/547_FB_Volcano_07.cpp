// Dungeon 547, Volcano 07.
#include "framework/scene/Gates.h"

// Opens Door_2 for MonsterTrigger1 and shuts Door_3 for BossTrigger, so neither door is used
// twice.
static const SceneScripts scene = {"547_FB_Volcano_07",
                                   {
                                       {"Door_Trigger1", Gates{.shuts = {{"BossTrigger", "Door_3"}},
                                                               .opens = {{"MonsterTrigger1", "Door_2"}}}},
                                   }};
