#include "headless/characters/Companion.h"

#include "headless/world/World.h"

Companion::Companion(World& world, std::string_view script, Vector3 position)
    : SceneEntity(world.client), Mob(world, Kind(script).name, script, position) {
  traces.unharmable = traces.unbreakable = true;
}

// Its tree asks whether it may go on, and then where to. Its road leads around the gates of the player's.
void Companion::Act(float dt) {
  if (!std::exchange(m_walks, true)) {
    Call([&](Script& script) { m_walks = script.OnLeaf("IfSwitch") == NodeStatus::SUCCESS; });
    if (!m_walks) return;
    Call([](Script& script) { script.OnLeaf("SetMoveToTargetPos"); });
    Tell("walks on to {}", goal);
  }
  const float left = glm::distance(position, goal);
  const float stride = speed * dt;
  m_walks = left > stride;
  position = m_walks ? position + (goal - position) * (stride / left) : goal;
  if (!m_walks) Tell("waits");
}
