// Dungeon 323, JiQiaoTang 03: a lift rises in two rides, each after a wave.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"
#include "scripts/Scenes/JiQiaoTangLift.h"

// Gates, a lift and a closing story share the dungeon between them. Clearing MonsterTrigger2 gives
// the first ride and MonsterTrigger3 the second, with a road mark of 100 and then 200 on boarding.
// The farewell begins at the exit; its camera raises the event whose steps hold the last talk,
// bring the UI back and, last of all, end the dungeon.
static const Story farewell = {.cast = {{"SuRuoQin", "Story_SuRuoQin"},
                                        {"XuanYuanHuang", "Story_XuanYuanHuang"},
                                        {"TieDan", "Story_TieDan"},
                                        {"JinYunGe", "Story_JinYunGe"},
                                        {"Camera", "Story_Camera"}},
                               .shows = {"SuRuoQin", "XuanYuanHuang", "TieDan", "JinYunGe"},
                               .starts = {"Camera"},
                               .events = {{"Event_JuQing_323_01", {Talk(361), ShowUIs(), EndDungeon()}}}};

// The farewell has two rows: 323_MainLayer starts it, and Story_Camera is the cast member whose
// event carries it on. The second ride is also listed twice for MonsterTrigger3, under
// Door_Trigger1 and Door_Trigger2, so a change to one has its twin in the other.
static const SceneScripts scene = {
    "323_FB_JiQiaoTang_03",
    {
        {"TitleWord_323", TitleCard{70007, 70043, 1347}},
        {"Subititle_Trigger_323_1",
         Subtitles{ForTieDan({4.3f, 0.2f, 40005, 71323, "Story_323", "Voice_Story_323_01"}),
                   ForXuanYuanHuang({4.3f, 0.2f, 40006, 71324, "Story_323", "Voice_Story_323_02"}),
                   ForSuRuoQin({4.7f, 0.2f, 40007, 71325, "Story_323", "Voice_Story_323_03"})}},
        {"Door_Trigger1",
         Gates{.shuts = {{"MonsterTrigger1", "Door_1"}},
               .cleared = {{"MonsterTrigger2", firstRide}, {"MonsterTrigger3", secondRide}}}},
        {"trigger_begin", OnPlayerEntry(Board("elevator1"))},
        {"323_elevator", JiQiaoTangLift({.firstBoarded = SetRoadMark(100),
                                         .secondBoarded = SetRoadMark(200),
                                         .arrives = PlaySound("Scene_JiQiaoTang", "Scene_Elevator_fin")})},
        {"Subititle_Trigger_323_2", Subtitles{{7.3f, 2.5f, 40044, 71326, "Story_323", "Voice_Story_323_04"}}},
        {"Door_Trigger2", Gates{.entered = {{"", Objective(70309)}, {"MonsterTrigger5", Objective(70311)}},
                                .cleared = {{"MonsterTrigger3", secondRide}}}},
        {"323_MainLayer", AtExit(farewell)},
        {"Story_Camera", farewell},
    }};
