// Dungeon 337, JiQiaoTang 12.
#include "framework/scene/Openings.h"

// Binds a title card of three text ids to one entity and declares no gates or story.
static const SceneScripts scene = {"337_FB_JiQiaoTang_12",
                                   {
                                       {"TitleWord_337", TitleCard{70413, 70421, 70427}},
                                   }};
