// Dungeon 403, Spring 09.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Starts the view at a yaw of 60 and has MonsterTrigger6 shut Door_6, while the counted door is
// Door_4.
static const SceneScripts scene = {
    "403_FB_Spring_09",
    {
        {"403_MainLayer", CameraView{.InitialYaw = 60}},
        {"TitleWord_403", TitleCard{70260, 70483, 70433}},
        {"Door_Trigger6", Gates{.shuts = {{"MonsterTrigger6", "Door_6"}}, .counted = {"Door_4"}}},
    }};
