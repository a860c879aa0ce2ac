// Dungeon 327, JiQiaoTang 07: a story at its start, one on the way, one at its end.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Four stories are woven into a run of gates: the arrival at load, the plot on entering
// StoryTrigger2, the victory at the exit, and the farewell straight after it. Each is driven by
// events that its cameras or actors raise, and each event runs its steps in order. The first two
// close and leave the player in the dungeon; only the farewell ends it, so the victory has to lead
// there on whatever path it takes.
static const Story arrival = {
    .cast = {{"TieDan", "Story_TieDan1"},
             {"XuanYuanHuang", "Story_XuanYuanHuang1"},
             {"SuRuoQin", "Story_SuRuoQin1"},
             {"Camera1", "Story_Camera1"}},
    .shows = {"TieDan", "XuanYuanHuang", "SuRuoQin"},
    .starts = {"Camera1"},
    .events = {{"Event_JuQing_327_01_1", Narrate(71860, 3, "PangBai_PTZS", "PTZS_PangBai_21")},
               {"Event_JuQing_327_01_2", {Talk(451), HideEffects({"TX_ChuangSongMeng"}), Close()}}}};

// Started from StoryTrigger2 but carried on by the events of Story_Camera2, which is why the scene
// table names the story for both.
static const Story plot = {
    .cast = {{"XiaoYe", "Story_XiaoYe2"}, {"LongSiHai", "Story_LongSiHai2"}, {"Camera2", "Story_Camera2"}},
    .before = FadeIn(1),
    .shows = {"XiaoYe", "LongSiHai"},
    .starts = {"Camera2"},
    .events = {{"Event_JuQing_327_04_1", Narrate(71616, 3, "PangBai_PTZS", "PTZS_PangBai_22")},
               {"Event_JuQing_327_04_2", {Talk(452), FadeIn(1), Close()}}}};

// Follows the victory, whose actors stay behind, hidden.
static const Story farewell = {
    .cast = {{"XuanYuanHuang", "Story_XuanYuanHuang4"},
             {"SuRuoQin", "Story_SuRuoQin4"},
             {"TieDan", "Story_TieDan4"},
             {"XiaoYe", "Story_XiaoYe4"},
             {"Camera", "Story_Camera4"}},
    .before = {FadeIn(1), Hide({"XuanYuanHuang", "SuRuoQin", "TieDan", "LongSiHai"})},
    .shows = {"XuanYuanHuang", "SuRuoQin", "TieDan", "XiaoYe"},
    .starts = {"Camera"},
    .events = {{"Event_JuQing_327_03_1", Narrate(71394, 3, "PangBai_PTZS", "PTZS_PangBai_23")},
               {"Event_JuQing_327_03_2", {Talk(461), ShowUIs(), EndNarration(), EndDungeon()}}}};
// Shared by the victory's last event and by its skip, so that a player who skips still gets the
// farewell and with it the end of the dungeon. It stands between the two stories because it refers
// to the farewell and the victory refers to it.
static const Steps goOn = {ShowUIs(), Begin(farewell)};
// A chain of three talks: 453 hands over to Camera again, 454 hands over to LongSiHai, and his
// event holds 455 and goes on to the farewell. The last link is raised by an actor and not a
// camera, so Story_LongSiHai3 needs its own row below, next to Story_Camera3.
static const Story victory = {
    .cast = {{"XuanYuanHuang", "Story_XuanYuanHuang3"},
             {"SuRuoQin", "Story_SuRuoQin3"},
             {"TieDan", "Story_TieDan3"},
             {"LongSiHai", "Story_LongSiHai3"},
             {"Camera", "Story_Camera3"}},
    .shows = {"XuanYuanHuang", "SuRuoQin", "TieDan", "LongSiHai"},
    .starts = {"Camera"},
    .leads = {"LongSiHai"},
    .events = {{"Event_JuQing_327_02_1", {Talk(453), ShowUIs(), Next({"Camera"})}},
               {"Event_JuQing_327_02_2", {Talk(454), ShowUIs(), Next({"LongSiHai"})}},
               {"Event_JuQing_327_02_3", {Talk(455), goOn}}},
    .skipped = goOn};

// Door_4 is used twice: Door_Trigger2 shuts it with a rise of 1000, clearing MonsterTrigger3
// undoes that with a fall of -1000, and Door_Trigger3 shuts it again for MonsterTrigger4. Keep the
// rise and the fall equal and opposite, or the door begins its second use at the wrong height. The
// three variants of row 71385 differ only in their second number, 0.1 for TieDan and 0.2 for the
// others.
static const SceneScripts scene = {
    "327_FB_JiQiaoTang_07",
    {
        {"Story_Camera1", AtLoad(arrival)},
        {"Scene_Script", OpeningDialogue{451}},
        {"TitleWord_327", TitleCard{70017, 70044, 1349}},
        {"Subititle_Trigger_327_1",
         Subtitles{ForTieDan({5, 0.1f, 40011, 71385, "Story_327", "Voice_Story_327_01"}),
                   ForXuanYuanHuang({5, 0.2f, 40011, 71385, "Story_327", "Voice_Story_327_01"}),
                   ForSuRuoQin({5, 0.2f, 40011, 71385, "Story_327", "Voice_Story_327_01"})}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}},
                                .opens = {{"MonsterTrigger2", "Door_2"}},
                                .showGateEffect = true,
                                .entered = {{"MonsterTrigger1", Objective(70302).After(3)}},
                                .cleared = {{"MonsterTrigger2", Objective(70303)}}}},
        {"StoryTrigger2", OnEntry(plot)},
        {"Story_Camera2", plot},
        {"Door_Trigger2", Gates{.shuts = {{"", "Door_3"}, {"", "Door_4"}},
                                .rise = 1000,
                                .opens = {{"MonsterTrigger3", "Door_4"}},
                                .fall = -1000,
                                .showGateEffect = true}},
        {"Door_Trigger3", Gates{.shuts = {{"MonsterTrigger4", "Door_4"}},
                                .rise = 1000,
                                .opens = {{"MonsterTrigger4", "Door_5"}},
                                .fall = -1000,
                                .showGateEffect = true}},
        {"Subititle_Trigger_327_2",
         Subtitles{{3, 0.1f, 40011, 71386, "Story_327", "Voice_Story_327_02"},
                   {2, 0.1f, 40011, 71387, "Enemy_Chuanzhang", "Action_ChuanZhang_Call_01"}}},
        {"Door_Trigger4", Gates{.shuts = {{"MonsterTrigger7", "Door_7", Objective(70304).After(3)}},
                                .rise = 1880,
                                .cleared = {{"", TeleportPlayer({20, -500, 1450})}}}},
        {"327_MainLayer", AtExit(victory)},
        {"Story_Camera3", victory},
        {"Story_LongSiHai3", victory},
        {"Story_Camera4", farewell},
    }};
