// Dungeon 125, ZhiYanGuangMo 05.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Shows a title card, and shuts Door_1 for MonsterTrigger1 with a delayed objective tied to that
// move.
static const SceneScripts scene = {
    "125_FB_ZhiYanGuangMo_05",
    {
        {"TitleWord_125", TitleCard{70035, 70067, 70087}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1", Objective(70341).After(7)}}}},
    }};
