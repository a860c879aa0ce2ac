// Dungeon 243, Snowberg 03.
#include "framework/scene/Openings.h"

// Opens the dungeon with a dialogue and a title card; the camera view on the main layer keeps its
// defaults.
static const SceneScripts scene = {"243_FB_Snowberg_03",
                                   {
                                       {"243_MainLayer", OpeningDialogue{5131}, CameraView{}},
                                       {"TitleWord_243", TitleCard{70465, 70490, 70440}},
                                   }};
