// Elite dungeon 333, JiQiaoTang 03: a lift rises in two rides, each after a wave.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "scripts/Scenes/JiQiaoTangLift.h"

// Waves drive the lift: clearing MonsterTrigger1 gives the first ride and MonsterTrigger3 the
// second, which both gate sets list. The lift keeps its defaults but for a top of 2125.
// MonsterTrigger5 brings objective 70311 on entry and -1 once cleared.
static const SceneScripts scene = {
    "333_JYFB_JiQiaoTang_03",
    {
        {"TitleWord_333", TitleCard{70475, 70500, 70450}},
        {"Door_Trigger1",
         Gates{.shuts = {{"MonsterTrigger1", "Door_1"}},
               .cleared = {{"MonsterTrigger1", firstRide}, {"MonsterTrigger3", secondRide}}}},
        {"323_elevator", JiQiaoTangLift({.top = 2125})},
        {"Door_Trigger2",
         Gates{.entered = {{"MonsterTrigger3", RemoveEntities({"JQBY01", "JQBY02", "JQBY03", "JQBY04"})},
                           {"MonsterTrigger5", RemoveEntities({"JQBY06", "JQBY07", "JQBY08", "JQBY09"})},
                           {"", Objective(70309)},
                           {"MonsterTrigger5", Objective(70311)}},
               .cleared = {{"MonsterTrigger3", secondRide}, {"MonsterTrigger5", Objective(-1)}}}},
    }};
