// Dungeon 345, BattleShip 05.
#include "framework/scene/Gates.h"
#include "framework/scene/Story.h"

// Runs a gate fight, a conversation and a second gate. Entering 345_Story_Trigger begins the
// meeting, and its event talks, fires MonsterTrigger3 and then closes. MonsterTrigger3 shuts
// Door_3 through Door_Trigger2, whose cleared rule teleports the player to (6220, -700, 680).
static const Story meeting = {
    .cast = {"NPC_SuRuoQing", "NPC_TieDan", "NPC_XuanYuanHuang", "NPC_LongSiHai", "Camera0"},
    .shows = {"NPC_SuRuoQing", "NPC_TieDan", "NPC_XuanYuanHuang", "NPC_LongSiHai"},
    .starts = {"Camera0"},
    .events = {{"Event_JuQing_345_01", {Talk(5250), Fire({"MonsterTrigger3"}), Close()}}}};

// Entering MonsterTrigger1 shuts the counted Door_2 and also speaks two lines, of which only the
// first names a voice.
static const SceneScripts scene = {
    "345_FB_BattleShip_05",
    {
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_2"}},
                                .rise = 2000,
                                .counted = {"Door_2"},
                                .entered = {{"MonsterTrigger1", Say({{5, 0, 40096, 71817, "Story_341",
                                                                      "Voice_Story_341_07", false},
                                                                     {5, 0, 40096, 71818}})}}}},
        {"345_Story_Trigger", OnEntry(meeting)},
        {"345_Camera0", meeting},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_3"}},
                                .rise = 2000,
                                .cleared = {{"", TeleportPlayer({6220, -700, 680})}}}},
    }};
