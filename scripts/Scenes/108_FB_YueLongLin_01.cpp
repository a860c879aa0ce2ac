// Dungeon 108, YueLongLin 01.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// The cast is given as plain names, so the lists below use the entities' own names. Of the 17
// actors shown, 12 are started along with Camera0; the five numbered ones, such as NPC_MoNiuZU2,
// only stand there. Camera1 is in neither list: Event_JuQing_108_01_1 brings it in, after ending
// the narration. Talk 5040 has to be over before the story closes.
static const Story arrival = {
    .cast = {"NPC_XuanYuanHuang", "NPC_SuRuoQing", "NPC_TieDan", "Camera0", "Camera1", "NPC_NiuMoWang",
             "NPC_ShiTuoWang", "NPC_YuRongWang", "NPC_MiHouWang", "NPC_SunWuKong", "NPC_MoNiuZU",
             "NPC_BenNiuJiang", "NPC_ChangWeiLuan", "NPC_BaiTouYing", "NPC_MoNiuZU2", "NPC_MoNiuZU1",
             "NPC_MoNiuZU0", "NPC_BenNiuJiang1", "NPC_BenNiuJiang0"},
    .before = FadeIn(2),
    .shows = {"NPC_XuanYuanHuang", "NPC_SuRuoQing", "NPC_TieDan", "NPC_NiuMoWang", "NPC_ShiTuoWang",
              "NPC_YuRongWang", "NPC_MiHouWang", "NPC_SunWuKong", "NPC_MoNiuZU", "NPC_BenNiuJiang",
              "NPC_ChangWeiLuan", "NPC_BaiTouYing", "NPC_MoNiuZU2", "NPC_MoNiuZU1", "NPC_MoNiuZU0",
              "NPC_BenNiuJiang1", "NPC_BenNiuJiang0"},
    .starts = {"Camera0", "NPC_XuanYuanHuang", "NPC_SuRuoQing", "NPC_TieDan", "NPC_NiuMoWang",
               "NPC_ShiTuoWang", "NPC_YuRongWang", "NPC_MiHouWang", "NPC_SunWuKong", "NPC_MoNiuZU",
               "NPC_BenNiuJiang", "NPC_ChangWeiLuan", "NPC_BaiTouYing"},
    .events = {{"Event_JuQing_108_PangBai_1", Narrate(71858, 5, "PangBai_PTZS", "PTZS_PangBai_32")},
               {"Event_JuQing_108_PangBai_2", Narrate(71859, 5)},
               {"Event_JuQing_108_01_1", {EndNarration(), Next({"Camera1"})}},
               {"Event_JuQing_108_02_1", {Talk(5040), Close()}}}};

// The three subtitles are one line in three versions, each wrapped for one profession and with the
// same timing, so a change of timing belongs in all three. MonsterTrigger1 opens Door_1 in both
// gate rows, but only Door_Open_trigger sets a fall of its own, -600. Door_3 is opened from
// MonsterTrigger3 and shut from MonsterTrigger4.
static const SceneScripts scene = {
    "108_FB_YueLongLin_01",
    {
        {"TitleWord_108", TitleCard{70034, 70066, 70086}},
        {"108_Camera0", AtLoad(arrival)},
        {"108_Camera1", arrival},
        {"Subititle_Trigger_108_InstantTalk00",
         Subtitles{ForTieDan({3, 0.2f, 40005, 71861}), ForXuanYuanHuang({3, 0.2f, 40006, 71862}),
                   ForSuRuoQin({3, 0.2f, 40007, 71863})}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger4", "Door_3"}, {"MonsterTrigger5", "Door_4"}},
                               .opens = {{"MonsterTrigger1", "Door_1"}}}},
        {"Door_Open_trigger",
         Gates{.opens = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger3", "Door_3"}}, .fall = -600}},
    }};
