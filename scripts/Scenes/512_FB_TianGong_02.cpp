// Dungeon 512, TianGong 02: a lift rises in two rides, each after a wave.
#include "framework/scene/Gates.h"
#include "framework/scene/Story.h"
#include "scripts/Scenes/TianGongLift.h"

// Links the fights to the lift by the name "elevator", which has to match in MakeReady and Board.
// Clearing MonsterTrigger1 readies ride 1, to z 3180, and clearing MonsterTrigger2 readies ride 2,
// to z 6000; boarding sets road mark 100, then 200.
static const SceneScripts scene = {
    "512_FB_TianGong_02",
    {
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger3", "Door_2"}},
                                .rise = 10000,
                                .cleared = {{"MonsterTrigger1", MakeReady("elevator", 1)},
                                            {"MonsterTrigger2", MakeReady("elevator", 2)}}}},
        {"trigger_begin", OnPlayerEntry(Board("elevator"))},
        {"512_elevator",
         TianGongLift(350, {{.z = 3180, .guide = "guide001", .fences = 1516, .boarded = SetRoadMark(100)},
                            {.z = 6000, .guide = "guide002", .fences = 4347, .boarded = SetRoadMark(200)}})},
    }};
