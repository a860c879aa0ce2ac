// Dungeon 444, Snowberg 06.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_444 object.
static const SceneScripts scene = {"444_FB_Snowberg_06",
                                   {
                                       {"TitleWord_444", TitleCard{70283, 70497, 70447}},
                                   }};
