// Dungeon 144, Spring 04.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {"144_FB_Spring_04", {{"TitleWord_144", TitleCard{70006, 70042, 1345}}}};
