// The gear at the side of the JiQiaoTang carriages: it turns while they ride. A level may lack it.
#pragma once
#include "framework/scene/Steps.h"

Step HideGear();  // at load
Step TurnGear();
Step StopGear();
