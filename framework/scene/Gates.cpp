#include "framework/scene/Gates.h"

#include <fmt/format.h>

#include "client/Client.h"

std::string WallOf(std::string_view gate) {
  constexpr std::string_view numbered = "Door_";
  if (gate.substr(0, numbered.size()) != numbered) return "";
  return fmt::format("Effect_Wall_{:0>2}", gate.substr(numbered.size()));
}

template <class Thing>
static void Lift(Thing& thing, float height) {
  thing.SetPosition(thing.GetPosition() + Vector3(0, 0, height));
}

// A gate and its wall move together or not at all.
static bool Raise(SceneContext& scene, std::string_view key, float height) {
  const std::string wallKey = WallOf(key);
  SceneEntity* gate = scene.GetEntity(key);
  ParticleEffect* wall = wallKey.empty() ? nullptr : scene.GetEffect(wallKey);
  if (!gate || (!wall && !wallKey.empty())) return false;
  Lift(*gate, height);
  if (wall) Lift(*wall, height);
  return true;
}

void GateScript::OnAfterSceneLoaded() {
  if (m_gates.counted.gate.empty()) return;
  door = client.scene.GetEntity(m_gates.counted.gate);
  if (!door) return;
  dPos = door->GetPosition();
  door->shared.Times = m_gates.counted.Times;
}

void GateScript::OnObjectEnter(SceneEntity&) {
  bool moved = false;
  for (const Gates::Move& move : m_gates.enter) {
    if (Answers(move.trigger) && Raise(client.scene, move.gate, m_gates.rise)) moved = true;
  }
  if (m_gates.onlyWithGate && !moved) return;
  Do(Gates::OnEntry);
  for (const Gates::Later& line : m_gates.later) {
    if (!Answers(line.trigger) || (m_gates.oneLineAtATime && m_linePending)) continue;
    self.Run(ShowLater(line));
  }
}

void GateScript::OnAllBodyDead() {
  if (door) {
    const int left = --*door->shared.Times;
    if (left <= 0) {
      dPos.z += m_gates.fall;
      door->SetPosition(dPos);
    }
  }
  for (const Gates::Move& move : m_gates.clear) {
    if (!Answers(move.trigger)) continue;
    SceneEntity* gate = client.scene.GetEntity(move.gate);
    if (gate && (move.clears == 1 || ++gate->shared.times >= move.clears)) Lift(*gate, m_gates.fall);
    ParticleEffect* effect = m_gates.showGateEffect ? client.scene.GetEffect(move.gate) : nullptr;
    if (effect) effect->SetVisible(true);
  }
  Do(Gates::OnClear);
}

void GateScript::Do(Gates::When when) {
  for (const Gates::Then& then : m_gates.then) {
    if (then.when == when && Answers(then.trigger)) then.step.take(self);
  }
}

Routine GateScript::ShowLater(Gates::Later line) {
  m_linePending = true;
  co_await WaitForSecond(line.seconds);
  m_linePending = false;
  ShowObjective(self, line.text);
}

void Gates::Describe(Surroundings& surroundings) const {
  surroundings.entered = true;
  surroundings.clears = counted.gate.empty() ? 0 : counted.Times;
  const auto add = [&](const Move& move, bool opens, float height) {
    surroundings.gates.push_back(
        {std::string(move.trigger), std::string(move.gate), opens ? "" : WallOf(move.gate), opens, height});
  };
  for (const Move& move : enter) add(move, false, rise);
  for (const Move& move : clear) add(move, true, fall);
  if (!counted.gate.empty()) add({"", counted.gate}, true, fall);
  if (showGateEffect) {
    for (const Move& move : clear) surroundings.effects.emplace_back(move.gate);
  }
  for (const Then& step : then) {
    surroundings.effects.insert(surroundings.effects.end(), step.step.effects.begin(),
                                step.step.effects.end());
  }
}
