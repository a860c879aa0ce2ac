// Dungeon 452, BattleShip 08.
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Shows a title card, and on entry to StoryTrigger_0 runs talk 5880, with ShowUIs listed after it.
static const SceneScripts scene = {"452_FB_BattleShip_08",
                                   {
                                       {"TitleWord_452", TitleCard{70344, 70505, 70455}},
                                       {"StoryTrigger_0", OnEntry({Talk(5880), ShowUIs()})},
                                   }};
