// Dungeon 102, WuMingGuSen.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"102_FB_WuMingGuSen", {{"TitleWord_102", TitleCard{70028, 70061, 70081}}}};
