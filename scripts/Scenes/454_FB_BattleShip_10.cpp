// Dungeon 454, BattleShip 10.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Plays dialogue 5900, shows a title card, and has Door_Trigger3 shut Door_3 for MonsterTrigger3
// and count for Door_4.
static const SceneScripts scene = {
    "454_FB_BattleShip_10",
    {
        {"454_MainLayer", OpeningDialogue{5900}},
        {"TitleWord_454", TitleCard{70346, 70507, 70457}},
        {"Door_Trigger3", Gates{.shuts = {{"MonsterTrigger3", "Door_3"}}, .counted = {"Door_4"}}},
    }};
