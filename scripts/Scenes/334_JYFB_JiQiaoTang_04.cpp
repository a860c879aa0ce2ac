// Elite dungeon 334, JiQiaoTang 04: a carriage goes across the hall and comes back.
#include "framework/scene/Gates.h"
#include "framework/scene/Lift.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Gates lead to a carriage that the player boards at trigger_begin, and on to a last wave. The
// legs run in order, 3 s each: x 28, then y 643, then a leg that names no movement and so serves
// as a wait, then home. A round thus takes 12 s, and the way back is a single leg, not the two
// outward ones reversed.
static const SceneScripts scene = {
    "334_JYFB_JiQiaoTang_04",
    {
        {"TitleWord_334", TitleCard{70477, 70502, 70452}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}},
                                .rise = 450,
                                .opens = {{"MonsterTrigger1", "Door_2", Objective(70312)}},
                                .entered = {{"", RemoveEntities({"JQBY02", "JQBY03", "JQBY04"})}}}},
        {"trigger_begin", OnPlayerEntry(Board("elevator"))},
        {"324_elevator", Lift{.stops = false,
                              .takesInput = false,
                              .legs = {{.x = 28, .seconds = 3},
                                       {.y = 643, .seconds = 3},
                                       {.seconds = 3},
                                       {.home = true, .seconds = 3}}}},
        {"Door_Trigger2", Gates{.shuts = {{"DoorTriggerD", "Door_3", Objective(70315)}},
                                .entered = {{"", RemoveEntities({"JQBY07", "JQBY08"})}},
                                .cleared = {{"MonsterTrigger5", Objective(-1)}}}},
    }};
