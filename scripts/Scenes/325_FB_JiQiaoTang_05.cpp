// Dungeon 325, JiQiaoTang 05.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Subtitles.h"

// Shows a title card, plays one conversation and shuts a door for a single wave. Three of the
// seven subtitle rows are each for one character, so such a player gets five: 71398, 71399, one of
// 71400 to 71402, then 71403 and 71404. The objective 70316 comes 8 s after the door shuts, and
// clearing the same wave sets -1.
static const SceneScripts scene = {
    "325_FB_JiQiaoTang_05",
    {
        {"TitleWord_325", TitleCard{70020, 70062, 70082}},
        {"Subititle_Trigger_325_1",
         Subtitles{{6.3f, 2.1f, 40011, 71398, "Story_325", "Voice_Story_325_01"},
                   {6.5f, 0.1f, 40011, 71399, "Story_325", "Voice_Story_325_02"},
                   ForTieDan({3.5f, 0.1f, 40005, 71400, "Story_325", "Voice_Story_325_03"}),
                   ForXuanYuanHuang({4, 0.1f, 40006, 71401, "Story_325", "Voice_Story_325_04"}),
                   ForSuRuoQin({2.7f, 0.1f, 40007, 71402, "Story_325", "Voice_Story_325_05"}),
                   {6.1f, 0.1f, 40011, 71403, "Story_325", "Voice_Story_325_06"},
                   {3.5f, 0.1f, 40011, 71404, "Story_325", "Voice_Story_325_07"}}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1", Objective(70316).After(8)}},
                                .cleared = {{"MonsterTrigger1", Objective(-1)}}}},
    }};
