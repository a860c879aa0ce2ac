// Elite dungeon 195, Volcano 05, with a lift down.
#include "framework/scene/Lift.h"
#include "framework/scene/Openings.h"

// Shows a title card and gives the lift a single leg, which sets a height of 15 and leaves the
// rest at defaults.
static const SceneScripts scene = {"195_JYFB_Volcano_05",
                                   {
                                       {"TitleWord_185", TitleCard{70025, 70061, 70081}},
                                       {"185_elevator", Lift{.legs = {{.z = 15}}}},
                                   }};
