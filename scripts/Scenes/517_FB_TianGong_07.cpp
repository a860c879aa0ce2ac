// Dungeon 517, TianGong 07, with a lift up.
#include "framework/scene/Gates.h"
#include "scripts/Scenes/TianGongLift.h"

// Readies the lift when MonsterTrigger3 is cleared, for one ride to z 13850 that leaves fences at
// its default.
static const SceneScripts scene = {
    "517_FB_TianGong_07",
    {
        {"Door_Trigger1", Gates{.cleared = {{"MonsterTrigger3", MakeReady("elevator", 1)}}}},
        {"517_elevator", TianGongLift(500, {{.z = 13850, .guide = "guide", .boarded = SetRoadMark(100)}})},
    }};
