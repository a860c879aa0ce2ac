// Dungeon 516, TianGong 06, with a lift up.
#include "framework/scene/Gates.h"
#include "framework/scene/Story.h"
#include "scripts/Scenes/TianGongLift.h"

// Readies the lift when MonsterTrigger2 is cleared; trigger_begin boards the player for one ride
// to z 8500, and boarding sets road mark 100.
static const SceneScripts scene = {
    "516_FB_TianGong_06",
    {
        {"Door_Trigger1", Gates{.cleared = {{"MonsterTrigger2", MakeReady("elevator", 1)}}}},
        {"trigger_begin", OnPlayerEntry(Board("elevator"))},
        {"516_elevator",
         TianGongLift(500, {{.z = 8500, .guide = "guide", .fences = 5800, .boarded = SetRoadMark(100)}})},
    }};
