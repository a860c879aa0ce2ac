// Dungeon 563, ZhiYanGuangMo 03, with a lift down.
#include "framework/scene/Gates.h"
#include "framework/scene/Lift.h"
#include "framework/scene/Story.h"

// Takes the lift to z -1300, where arrival plays a sound and removes the guide effect. Clearing
// BossTrigger teleports the player to z -1250, just above that stop.
static const SceneScripts scene = {
    "563_FB_ZhiYanGuangMo_03",
    {
        {"Door_Trigger", Gates{.counted = {"Door_2", 2}}},
        {"563_elevator", Lift{.arrives = PlaySound("Scene_ZhiYanGuangMo", "Scene_WoodElevator_fin"),
                              .legs = {{.z = -1300, .arrived = RemoveEffects({"guide"})}}}},
        {"BossTrigger", OnClear(TeleportPlayer({-600, -3800, -1250}))},
    }};
