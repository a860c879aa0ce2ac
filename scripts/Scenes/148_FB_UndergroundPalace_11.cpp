// Dungeon 148, UndergroundPalace 11.
#include "framework/scene/Gates.h"
#include "framework/scene/Guide.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Plays a short talk on the way through dungeon 148 and a farewell in two shots at its exit, with
// gates between them. threeSages begins on entry to JuQing_Trigger and closes itself, so play goes
// on; farewell begins through 148_MainLayer and ends the dungeon. Roles that occur in both are
// separate entities, marked with a 3 in the first story.
static const Story threeSages = {
    .cast = {{"Camera3", "Story3_Camera"},
             {"WuKong3", "Story3_WuKong"},
             {"YangLiDaXian3", "Story3_YangLiDaXian"},
             {"LuLiDaXian3", "Story3_LuLiDaXian"},
             {"HuLiDaXian3", "Story3_HuLiDaXian"}},
    .shows = {"WuKong3", "YangLiDaXian3", "LuLiDaXian3", "HuLiDaXian3"},
    .starts = {"Camera3"},
    .events = {
        {"Event_JuQing_148_0_a",
         Say({{2.6f, 0, 40145, 71567, "Story_148", "Voice_Story_148_00", false}, {2.6f, 0, 40145, 71830}})},
        {"Event_JuQing_148_0_c", Close()}}};

// The last event and skipped share these steps, so both ways out of farewell do the same in the
// same order.
static const Steps win = {ShowUIs(), EndDungeon()};
// The second event changes the cast between shots: it hides the first four roles, removes
// DeadBody, shows the five of the second shot, and leads to Camera2 last, so that the new shot
// begins with its roles in place. Those five are not in shows, which keeps them out of the first
// shot.
static const Story farewell = {
    .cast = {{"WuKong", "Story_WuKong"},
             {"YangLiDaXian", "Story_YangLiDaXian"},
             {"LuLiDaXian", "Story_LuLiDaXian"},
             {"HuLiDaXian", "Story_HuLiDaXian"},
             {"Camera", "Story_Camera"},
             {"Camera2", "Story2_Camera"},
             {"XiaoYe2", "Story2_XiaoYe"},
             {"XuanYuanHuang2", "Story2_XuanYuanHuang"},
             {"TieDan2", "Story2_TieDan"},
             {"XiaoMi2", "Story2_XiaoMi"},
             {"SuRuoQin2", "Story2_Suruoqin"}},
    .shows = {"WuKong", "YangLiDaXian", "LuLiDaXian", "HuLiDaXian"},
    .starts = {"Camera"},
    .events = {{"Event_JuQing_148_1", {Talk(181), Next({"LuLiDaXian", "Camera"})}},
               {"Event_JuQing_148_2",
                {Talk(182), FadeIn(2), Hide({"WuKong", "YangLiDaXian", "LuLiDaXian", "HuLiDaXian"}),
                 RemoveEntities({"DeadBody"}),
                 Show({"XiaoMi2", "XiaoYe2", "XuanYuanHuang2", "TieDan2", "SuRuoQin2"}),
                 ShowEffects({"TX_ChuangSongMeng"}), Next({"Camera2"})}},
               {"Event_JuQing_148_Pangbai", Narrate(71568, 2, "PangBai_PTZS", "PTZS_PangBai_08")},
               {"Event_JuQing_148_3", {Talk(183), win}}},
    .skipped = win};

// rise and fall are equal and opposite, 5000 and -5000, but no gate here makes both moves: Door_1
// and Door_3 shut, Door_2 opens. 148_MainLayer carries two scripts, the farewell and
// hidesUntaughtSkillC.
static const SceneScripts scene = {
    "148_FB_UndergroundPalace_11",
    {
        {"TitleWord_148", TitleCard{70015, 70051, 1613}},
        {"148_MainLayer", AtExit(farewell), hidesUntaughtSkillC},
        {"Subititle_Trigger_148_1", Subtitles{{6, 0, 40070, 71062}, {6, 0, 40071, 71063}}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}, {"BossTrigger", "Door_3"}},
                                .rise = 5000,
                                .opens = {{"MonsterTrigger2", "Door_2"}},
                                .fall = -5000,
                                .showGateEffect = true}},
        {"JuQing_Trigger", OnEntry(threeSages)},
        {"Story3_Camera", threeSages},
        {"Story1_Camera", farewell},
        {"Story2_Camera", farewell},
    }};
