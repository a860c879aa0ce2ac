// Dungeon 188, ChiYanShan 08.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Subtitles.h"

// Sets up an opening dialogue, a title card, one subtitle and two doors. MonsterTrigger3 shuts
// Door_3 and opens Door_4, which MonsterTrigger4 shuts.
static const SceneScripts scene = {
    "188_FB_ChiYanShan_08",
    {
        {"Scene_Script_188", OpeningDialogue{5140}},
        {"TitleWord_188", TitleCard{70466, 70491, 70441}},
        {"Subititle_Trigger_188_InstantTalk00", Subtitles{{4, 0.5f, 40128, 71732}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger3", "Door_3"}, {"MonsterTrigger4", "Door_4"}},
                                .opens = {{"MonsterTrigger3", "Door_4"}}}},
    }};
