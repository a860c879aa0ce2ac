// Dungeon 407, Underground 03.
#include "framework/scene/Openings.h"

// Opens the level with dialogue 5460 and a title card, and declares no gates or later story.
static const SceneScripts scene = {"407_FB_Underground_03",
                                   {
                                       {"407_MainLayer", OpeningDialogue{5460}},
                                       {"TitleWord_407", TitleCard{70250, 70484, 70434}},
                                   }};
