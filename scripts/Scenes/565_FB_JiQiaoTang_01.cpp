// Dungeon 565, JiQiaoTang 01.
#include "framework/scene/Gates.h"

// MonsterTrigger1 goes with the shutting of Door_1, MonsterTrigger2 with the opening of Door_2.
// The second gate sets a rise of 1880, where the first keeps the default.
static const SceneScripts scene = {
    "565_FB_JiQiaoTang_01",
    {
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}},
                                .opens = {{"MonsterTrigger2", "Door_2"}},
                                .showGateEffect = true,
                                .entered = {{"", RemoveEntities({"JQBY02", "JQBY03", "JQBY05", "JQBY06"})}}}},
        {"Door_Trigger4", Gates{.shuts = {{"MonsterTrigger8", "Door_7"}}, .rise = 1880}},
    }};
