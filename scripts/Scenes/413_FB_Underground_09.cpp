// Dungeon 413, Underground 09.
#include "framework/scene/Openings.h"

// Opens the level with dialogue 5590 and a title card, and declares no gates or later story.
static const SceneScripts scene = {"413_FB_Underground_09",
                                   {
                                       {"413_MainLayer", OpeningDialogue{5590}},
                                       {"TitleWord_413", TitleCard{70262, 70049, 1611}},
                                   }};
