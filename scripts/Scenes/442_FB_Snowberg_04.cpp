// Dungeon 442, Snowberg 04.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_442 object.
static const SceneScripts scene = {"442_FB_Snowberg_04",
                                   {
                                       {"TitleWord_442", TitleCard{70279, 70493, 70443}},
                                   }};
