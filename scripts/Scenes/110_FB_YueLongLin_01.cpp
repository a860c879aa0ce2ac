// Dungeon 110, YueLongLin 01.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Sets up a title card, an opening dialogue and four gate scripts. Door_Trigger only shuts gates,
// keyed by its own DoorTrigger1 to 3, while Door_Open_trigger only opens one. Under Door_Trigger1,
// MonsterTrigger4 both shuts Door_3 and opens Door_4.
static const SceneScripts scene = {
    "110_FB_YueLongLin_01",
    {
        {"TitleWord_110", TitleCard{70469, 70494, 70444}},
        {"Scene_Script_110", OpeningDialogue{5171}},
        {"Door_Trigger",
         Gates{.shuts = {{"DoorTrigger1", "Door_3"}, {"DoorTrigger2", "Door_4"}, {"DoorTrigger3", "Door_5"}},
               .rise = 400}},
        {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger4", "Door_3"}, {"MonsterTrigger5", "Door_5"}},
                                .opens = {{"MonsterTrigger1", "Door_1"}, {"MonsterTrigger4", "Door_4"}}}},
        {"Door_Trigger2", Gates{.shuts = {{"MonsterTrigger2", "Door_1"}}, .counted = {"Door_2", 2}}},
        {"Door_Open_trigger", Gates{.opens = {{"Trigger1", "Door_1"}}, .fall = -600}},
    }};
