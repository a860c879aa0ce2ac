// Dungeon 126, ZhiYanGuangMo 06: its arena stays shut, and the player is taken out of it.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Tells a story at load, then runs a subtitle trigger and one gated fight. Camera0 starts the
// story; its event ends in Next, which hands on to Camera1, whose event talks, fades in, talks
// again and closes. A skip goes straight to Close.
static const Story arrival = {
    .cast = {"NPC_TieShanGongZhu", "NPC_JinJiaoDawang", "NPC_YinJiaoDawang", "Camera0", "Camera1"},
    .before = FadeIn(2),
    .shows = {"NPC_TieShanGongZhu", "NPC_JinJiaoDawang", "NPC_YinJiaoDawang"},
    .starts = {"Camera0"},
    .events = {{"Event_JuQing_126_02_1", {Talk(564), Next({"Camera1"})}},
               {"Event_JuQing_126_02_2", {Talk(565), FadeIn(3), Talk(561), Close()}}},
    .skipped = Close()};

// The arrival hangs on both cameras, by AtLoad on the first. No gate is opened here: the way out
// is TeleportPlayer, tied to the clearing.
static const SceneScripts scene = {
    "126_FB_ZhiYanGuangMo_06",
    {
        {"TitleWord_126", TitleCard{70031, 70063, 70083}},
        {"Stroy_126_Camera0", AtLoad(arrival)},
        {"Stroy_126_Camera1", arrival},
        {"Subititle_Trigger_126_InstantTalk00", Subtitles{{4.2f, 0.2f, 40271, 71457},
                                                          ForTieDan({2.5f, 0, 40005, 71458}),
                                                          ForXuanYuanHuang({2.5f, 0, 40006, 71459}),
                                                          ForSuRuoQin({3.5f, 0, 40007, 71460})}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1", Objective(70341).After(7)}},
                               .rise = 2000,
                               .cleared = {{"", TeleportPlayer({50, -2700, 100})}}}},
    }};
