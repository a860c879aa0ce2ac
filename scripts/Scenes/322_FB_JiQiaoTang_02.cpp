// Dungeon 322, JiQiaoTang 02.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// A table ties names in the level to what happens there: a title card, spoken lines, and two sets
// of gates that shut or open doors as waves of monsters are entered or cleared. The two rows held
// here are each said in two places, once by a gate set and once by a subtitle trigger, so a change
// to the text or voice reaches both.
static const SubtitleRow secondLine = {7.4f, 0.2f, 40044, 71319, "Story_322", "Voice_Story_322_02"};
static const SubtitleRow lastLine = {8.1f, 0.1f, 40044, 71321, "Story_322", "Voice_Story_322_04"};

// Row 71320 has three variants after MonsterTrigger5, because the first number differs by
// character, while Subititle_Trigger_322_3 has a single one with 6. Both places go on to lastLine,
// so the order within each list matters.
static const SceneScripts scene = {
    "322_FB_JiQiaoTang_02",
    {
        {"TitleWord_322", TitleCard{70013, 70059, 70079}},
        {"Subititle_Trigger_322_1", Subtitles{{7.4f, 0.2f, 40044, 71318, "Story_322", "Voice_Story_322_01"}}},
        {"Door_Trigger1",
         Gates{.shuts = {{"MonsterTrigger1", "Door_1"}},
               .opens = {{"MonsterTrigger2", "Door_2"}},
               .showGateEffect = true,
               .entered = {{"", RemoveEntities({"JQBY01", "JQBY02", "JQBY03", "JQBY04"})},
                           {"MonsterTrigger1", Objective(70305).After(3)}},
               .cleared = {{"MonsterTrigger2", Objective(70306)}, {"MonsterTrigger1", Say({secondLine})}}}},
        {"Subititle_Trigger_322_2", Subtitles{secondLine}},
        // After the last wave, SuRuoQin keeps the first line on her screen.
        {"Door_Trigger2",
         Gates{.shuts = {{"MonsterTrigger3", "Door_3"}},
               .rise = 1100,
               .entered = {{"MonsterTrigger3", {RemoveEntities({"JQBY05", "JQBY06"}), Objective(70307)}}},
               .cleared = {{"", TeleportPlayer({-400, -50, 800})},
                           {"MonsterTrigger5",
                            Say({ForTieDan({9.3f, 1, 40044, 71320, "Story_322", "Voice_Story_322_03"}),
                                 ForXuanYuanHuang({9.3f, 1, 40044, 71320, "Story_322", "Voice_Story_322_03"}),
                                 ForSuRuoQin({100, 1, 40044, 71320, "Story_322", "Voice_Story_322_03"}),
                                 lastLine})}}}},
        {"Subititle_Trigger_322_3",
         Subtitles{{6, 0.2f, 40044, 71320, "Story_322", "Voice_Story_322_03"}, lastLine}},
    }};
