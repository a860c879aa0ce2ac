// Dungeon 129, ZhiYanGuangMo 09.
#include "framework/scene/Gates.h"
#include "framework/scene/Story.h"

// Frames the fights with two stories, one at load and one at the exit. In the arrival, talk and
// narration have separate events, and each Talk but for the close hands on to Camera1 through
// Next. Gates, objectives and subtitles fill the time between the stories.
static const Story arrival = {
    .cast = {{"SunWuKong1", "Story_SunWuKong1"}, {"Camera1", "Story_Camera1"}},
    .shows = {"SunWuKong1"},
    .starts = {"Camera1"},
    .events = {{"Event_JuQing_129_01_1", {Talk(510), Next({"Camera1"})}},
               {"Event_JuQing_129_PangBai_1", Narrate(71620, 3, "GanTanCi2", "Voice_ShiTian_01")},
               {"Event_JuQing_129_01_2", {Talk(512), Next({"Camera1"})}},
               {"Event_JuQing_129_PangBai_2", Narrate(71622, 4, "GanTanCi2", "Voice_ShiTian_01")},
               {"Event_JuQing_129_01_3", Close()}},
    .skipped = Close()};

// Serves both the last event of the farewell and its skip, so the dungeon ends either way.
// EndNarration comes first because a skip can fall into a narration.
static const Steps win = {EndNarration(), EndDungeon()};
// In the full telling Talk(513) precedes the win steps; a skip leaves it out.
static const Story farewell = {
    .cast = {{"SunWuKong", "Story_SunWuKong2"},
             {"NiuMoWang", "Story_NiuMoWang2"},
             {"Camera", "Story_Camera2"}},
    .shows = {"SunWuKong", "NiuMoWang"},
    .starts = {"Camera"},
    .events = {{"Event_JuQing_129_PangBai_3", Narrate(71836, 5)},
               {"Event_JuQing_129_02_1", {Talk(511), Next({"Camera"})}},
               {"Event_JuQing_129_PangBai_4", Narrate(71513, 4, "GanTanCi2", "Voice_ShiTian_01")},
               {"Event_JuQing_129_02_2", {Talk(513), win}}},
    .skipped = win};

// Each story is listed under the entity of its camera: Story_Camera1 is cast as Camera1 in the
// arrival, Story_Camera2 as Camera in the farewell. The farewell is also hung on Scene_Script_129
// by AtExit.
static const SceneScripts scene = {
    "129_FB_ZhiYanGuangMo_09",
    {
        {"Story_Camera1", AtLoad(arrival)},
        {"Subititle_Trigger_129_1", Subtitles{{4.3f, 0.2f, 40148, 71430}}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger3", "Door_5"},
                                         {"MonsterTrigger5", "Door_4"}},
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger3", "Door_3"}},
                               .entered = {{"MonsterTrigger1", Objective(70338).After(2)},
                                           {"MonsterTrigger5", Objective(70340).After(2)}},
                               .cleared = {{"MonsterTrigger3", Objective(70339)}}}},
        {"Subititle_Trigger_129_Talk2", Subtitles{{4.4f, 0.2f, 40069, 71431}, {4.4f, 0, 40148, 71432}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_5"}, {"MonsterTrigger5", "Door_4"}},
                                .counted = {"Door_3", 1}}},
        {"Subititle_Trigger_129_3", Subtitles{{5.3f, 0.1f, 40148, 71433}}},
        {"Scene_Script_129", AtExit(farewell)},
        {"Story_Camera2", farewell},
    }};
