// Dungeon 127, ZhiYanGuangMo 07.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Subtitles.h"

// Opens with a title card and a dialogue, then leads through two gates. MonsterTrigger1 opens
// Door_1, MonsterTrigger3 shuts it and opens Door_2, and MonsterTrigger5 shuts that. Clearing the
// first two restarts effects, A3 both times; for MonsterTrigger3 it also sets objective 70332.
static const SceneScripts scene = {
    "127_FB_ZhiYanGuangMo_07",
    {
        {"TitleWord_127", TitleCard{70033, 70067, 70087}},
        {"Scene_Script", OpeningDialogue{571}},
        {"Subititle_Trigger_127_InstantTalk00",
         Subtitles{{5, 0.5f, 40111, 71478, "GanTanCi2", "Male3_GanTanCi_01"}}},
        {"Door_Trigger",
         Gates{.shuts = {{"MonsterTrigger3", "Door_1"}, {"MonsterTrigger5", "Door_2"}},
               .opens = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger3", "Door_2"}},
               .entered = {{"MonsterTrigger1", Objective(70331).After(3)},
                           {"MonsterTrigger5", Objective(70333)}},
               .cleared = {{"MonsterTrigger1", RestartEffects({"A2", "A3"})},
                           {"MonsterTrigger3", {RestartEffects({"A3", "A4"}), Objective(70332)}}}}},
    }};
