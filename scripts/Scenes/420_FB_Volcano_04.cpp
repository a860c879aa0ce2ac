// Dungeon 420, Volcano 04.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_420 object.
static const SceneScripts scene = {"420_FB_Volcano_04",
                                   {
                                       {"TitleWord_420", TitleCard{70272, 70070, 70090}},
                                   }};
