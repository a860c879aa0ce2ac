// Dungeon 170, UndergroundPalace 10.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Ties three doors to monster triggers and ends the dungeon with a short cutscene. The story
// farewell is attached to MainLayer through AtExit and also to its camera, 170_Camera0. Its one
// event plays dialogue 5070, brings the UIs back and ends the dungeon.
static const Story farewell = {.cast = {"NPC_SunWuKong", "NPC_PengMoWang", "NPC_ChiGuiZu", "Camera0"},
                               .shows = {"NPC_SunWuKong", "NPC_PengMoWang", "NPC_ChiGuiZu"},
                               .starts = {"Camera0"},
                               .events = {{"Event_JuQing_170_01_1", {Talk(5070), ShowUIs(), EndDungeon()}}}};

// Door_2 and Door_3 each have one trigger that opens them and another that shuts them.
static const SceneScripts scene = {
    "170_FB_UndergroundPalace_10",
    {
        {"MainLayer", OpeningDialogue{5071}, AtExit(farewell)},
        {"TitleWord_170", TitleCard{70459, 70058, 70078}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_2"},
                                         {"MonsterTrigger3", "Door_3"}},
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger4", "Door_3"}}}},
        {"170_Camera0", farewell},
    }};
