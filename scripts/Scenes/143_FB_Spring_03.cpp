// Dungeon 143, Spring 03.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Three shots, each with a camera of its own. A skipped dialogue leads to the next shot, too.
static const Story arrival = {
    .cast = {{"NiuMoWang", "Story_NiuMoWang"},
             {"SunWuKong", "Story_SunWuKong"},
             {"YuRongWang", "Story_YuRongWang"},
             {"MiHouWang", "Story_MiHouWang"},
             {"ChangWeiYuan1", "Story_ChangWeiYuan1"},
             {"ChangWeiYuan2", "Story_ChangWeiYuan2"},
             {"ChangWeiYuan3", "Story_ChangWeiYuan3"},
             {"BaiTouYing1", "Story_BaiTouYing1"},
             {"BaiTouYing2", "Story_BaiTouYing2"},
             {"Camera1", "Story_Camera1"},
             {"Camera2", "Story_Camera2"},
             {"Camera3", "Story_Camera3"}},
    .starts = {"Camera1"},
    .events = {{"Event_JuQing_143_PangBai_1", Narrate(71599, 3, "PangBai_PTZS", "PTZS_PangBai_16")},
               {"Event_JuQing_143_PangBai_2", Narrate(71600, 3)},
               {"Event_JuQing_143_PangBai_3", {EndNarration(), FadeIn(1), Next({"Camera2"})}},
               {"Event_JuQing_143_02_1",
                {Show({"NiuMoWang", "SunWuKong"}), TalkAndGoOn(371), Next({"Camera3"}), FadeIn(1)}},
               {"Event_JuQing_143_03_1",
                {Show({"YuRongWang", "MiHouWang", "ChangWeiYuan1", "ChangWeiYuan2", "ChangWeiYuan3",
                       "BaiTouYing1", "BaiTouYing2"}),
                 TalkAndGoOn(372), Close()}}}};

// One story hangs on three scripts, one for each shot: the first also starts it at load, the other
// two carry it for the events of the later shots, which Next({"Camera2"}) and Next({"Camera3"})
// lead to. Dialogue 371 is named both by OpeningDialogue and by the second shot, so renumbering it
// touches both places. The subtitles are each bound to one character. Among the gates,
// MonsterTrigger2 and 4 only shut, MonsterTrigger1 and 3 only open, and each moves the door of its
// own number. Objective 70132 waits for a delay of 7, the other two come without one.
static const SceneScripts scene = {
    "143_FB_Spring_03",
    {
        {"Scene_Script", OpeningDialogue{371}},
        {"StoryCamera1", AtLoad(arrival)},
        {"StoryCamera2", arrival},
        {"StoryCamera3", arrival},
        {"TitleWord_143", TitleCard{70002, 70038, 1339}},
        {"Subititle_Trigger_143_1",
         Subtitles{ForTieDan({5, 0.2f, 40005, 71337}), ForXuanYuanHuang({5, 0.2f, 40006, 71338}),
                   ForSuRuoQin({5, 0.2f, 40007, 71339})}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger2", "Door_2"}, {"MonsterTrigger4", "Door_4"}},
                               .opens = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger3", "Door_3"}},
                               .entered = {{"MonsterTrigger1", Objective(70130)},
                                           {"MonsterTrigger2", Objective(70131)},
                                           {"MonsterTrigger4", Objective(70132).After(7)}},
                               .cleared = {{"MonsterTrigger1", RestartEffects({"A2", "A3"})},
                                           {"MonsterTrigger3", RestartEffects({"A4"})}}}},
    }};
