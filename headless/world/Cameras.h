// The player's view and the routes that carry it.
#pragma once
#include "client/Cameras.h"
#include "headless/world/Thing.h"

// Speaker is a private base: users of a View see only the camera, while its calls are recorded
// under the name view.
class View : public ViewCamera, Speaker {
 public:
  explicit View(Journal& journal) : Speaker(journal, "view") {}
  void AttachTo(SceneEntity& entity) override;
  void Detach() override;
  void SetRotation(Rotation rotation) override;
  void SetPosition(Vector3 position) override;
};

class Route : public Thing, public virtual CameraRoute {
 public:
  Route(World& world, std::string key, Vector3 position);
  void LoadPath(std::string_view file) override;
  void Start() override;
  void Stop() override;
  // Follows the direction of the Thing, with z as up; loading or starting a path does not turn it.
  Rotation GetRotation() const override { return {direction, {0, 0, 1}}; }
};
