// Dungeon 408, Underground 04, with a lift that is the level's own.
#include "framework/scene/Lift.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

static const SceneScripts scene = {
    "408_FB_Underground_04",
    {
        {"TitleWord_408", TitleCard{70251, 70053, 70073}},
        {"Elevator_Trigger",
         OnPlayerEntry({Board("elevator", 0, 0.5f), RemoveEffects({"guide"}).After(0.5f)})},
    }};
