// Dungeon 145, Spring 05.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Frames dungeon 145 with two stories, arrival at load and farewell at the exit, and sets the
// gates and objectives between them. arrival talks once and closes itself, while farewell ends the
// whole dungeon. Their casts share no short name: a role that occurs in both, such as SunWuKong,
// is a separate entity with a 2 in the second.
static const Story arrival = {
    .cast = {{"SunWuKong", "Story_SunWuKong"},
             {"YuRongWang", "Story_YuRongWang"},
             {"MiHouWang", "Story_MiHouWang"},
             {"ChangWeiYuan", "Story_ChangWeiYuan"},
             {"BaiTouYing", "Story_BaiTouYing"},
             {"Camera1", "Story_Camera1"}},
    .shows = {"YuRongWang", "SunWuKong", "MiHouWang", "ChangWeiYuan", "BaiTouYing"},
    .starts = {"Camera1"},
    .events = {{"Event_JuQing_145_PangBai_1", Narrate(71603, 4, "PangBai_PTZS", "PTZS_PangBai_17")},
               {"Event_JuQing_145_PangBai_2", {Talk(380), Close()}}}};

// The first event of farewell passes this list to both Show and Next, so a role added here is
// shown and set going together. None of them is in shows, which is why they first appear after
// dialogue 381.
static const Roles lateGuests = {"NiuMoWang2", "BenNiuJiang1", "BenNiuJiang2", "MoNiuZu1", "MoNiuZu2"};
// EndDungeon stands on both ways out, in the last event and in skipped; without the second, a skip
// would not end the dungeon. Camera2 is named twice, too: starts sets it going, and Next moves it
// on after dialogue 382.
static const Story farewell = {
    .cast = {{"SunWuKong2", "Story_SunWuKong2"},
             {"YuRongWang2", "Story_YuRongWang2"},
             {"MiHouWang2", "Story_MiHouWang2"},
             {"Camera2", "Story_Camera2"},
             {"NiuMoWang2", "Story_NiuMoWang2"},
             {"BenNiuJiang1", "Story_BenNiuJiang1"},
             {"BenNiuJiang2", "Story_BenNiuJiang2"},
             {"MoNiuZu1", "Story_MoNiuZu1"},
             {"MoNiuZu2", "Story_MoNiuZu2"}},
    .shows = {"SunWuKong2", "YuRongWang2", "MiHouWang2"},
    .starts = {"Camera2"},
    .leads = {"MoNiuZu1", "MoNiuZu2"},
    .events = {{"Event_JuQing_145_02_1", {Talk(381), Show(lateGuests), Next(lateGuests)}},
               {"Event_JuQing_145_02_2", {Talk(382), Next({"Camera2"})}},
               {"Event_JuQing_145_PangBai_3", Narrate(71604, 6, "PangBai_PTZS", "PTZS_PangBai_18")},
               {"Event_JuQing_145_PangBai_4", Narrate(71605, 5)},
               {"Event_JuQing_145_PangBai_5", {EndNarration(), EndDungeon()}}},
    .skipped = {ShowUIs(), EndDungeon()}};

// farewell is attached three times: 145_MainLayer begins it at the exit, and the other two scripts
// carry it for its events. MonsterTrigger1 to 3 each shut an odd door and open the next one, such
// as Door_1 and Door_2, but MonsterTrigger4 shuts and opens the same Door_7.
static const SceneScripts scene = {
    "145_FB_Spring_05",
    {
        {"Story_Camera1", AtLoad(arrival)},
        {"TitleWord_145", TitleCard{70005, 70041, 1343}},
        {"Subititle_Trigger_145_1", Subtitles{{3.05f, 0.2f, 40126, 71340}, {3.05f, 0, 40125, 71341}}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_3"},
                                         {"MonsterTrigger3", "Door_5"},
                                         {"MonsterTrigger4", "Door_7"}},
                               .opens = {{"MonsterTrigger1", "Door_2"},
                                         {"MonsterTrigger2", "Door_4"},
                                         {"MonsterTrigger3", "Door_6"},
                                         {"MonsterTrigger4", "Door_7"}},
                               .entered = {{"MonsterTrigger1", Objective(70293).After(1)},
                                           {"MonsterTrigger3", Objective(70295).After(4.5f)}}}},
        {"145_MainLayer", AtExit(farewell)},
        {"Story_Camera2", farewell},
        {"Story_MoNiuZu", farewell},
    }};
