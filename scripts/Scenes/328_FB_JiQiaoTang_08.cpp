// Dungeon 328, JiQiaoTang 08: a lift rises in two rides, each after a wave.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"
#include "scripts/Scenes/JiQiaoTangLift.h"

// Gates and a lift, with figures removed as the player advances. These four are listed for removal
// in both gate sets, on entry at Door_Trigger1 and at MonsterTrigger3 in Door_Trigger2, so one
// step serves both.
static const Step firstFigures = RemoveEntities({"JQBY01", "JQBY02", "JQBY03", "JQBY04"});

// MonsterTrigger5 has two entries under entered, one that removes figures and one that sets the
// objective, so names there need not be unique.
static const SceneScripts scene = {
    "328_FB_JiQiaoTang_08",
    {
        {"TitleWord_328", TitleCard{70027, 70059, 70079}},
        {"Door_Trigger1",
         Gates{.shuts = {{"MonsterTrigger1", "Door_1"}},
               .entered = {{"", firstFigures}},
               .cleared = {{"MonsterTrigger1", firstRide}, {"MonsterTrigger3", secondRide}}}},
        {"trigger_begin", OnPlayerEntry(Board("elevator1"))},
        {"323_elevator", JiQiaoTangLift()},
        {"Door_Trigger2",
         Gates{.entered = {{"MonsterTrigger3", firstFigures},
                           {"MonsterTrigger5", RemoveEntities({"JQBY06", "JQBY07", "JQBY08", "JQBY09"})},
                           {"", Objective(70309)},
                           {"MonsterTrigger5", Objective(70311)}},
               .cleared = {{"MonsterTrigger3", secondRide}}}},
    }};
