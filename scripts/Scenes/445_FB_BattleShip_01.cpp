// Dungeon 445, BattleShip 01.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_445 object.
static const SceneScripts scene = {"445_FB_BattleShip_01",
                                   {
                                       {"TitleWord_445", TitleCard{70284, 70498, 70448}},
                                   }};
