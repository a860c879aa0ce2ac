// Dungeon 181, ChiYanShan 01: a story on the way calls up a wave.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Lets a cutscene set off a wave of monsters. Entry to StoryTrigger_181 starts warning, whose one
// event plays dialogue 5061, fires MonsterTrigger4 and closes the story. Door_Trigger shuts Door_5
// on that same MonsterTrigger4, so the name links the story to the gates.
static const Story warning = {
    .cast = {"Camera0", "NPC_JinJiaoDaWang"},
    .shows = {"NPC_JinJiaoDaWang"},
    .starts = {"Camera0"},
    .events = {{"Event_JuQing_181_02_1", {Talk(5061), Fire({"MonsterTrigger4"}), Close()}}}};

// MonsterTrigger1 both shuts Door_1 and opens Door_2, while Door_3 and Door_4 answer to different
// triggers.
static const SceneScripts scene = {
    "181_FB_ChiYanShan_01",
    {
        {"Scene_Script_181", OpeningDialogue{5060}},
        {"TitleWord_181", TitleCard{70458, 70069, 70089}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_3"},
                                         {"MonsterTrigger4", "Door_5"}},
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger3", "Door_4"}}}},
        {"StoryTrigger_181", OnEntry(warning)},
        {"181_Camera0", warning},
    }};
