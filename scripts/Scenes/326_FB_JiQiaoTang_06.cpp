// Dungeon 326, JiQiaoTang 06.
#include "framework/scene/Gates.h"

// Four gate sets shut the way behind the player and open it ahead, wave by wave. Door_4 belongs to
// two of them: Door_Trigger2 shuts it with a rise of 1000 and opens it with a fall of -1000, which
// cancel out, and Door_Trigger3 then shuts it again from the same height.
static const SceneScripts scene = {
    "326_FB_JiQiaoTang_06",
    {
        {"Door_Trigger1",
         Gates{.shuts = {{"MonsterTrigger1", "Door_1"}}, .opens = {{"MonsterTrigger1", "Door_2"}}}},
        {"Door_Trigger2", Gates{.shuts = {{"", "Door_3"}, {"", "Door_4"}},
                                .rise = 1000,
                                .opens = {{"MonsterTrigger2", "Door_4"}},
                                .fall = -1000,
                                .entered = {{"", RemoveEntities({"JQBY07", "JQBY08"})}}}},
        {"Door_Trigger3", Gates{.shuts = {{"MonsterTrigger3", "Door_4"}},
                                .rise = 1000,
                                .opens = {{"MonsterTrigger3", "Door_5"}},
                                .entered = {{"", RemoveEntities({"JQBY09", "JQBY10"})}}}},
        {"Door_Trigger4", Gates{.shuts = {{"MonsterTrigger4", "Door_7"}}, .rise = 1880}},
    }};
