// Dungeon 324, JiQiaoTang 04: a carriage takes the player across the hall, between two stories.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"
#include "scripts/Scenes/JiQiaoTangLift.h"

// Two stories frame a passage through gates and a carriage ride. The arrival plays at load and
// goes from Camera1 to Camera2; the farewell plays at the exit, goes from Camera3 to Camera4 and
// ends the dungeon. Each camera raises events, and the steps listed for an event run in order,
// with Next handing over to the following camera. Each camera therefore has its own row in the
// scene table, beside whatever starts the story.
static const Story arrival = {
    .cast = {{"TieDan", "Story_TieDan"},
             {"XuanYuanHuang", "Story_XuanYuanHuang"},
             {"SuRuoQin", "Story_SuRuoQin"},
             {"HuYanXie", "Story1_HuYanXie"},
             {"Camera1", "Story_Camera1"},
             {"Camera2", "Story_Camera2"}},
    .shows = {"TieDan", "XuanYuanHuang", "SuRuoQin"},
    .starts = {"Camera1"},
    .events = {{"Event_JuQing_324_01", Narrate(71606, 4.5f, "PangBai_PTZS", "PTZS_PangBai_19")},
               {"Event_JuQing_324_02", {EndNarration(), Show({"HuYanXie"}), FadeIn(1), Next({"Camera2"})}},
               {"Event_JuQing_324_03", {Talk(391), HideEffects({"TX_ChuangSongMeng"}), Close()}}}};

// HuYanXie is two entities here: the first is shown alone for talk 401, then hidden as the second
// appears with the three players' figures. EndDungeon stands only in the last event, so the story
// must get as far as Camera4 to end the dungeon.
static const Story farewell = {
    .cast = {{"TieDan2", "Story2_TieDan"},
             {"XuanYuanHuang2", "Story2_XuanYuanHuang"},
             {"SuRuoQin2", "Story2_SuRuoQin"},
             {"HuYanXie1", "Story2_HuYanXie"},
             {"HuYanXie2", "Story2_HuYanXie2"},
             {"Camera3", "Story_Camera3"},
             {"Camera4", "Story_Camera4"}},
    .shows = {"HuYanXie1"},
    .starts = {"Camera3"},
    .events = {{"Event_JuQing_324_04",
                {Talk(401), FadeIn(1), Show({"TieDan2", "XuanYuanHuang2", "SuRuoQin2"}), Hide({"HuYanXie1"}),
                 Show({"HuYanXie2"}), Next({"Camera4"})}},
               {"Event_JuQing_324_05", {Talk(402), Close(), EndDungeon()}}}};

// One description serves both 324_elevator and Elevator_324, so a change to the ride or its
// arrival sound applies to both.
static const Lift carriage = JiQiaoTangCarriage(PlaySound("Scene_JiQiaoTang", "Scene_Elevator_fin"));

// The objectives climb with the way through: 70312 when Door_2 opens, 70313 and 70314 at the two
// mission triggers, and 70315 when Door_3 shuts. The numbers are spread over three gate sets, so a
// new objective in between has to be fitted into that order.
static const SceneScripts scene = {
    "324_FB_JiQiaoTang_04",
    {
        {"Story_Camera1", AtLoad(arrival)},
        {"Story_Camera2", arrival},
        {"TitleWord_324", TitleCard{70009, 70045, 1351}},
        {"Subititle_Trigger_324_1",
         Subtitles{{6, 0.2f, 40090, 71356, "Story_324", "Voice_Story_324_01"},
                   ForTieDan({2.2f, 0.1f, 40005, 71357, "Story_324", "Voice_Story_324_02"}),
                   ForXuanYuanHuang({3.3f, 0.1f, 40006, 71358, "Story_324", "Voice_Story_324_03"}),
                   ForSuRuoQin({4.4f, 0.1f, 40007, 71359, "Story_324", "Voice_Story_324_04"})}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}},
                                .opens = {{"MonsterTrigger2", "Door_2", Objective(70312)}}}},
        {"Mission",
         Gates{.entered = {{"MissionTrigger1", Objective(70313)}, {"MissionTrigger2", Objective(70314)}}}},
        {"trigger_begin", OnPlayerEntry(Board("elevator"))},
        {"324_elevator", carriage, AtLoad(HideGear())},
        {"Elevator_324", carriage, AtLoad(HideGear())},
        {"Subititle_Trigger_324_2", Subtitles{{5, 0.2f, 40090, 71360, "Story_324", "Voice_Story_324_05"},
                                              {5, 0.1f, 40090, 71361, "Story_324", "Voice_Story_324_06"}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_3", Objective(70315)}},
                                .rise = 1800,
                                .cleared = {{"", TeleportPlayer({30, -600, 1420})}}}},
        {"Scene_Script", AtExit(farewell)},
        {"Story_Camera3", farewell},
        {"Story_Camera4", farewell},
    }};
