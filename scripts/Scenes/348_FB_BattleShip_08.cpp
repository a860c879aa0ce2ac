// Dungeon 348, BattleShip 08.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Plays an arrival scene at load and then works two door triggers. The story starts with its
// camera alone and is also bound to XiaoMi, its one lead; its events move her on, speak a line,
// and finally talk and close. Roles go by the short names on the left of the cast, which the other
// lists and Next must use.
static const Story arrival = {
    .cast = {{"TieDan", "Story1_TieDan"},
             {"XuanYuanHuang", "Story1_XuanYuanHuang"},
             {"SuRuoQin", "Story1_SuRuoQin"},
             {"XiaoYe", "Story1_XiaoYe"},
             {"XiaoMi", "Story1_XiaoMi"},
             {"Camera", "Story1_Camera"}},
    .before = Wait(1),
    .starts = {"Camera"},
    .leads = {"XiaoMi"},
    .events = {{"Event_JuQing_101_0", Next({"XiaoMi"})},
               {"Event_JuQing_ZiMu_01", Say({{2, 0, 40070, 70994, "Story_101", "Voice_Story_101_16"}})},
               {"Event_JuQing_101_1", {Talk(1), Close(0.1f)}}}};

// Door_3 hangs on both door triggers: MonsterTrigger3 shuts it from either one, and
// MonsterTrigger4 has a shutting and an opening rule for it.
static const SceneScripts scene = {
    "348_FB_BattleShip_08",
    {
        {"348_MainLayer", CameraView{}},
        {"348_Story_Camera", AtLoad(arrival)},
        {"348_Story_XiaoMi", arrival},
        {"Subititle_Trigger_348_0",
         Subtitles{ForTieDan({2, 0, 40006, 71179, "Story_101", "Voice_HanHua_101_02"}),
                   ForXuanYuanHuang({2, 0, 40005, 71178, "Story_101", "Voice_HanHua_101_01"}),
                   ForSuRuoQin({2, 0, 40005, 71179, "Story_101", "Voice_HanHua_101_01"})}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger3", "Door_3"}},
                                .counted = {"Door_1"}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_3"}, {"MonsterTrigger4", "Door_3"}},
                                .rise = 1500,
                                .opens = {{"MonsterTrigger4", "Door_3"}},
                                .fall = -1500}},
    }};
