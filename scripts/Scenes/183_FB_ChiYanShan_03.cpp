// Dungeon 183, ChiYanShan 03.
#include "framework/scene/Gates.h"
#include "framework/scene/Story.h"

// Ties doors to four monster triggers and ends the dungeon with a cutscene. The story farewell is
// attached to Scene_Script_183 through AtExit and also to Story_Camera. Its one event plays
// dialogue 5150 and then ends the dungeon.
static const Story farewell = {.cast = {{"SunWuKong", "Story_SunWuKong"},
                                        {"PengMoWang", "Story_PengMoWang"},
                                        {"ChiGuiZu1", "Story_ChiGuiZu1"},
                                        {"ChiGuiZu2", "Story_ChiGuiZu2"},
                                        {"Camera", "Story_Camera"}},
                               .shows = {"SunWuKong", "PengMoWang", "ChiGuiZu1", "ChiGuiZu2"},
                               .starts = {"Camera"},
                               .events = {{"Event_JuQing_183_01_1", {Talk(5150), EndDungeon()}}}};

// The three Gates overlap. Door_5 is shut by MonsterTrigger3 in the first and by MonsterTrigger4
// in the second; Door_4 is opened by MonsterTrigger2 in the first and counted with 2 in the third.
// Read all three before changing a door.
static const SceneScripts scene = {
    "183_FB_ChiYanShan_03",
    {
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_3"},
                                         {"MonsterTrigger3", "Door_5"}},
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger2", "Door_4"}}}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger4", "Door_5"}},
                                .opens = {{"MonsterTrigger1", "Door_2"}}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger2", "Door_3"}}, .counted = {"Door_4", 2}}},
        {"Scene_Script_183", AtExit(farewell)},
        {"Story_Camera", farewell},
    }};
