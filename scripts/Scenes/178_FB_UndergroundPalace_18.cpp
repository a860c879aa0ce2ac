// Dungeon 178, UndergroundPalace 18.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Shows a title card and has a single gate, Door_2, which MonsterTrigger1 shuts. No story or
// objective is involved.
static const SceneScripts scene = {"178_FB_UndergroundPalace_18",
                                   {
                                       {"TitleWord_178", TitleCard{70414, 70421, 70430}},
                                       {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_2"}}}},
                                   }};
