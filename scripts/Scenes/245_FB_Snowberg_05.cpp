// Dungeon 245, Snowberg 05.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Subtitles.h"

// Opens with a dialogue and a title card, speaks a line at each of two triggers, and works two
// doors. Both voices come from the sound group Story_244, which scene 244 uses too.
static const SceneScripts scene = {
    "245_FB_Snowberg_05",
    {
        {"245_MainLayer", OpeningDialogue{5190}},
        {"TitleWord_245", TitleCard{70471, 70496, 70446}},
        {"Subititle_Trigger_245_InstantTalk00",
         Subtitles{{3.5f, 0.5f, 40270, 71759, "Story_244", "Voice_Story_244_04"}}},
        {"Door_Trigger2",
         Gates{.shuts = {{"MonsterTrigger2", "Door_3"}}, .opens = {{"MonsterTrigger3", "Door_4"}}}},
        {"Subititle_Trigger_245_InstantTalk01",
         Subtitles{{4, 0.2f, 40126, 71760, "Story_244", "Voice_Story_244_02"}}},
    }};
