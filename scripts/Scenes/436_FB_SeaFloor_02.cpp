// Dungeon 436, SeaFloor 02.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_436 object.
static const SceneScripts scene = {"436_FB_SeaFloor_02",
                                   {
                                       {"TitleWord_436", TitleCard{70268, 70065, 70085}},
                                   }};
