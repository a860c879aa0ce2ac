// Elite dungeon 119, ZhiYanGuangMo 03, with a lift down.
#include "framework/scene/Gates.h"
#include "framework/scene/Lift.h"
#include "framework/scene/Story.h"

// Runs two gated fights, a lift and a last objective at BOSSTrigger. The player's entry into
// elevator_trigger boards the entity "elevator"; the Lift script, listed as 128_elevator, has one
// leg with z at -1300 and an effect named guide.
static const SceneScripts scene = {
    "119_JYFB_ZhiYanGuangMo_03",
    {
        {"Door_Trigger",
         Gates{.shuts = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger2", "Door_4"}},
               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger2", "Door_3"}},
               .showGateEffect = true,
               .entered = {{"MonsterTrigger1", Objective(70334).After(2)}},
               .cleared = {{"MonsterTrigger1", Objective(70335)}, {"MonsterTrigger3", Objective(70336)}}}},
        {"elevator_trigger", OnPlayerEntry(Board("elevator"))},
        {"128_elevator", Lift{.legs = {{.z = -1300, .guide = "guide"}}}},
        {"BOSSTrigger", Gates{.entered = {{"MonsterTrigger5", Objective(70337)}}}},
    }};
