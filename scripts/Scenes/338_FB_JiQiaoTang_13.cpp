// Dungeon 338, JiQiaoTang 13.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Puts up a title card and has MonsterTrigger1 shut Door_2's neighbour Door_1; rise and fall are
// not given, so the defaults of Gates apply.
static const SceneScripts scene = {"338_FB_JiQiaoTang_13",
                                   {
                                       {"TitleWord_338", TitleCard{70413, 70420, 70426}},
                                       {"Door_Trigger1", Gates{.shuts = {{"MonsterTrigger1", "Door_1"}}}},
                                   }};
