// Dungeon 446, BattleShip 02.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_446 object.
static const SceneScripts scene = {"446_FB_BattleShip_02",
                                   {
                                       {"TitleWord_446", TitleCard{70285, 70499, 70449}},
                                   }};
