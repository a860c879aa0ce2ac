// Dungeon 438, SeaFloor 04.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_438 object.
static const SceneScripts scene = {"438_FB_SeaFloor_04",
                                   {
                                       {"TitleWord_438", TitleCard{70281, 70495, 70445}},
                                   }};
