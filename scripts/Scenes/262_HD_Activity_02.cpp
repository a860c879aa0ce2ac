// Activity 262: a boss whose warnings wait while the game is paused. The level brings all the rest.
#include "framework/scene/BossChallenge.h"

static const SceneScripts scene = {"262_HD_Activity_02", {{"262_MainLayer", PausesWarnings{}}}};
