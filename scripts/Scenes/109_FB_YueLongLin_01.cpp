// Dungeon 109, YueLongLin 01.
#include "framework/monster/BossIntro.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Plays the story at the dungeon's exit and sets up the title card, opening dialogue, subtitles
// and gates of this scene. The farewell is one Story value used twice below: AtExit hangs it on
// MainLayer, and 109_Camera0 carries it for its events. Its first event talks and hands on to
// Camera0 through Next, a narration has an event of its own, and the last one ends that narration
// before Talk(5051) and EndDungeon.
static const Story farewell = {
    .cast = {"NPC_SunWuKong", "NPC_JiaoMoWang", "NPC_JinYuDaWang", "NPC_ShaDuiZhang", "NPC_ShaDuiZhang4",
             "NPC_ShaDuiZhang1", "NPC_ShaDuiZhang2", "NPC_ShaDuiZhang3", "NPC_ShaDuiZhang5", "Camera0"},
    .shows = {"NPC_SunWuKong", "NPC_JiaoMoWang", "NPC_JinYuDaWang", "NPC_ShaDuiZhang", "NPC_ShaDuiZhang4",
              "NPC_ShaDuiZhang1", "NPC_ShaDuiZhang2", "NPC_ShaDuiZhang3", "NPC_ShaDuiZhang5"},
    .starts = {"Camera0"},
    .events = {{"Event_JuQing_109_01_1", {Talk(5050), ShowUIs(), Next({"Camera0"})}},
               {"Event_JuQing_109_PangBai_1", Narrate(71653, 3, "GanTanCi2", "Voice_ShiTian_01")},
               {"Event_JuQing_109_01_2", {EndNarration(), Talk(5051), ShowUIs(), EndDungeon()}}}};

// Moves are keyed by trigger within one entry, so a trigger can work different doors in different
// entries: MonsterTrigger1 opens Door_1 under Door_Trigger but Door_2 under Door_Trigger1.
// MonsterTrigger5 moves no gate here and only brings the boss banner.
static const SceneScripts scene = {
    "109_FB_YueLongLin_01",
    {
        {"TitleWord_109", TitleCard{70035, 70065, 70085}},
        {"MainLayer", OpeningDialogue{5052}, AtExit(farewell)},
        {"Subititle_Trigger_109_0", Subtitles{{6.6f, 0.1f, 40127, 71855}}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_1"},
                                         {"MonsterTrigger3", "Door_3"}},
                               .opens = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_2"},
                                         {"MonsterTrigger3", "Door_4", ShowEffects({"guide"})}},
                               .showGateEffect = true,
                               .entered = {{"MonsterTrigger5", ShowBossBanner}}}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger4", "Door_5"}},
                                .rise = 1000,
                                .opens = {{"MonsterTrigger1", "Door_2"}},
                                .fall = -1000}},
        {"Door_Trigger2",
         Gates{.shuts = {{"MonsterTrigger2", "Door_3"}}, .fall = -1000, .counted = {"Door_4", 2}}},
        {"Door_Open_trigger", Gates{.opens = {{"Monsterrigger2", "Door_2"}}, .fall = -600}},  // its key here
        {"109_Camera0", farewell},
    }};
