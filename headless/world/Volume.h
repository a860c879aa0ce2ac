// A trigger volume: it reports whoever walks in, and a monster trigger spawns its wave.
#pragma once
#include "headless/world/Thing.h"

class Volume : public Thing {
 public:
  static constexpr float Radius = 750;  // along x, the way that the player goes

  Volume(World& world, std::string key, Vector3 position);
  void MyTriggerAllTargets() override;
  void Update(float dt) override;
  void BodyDied();
  void Enter(SceneEntity& other);
  bool IsRiding() const;  // one of its platforms

  std::vector<std::string> wave;  // the scripts of its soldiers
  std::string boss;               // who comes with them, but only once
  float reach = Radius;           // one enters it from there
  bool remote = false;            // nobody enters it: scripts fire it, and its wave comes up by the player
  std::vector<std::string> platforms;  // that one boards here
  std::string firesInto;               // another trigger, which brings the wave in its place
  bool surrounds = false;              // the player stands in it whenever a script fires it
  int alive = 0;
  bool spawned = false;

 private:
  bool m_inside = false;
  std::optional<float> m_leftAt;  // the height; far above or below it one is on another floor
};
