// Dungeon 513, TianGong 03, with a lift up.
#include "framework/scene/Gates.h"
#include "framework/scene/Story.h"
#include "scripts/Scenes/TianGongLift.h"

// Leads from a first fight up the lift to two more. Clearing MonsterTrigger1 readies the ride to z
// 10800, and trigger_begin boards the player. Door_Trigger3 later teleports him to z 10850, close
// to the lift's upper stop, so keep the two heights in step.
static const SceneScripts scene = {
    "513_FB_TianGong_03",
    {
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_2"}},
                                .rise = 10000,
                                .cleared = {{"MonsterTrigger1", MakeReady("elevator", 1)}}}},
        {"trigger_begin", OnPlayerEntry(Board("elevator"))},
        {"513_elevator",
         TianGongLift(500, {{.z = 10800, .guide = "guide", .fences = 8250, .boarded = SetRoadMark(100)}})},
        {"Door_Trigger2", Gates{.opens = {{"MonsterTrigger2", "Door_3"}}, .fall = -10000}},
        {"Door_Trigger3", Gates{.shuts = {{"MonsterTrigger3", "Door_4"}},
                                .rise = 10000,
                                .cleared = {{"", TeleportPlayer({950, 850, 10850})}}}},
    }};
