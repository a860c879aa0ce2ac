// Activity 262: the boss of 261, without a lobby.
#include "framework/scene/BossChallenge.h"

static const SceneScripts scene = {"262_HD_Activity_02", {{"262_MainLayer", PausesWarnings{}}}};
