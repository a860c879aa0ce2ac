// Dungeon 190, Volcano 10: a story on the way calls up a wave.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Binds scripts to the named entities of the scene and plays one story among them.
// StoryTrigger_190 begins the story on entry, and 190_Camera0 carries the same story. Its one
// event holds the dialogue, then fires MonsterTrigger4, and closes last.
static const Story meeting = {
    .cast = {"Camera0", "NPC_TieShanGongZhu", "NPC_XuanYuanHuang", "NPC_TieDan", "NPC_SuRuoQing"},
    .shows = {"NPC_TieShanGongZhu", "NPC_XuanYuanHuang", "NPC_TieDan", "NPC_SuRuoQing"},
    .starts = {"Camera0"},
    .events = {{"Event_JuQing_190_01_1", {Talk(5091), Fire({"MonsterTrigger4"}), Close()}}}};

static const SceneScripts scene = {
    "190_FB_Volcano_10",
    {
        {"190_MainLayer", OpeningDialogue{5092}},
        {"TitleWord_190", TitleCard{70461, 70070, 70090}},
        {"Subititle_Trigger_190_InstantTalk00", Subtitles{{2, 0.5f, 40122, 71705}}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_2"}}}},
        {"StoryTrigger_190", OnEntry(meeting)},
        {"190_Camera0", meeting},
    }};
