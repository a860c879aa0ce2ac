// Elite dungeon 136, ZhiYanGuangMo 05.
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

// Shows a title card and shuts Door_1 for MonsterTriggerB; no gate is opened by this table.
static const SceneScripts scene = {"136_JYFB_ZhiYanGuangMo_05",
                                   {
                                       {"TitleWord_136", TitleCard{70209, 70221, 70233}},
                                       {"Door_Trigger", Gates{.shuts = {{"MonsterTriggerB", "Door_1"}}}},
                                   }};
