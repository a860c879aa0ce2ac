// Dungeon 523, TianGong 13.
#include "framework/scene/Story.h"

// Teleports the player to a fixed spot, at z 13850, once Door_Trigger2 is cleared.
static const SceneScripts scene = {"523_FB_TianGong_13",
                                   {
                                       {"Door_Trigger2", OnClear(TeleportPlayer({-500, -300, 13850}))},
                                   }};
