// Dungeon 567, JiQiaoTang 03: a lift rises in two rides, each after a wave. The level says which.
#include "scripts/Scenes/JiQiaoTangLift.h"

static const SceneScripts scene = {
    "567_FB_JiQiaoTang_03",
    {
        {"567_elevator", JiQiaoTangLift({.arrives = PlaySound("Scene_JiQiaoTang", "Scene_Elevator_fin")})},
    }};
