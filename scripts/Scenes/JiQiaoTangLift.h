// What carries the player in JiQiaoTang: a lift that rises in two rides, and a carriage that crosses the
// hall.
#pragma once
#include "framework/scene/Lift.h"

// Each ride has fences around whoever has boarded. The platform is "elevator1".
struct JiQiaoTangRides {
  float top = 2119;
  Steps firstBoarded = {};
  Steps secondBoarded = {};
  Steps arrives = {};  // whenever a ride ends
};
Lift JiQiaoTangLift(const JiQiaoTangRides& rides = {});

// What the waves do for it
inline const Steps firstRide = {MakeReady("elevator1", 1), Objective(70308)};
inline const Steps secondRide = {MakeReady("elevator1", 2), Objective(70310)};

// A gear turns at its side while it rides. A level may lack it.
Lift JiQiaoTangCarriage(const Steps& arrives = {});
Step HideGear();  // at load
