// Dungeon 453, BattleShip 09.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_453 object.
static const SceneScripts scene = {"453_FB_BattleShip_09",
                                   {
                                       {"TitleWord_453", TitleCard{70345, 70506, 70456}},
                                   }};
