// The player's view and the routes that carry it.
#pragma once
#include "client/Cameras.h"
#include "headless/world/Thing.h"

class Journal;

class View : public ViewCamera {
 public:
  explicit View(Journal& journal) : m_journal(journal) {}
  void AttachTo(SceneEntity& entity) override;
  void Detach() override;
  void SetRotation(Rotation rotation) override;
  void SetPosition(Vector3 position) override;

 private:
  Journal& m_journal;
};

class Route : public Thing, public virtual CameraRoute {
 public:
  Route(World& world, std::string key, Vector3 position);
  void LoadPath(std::string_view file) override;
  void Start() override;
  void Stop() override;
  Rotation GetRotation() const override { return {direction, {0, 0, 1}}; }
};
