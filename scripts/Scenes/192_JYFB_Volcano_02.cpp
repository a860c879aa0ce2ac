// Elite dungeon 192, Volcano 02: two carriages glide across the ground, one behind the other.
#include "framework/scene/Lift.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Puts two platforms on one lift. Each start trigger boards its own platform under a number, 1 or
// 2, and ready = 2 matches the second. The first leg also sets a heading; the second names none.
static const SceneScripts scene = {
    "192_JYFB_Volcano_02",
    {
        {"TitleWord_182", TitleCard{70022, 70058, 70078}},
        {"trigger_begin1", OnPlayerEntry(Board("elevator1", 1))},
        {"trigger_begin2", OnPlayerEntry(Board("elevator2", 2))},
        {"182_elevator", Lift{.platforms = {"elevator1", "elevator2"},
                              .ready = 2,
                              .legs = {{.x = 1891, .y = -3395, .heading = -89, .seconds = 6},
                                       {.x = 1992, .y = -5439, .seconds = 7}}}},
    }};
