// Dungeon 419, Volcano 03.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_419 object.
static const SceneScripts scene = {"419_FB_Volcano_03",
                                   {
                                       {"TitleWord_419", TitleCard{70269, 70069, 70089}},
                                   }};
