// The lifts of the heavenly palace: they rise in rides that waves make ready, with fences around whoever has
// boarded.
#pragma once
#include "framework/scene/Lift.h"

Lift TianGongLift(float speed, std::vector<Lift::Leg> legs);
