// Dungeon 416, Underground 12.
#include "framework/scene/Openings.h"

// Puts up a title card of three text ids and declares no story.
static const SceneScripts scene = {"416_FB_Underground_12",
                                   {
                                       {"TitleWord_416", TitleCard{70271, 70071, 70091}},
                                   }};
