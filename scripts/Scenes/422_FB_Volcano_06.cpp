// Dungeon 422, Volcano 06.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_422 object.
static const SceneScripts scene = {"422_FB_Volcano_06",
                                   {
                                       {"TitleWord_422", TitleCard{70277, 70491, 70441}},
                                   }};
