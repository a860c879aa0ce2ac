// Elite dungeon 114, YunMengShan 02.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Shares the gates and objectives of the fights among five scripts, after a title card.
// MonsterTrigger2 shuts Door_2 and opens Door_3, while MonsterTrigger4 only shuts Door_4 and sets
// its objective with a delay of 4.5. Objective 70291 for clearing MonsterTrigger1 stands under
// both Door_Open_trigger and Door_Trigger, so a change to it has to be made in both places.
static const SceneScripts scene = {
    "114_JYFB_YunMengShan_02",
    {
        {"TitleWord_114", TitleCard{70473, 70498, 70448}},
        {"Door_Open_trigger", Gates{.opens = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger3", "Door_3"}},
                                    .fall = -600,
                                    .entered = {{"MonsterTrigger1", Objective(70290)}},
                                    .cleared = {{"MonsterTrigger1", Objective(70291)}}}},
        {"Door_Trigger",
         Gates{.shuts = {{"MonsterTrigger2", "Door_2"}, {"MonsterTrigger4", "Door_4"}},
               .rise = 400,
               .opens = {{"MonsterTrigger2", "Door_3"}},
               .fall = -600,
               .entered = {{"MonsterTrigger4", Objective(70292).After(4.5f)}},
               .cleared = {{"MonsterTrigger1", Objective(70291)}, {"MonsterTrigger4", Objective(-1)}}}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger4", "Door_4"}},
                                .opens = {{"MonsterTrigger1", "Door_1"}}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger2", "Door_2"}}, .counted = {"Door_3", 2}}},
        {"Door_Trigger3", Gates{.shuts = {{"MonsterTrigger5", "Door_4"}}}},
    }};
