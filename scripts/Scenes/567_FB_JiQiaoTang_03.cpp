// Dungeon 567, JiQiaoTang 03: a lift rises in two rides, each after a wave. The level says which.
#include "framework/scene/Lift.h"

static const SceneScripts scene = {
    "567_FB_JiQiaoTang_03",
    {
        {"567_elevator", Lift{.platforms = {"elevator1"},
                              .ready = 0,
                              .wait = 0.5f,
                              .departs = {PlaySound("Scene_JiQiaoTang", "Scene_Elevator_start"),
                                          PlaySound("Scene_JiQiaoTang", "Scene_Elevator_Loop")},
                              .arrives = PlaySound("Scene_JiQiaoTang", "Scene_Elevator_fin"),
                              .legs = {{.z = 1375, .guide = "guideEffect", .fences = 660},
                                       {.z = 2119, .guide = "guideEffect0", .fences = 1400}}}},
    }};
