// Dungeon 405, Underground 01.
#include "framework/scene/Openings.h"

// Opens the level with dialogue 5330 and a title card, and declares no gates or later story.
static const SceneScripts scene = {"405_FB_Underground_01",
                                   {
                                       {"405_MainLayer", OpeningDialogue{5330}},
                                       {"TitleWord_405", TitleCard{70237, 70047, 1609}},
                                   }};
