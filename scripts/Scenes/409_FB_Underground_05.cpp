// Dungeon 409, Underground 05.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Gives the main layer both an opening dialogue and a view. Door_1 is opened by MonsterTrigger1
// and shut by MonsterTrigger2, so the two rules belong together.
static const SceneScripts scene = {
    "409_FB_Underground_05",
    {
        {"409_MainLayer", OpeningDialogue{5510}, CameraView{.InitialYaw = 90}},
        {"TitleWord_409", TitleCard{70254, 70057, 70077}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger2", "Door_1"}, {"MonsterTrigger4", "Door_3"}},
                               .opens = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger3", "Door_2"}}}},
    }};
