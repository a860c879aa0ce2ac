// Dungeon 411, Underground 07.
#include "framework/scene/Openings.h"

// Sets both pitch and yaw of the opening view to 30 and puts up the title card.
static const SceneScripts scene = {"411_FB_Underground_07",
                                   {
                                       {"411_MainLayer", CameraView{.InitialPitch = 30, .InitialYaw = 30}},
                                       {"TitleWord_411", TitleCard{70256, 70060, 70080}},
                                   }};
