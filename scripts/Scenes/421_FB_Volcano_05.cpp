// Dungeon 421, Volcano 05.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_421 object.
static const SceneScripts scene = {"421_FB_Volcano_05",
                                   {
                                       {"TitleWord_421", TitleCard{70273, 70487, 70437}},
                                   }};
