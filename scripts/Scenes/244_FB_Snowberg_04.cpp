// Dungeon 244, Snowberg 04.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// It begins with the monkeys, and goes on with the heroes.
static const Story arrival = {
    .cast = {{"MiHouWang", "Story_MiHouWang"},
             {"ChangWeiLuan", "Story_ChangWeiLuan"},
             {"BaiTouYing", "Story_BaiTouYing"},
             {"Camera01", "Story_Camera01"},
             {"XuanYuanHuang", "Story_XuanYuanHuang02"},
             {"SuRuoRin", "Story_SuRuoRin02"},
             {"TieDan", "Story_TieDan02"},
             {"Camera02", "Story_Camera02"}},
    .shows = {"MiHouWang", "ChangWeiLuan", "BaiTouYing"},
    .starts = {"Camera01"},
    .events = {{"Event_PangBai_244_00", Narrate(71742, 2, "PangBai_PTZS", "PTZS_PangBai_40")},
               {"Event_PangBai_244_01", Narrate(71743, 2)},
               {"Event_JuQing_244_01_1",
                {Talk(5160), Hide({"MiHouWang", "ChangWeiLuan", "BaiTouYing"}),
                 Show({"XuanYuanHuang", "SuRuoRin", "TieDan"}),
                 Next({"Camera02", "XuanYuanHuang", "SuRuoRin", "TieDan"})}},
               {"Event_JuQing_244_02_2", Close()}},
    .skipped = Close()};

// The arrival stands under both cameras. Story_Camera01 begins it at load; Story_Camera02 has it
// without a start of its own, because the first part hands over to that camera, and the event that
// closes the story comes after the change. If the story is split or renamed, both rows have to
// follow. Of the doors, Door_1 and Door_5 are shut by their waves and have no row that opens them;
// MonsterTrigger1 opens Door_2, the way on.
static const SceneScripts scene = {
    "244_FB_Snowberg_04",
    {
        {"TitleWord_244", TitleCard{70468, 70493, 70443}},
        {"Story_Camera01", AtLoad(arrival)},
        {"Story_Camera02", arrival},
        {"Subititle_Trigger_244_InstantTalk00",
         Subtitles{{4, 0.5f, 40272, 71744, "Story_244", "Voice_Story_244_03"}}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger4", "Door_5"}},
                                .opens = {{"MonsterTrigger1", "Door_2"}}}},
        {"Subititle_Trigger_244_InstantTalk01",
         Subtitles{{5.5f, 0.5f, 40125, 71745, "Story_244", "Voice_Story_244_01"}}},
    }};
