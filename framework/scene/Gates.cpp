/*
 * Moves the gates of an arena as its trigger is entered and its wave is cleared. Each event goes
 * through the rows that answer to this trigger, moves their gates first and then hands their steps
 * to TakeRow, which decides whether they may begin. Counts of clears are kept on the gate entity
 * instead of the script, so that several triggers add to the same one.
 */
#include "framework/scene/Gates.h"

#include <fmt/format.h>

#include <algorithm>

#include "client/Client.h"
#include "client/Surroundings.h"

// "Effect_Wall_03" for "Door_3", none for other names.
static std::string WallOf(std::string_view gate) {
  constexpr std::string_view numbered = "Door_";
  if (!gate.starts_with(numbered)) return "";
  // Pads the number to two digits: "3" becomes "03", while "12" stays.
  return fmt::format("Effect_Wall_{:0>2}", gate.substr(numbered.size()));
}

void Raise(SceneEntity& entity, float height) {
  entity.SetPosition(entity.GetPosition() + Vector3(0, 0, height));
}

bool RaiseGate(Client& client, std::string_view key, float height, bool withWall) {
  const std::string wallKey = withWall ? WallOf(key) : "";
  SceneEntity* gate = client.scene.GetEntity(key);
  ParticleEffect* wall = wallKey.empty() ? nullptr : client.scene.GetEffect(wallKey);
  // Both are looked up before either moves, so a missing wall cannot leave the gate raised alone.
  if (!gate || (!wall && !wallKey.empty())) return false;
  Raise(*gate, height);
  if (wall) Raise(*wall, height);
  return true;
}

Step RaiseGates(std::initializer_list<std::string_view> gates, float height) {
  // The step runs later, when the list passed in is gone, so it keeps a vector. The keys
  // themselves are still views and have to outlive the step.
  return {[gates = std::vector(gates), height](SceneEntity& self) {
    for (std::string_view gate : gates) RaiseGate(self.client, gate, height);
  }};
}

void GateScript::OnAfterSceneLoaded() {
  TakeRows(m_gates.loaded);
  if (m_gates.counted.gate.empty()) return;
  door = client.scene.GetEntity(m_gates.counted.gate);
  if (!door) return;
  dPos = door->GetPosition();
  door->shared.Times = m_gates.counted.Times;
}

void GateScript::OnObjectEnter(SceneEntity&) {
  // A later entry raises by 0: the gates stay where they are, but RaiseGate still succeeds and the
  // rows' steps are taken again.
  const float rise = std::exchange(m_shut, true) ? 0 : m_gates.rise;
  for (const Gates::Move& move : m_gates.shuts) {
    if (Answers(move.trigger) && RaiseGate(client, move.gate, rise, m_gates.walls)) TakeRow(move.then, &move);
  }
  TakeRows(m_gates.entered);
}

void GateScript::OnAllBodyDead() {
  if (door) {
    // With Times at 2, the first clear leaves 1 and the gate stays; the second leaves 0 and it
    // falls.
    const int left = --*door->shared.Times;
    if (left <= 0) {
      dPos.z += m_gates.fall;
      door->SetPosition(dPos);
      client.log.Reached(&m_gates.counted);
    }
  }
  for (const Gates::Move& move : m_gates.opens) {
    if (!Answers(move.trigger)) continue;
    SceneEntity* gate = client.scene.GetEntity(move.gate);
    // A row with clears of 1 opens without touching the count, so it does not bring rows with a
    // higher number nearer.
    if (gate && (move.clears == 1 || ++gate->shared.times >= move.clears)) {
      Raise(*gate, m_gates.fall);
      TakeRow(move.then, &move);
    }
    ParticleEffect* effect = m_gates.showGateEffect ? client.scene.GetEffect(move.gate) : nullptr;
    if (effect) effect->SetVisible(true);
  }
  TakeRows(m_gates.cleared);
}

void GateScript::TakeRows(const std::vector<Gates::Then>& rows) {
  for (const Gates::Then& row : rows) {
    if (Answers(row.trigger)) TakeRow(row.steps, &row);
  }
}

void GateScript::TakeRow(const Steps& steps, const void* row) {
  const float wait = steps.empty() ? 0 : steps.begin()->after;
  // A row that comes too early is dropped, not queued. If one with a wait of 2 s is taken at 10 s,
  // another with a wait is refused until 12 s; rows without a wait go ahead.
  if (wait > 0 && client.clock.now < m_waitsUntil) return;
  if (wait > 0) m_waitsUntil = client.clock.now + wait;
  Take(steps, row);
}

void Gates::Describe(Surroundings& surroundings) const {
  surroundings.entered = true;
  const bool anyOpens =
      std::any_of(opens.begin(), opens.end(), [](const Move& move) { return move.trigger.empty(); });
  surroundings.clears = counted.gate.empty() ? anyOpens : counted.Times;
  if (!counted.gate.empty())
    surroundings.passages.push_back({&counted, fmt::format("clears open {}", counted.gate)});
  const auto add = [&](std::string_view trigger, const Steps& steps, const void* row,
                       const std::string& what) {
    surroundings.passages.push_back({row, fmt::format("{}{}{}", trigger, trigger.empty() ? "" : " ", what)});
    if (!trigger.empty()) surroundings.volumes.emplace_back(trigger);
    steps.Describe(surroundings);
  };
  for (const Move& move : shuts) add(move.trigger, move.then, &move, fmt::format("shuts {}", move.gate));
  for (const Move& move : opens) add(move.trigger, move.then, &move, fmt::format("opens {}", move.gate));
  for (const Then& then : loaded) add(then.trigger, then.steps, &then, "loaded");
  for (const Then& then : entered) add(then.trigger, then.steps, &then, "entered");
  for (const Then& then : cleared) add(then.trigger, then.steps, &then, "cleared");
}

// The header declares this instantiation extern, so the linker needs the one made here.
template Behaviour::Behaviour(Gates);
