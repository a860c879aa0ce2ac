// Dungeon 107, YunMengShan 01: a lift leads down to the boss, whom a story lets loose.
#include "framework/monster/BossIntro.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Guide.h"
#include "framework/scene/Lift.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"
#include "scripts/Scenes/StoryPortal.h"

// The portal opened in then is closed by the second event, after the narration and the story
// itself; whoever changes that event must keep CloseStoryPortal, the only step here that closes
// it. Only the camera is started, and the five actors are just shown. No steps are given for
// skipped, unlike in the farewell below.
static const Story arrival = {
    .cast = {{"TieDan3", "Story3_TieDan"},
             {"XuanYuanHuang3", "Story3_XuanYuanHuang"},
             {"SuRuoQin3", "Story3_SuRuoQin"},
             {"XiaoYe3", "Story3_XiaoYe"},
             {"XiaoMi3", "Story3_XiaoMi"},
             {"Camera3", "Story3_Camera"}},
    .shows = {"TieDan3", "XuanYuanHuang3", "SuRuoQin3", "XiaoYe3", "XiaoMi3"},
    .starts = {"Camera3"},
    .then = OpenStoryPortal({-7429, -2241, 446}),
    .events = {{"Event_JuQing_107_Pangbai_01", Narrate(71570, 6, "PangBai_PTZS", "PTZS_PangBai_09")},
               {"Event_JuQing_107_Pangbai_02", {EndNarration(), Close(), CloseStoryPortal()}}}};

// A single event carries the whole ending: talk 207, then Close, then the wave. The story is
// closed before MonsterTrigger5 is fired, so the fight doesn't begin under a running story. That
// name is also the key of the objective and the boss banner in the Door_Trigger row, so the two
// must change together.
static const Story meeting = {
    .cast = {{"XiaoYe", "Story_XiaoYe"},
             {"XiaoMi", "Story_XiaoMi"},
             {"Camera", "Story_Camera"},
             {"GuangMuLou", "Story_GuangMuLou"},
             {"XuanYuanHuang", "Story_XuanYuanHuang"},
             {"SuRuoQin", "Story_Suruoqin"},
             {"TieDan", "Story_TieDan"}},
    .before = FadeIn(1),
    .shows = {"TieDan", "XuanYuanHuang", "SuRuoQin", "GuangMuLou", "XiaoMi", "XiaoYe"},
    .starts = {"Camera"},
    .events = {{"Event_JuQing_107_01_1", {Talk(207), Close(), Fire({"MonsterTrigger5"})}}}};

// Both Next lists name the whole cast of seven, only in another order, so after talk 213 and again
// after talk 214 everybody moves on, the camera included. An actor added to the cast would have to
// go into both lists to keep this up. The skipping path has steps of its own, with ShowUIs before
// EndDungeon, so a change to the last event doesn't carry over to it.
static const Story farewell = {
    .cast = {{"XuanYuanHuang", "Story2_XuanYuanHuang"},
             {"SuRuoQin", "Story2_Suruoqin"},
             {"TieDan", "Story2_TieDan"},
             {"XiaoMi", "Story2_XiaoMi"},
             {"GuangMuLou", "Story2_GuangMuLou"},
             {"XiaoYe", "Story2_XiaoYe"},
             {"Camera", "Story2_Camera"}},
    .shows = {"SuRuoQin", "XuanYuanHuang", "TieDan", "XiaoMi", "XiaoYe", "GuangMuLou"},
    .starts = {"Camera"},
    .leads = {"GuangMuLou"},
    .events = {{"Event_JuQing_107_02_1",
                {Talk(213),
                 Next({"GuangMuLou", "TieDan", "SuRuoQin", "XuanYuanHuang", "XiaoYe", "XiaoMi", "Camera"})}},
               {"Event_JuQing_107_02_2",
                {Talk(214),
                 Next({"GuangMuLou", "XiaoYe", "TieDan", "SuRuoQin", "XuanYuanHuang", "XiaoMi", "Camera"})}},
               {"Event_JuQing_107_02_3", EndDungeon()}},
    .skipped = {ShowUIs(), EndDungeon()}};

// The effect "guide" ties three rows together: Door_Open_trigger hides it at loading, the opening
// of Door_4 shows it, and the lift's leg names it. Door_2 and Door_4 are opened from the same
// triggers in both gate rows, but only Door_Open_trigger sets a fall, -1000; a change of trigger
// belongs in both. MonsterTrigger1 and MonsterTrigger2 both shut Door_1, yet only the first is
// listed as opening it. The arrival runs at loading, the meeting on entry and the farewell at the
// exit.
static const SceneScripts scene = {
    "107_FB_YunMengShan_01",
    {
        {"TitleWord_107", TitleCard{70018, 70054, 70074}},
        {"107_MainLayer", AtExit(farewell), hidesUntaughtSkillC},
        {"Story3_Camera", AtLoad(arrival)},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_1"},
                                         {"MonsterTrigger4", "Door_3"}},
                               .opens = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_2"},
                                         {"MonsterTrigger4", "Door_4", ShowEffects({"guide"})}},
                               .showGateEffect = true,
                               .entered = {{"MonsterTrigger1", Objective(70299)},
                                           {"MonsterTrigger5", Objective(70301).After(7)},
                                           {"MonsterTrigger5", ShowBossBanner}},
                               .cleared = {{"MonsterTrigger2", ShowEffects({"JianTou_4"})}}}},
        {"Door_Open_trigger", Gates{.opens = {{"MonsterTrigger2", "Door_2"},
                                              {"MonsterTrigger4", "Door_4", ShowEffects({"guide"})}},
                                    .fall = -1000,
                                    .loaded = {{"", HideEffects({"guide"})}},
                                    .cleared = {{"MonsterTrigger2", Objective(70300)}}}},
        {"Elevator_Trigger", OnPlayerEntry(Board("elevator"))},
        {"107_elevator", Lift{.wait = 0.1f,
                              .departs = RideSounds("Scene_HillandForest", "Sound_StoneElevator"),
                              .arrives = PlaySound("Scene_HillandForest", "Sound_StoneElevator_End"),
                              .legs = {{.z = 130, .guide = "guide"}}}},
        {"StoryTrigger", OnEntry(meeting)},
        {"Story1_Camera", meeting},
        {"Story2_Camera", farewell},
        {"Story2_GuangMuLou", farewell},
    }};
