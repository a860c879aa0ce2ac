// Dungeon 519, TianGong 09, where birds fly off.
#include "framework/scene/Story.h"

static const SceneScripts scene = {
    "519_FB_TianGong_09",
    {
        {"Bird", OnEntry(SendEvent("GoOut", {"Bird01", "Bird02", "Bird03", "Bird04"}))},
    }};
