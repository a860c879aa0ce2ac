// Elite dungeon 333, JiQiaoTang 03: a lift rises in two rides, each after a wave.
#include "framework/scene/Gates.h"
#include "framework/scene/Lift.h"
#include "framework/scene/Openings.h"

static const Steps firstRide = {MakeReady("elevator1", 1), Objective(70308)};
static const Steps secondRide = {MakeReady("elevator1", 2), Objective(70310)};

static const SceneScripts scene = {
    "333_JYFB_JiQiaoTang_03",
    {
        {"TitleWord_333", TitleCard{70475, 70500, 70450}},
        {"Door_Trigger1",
         Gates{.shuts = {{"MonsterTrigger1", "Door_1"}},
               .cleared = {{"MonsterTrigger1", firstRide}, {"MonsterTrigger3", secondRide}}}},
        {"323_elevator", Lift{.platforms = {"elevator1"},
                              .ready = 0,
                              .wait = 0.5f,
                              .departs = {PlaySound("Scene_JiQiaoTang", "Scene_Elevator_start"),
                                          PlaySound("Scene_JiQiaoTang", "Scene_Elevator_Loop")},
                              .legs = {{.z = 1375, .guide = "guideEffect", .fences = 660},
                                       {.z = 2125, .guide = "guideEffect0", .fences = 1400}}}},
        {"Door_Trigger2",
         Gates{.entered = {{"MonsterTrigger3", RemoveEntities({"JQBY01", "JQBY02", "JQBY03", "JQBY04"})},
                           {"MonsterTrigger5", RemoveEntities({"JQBY06", "JQBY07", "JQBY08", "JQBY09"})},
                           {"", Objective(70309)},
                           {"MonsterTrigger5", Objective(70311)}},
               .cleared = {{"MonsterTrigger3", secondRide}, {"MonsterTrigger5", Objective(-1)}}}},
    }};
