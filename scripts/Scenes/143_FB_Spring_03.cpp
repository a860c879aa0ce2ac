// Dungeon 143, Spring 03.
#include "framework/scene/Openings.h"

static const SceneScripts scene = {
    "143_FB_Spring_03",
    {{"TitleWord_143", TitleCard{70002, 70038, 1339}}, {"Scene_Script", OpeningDialogue{371}}}};
