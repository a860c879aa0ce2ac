// Dungeon 166, UndergroundPalace 06, between two stories.
#include "framework/scene/Gates.h"
#include "framework/scene/Story.h"

// Runs a dungeon that opens and closes with a cutscene, with gates in between. The story gathering
// is attached to Story_Camera1 through AtLoad and ends in fight; farewell is attached to
// Scene_Script through AtExit and ends the dungeon. Within a story, named events drive the steps,
// and one event hands over to the second camera. That camera has its own scene entry with the same
// story, so one table of events serves both cameras.
static const Steps fight = Close();
// These names are cast keys of gathering, not entity names: NiuMoWang stands for Story_NiuMoWang.
// They are left out of its shows list because Show(guests) brings them in at the third narration
// event.
static const Roles guests = {"NiuMoWang",     "SunWuKong",   "YuRongWang",    "MiHouWang",
                             "ChangWeiYuan1", "BaiTouYing1", "ChangWeiYuan2", "BaiTouYing2"};
// EndNarration() comes before Talk(411), so the narration is over when the dialogue begins. The
// last event and skipped both take fight, so watching and skipping end the same way.
static const Story gathering = {
    .cast = {{"TieDan", "Story_TieDan"},
             {"XuanYuanHuang", "Story_XuanYuanHuang"},
             {"SuRuoQin", "Story_SuRuoQin"},
             {"NiuMoWang", "Story_NiuMoWang"},
             {"SunWuKong", "Story_SunWuKong"},
             {"YuRongWang", "Story_YuRongWang"},
             {"MiHouWang", "Story_MiHouWang"},
             {"ChangWeiYuan1", "Story_ChangWeiYuan1"},
             {"BaiTouYing1", "Story_BaiTouYing1"},
             {"ChangWeiYuan2", "Story_ChangWeiYuan2"},
             {"BaiTouYing2", "Story_BaiTouYing2"},
             {"Camera1", "Story_Camera1"},
             {"Camera2", "Story_Camera2"}},
    .shows = {"TieDan", "XuanYuanHuang", "SuRuoQin"},
    .starts = {"Camera1"},
    .events = {{"Event_JuQing_166_PangBai_01", Narrate(71608, 2.5f, "PangBai_PTZS", "PTZS_PangBai_20")},
               {"Event_JuQing_166_PangBai_02", Narrate(71609, 3)},
               {"Event_JuQing_166_PangBai_03", {EndNarration(), Talk(411), Show(guests), Next({"Camera2"})}},
               {"Event_JuQing_166_02", {Talk(412), fight}}},
    .skipped = fight};

// The key YuRongWang means Story3_YuRongWang here but Story_YuRongWang in gathering. Skipping goes
// straight to EndDungeon() and misses the steps of event 03 and 04, so a closing step added there
// has to be added to skipped as well.
static const Story farewell = {
    .cast = {{"YuRongWang", "Story3_YuRongWang"},
             {"MiHouWang", "Story3_MiHouWang"},
             {"ShiTuoWang", "Story_ShiTuoWang"},
             {"Camera3", "Story_Camera3"},
             {"Camera4", "Story_Camera4"}},
    .shows = {"YuRongWang", "MiHouWang", "ShiTuoWang"},
    .starts = {"Camera3"},
    .events = {{"Event_JuQing_166_03", {Talk(421), Next({"Camera4"})}},
               {"Event_JuQing_166_04", {TalkAndGoOn(422), ShowUIs(), EndDungeon()}}},
    .skipped = EndDungeon()};

// The two lists do not pair up by trigger throughout: MonsterTrigger1 shuts Door_1 and opens
// Door_2, but Door_3 belongs to MonsterTrigger2 and Door_4 to MonsterTrigger3. The rise of 1200 is
// set for a whole Gates, so Door_5 has one of its own.
static const SceneScripts scene = {
    "166_FB_UndergroundPalace_06",
    {
        {"Story_Camera1", AtLoad(gathering)},
        {"Story_Camera2", gathering},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger2", "Door_3"}},
                                .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger3", "Door_4"}},
                                .showGateEffect = true}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger4", "Door_5"}}, .rise = 1200}},
        {"Scene_Script", AtExit(farewell)},
        {"Story_Camera3", farewell},
        {"Story_Camera4", farewell},
    }};
