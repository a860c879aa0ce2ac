// Elite dungeon 152, Spring 02.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Shows the title card of dungeon 152 and holds a single gate move, in which MonsterTriggerB shuts
// Door_4.
static const SceneScripts scene = {"152_JYFB_Spring_02",
                                   {
                                       {"TitleWord_152", TitleCard{70207, 70219, 70231}},
                                       {"Door_Trigger", Gates{.shuts = {{"MonsterTriggerB", "Door_4"}}}},
                                   }};
