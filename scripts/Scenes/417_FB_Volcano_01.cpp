// Dungeon 417, Volcano 01.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Plays the opening dialogue and title card, then ties doors to the fights. MonsterTrigger1 shuts
// Door_1 and opens Door_2, MonsterTrigger2 shuts Door_3, MonsterTrigger3 opens Door_4 and shows
// JianTou_5 once cleared, and MonsterTrigger4 shuts Door_5.
static const SceneScripts scene = {
    "417_FB_Volcano_01",
    {
        {"417_MainLayer", OpeningDialogue{5360}},
        {"TitleWord_417", TitleCard{70240, 70048, 1610}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_3"},
                                         {"MonsterTrigger4", "Door_5"}},
                               .opens = {{"MonsterTrigger1", "Door_2"}, {"MonsterTrigger3", "Door_4"}},
                               .showGateEffect = true,
                               .cleared = {{"MonsterTrigger3", ShowEffects({"JianTou_5"})}}}},
    }};
