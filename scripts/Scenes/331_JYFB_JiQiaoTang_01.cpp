// Elite dungeon 331, JiQiaoTang 01.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Four gate sets take the player through the waves, removing figures on entry. Clearing
// MonsterTrigger1 at the first does two things, opening Door_2 and moving the objective from 70302
// to 70303. Door_Trigger2 shuts both Door_3 and Door_4, but only Door_4 opens again, after
// MonsterTrigger3. The last set shuts Door_1 with walls turned off.
static const SceneScripts scene = {
    "331_JYFB_JiQiaoTang_01",
    {
        {"TitleWord_331", TitleCard{70200, 70212, 70224}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}},
                                .opens = {{"MonsterTrigger1", "Door_2"}},
                                .entered = {{"", RemoveEntities({"JQBY02", "JQBY03", "JQBY05", "JQBY06"})},
                                            {"MonsterTrigger1", Objective(70302).After(4)}},
                                .cleared = {{"MonsterTrigger1", Objective(70303)}}}},
        {"Door_Trigger2", Gates{.shuts = {{"", "Door_3"}, {"", "Door_4"}},
                                .rise = 1000,
                                .opens = {{"MonsterTrigger3", "Door_4"}},
                                .entered = {{"", RemoveEntities({"JQBY07", "JQBY08"})}}}},
        {"Door_Trigger3", Gates{.shuts = {{"MonsterTrigger1", "Door_7"}}}},
        {"Door_Trigger4", Gates{.shuts = {{"", "Door_1"}}, .rise = 600, .walls = false}},
    }};
