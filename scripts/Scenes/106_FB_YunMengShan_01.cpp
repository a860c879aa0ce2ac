// Dungeon 106, YunMengShan 01: a lift leads down to the boss, whom a story lets loose.
#include "framework/monster/BossIntro.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Lift.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Used by the last event and by skipped: a player who skips the story must still get the boss, or
// the fight could not begin. BOSSTrigger is the name under which the Door_Trigger row keeps the
// objective and the banner, so the two must stay alike.
static const Steps releaseBoss = {Fire({"BOSSTrigger"}), Close()};
// All six actors are shown, but only the camera is started; after talk 209 MuZhengYang and
// GuangMuLou are moved on. Mind the capitals: the key is SuRuoQin, the entity Story_Suruoqin.
static const Story meeting = {
    .cast = {{"MuZhengYang", "Story_MuZhengYang"},
             {"XiaoMi", "Story_XiaoMi"},
             {"GuangMuLou", "Story_GuangMuLou"},
             {"XuanYuanHuang", "Story_XuanYuanHuang"},
             {"SuRuoQin", "Story_Suruoqin"},
             {"TieDan", "Story_TieDan"},
             {"Camera", "Story_Camera"}},
    .before = {FadeIn(1)},
    .shows = {"TieDan", "XuanYuanHuang", "SuRuoQin", "GuangMuLou", "XiaoMi", "MuZhengYang"},
    .starts = {"Camera"},
    .leads = {"MuZhengYang"},
    .events = {{"Event_JuQing_106_01_1", {Talk(209), Next({"MuZhengYang", "GuangMuLou"})}},
               {"Event_JuQing_106_01_End", releaseBoss}},
    .skipped = releaseBoss};

// The UIs come back before the dungeon ends, whether the farewell was watched or skipped.
static const Steps win = {ShowUIs(), EndDungeon()};
// Three talks, 210 to 212, one to an event. XuanYuanHuang is moved on after the first talk but not
// after the second, while XiaoMi and MuZhengYang are shown and get no Next at all.
static const Story farewell = {
    .cast = {{"XuanYuanHuang", "Story2_XuanYuanHuang"},
             {"SuRuoQin", "Story2_Suruoqin"},
             {"TieDan", "Story2_TieDan"},
             {"XiaoMi", "Story2_XiaoMi"},
             {"MuZhengYang", "Story2_MuZhengYang"},
             {"Camera", "Story2_Camera"}},
    .shows = {"SuRuoQin", "XuanYuanHuang", "TieDan", "XiaoMi", "MuZhengYang"},
    .starts = {"Camera"},
    .events = {{"Event_JuQing_106_02_1",
                {Talk(210), Next({"SuRuoQin", "TieDan", "XuanYuanHuang", "Camera"})}},
               {"Event_JuQing_106_02_2", {Talk(211), Next({"SuRuoQin", "TieDan", "Camera"})}},
               {"Event_JuQing_106_02_3", {Talk(212), win}}},
    .skipped = win};

// BOSSTrigger has two entries under entered, which keeps the banner apart from the objective and
// its delay of 7 seconds. Opening Door_4 shows the effect "guide", and the lift's leg names the
// same effect, so a new name has to go into both rows. The meeting starts on entering StoryTrigger
// and the farewell at the exit; the other story rows carry the bare story. Door_Open_trigger sets
// its own fall of -600, Door_Trigger keeps the default.
static const SceneScripts scene = {
    "106_FB_YunMengShan_01",
    {
        {"TitleWord_106", TitleCard{70010, 70046, 1608}},
        {"Subititle_Trigger_106_1", Subtitles{{5, 0, 40012, 71197}}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger3", "Door_1"},
                                         {"MonsterTrigger4", "Door_3"}},
                               .opens = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger3", "Door_2"},
                                         {"MonsterTrigger4", "Door_4", ShowEffects({"guide"})}},
                               .showGateEffect = true,
                               .entered = {{"MonsterTrigger1", Objective(70299)},
                                           {"BOSSTrigger", Objective(70301).After(7)},
                                           {"BOSSTrigger", ShowBossBanner}},
                               .cleared = {{"MonsterTrigger3", ShowEffects({"JianTou_5"})}}}},
        {"Door_Open_trigger", Gates{.opens = {{"Trigger1", "Door_1"}, {"Trigger2", "Door_2"}}, .fall = -600}},
        {"Door_1", Alone<Script>{}},  // on a gate; the count that it would begin is read by nobody
        {"106_elevator_trigger", OnPlayerEntry(Board("elevator"))},
        {"106_elevator", Lift{.wait = 0.1f,
                              .departs = RideSounds("Scene_HillandForest", "Scene_WoodElevator"),
                              .arrives = PlaySound("Scene_HillandForest", "Sound_StoneElevator_End"),
                              .legs = {{.z = 90, .guide = "guide"}}}},
        {"StoryTrigger", OnEntry(meeting)},
        {"Story1_Camera", meeting},
        {"Story1_MuZhengYang", meeting},
        {"106_MainLayer", AtExit(farewell)},
        {"Story2_Camera", farewell},
    }};
