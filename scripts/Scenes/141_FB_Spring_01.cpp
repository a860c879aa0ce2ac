// Dungeon 141, Spring 01: a story in the middle lets two waves loose.
#include "framework/scene/Gates.h"
#include "framework/scene/Guide.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Tells three stories, at load, on entry into StoryTrigger and at the exit, with gated fights
// around them. Each story casts its own set of entities, prefixed Story0, Story1 or Story2, under
// short names that its other lists use. The middle story fires two monster triggers as it closes,
// and the last one ends the dungeon. This first one starts its whole cast at once, not just the
// camera.
static const Story arrival = {
    .cast = {{"XiaoYe", "Story0_XiaoYe"},
             {"XiaoMi", "Story0_XiaoMi"},
             {"Camera", "Story0_Camera"},
             {"WXZQ01", "Story0_WXZQ1"},
             {"WXZQ02", "Story0_WXZQ2"},
             {"TLW", "Story0_TLW"}},
    .before = FadeIn(2),
    .shows = {"XiaoYe", "XiaoMi", "WXZQ01", "WXZQ02", "TLW"},
    .starts = {"Camera", "XiaoYe", "XiaoMi", "WXZQ01", "WXZQ02", "TLW"},
    .events = {{"Event_JuQing_141_Hanhua00", Say({{1.8f, 0, 40012, 71849, "Story_141", "Story_141_Birth"}})},
               {"Event_JuQing_141_1_a", Close()}}};

// Used for both the last event and the skip of the meeting, so the waves come even if the story is
// not watched. Close stands before Fire, to have the story over when they start.
static const Steps release = {Close(), Fire({"MonsterTrigger5", "MonsterTrigger6"})};
// Only the camera starts. After Talk(101) the first event moves WXZQ1, WXZQ2 and TLW on, and the
// second does so for the three others and the camera, before the last runs the release.
static const Story meeting = {
    .cast = {{"XiaoYe", "Story1_XiaoYe"},
             {"XiaoMi", "Story1_XiaoMi"},
             {"Camera", "Story1_Camera"},
             {"WXZQ1", "Story1_WXZQ1"},
             {"WXZQ2", "Story1_WXZQ2"},
             {"TLW", "Story1_TLW"},
             {"XuanYuanHuang", "Story1_XuanYuanHuang"},
             {"SuRuoQin", "Story1_Suruoqin"},
             {"TieDan", "Story1_TieDan"}},
    .shows = {"TieDan", "XuanYuanHuang", "SuRuoQin", "WXZQ1", "WXZQ2", "TLW", "XiaoMi", "XiaoYe"},
    .starts = {"Camera"},
    .leads = {"TLW"},
    .events = {{"Event_JuQing_141_1", {Talk(101), Next({"WXZQ1", "WXZQ2", "TLW"})}},
               {"Event_JuQing_141_2_a", Next({"XuanYuanHuang", "SuRuoQin", "TieDan", "Camera"})},
               {"Event_JuQing_141_2", release}},
    .skipped = release};

// Shared by the end and the skip of the farewell; without it in the skip, a skipped story would
// not end the dungeon.
static const Steps win = {ShowUIs(), EndDungeon()};
// Talks 5032 to 5039 run through the events a to h in order, with one subtitle between c and d. Up
// to the last, each event ends in a Next that names who goes on, so leaving one out would break
// the chain.
static const Story farewell = {
    .cast = {{"XiaoMi", "Story2_XiaoMi"},
             {"XiaoYe", "Story2_XiaoYe"},
             {"XuanYuanHuang", "Story2_XuanYuanHuang"},
             {"TieDan", "Story2_TieDan"},
             {"SuRuoQin", "Story2_Suruoqin"},
             {"Camera", "Story2_Camera"}},
    .shows = {"XiaoMi", "XiaoYe", "XuanYuanHuang", "TieDan", "SuRuoQin"},
    .starts = {"Camera"},
    .leads = {"XiaoMi", "SuRuoQin"},
    .events = {{"Event_JuQing_141_3_a", {Talk(5032), Next({"XiaoMi"})}},
               {"Event_JuQing_141_3_b", {Talk(5033), Next({"XiaoMi", "Camera"})}},
               {"Event_JuQing_141_3_c", {Talk(5034), Next({"XiaoMi"})}},
               {"Event_JuQing_141_ChangJing", {Say({{4, 0, 40070, 71686}}), Next({"XiaoMi"})}},
               {"Event_JuQing_141_3_d", {Talk(5035), Next({"Camera"})}},
               {"Event_JuQing_141_3_e", {Talk(5036), Next({"SuRuoQin"})}},
               {"Event_JuQing_141_3_f", {Talk(5037), Next({"Camera"})}},
               {"Event_JuQing_141_3_g", {Talk(5038), Next({"XiaoMi"})}},
               {"Event_JuQing_141_3_h", {Talk(5039), win}}},
    .skipped = win};

// The meeting is listed three times: for the trigger that begins it, and for the entities cast as
// its Camera and its lead TLW. MonsterTrigger5, which the release fires, has its objective 70298
// under Door_Trigger with a delay of 6. In NewPlayerGuide, UnlessDone has to stay ahead of
// ShowButtons, as it is the condition for it.
static const SceneScripts scene = {
    "141_FB_Spring_01",
    {
        {"TitleWord_141", TitleCard{70019, 70055, 70075}},
        {"141_MainLayer", AtExit(farewell), hidesUntaughtSkillC},
        {"Story0_Camera", AtLoad(arrival)},
        {"Subititle_Trigger_141", Subtitles{{3.5f, 0, 40012, 71192}}},
        {"NewPlayerGuide", Gates{.entered = {{"Guide01", {UnlessDone(50003), ShowButtons({2})}}}}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger3", "Door_3"},
                                         {"MonsterTrigger7", "Door_5"}},
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger3", "Door_4"}},
                               .showGateEffect = true,
                               .entered = {{"MonsterTrigger1", Objective(70296).After(2)},
                                           {"MonsterTrigger5", Objective(70298).After(6)}},
                               .cleared = {{"MonsterTrigger1", Objective(70297)}}}},
        {"Subititle_Trigger_141_1", Subtitles{{4, 0, 40070, 70920, "Story_1_02", "Voice_Story_35"}}},
        {"StoryTrigger", OnEntry(meeting)},
        {"Story1_Camera", meeting},
        {"Story1_TLW", meeting},
        {"Story2_Camera", farewell},
        {"Story2_XiaoMi", farewell},
        {"Story2_SuRuoQin", farewell},
    }};
