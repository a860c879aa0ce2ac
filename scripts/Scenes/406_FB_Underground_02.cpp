// Dungeon 406, Underground 02.
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Sets the opening yaw to 0 and shows a title card. Entering StoryTrigger plays dialogue 5340, and
// the UI is shown again after it.
static const SceneScripts scene = {"406_FB_Underground_02",
                                   {
                                       {"406_MainLayer", CameraView{.InitialYaw = 0}},
                                       {"TitleWord_406", TitleCard{70238, 70051, 1613}},
                                       {"StoryTrigger", OnEntry({Talk(5340), ShowUIs()})},
                                   }};
