// Dungeon 450, BattleShip 02.
#include "framework/scene/Openings.h"

// Binds the scene's one script, a title card, to the TitleWord_450 object.
static const SceneScripts scene = {"450_FB_BattleShip_02",
                                   {
                                       {"TitleWord_450", TitleCard{70342, 70503, 70453}},
                                   }};
