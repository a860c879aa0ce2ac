// Dungeon 440, Snowberg 02.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Sets the camera's starting pitch and yaw, shows a title card and works the doors; Door_3 opens
// for MonsterTrigger3 and shuts for MonsterTrigger4.
static const SceneScripts scene = {
    "440_FB_Snowberg_02",
    {
        {"440_MainLayer", CameraView{.InitialPitch = 30, .InitialYaw = 60}},
        {"TitleWord_440", TitleCard{70275, 70489, 70439}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger2", "Door_2"}, {"MonsterTrigger4", "Door_3"}},
                                .opens = {{"MonsterTrigger3", "Door_3"}}}},
    }};
