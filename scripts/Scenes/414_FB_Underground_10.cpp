// Dungeon 414, Underground 10.
#include "framework/scene/Openings.h"

// Puts up a title card of three text ids, with no opening dialogue or view.
static const SceneScripts scene = {"414_FB_Underground_10",
                                   {
                                       {"TitleWord_414", TitleCard{70263, 70064, 70084}},
                                   }};
