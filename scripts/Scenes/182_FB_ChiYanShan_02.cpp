// Dungeon 182, ChiYanShan 02: two carriages glide across the ground, one behind the other.
#include "framework/scene/Gates.h"
#include "framework/scene/Lift.h"
#include "framework/scene/Story.h"

// Ties six doors to four monster triggers and runs two platforms from a single Lift. The entry
// triggers board them by name and number, elevator1 with 1 and elevator2 with 2, in the order of
// both the platforms and the legs, so keep the three in step. The first leg gives x 1891, y -3395,
// a heading of -89 and 6 s; the second gives x 1992, y -5439 and 7 s, with no heading. Both share
// the same sounds.
static const SceneScripts scene = {
    "182_FB_ChiYanShan_02",
    {
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_2"},
                                         {"MonsterTrigger3", "Door_4"},
                                         {"MonsterTrigger4", "Door_6"}},
                               .opens = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_3"},
                                         {"MonsterTrigger3", "Door_5"}}}},
        {"Door_Trigger1", Alone<Script>{}},  // on two triggers, whose waves no carriage waits for
        {"trigger_begin1", OnPlayerEntry(Board("elevator1", 1))},
        {"trigger_begin2", OnPlayerEntry(Board("elevator2", 2))},
        {"182_elevator", Lift{.platforms = {"elevator1", "elevator2"},
                              .ready = 2,
                              .holdsInput = true,
                              .wait = 0.5f,
                              .departs = RideSounds("Scene_ZhiYanGuangMo", "Scene_WoodElevator"),
                              .arrives = PlaySound("Scene_ZhiYanGuangMo", "Scene_WoodElevator_fin"),
                              .legs = {{.x = 1891, .y = -3395, .heading = -89, .seconds = 6},
                                       {.x = 1992, .y = -5439, .seconds = 7}}}},
    }};
