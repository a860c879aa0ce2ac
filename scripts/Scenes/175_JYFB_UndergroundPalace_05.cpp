// Elite dungeon 175, UndergroundPalace 05.
#include "framework/scene/Openings.h"

// Gives the dungeon its title card and sets up nothing else.
static const SceneScripts scene = {"175_JYFB_UndergroundPalace_05",
                                   {{"TitleWord_175", TitleCard{70203, 70215, 70227}}}};
