// Dungeon 437, SeaFloor 03.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_437 object.
static const SceneScripts scene = {"437_FB_SeaFloor_03",
                                   {
                                       {"TitleWord_437", TitleCard{70280, 70494, 70444}},
                                   }};
