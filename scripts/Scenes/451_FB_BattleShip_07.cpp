// Dungeon 451, BattleShip 07.
#include "framework/scene/Openings.h"

// Opens the scene with dialogue 5870 on the main layer and a title card on TitleWord_451.
static const SceneScripts scene = {"451_FB_BattleShip_07",
                                   {
                                       {"451_MainLayer", OpeningDialogue{5870}},
                                       {"TitleWord_451", TitleCard{70343, 70504, 70454}},
                                   }};
