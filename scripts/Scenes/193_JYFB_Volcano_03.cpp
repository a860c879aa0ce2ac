// Elite dungeon 193, Volcano 03.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Shows a title card and works two doors. Both doors have a row that shuts them, but just Door_2
// has one that opens it, with MonsterTrigger1.
static const SceneScripts scene = {"193_JYFB_Volcano_03",
                                   {
                                       {"TitleWord_193", TitleCard{70205, 70217, 70229}},
                                       {"Door_Trigger1", Gates{.shuts = {{"", "Door_1"}, {"", "Door_2"}},
                                                               .opens = {{"MonsterTrigger1", "Door_2"}}}},
                                   }};
