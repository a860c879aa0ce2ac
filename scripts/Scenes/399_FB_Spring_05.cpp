// Dungeon 399, Spring 05.
#include "framework/scene/Openings.h"

// Turns the opening view to a yaw of 90, leaving its pitch at the default, and puts up the title
// card.
static const SceneScripts scene = {"399_FB_Spring_05",
                                   {
                                       {"399_MainLayer", CameraView{.InitialYaw = 90}},
                                       {"TitleWord_399", TitleCard{70242, 70042, 1345}},
                                   }};
