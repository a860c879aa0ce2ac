// Dungeon 341, BattleShip 01.
#include "framework/scene/Gates.h"
#include "framework/scene/Story.h"

// Stages two conversations around a chain of gates. The arrival is bound at load, while the
// meeting begins on entry to 341_Story_Trigger. The meeting's event fires MonsterTrigger4 and
// MonsterTrigger3 between its talk and its close, and MonsterTrigger3 is the one that shuts
// Door_3, so the story feeds the gates.
static const Story arrival = {.cast = {"NPC_NiuMoWang", "NPC_GuangMuLou", "Camera0"},
                              .before = FadeIn(2),
                              .shows = {"NPC_NiuMoWang", "NPC_GuangMuLou"},
                              .starts = {"Camera0"},
                              .events = {{"Event_JuQing_341_01", {Talk(5211), Close()}}}};

// The trigger names fired here must match those in the gates below, or Door_3 is not shut after
// the talk.
static const Story meeting = {
    .cast = {"NPC_SuRuoQing", "NPC_TieDan", "NPC_XuanYuanHuang", "NPC_GuangMuLou1", "Camera1"},
    .shows = {"NPC_SuRuoQing", "NPC_TieDan", "NPC_XuanYuanHuang", "NPC_GuangMuLou1"},
    .starts = {"Camera1"},
    .events = {{"Event_JuQing_341_02", {Talk(5212), Fire({"MonsterTrigger4", "MonsterTrigger3"}), Close()}}}};

// MonsterTrigger2 shuts Door_2 but opens Door_3, which MonsterTrigger3 shuts again later.
static const SceneScripts scene = {
    "341_FB_BattleShip_01",
    {
        {"341_Camera0", AtLoad(arrival)},
        {"Subititle_Trigger_341", Subtitles{{6, 0, 40046, 71794, "Story_341", "Voice_Story_341_01"}}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_2"},
                                         {"MonsterTrigger3", "Door_3"}},
                               .opens = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger2", "Door_3"}}}},
        {"341_Story_Trigger", OnEntry(meeting)},
        {"341_Camera1", meeting},
    }};
