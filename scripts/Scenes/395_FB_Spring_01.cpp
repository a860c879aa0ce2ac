// Dungeon 395, Spring 01.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Plays an arrival scene at load, then runs gates that set objectives and show effects. The story
// is bound to its camera and to its three leads. Its events come in three steps, each with a talk
// before the actors move on or the story closes. The closing steps are kept here because the last
// event and a skip both use them.
static const Steps end = Close();
// WXZQ is not among the roles that start, so the first event's Next is what gets it moving.
static const Story arrival = {
    .cast = {{"TieDan", "Story_TieDan"},
             {"XuanYuanHuang", "Story_XuanYuanHuang"},
             {"SuRuoQin", "Story_SuRuoQin"},
             {"WXZQ", "Story_WXZQ"},
             {"Camera", "Story_Camera"}},
    .before = {HideMainUI(), Wait(0.5f), TalkAndGoOn(5300)},
    .starts = {"TieDan", "XuanYuanHuang", "SuRuoQin", "Camera"},
    .leads = {"TieDan", "XuanYuanHuang", "WXZQ"},
    .events = {{"Event_JuQing_01_1", {Talk(21), Next({"TieDan", "WXZQ", "Camera"})}},
               {"Event_JuQing_01_2", {Talk(22), Next({"XuanYuanHuang", "WXZQ"})}},
               {"Event_JuQing_01_3", {Talk(23), end}}},
    .skipped = end};

// Door_1 is shut by both MonsterTrigger1 and MonsterTrigger2 but opened only by the first; the
// second opens Door_2 instead.
static const SceneScripts scene = {
    "395_FB_Spring_01",
    {
        {"TitleWord_395", TitleCard{70234, 70037, 1319}},
        {"395_MainLayer", OpeningDialogue{5300}, CameraView{.InitialYaw = 0}},
        {"StoryCamera", AtLoad(arrival)},
        {"Story_TieDan", arrival},
        {"Story_WXZQ", arrival},
        {"Story_XuanYuanHuang", arrival},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_1"},
                                         {"MonsterTrigger4", "Door_3"}},
                               .opens = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger2", "Door_2"}},
                               .showGateEffect = true,
                               .entered = {{"MonsterTrigger1", Objective(70130)},
                                           {"MonsterTrigger2", Objective(70131)},
                                           {"MonsterTrigger4", Objective(70132).After(7)}},
                               .cleared = {{"MonsterTrigger1", ShowEffects({"JianTou_4"})},
                                           {"MonsterTrigger2", ShowEffects({"JianTou_5"})}}}},
    }};
