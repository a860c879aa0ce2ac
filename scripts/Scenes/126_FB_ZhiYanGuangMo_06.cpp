// Dungeon 126, ZhiYanGuangMo 06.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

static const SceneScripts scene = {
    "126_FB_ZhiYanGuangMo_06",
    {
        {"TitleWord_126", TitleCard{70031, 70063, 70083}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1", Objective(70341).After(7)}},
                               .rise = 2000,
                               .cleared = {{"", TeleportPlayer({50, -2700, 100})}}}},
    }};
