// Dungeon 105, YunMengShan 01.
#include "client/SharedTable.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Guide.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// One ending for the fourth event and for skipped, so a skipped story closes as a watched one
// does.
static const Steps end = Close();
// WXZQ is in the cast but not in starts: Event_JuQing_01_1 is the first to move it, after talk 21.
// The camera is moved on in that event alone. Event_JuQing_01_3 has no talk and moves only TieDan.
// The narration is ended by an event of its own, so the two Pangbai events belong together.
static const Story arrival = {
    .cast = {{"TieDan", "Story_TieDan"},
             {"XuanYuanHuang", "Story_XuanYuanHuang"},
             {"SuRuoQin", "Story_SuRuoQin"},
             {"WXZQ", "Story_WXZQ"},
             {"Camera", "Story_Camera"}},
    .before = {HideMainUI(), Wait(0.5f)},
    .starts = {"TieDan", "XuanYuanHuang", "SuRuoQin", "Camera"},
    .leads = {"TieDan", "XuanYuanHuang", "WXZQ"},
    .events = {{"Event_JuQing_01_Pangbai", Narrate(71545, 3, "PangBai_PTZS", "PTZS_PangBai_04")},
               {"Event_JuQing_01_Pangbai_Off", EndNarration()},
               {"Event_JuQing_01_1", {Talk(21), Next({"TieDan", "WXZQ", "Camera"})}},
               {"Event_JuQing_01_2", {Talk(22), Next({"XuanYuanHuang", "WXZQ"})}},
               {"Event_JuQing_01_3", Next({"TieDan"})},
               {"Event_JuQing_01_4", {Talk(23), end}}},
    .skipped = end};

// The boss goes on when it raises its alarm; nothing is shown.
static const Guide alarmOfBoss = {.step = &SharedTable::NoOneSceneButtonNum, .hints = {}};

// The guide of the boss's alarm can be brought to step 1 in two ways: through DisplaySetup, behind
// both UnlessDone steps, or at Guide01, where no such condition stands before it and button 4 is
// hidden as well as 2. Door_1 is shut from two triggers, MonsterTrigger1 and DoorTrigger1. Door_2
// may be opened from three: MonsterTrigger2 in one row, MonsterTrigger3 and MonsterTrigger6 in
// another. No rise or fall is given, so the gates use the defaults of Gates.
static const SceneScripts scene = {
    "105_FB_YunMengShan_01",
    {
        {"TitleWord_105", TitleCard{70001, 70037, 1319}},
        {"105_MainLayer", alarmOfBoss,
         DisplaySetup{UnlessDone(50007), HideButtons({2}), UnlessDone(50001), Teach(alarmOfBoss, 1)}},
        {"StoryCamera", AtLoad(arrival)},
        {"Story_TieDan", arrival},
        {"Story_WXZQ", arrival},
        {"Story_XuanYuanHuang", arrival},
        {"Story", Alone<Script>{}},        // these two have nothing to do
        {"SceneScript", Alone<Script>{}},  // any more
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"DoorTrigger1", "Door_1"},
                                         {"MonsterTrigger4", "Door_3"}},
                               .opens = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger2", "Door_2"}},
                               .showGateEffect = true,
                               .entered = {{"MonsterTrigger1", Objective(70130)},
                                           {"DoorTrigger1", Objective(70131)},
                                           {"MonsterTrigger4", Objective(70132).After(7)}},
                               .cleared = {{"MonsterTrigger1", ShowEffects({"JianTou_4"})},
                                           {"MonsterTrigger2", ShowEffects({"JianTou_5"})}}}},
        {"Door_Open_trigger", Gates{.opens = {{"MonsterTrigger3", "Door_2"}, {"MonsterTrigger6", "Door_2"}}}},
        {"NewPlayerGuide", Gates{.entered = {{"Guide01",
                                              {Display("TuoGuanDisplay", false), HideButtons({2, 4}),
                                               Teach(alarmOfBoss, 1)}}}}},
    }};
