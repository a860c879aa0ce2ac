// Dungeon 344, BattleShip 04.
#include "framework/scene/Gates.h"
#include "framework/scene/Story.h"

// Lets a conversation lead into the last gate. Entering 344_Story_Trigger begins the meeting,
// whose event talks, fires MonsterTrigger3 and then closes. That trigger shuts Door_3 through
// Door_Trigger2, whose cleared rule teleports the player.
static const Story meeting = {
    .cast = {"NPC_HuYanXie", "Camera0"},
    .shows = {"NPC_HuYanXie"},
    .starts = {"Camera0"},
    .events = {{"Event_JuQing_344_01", {Talk(5240), Fire({"MonsterTrigger3"}), Close()}}}};

// Door_3 is opened by MonsterTrigger2 and shut by MonsterTrigger3, from two different entities.
static const SceneScripts scene = {
    "344_FB_BattleShip_04",
    {
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}},
                                .rise = 2000,
                                .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger2", "Door_3"}},
                                .fall = -2000}},
        {"Subititle_Trigger_344", Subtitles{{4, 0, 40090, 71813, "Story_341", "Voice_Story_341_06"}}},
        {"344_Story_Trigger", OnEntry(meeting)},
        {"344_Camera0", meeting},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_3"}},
                                .rise = 2000,
                                .cleared = {{"", TeleportPlayer({4000, -720, 450})}}}},
    }};
