// Dungeon 222, Etc 02: portals lead from arena to arena.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Portals.h"
#include "framework/scene/Story.h"

// Moves the player on by doors, portals and one direct teleport, which follows the clear of
// Door_Trigger3. Under Door_Trigger6 the clears of waves 1 and 3 open P1 and P3, while entering
// wave 2 and the boss shuts P2 and P4. MonsterTrigger1 stands under several door triggers with
// different doors, so read it together with its entity.
static const SceneScripts scene = {
    "222_FB_Etc_02",
    {
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger4", "Door_4"}},
                                .opens = {{"MonsterTrigger1", "Door_1"}},
                                .cleared = {{"MonsterTrigger2", ShowEffects({"A3"})}}}},
        {"Door_Trigger3", OnClear(TeleportPlayer({-700, 0, 8530}))},
        {"Door_Trigger4",
         Gates{.shuts = {{"", "Door_1"}, {"", "Door_2"}}, .opens = {{"MonsterTrigger1", "Door_2"}}},
         CameraView{.InitialYaw = 180}},
        {"Door_Trigger5", CameraView{.InitialYaw = 180}},
        {"Door_Trigger6",
         Gates{.shuts = {{"MonsterTrigger2", "Door_1"}},
               .opens = {{"MonsterTrigger2", "Door_2"}},
               .entered = {{"MonsterTrigger2", ShutPortal("P2")}, {"BossTrigger", ShutPortal("P4")}},
               .cleared = {{"MonsterTrigger1", OpenPortal("P1")}, {"MonsterTrigger3", OpenPortal("P3")}}}},
    }};
