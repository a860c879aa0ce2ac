// Dungeon 566, JiQiaoTang 02.
#include "framework/scene/Gates.h"

// The first gate removes its four JQBY entities through an entry that names no trigger. The second
// ties the removal of JQBY05 and JQBY06 to MonsterTrigger3, which also shuts Door_3, and its
// clearing carries the player to (-400, -50, 800).
static const SceneScripts scene = {
    "566_FB_JiQiaoTang_02",
    {
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}},
                                .opens = {{"MonsterTrigger2", "Door_2"}},
                                .showGateEffect = true,
                                .entered = {{"", RemoveEntities({"JQBY01", "JQBY02", "JQBY03", "JQBY04"})}}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_3"}},
                                .rise = 1100,
                                .entered = {{"MonsterTrigger3", RemoveEntities({"JQBY05", "JQBY06"})}},
                                .cleared = {{"", TeleportPlayer({-400, -50, 800})}}}},
    }};
