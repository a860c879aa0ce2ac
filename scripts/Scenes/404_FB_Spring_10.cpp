// Dungeon 404, Spring 10.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Starts the view at a yaw of 45. Two triggers shut doors and Door_2 is counted, while
// MonsterTrigger2 has no door here and only shows an effect once cleared.
static const SceneScripts scene = {
    "404_FB_Spring_10",
    {
        {"404_MainLayer", CameraView{.InitialYaw = 45}},
        {"TitleWord_404", TitleCard{70261, 70061, 70081}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger5", "Door_4"}, {"MonsterTrigger6", "Door_5"}},
                                .counted = {"Door_2"},
                                .cleared = {{"MonsterTrigger2", ShowEffects({"guide"})}}}},
    }};
