// Dungeon 342, BattleShip 02.
#include "framework/scene/Gates.h"
#include "framework/scene/Story.h"

// Joins a conversation to two sets of gates. Entering 342_Story_Trigger begins the meeting, whose
// event talks, fires MonsterTrigger4 and MonsterTrigger5, then closes. MonsterTrigger4 in turn
// shuts Door_4 through Door_Trigger1.
static const Story meeting = {
    .cast = {"NPC_SuRuoQing", "NPC_TieDan", "NPC_XuanYuanHuang", "NPC_MuZhengYang", "Camera0"},
    .shows = {"NPC_SuRuoQing", "NPC_TieDan", "NPC_XuanYuanHuang", "NPC_MuZhengYang"},
    .starts = {"Camera0"},
    .events = {{"Event_JuQing_342_01", {Talk(5220), Fire({"MonsterTrigger4", "MonsterTrigger5"}), Close()}}}};

// Door_4 is worked from two entities: MonsterTrigger4 shuts it and MonsterTrigger3 opens it.
static const SceneScripts scene = {
    "342_FB_BattleShip_02",
    {
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger4", "Door_4"}},
                                .counted = {"Door_2"}}},
        {"Door_Trigger2",
         Gates{.shuts = {{"MonsterTrigger3", "Door_3"}}, .opens = {{"MonsterTrigger3", "Door_4"}}}},
        {"342_Story_Trigger", OnEntry(meeting)},
        {"342_Camera0", meeting},
    }};
