// Dungeon 415, Underground 11.
#include "framework/scene/Openings.h"

// Puts up a title card of three text ids and declares no gates.
static const SceneScripts scene = {"415_FB_Underground_11",
                                   {
                                       {"TitleWord_415", TitleCard{70270, 70058, 70078}},
                                   }};
