// Dungeon 176, UndergroundPalace 16.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Ties doors to monster triggers and ends the dungeon with a cutscene that uses one camera twice.
// The story farewell is attached to MainLayer through AtExit and also to 176_Camera0. Its first
// event starts Camera0 again, and event 01_2 or a skip takes these steps, which end the dungeon.
static const Steps win = {ShowUIs(), EndDungeon()};
// Camera0 is in starts and again in the Next() of event 01_1, so the event names tell the two runs
// apart. EndNarration() precedes Talk(5081) to clear the narration before the dialogue. A skip can
// miss the ShowUIs() in event 01_1, which is why win has its own.
static const Story farewell = {
    .cast = {"NPC_SunWuKong", "NPC_PengMoWang", "NPC_ChiGuiZu", "NPC_ChiGuiZu2", "NPC_ChiGuiZu4",
             "NPC_ChiGuiZu1", "NPC_ChiGuiZu0", "Camera0"},
    .shows = {"NPC_SunWuKong", "NPC_PengMoWang", "NPC_ChiGuiZu", "NPC_ChiGuiZu2", "NPC_ChiGuiZu4",
              "NPC_ChiGuiZu1", "NPC_ChiGuiZu0"},
    .starts = {"Camera0"},
    .events = {{"Event_JuQing_176_01_1", {Talk(5080), ShowUIs(), Next({"Camera0"})}},
               {"Event_JuQing_176_PangBai_1", Narrate(71695, 1.8f, "GanTanCi2", "Voice_ShiTian_01")},
               {"Event_JuQing_176_01_2", {EndNarration(), Talk(5081), win}}},
    .skipped = win};

// Door_3 is spread over three Gates: MonsterTrigger6 opens it, MonsterTrigger3 shuts it in
// Door_Trigger1, and Door_Open_trigger counts it with 2.
static const SceneScripts scene = {
    "176_FB_UndergroundPalace_16",
    {
        {"TitleWord_176", TitleCard{70460, 70071, 70091}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger3", "Door_1"},
                                         {"MonsterTrigger6", "Door_6"},
                                         {"MonsterTrigger7", "Door_4"}},
                               .opens = {{"MonsterTrigger2", "Door_1"},
                                         {"MonsterTrigger3", "Door_6"},
                                         {"MonsterTrigger6", "Door_3"}},
                               .entered = {{"MonsterTrigger5", Objective(70319)}},
                               .cleared = {{"MonsterTrigger3", Objective(70317)}}}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger3", "Door_3"}},
                                .opens = {{"MonsterTrigger2", "Door_2"}},
                                .showGateEffect = true}},
        {"Door_Open_trigger", Gates{.shuts = {{"MonsterTrigger4", "Door_6"}}, .counted = {"Door_3", 2}}},
        {"MainLayer", AtExit(farewell)},
        {"176_Camera0", farewell},
    }};
