// Dungeon 241, Snowberg 01.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Plays a story at load, and works one door for each of two triggers. The first event holds a
// dialogue, shows TianBing and sends him and the camera on; the second holds another dialogue and
// closes. TianBing is in the cast but not among those shown at the start, so he stays out of the
// first dialogue. A skip goes straight to the close.
static const Story arrival = {
    .cast = {{"SuRuoQin", "Story_SuRuoQin"},
             {"XuanYuanHuang", "Story_XuanYuanHuang"},
             {"TieDan", "Story_TieDan"},
             {"TianBing", "Story_TianBing"},
             {"Camera", "Story_Camera"}},
    .shows = {"SuRuoQin", "XuanYuanHuang", "TieDan"},
    .starts = {"Camera"},
    .events = {{"Event_JuQing_241_01_1", {Talk(5111), Show({"TianBing"}), Next({"Camera", "TianBing"})}},
               {"Event_JuQing_241_01_2", {Talk(5112), Close()}}},
    .skipped = Close()};

static const SceneScripts scene = {"241_FB_Snowberg_01",
                                   {
                                       {"TitleWord_241", TitleCard{70463, 70488, 70438}},
                                       {"Story_Camera", AtLoad(arrival)},
                                       {"Door_Trigger1", Gates{.opens = {{"MonsterTrigger1", "Door_2"}}}},
                                       {"Door_Trigger4", Gates{.shuts = {{"MonsterTrigger4", "Door_3"}}}},
                                   }};
