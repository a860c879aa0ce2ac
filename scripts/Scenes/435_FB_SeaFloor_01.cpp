// Dungeon 435, SeaFloor 01.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_435 object.
static const SceneScripts scene = {"435_FB_SeaFloor_01",
                                   {
                                       {"TitleWord_435", TitleCard{70267, 70066, 70086}},
                                   }};
