// Elite dungeon 112, YunMengShan 03.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Steers the fights by gates and objectives, with a title card at the start. MonsterTrigger1 shuts
// Door_1 and opens Door_2; its objective 70293 comes with a delay of 3 on entry, and 70294 follows
// once it is cleared. MonsterTrigger5 shuts Door_5 without opening another, and its clearing sets
// Objective(-1).
static const SceneScripts scene = {
    "112_JYFB_YunMengShan_03",
    {
        {"TitleWord_112", TitleCard{70474, 70499, 70449}},
        {"Door_Trigger",
         Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                         {"MonsterTrigger3", "Door_3"},
                         {"MonsterTrigger5", "Door_5"}},
               .rise = 400,
               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger3", "Door_4"}},
               .fall = -600,
               .showGateEffect = true,
               .entered = {{"MonsterTrigger1", Objective(70293).After(3)},
                           {"MonsterTrigger5", Objective(70295).After(8)}},
               .cleared = {{"MonsterTrigger1", Objective(70294)}, {"MonsterTrigger5", Objective(-1)}}}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}}, .counted = {"Door_2", 2}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_3"}}, .counted = {"Door_4", 2}}},
        {"Door_Trigger3", Gates{.shuts = {{"MonsterTrigger5", "Door_5"}}}},
    }};
