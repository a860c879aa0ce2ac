// Dungeon 443, Snowberg 05.
#include "framework/scene/Openings.h"

// Turns the camera to a starting yaw of 30, leaving the pitch at its default, and shows a title
// card.
static const SceneScripts scene = {"443_FB_Snowberg_05",
                                   {
                                       {"443_MainLayer", CameraView{.InitialYaw = 30}},
                                       {"TitleWord_443", TitleCard{70282, 70496, 70446}},
                                   }};
