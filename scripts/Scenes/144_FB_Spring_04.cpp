// Dungeon 144, Spring 04.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"
#include "scripts/Scenes/StoryPortal.h"

// Plays the arrival scene of dungeon 144 with a portal around it, then sets up subtitles and
// gates. The portal has two ends that belong together: then opens it at a fixed point, and the
// last event closes it after the narration has ended and the story has closed. A change to one of
// these steps needs a look at the other.
static const Story arrival = {
    .cast = {{"TieDan", "Story_TieDan"},
             {"XuanYuanHuang", "Story_XuanYuanHuang"},
             {"SuRuoQin", "Story_SuRuoQin"},
             {"XiaoMi", "Story_XiaoMi"},
             {"Camera", "Story_Camera"}},
    .shows = {"TieDan", "XuanYuanHuang", "SuRuoQin", "XiaoMi"},
    .starts = {"Camera"},
    .then = OpenStoryPortal({945, -127, 102}),
    .events = {{"Event_JuQing_144_Pangbai_01", Narrate(71854, 7, "PangBai_PTZS", "PTZS_PangBai_13")},
               {"Event_JuQing_144_Pangbai_02", {EndNarration(), Close(), CloseStoryPortal()}}}};

// Trigger and door share their number in all five gate pairs: the odd ones shut, the even ones
// open. Clearing MonsterTrigger2 or 4 therefore has two results, an open gate and a shown effect.
// The first subtitle is for no character in particular, the other three are each bound to one.
static const SceneScripts scene = {
    "144_FB_Spring_04",
    {
        {"Story_Camera", AtLoad(arrival)},
        {"TitleWord_144", TitleCard{70006, 70042, 1345}},
        {"Subititle_Trigger_144_1", Subtitles{{4, 0, 40012, 71193},
                                              ForTieDan({4, 0, 40005, 71194}),
                                              ForXuanYuanHuang({4, 0, 40006, 71195}),
                                              ForSuRuoQin({4, 0, 40007, 71196})}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger3", "Door_3"},
                                         {"MonsterTrigger5", "Door_5"}},
                               .opens = {{"MonsterTrigger2", "Door_2"}, {"MonsterTrigger4", "Door_4"}},
                               .showGateEffect = true,
                               .cleared = {{"MonsterTrigger2", ShowEffects({"JianTou_3"})},
                                           {"MonsterTrigger4", ShowEffects({"JianTou_4"})}}}},
    }};
