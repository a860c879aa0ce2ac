// Dungeon 184, ChiYanShan 04: a lift goes down in two rides. The second one begins by itself.
#include "framework/scene/Gates.h"
#include "framework/scene/Lift.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Makes a lift wait for the fights around it. It starts with ready at 0, so the first ride needs
// MonsterTrigger3 cleared, which calls MakeReady(), before the player boards at trigger_begin.
// Clearing MonsterTrigger4 then calls Depart() for the second ride. The legs give z 650 and then z
// 0, and arriving at the second raises wall_3, which MonsterTrigger3 had shut.
static const SceneScripts scene = {
    "184_FB_ChiYanShan_04",
    {
        {"TitleWord_184", TitleCard{70024, 70060, 70080}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger5", "Door_3"}},
                               .opens = {{"MonsterTrigger2", "Door_2"}},
                               .cleared = {{"MonsterTrigger5", WarnOfBoss()}}}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger3", "wall_3"}},
                                .rise = 2300,
                                .cleared = {{"MonsterTrigger3", MakeReady("elevator1", 1)},
                                            {"MonsterTrigger4", Depart("elevator1", 2)}}}},
        {"trigger_begin", OnPlayerEntry(Board("elevator1"))},
        {"184_elevator", Lift{.platforms = {"elevator1"},
                              .ready = 0,
                              .takesInput = false,
                              .speed = 150,
                              .legs = {{.z = 650}, {.z = 0, .arrived = RaiseGates({"wall_3"}, 500)}}}},
    }};
