// What the client animates: characters, and the models that stand on a stage.
#pragma once
#include "headless/world/Thing.h"

// What scripts change on a figure while something runs. Once that is over, all of it has to be as it was.
struct Traces {
  float attackSpeed = 1;
  float moveSpeed = 1;
  float particleSpeed = 1;
  float cameraStiffness = 1;
  bool skillCamera = false;
  bool rootMotion = false;
  bool stretchedMotion = false;
  bool unbreakable = false;
  bool unharmable = false;
  bool passesCharacters = false;
  bool movesToTarget = false;
  bool firesWeaponSkill = false;
  bool syncsPosition = false;
  bool operator==(const Traces&) const = default;
};

class Figure : public Thing {
 public:
  Figure(World& world, std::string key, Vector3 position);
  virtual void OnGraphEvent(std::string_view /*name*/) {}  // its animation graph got an event
  Traces traces;

 protected:
  Component* FindComponent(std::string_view type, std::string_view instanceName) override;
  BehaviourGraph& Graph() { return *m_graph; }

 private:
  const std::unique_ptr<BehaviourGraph> m_graph;
  const std::unique_ptr<AnimationEventEffectTrigger> m_effects;
  const std::unique_ptr<CAdventureCamera> m_camera;
};
