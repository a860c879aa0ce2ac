// Dungeon 185, ChiYanShan 05, with a lift down.
#include "framework/scene/Gates.h"
#include "framework/scene/Lift.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Ties five doors to monster triggers and works a lift with a single leg, to z 15 with "guide" as
// its guide. Door_2 is opened by MonsterTrigger2 and shut by MonsterTrigger3; Door_5 is opened by
// MonsterTrigger4 and shut by MonsterTrigger5. The player boards through elevator_trigger, while
// the Lift itself sits on 185_elevator.
static const SceneScripts scene = {
    "185_FB_ChiYanShan_05",
    {
        {"TitleWord_185", TitleCard{70462, 70487, 70437}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger3", "Door_2"},
                                         {"MonsterTrigger4", "Door_4"},
                                         {"MonsterTrigger5", "Door_5"}},
                               .opens = {{"MonsterTrigger2", "Door_2"},
                                         {"MonsterTrigger3", "Door_3"},
                                         {"MonsterTrigger4", "Door_5"}}}},
        {"elevator_trigger", OnPlayerEntry(Board("elevator"))},
        {"185_elevator", Lift{.departs = RideSounds("Scene_ZhiYanGuangMo", "Scene_WoodElevator"),
                              .arrives = PlaySound("Scene_ZhiYanGuangMo", "Scene_WoodElevator_fin"),
                              .legs = {{.z = 15, .guide = "guide"}}}},
    }};
