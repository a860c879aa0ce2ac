// Dungeon 569, JiQiaoTang 05.
#include "framework/scene/Gates.h"

// Clearing the one gate also carries the player to (0, 400, 0).
static const SceneScripts scene = {
    "569_FB_JiQiaoTang_05",
    {
        {"Door_Trigger",
         Gates{.shuts = {{"MonsterTrigger", "Door_1"}}, .cleared = {{"", TeleportPlayer({0, 400, 0})}}}},
    }};
