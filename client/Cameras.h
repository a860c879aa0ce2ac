// The player's view, and the routes that can carry it.
#pragma once
#include "client/SceneEntity.h"

// Where a camera looks, and which way is up in its picture.
struct Rotation {
  Vector3 direction;
  Vector3 up;
};

class ViewCamera : public Object {
 public:
  virtual void AttachTo(SceneEntity& entity) = 0;  // from now on it moves with the entity
  virtual void Detach() = 0;
  virtual void SetRotation(Rotation rotation) = 0;
  virtual void SetPosition(Vector3 position) = 0;
};

// An entity that flies along a path.
class CameraRoute : public virtual SceneEntity {
 public:
  virtual void LoadPath(std::string_view file) = 0;
  virtual void Start() = 0;
  virtual void Stop() = 0;
  virtual Rotation GetRotation() const = 0;
};
