// Dungeon 121, ZhiYanGuangMo 01.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Works the gates and restarts the effects named A3 to A7 as triggers are cleared, after a title
// card. A4 is restarted twice, for MonsterTrigger1 and again for MonsterTrigger3, whose clearing
// also sets objective 70329. MonsterTrigger5 shuts Door_5, the door that MonsterTrigger4 opens.
static const SceneScripts scene = {
    "121_FB_ZhiYanGuangMo_01",
    {
        {"TitleWord_121", TitleCard{70032, 70485, 70435}},
        {"Door_Trigger",
         Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                         {"MonsterTrigger3", "Door_2"},
                         {"MonsterTrigger4", "Door_4"},
                         {"MonsterTrigger5", "Door_5"}},
               .opens = {{"MonsterTrigger1", "Door_2"},
                         {"MonsterTrigger3", "Door_3"},
                         {"MonsterTrigger4", "Door_5"}},
               .entered = {{"MonsterTrigger1", Objective(70328).After(3)},
                           {"MonsterTrigger5", Objective(70330).After(6)}},
               .cleared = {{"MonsterTrigger1", RestartEffects({"A3", "A4"})},
                           {"MonsterTrigger3", {RestartEffects({"A4", "A5", "A6"}), Objective(70329)}},
                           {"MonsterTrigger4", RestartEffects({"A7"})}}}},
    }};
