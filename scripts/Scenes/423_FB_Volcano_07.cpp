// Dungeon 423, Volcano 07.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_423 object.
static const SceneScripts scene = {"423_FB_Volcano_07",
                                   {
                                       {"TitleWord_423", TitleCard{70278, 70492, 70442}},
                                   }};
