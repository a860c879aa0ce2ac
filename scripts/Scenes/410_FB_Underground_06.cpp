// Dungeon 410, Underground 06.
#include "framework/scene/Openings.h"

// Binds a title card of three text ids and nothing else.
static const SceneScripts scene = {"410_FB_Underground_06",
                                   {
                                       {"TitleWord_410", TitleCard{70255, 70050, 1612}},
                                   }};
