// Dungeon 412, Underground 08.
#include "framework/scene/Openings.h"

// Gives the main layer dialogue 5560 and a view of its own, beside the title card.
static const SceneScripts scene = {
    "412_FB_Underground_08",
    {
        {"412_MainLayer", OpeningDialogue{5560}, CameraView{.InitialPitch = 30, .InitialYaw = 60}},
        {"TitleWord_412", TitleCard{70259, 70068, 70088}},
    }};
