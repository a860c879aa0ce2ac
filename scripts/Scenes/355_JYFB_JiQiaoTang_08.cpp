// Elite dungeon 355, JiQiaoTang 08.
#include "framework/scene/Openings.h"

// Binds a title card of three text ids to one entity, with no gates or story.
static const SceneScripts scene = {"355_JYFB_JiQiaoTang_08",
                                   {
                                       {"TitleWord_323", TitleCard{70008, 70044, 1349}},
                                   }};
