// Dungeon 246, Snowberg 06.
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Plays one story on the way and another at the exit. Each is listed twice, under the entity that
// begins it and under its camera. In the meeting the wave MonsterTrigger3 is fired after the
// dialogue, so it does not come while the heroes still talk.
static const Story meeting = {
    .cast = {"NPC_SuRuoQing", "NPC_TieDan", "NPC_XuanYuanHuang", "NPC_JiaoMoWang", "Camera0"},
    .shows = {"NPC_XuanYuanHuang", "NPC_TieDan", "NPC_SuRuoQing", "NPC_JiaoMoWang"},
    .starts = {"Camera0"},
    .events = {{"Event_JuQing_246_01", {Talk(5200), Fire({"MonsterTrigger3"}), Close()}}}};

// The UI is shown again before the dungeon ends. No steps are given for a skip, so that is left to
// the story's default.
static const Story farewell = {
    .cast = {"NPC_SuRuoQing", "NPC_XuanYuanHuang", "NPC_TieDan", "NPC_ErLangShen", "Camera1"},
    .shows = {"NPC_SuRuoQing", "NPC_XuanYuanHuang", "NPC_TieDan", "NPC_ErLangShen"},
    .starts = {"Camera1"},
    .events = {{"Event_PangBai_246_00", Narrate(71774, 3.8f, "PangBai_PTZS", "PTZS_PangBai_42")},
               {"Event_JuQing_246_02", {Talk(5201), ShowUIs(), EndDungeon()}}}};

static const SceneScripts scene = {"246_FB_Snowberg_06",
                                   {
                                       {"TitleWord_246", TitleCard{70472, 70497, 70447}},
                                       {"246_Story_Trigger", OnEntry(meeting)},
                                       {"246_Camera0", meeting},
                                       {"246_MainLayer", AtExit(farewell)},
                                       {"246_Camera1", farewell},
                                   }};
