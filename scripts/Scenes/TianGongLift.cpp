/*
 * Fills in what the TianGong lifts have in common, so that a level gives only the speed and the
 * legs; no ride is ready at first.
 */
#include "scripts/Scenes/TianGongLift.h"

Lift TianGongLift(float speed, std::vector<Lift::Leg> legs) {
  return {.ready = 0,
          .holdsInput = true,
          .speed = speed,
          .wait = 0.5f,
          .departs = RideSounds("Scene_HillandForest", "Scene_TianGongElevator"),
          .arrives = PlaySound("Scene_HillandForest", "Scene_TianGongElevator_fin"),
          .legs = std::move(legs)};
}
