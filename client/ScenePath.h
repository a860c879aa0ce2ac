// A curve in the scene, which things can move along.
#pragma once
#include "client/SceneEntity.h"

class ScenePath : public virtual SceneEntity {
 public:
  virtual Vector3 GetFirstNode() const = 0;
  virtual Vector3 GetLastNode() const = 0;
  virtual Vector3 GetPoint(float fraction) const = 0;  // 0 is its start, 1 its end
};
