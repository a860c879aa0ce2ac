// Elite dungeon 158, UndergroundPalace 07.
#include "framework/scene/Gates.h"

// Pairs MonsterTrigger1 with Door_1, and brings objective 70327 after a delay of 5.5.
static const SceneScripts scene = {
    "158_JYFB_UndergroundPalace_07",
    {{"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1", Objective(70327).After(5.5f)}}}}}};
