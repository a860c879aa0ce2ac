// Dungeon 515, TianGong 05, with a lift up.
#include "framework/scene/Gates.h"
#include "framework/scene/Story.h"
#include "scripts/Scenes/TianGongLift.h"

// Readies the lift when MonsterTrigger1 is cleared and boards the player through trigger_begin.
// The ride ends at z 4385, and clearing Door_Trigger2 teleports him to z 4500, 115 higher.
static const SceneScripts scene = {
    "515_FB_TianGong_05",
    {
        {"Door_Trigger1", Gates{.cleared = {{"MonsterTrigger1", MakeReady("elevator", 1)}}}},
        {"trigger_begin", OnPlayerEntry(Board("elevator"))},
        {"515_elevator",
         TianGongLift(500, {{.z = 4385, .guide = "guide", .fences = 1740, .boarded = SetRoadMark(100)}})},
        {"Door_Trigger2", OnClear(TeleportPlayer({0, -600, 4500}))},
    }};
