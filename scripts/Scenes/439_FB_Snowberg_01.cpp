// Dungeon 439, Snowberg 01.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Shows a title card and splits Door_3 between two scripts: Door_Trigger1 opens it, Door_Trigger2
// shuts it for MonsterTrigger4.
static const SceneScripts scene = {
    "439_FB_Snowberg_01",
    {
        {"TitleWord_439", TitleCard{70274, 70488, 70438}},
        {"Door_Trigger1", Gates{.opens = {{"", "Door_3"}}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger2", "Door_2"}, {"MonsterTrigger4", "Door_3"}}}},
    }};
