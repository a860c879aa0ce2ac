// Dungeon 514, TianGong 04.
#include "framework/scene/Story.h"

// Teleports the player to a fixed spot, at z 10820, once Trigger is cleared.
static const SceneScripts scene = {"514_FB_TianGong_04",
                                   {
                                       {"Trigger", OnClear(TeleportPlayer({950, 850, 10820}))},
                                   }};
