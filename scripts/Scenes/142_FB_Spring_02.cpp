// Dungeon 142, Spring 02.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Plays the arrival scene of dungeon 142 and pairs its monster triggers with gates. The cast ties
// the short names used in shows and starts to entity keys, and the scene table attaches the story
// to Story_Camera, where it begins at load. The events then carry it on: the first two narrate one
// line each, and the third ends the narration before it closes the story.
static const Story arrival = {
    .cast = {{"SuRuoQin", "Story_SuRuoQin"},
             {"XuanYuanHuang", "Story_XuanYuanHuang"},
             {"TieDan", "Story_TieDan"},
             {"Camera", "Story_Camera"}},
    .shows = {"SuRuoQin", "XuanYuanHuang", "TieDan"},
    .starts = {"Camera"},
    .events = {{"Event_JuQing_142_PangBai_1", Narrate(71628, 4, "PangBai_PTZS", "PTZS_PangBai_28")},
               {"Event_JuQing_142_PangBai_2", Narrate(71629, 4)},
               {"Event_JuQing_142_PangBai_3", {EndNarration(), Close()}}}};

// Three Gates entries use the same trigger and door names with pairings of their own, so a change
// to one leaves the other two as they are. MonsterTrigger3 shuts Door_5 under Door_Trigger, while
// its opening of Door_5 stands under Door_Open_trigger.
static const SceneScripts scene = {
    "142_FB_Spring_02",
    {
        {"Story_Camera", AtLoad(arrival)},
        {"TitleWord_142", TitleCard{70027, 70483, 70433}},
        {"Subititle_Trigger_142_1", Subtitles{{6.6f, 0.2f, 40069, 71442}}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_3"},
                                         {"MonsterTrigger3", "Door_5"}},
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger2", "Door_4"}},
                               .showGateEffect = true}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger5", "Door_5"}},
                                .rise = 2000,
                                .counted = {"Door_2", 2}}},
        {"Door_Open_trigger", Gates{.opens = {{"MonsterTrigger1", "Door_1"},
                                              {"MonsterTrigger2", "Door_3"},
                                              {"MonsterTrigger3", "Door_5"}},
                                    .fall = -600}},
    }};
