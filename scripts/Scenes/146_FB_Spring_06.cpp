// Dungeon 146, Spring 06, with a lift down.
#include "framework/scene/Gates.h"
#include "framework/scene/Lift.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Runs dungeon 146 as a meeting on the way, gates, a lift and a farewell at the exit. The
// meeting's one event talks, then fires MonsterTrigger5, which is paired with Door_4 in shuts, and
// closes the story last. The effect named guide links the gates to the lift: clearing
// MonsterTrigger2 shows it, and the lift's leg names it.
static const Story meeting = {
    .cast = {{"SunWuKong1", "Story_SunWuKong01"},
             {"ShiTuoWang1", "Story_ShiTuoWang01"},
             {"Camera1", "Story_Camera01"}},
    .shows = {"SunWuKong1", "ShiTuoWang1"},
    .starts = {"Camera1"},
    .events = {{"Event_JuQing_146_01_1", {Talk(530), Fire({"MonsterTrigger5"}), Close()}}}};

// The events set the order, not the dialogue numbers: 532 comes first, then a line of narration,
// then 531.
static const Story farewell = {
    .cast = {{"SunWuKong2", "Story_SunWuKong02"},
             {"ShiTuoWang2", "Story_ShiTuoWang02"},
             {"Camera2", "Story_Camera02"}},
    .shows = {"SunWuKong2", "ShiTuoWang2"},
    .starts = {"Camera2"},
    .events = {{"Event_JuQing_146_02_1", {Talk(532), Next({"Camera2"})}},
               {"Event_JuQing_146_PangBai_1", Narrate(71648, 4, "GanTanCi2", "Voice_ShiTian_01")},
               {"Event_JuQing_146_02_2", {EndNarration(), Talk(531), EndDungeon()}}},
    .skipped = EndDungeon()};

// Two scripts shut the same gates and show the way to the lift; each opens another gate.
static const std::vector<Gates::Move> shuts = {{"MonsterTrigger5", "Door_4"}, {"MonsterTrigger6", "Door_5"}};
// The key guide has to match the one in the lift's leg below.
static const std::vector<Gates::Then> cleared = {{"MonsterTrigger2", ShowEffects({"guide"})}};

// Door_3 and Door_5 each occur in two roles, as a gate to shut and as a counted gate:
// MonsterTrigger3 shuts Door_3, whose count is 2, and MonsterTrigger6 shuts Door_5, whose count is
// 1 in Door_Trigger3.
static const SceneScripts scene = {
    "146_FB_Spring_06",
    {
        {"Scene_Script_146", OpeningDialogue{533}, AtExit(farewell)},
        {"Subititle_Trigger_146_InstantTalk",
         Subtitles{{4.35f, 0.2f, 40069, 71631}, {4.35f, 0, 40069, 71632}}},
        {"Door_Trigger1", Gates{.shuts = shuts, .counted = {"Door_2", 1}, .cleared = cleared}},
        {"Elevator_Trigger", OnPlayerEntry(Board("elevator"))},
        {"Elevator", Lift{.wait = 0.1f, .legs = {{.z = -85, .guide = "guide"}}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_3"}}, .counted = {"Door_3", 2}}},
        {"StoryTrigger", OnEntry(meeting)},
        {"Story_Camera1", meeting},
        {"Door_Trigger3", Gates{.shuts = shuts, .counted = {"Door_5", 1}, .cleared = cleared}},
        {"Story_Camera2", farewell},
    }};
