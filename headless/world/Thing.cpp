#include "headless/world/Thing.h"

#include <algorithm>
#include <stdexcept>

#include "headless/characters/Element.h"
#include "headless/world/World.h"

namespace {

class Listener : public CHATEventScriptListener {};

std::unique_ptr<Component> Make(std::string_view type, std::string_view name) {
  if (type == CHATEventScriptListener::Type) return std::make_unique<Listener>();
  if (type == CSkillElementComponent_DumyEntity::Type) return std::make_unique<Spawner>(name);
  throw std::invalid_argument(fmt::format("the headless client has no component {}", type));
}

}  // namespace

Thing::Thing(World& world, std::string key, Vector3 position)
    : SceneEntity(world.client), world(world), position(position), m_key(std::move(key)) {}

void Thing::SetPosition(Vector3 to) {
  world.journal.Record(m_key, "SetPosition", to);
  m_moved = world.clock.now;
  if (glm::distance(to, position) < 50) {
    if (!m_glidesFrom) m_glidesFrom = position;
  } else if (to.z != position.z) {
    world.journal.Tell(m_key, "{} {:.4g}", to.z > position.z ? "rises" : "sinks",
                       std::abs(to.z - position.z));
  }
  position = to;
}

void Thing::SetVisible(bool visible) { world.journal.Record(m_key, "SetVisible", visible); }

void Thing::Remove() {
  if (removed) return;
  world.journal.Record(m_key, "Remove");
  if (scripts.empty() || !m_key.starts_with("Prefabs/")) world.journal.Tell(m_key, "is removed");
  world.removed.insert({m_key, dynamic_cast<Effect*>(this) != nullptr});
  removed = true;
}

SceneEntity* Thing::GetChild(int index) {
  return index >= 0 && index < static_cast<int>(children.size()) ? children[index].get() : nullptr;
}

void Thing::MyTriggerAllTargets() { world.journal.Record(m_key, "MyTriggerAllTargets"); }

void Thing::Run(Routine routine) {
  routine.Resume(0);
  if (routine) m_routines.push_back(std::move(routine));
}

void Thing::RemoveComponent(Component& component) {
  world.journal.Record(m_key, "RemoveComponent");
  std::erase_if(m_parts, [&](const Part& part) { return part.component.get() == &component; });
}

Component* Thing::FindComponent(std::string_view type, std::string_view instanceName) {
  for (const Part& part : m_parts) {
    if (part.type == type && (instanceName.empty() || part.instanceName == instanceName))
      return part.component.get();
  }
  return nullptr;
}

Component& Thing::AddComponentOfType(std::string_view type, std::string_view instanceName) {
  m_parts.push_back({std::string(type), std::string(instanceName), Make(type, instanceName)});
  return *m_parts.back().component;
}

const SceneEntity::Exposed* Thing::FindExposed(std::string_view name) const {
  const auto found = exposed.find(name);
  return found == exposed.end() ? nullptr : &found->second;
}

void Thing::Attach(std::string_view path) {
  const ScriptEntry* entry = world.library.Find(path);
  if (!entry) throw std::invalid_argument(fmt::format("no script {}", path));
  entries.push_back(entry);
  for (auto& script : entry->attach(*this)) {
    scripts.push_back(std::move(script));
    Call(*scripts.back(), [](Script& created) { created.OnCreate(); });
  }
}

void Thing::Call(const std::function<void(Script&)>& callback) {
  for (size_t i = 0; i < scripts.size(); ++i) Call(*scripts[i], callback);
}

void Thing::Call(Script& script, const std::function<void(Script&)>& callback) {
  try {
    callback(script);
  } catch (const std::exception& error) {
    world.Error(fmt::format("{}: {}", m_key, error.what()));
  }
}

void Thing::Update(float dt) {
  if (m_glidesFrom && world.clock.now - m_moved > 2 * World::FrameTime) {
    const Vector3 from = *std::exchange(m_glidesFrom, {});
    if (glm::distance(from, position) > 50) world.journal.Tell(m_key, "has moved to {}", position);
  }
  Call([](Script& script) { script.OnThink(); });
  for (size_t i = 0; i < m_routines.size(); ++i) {
    Routine routine = std::move(m_routines[i]);  // it may start others for the same entity
    try {
      routine.Resume(dt);
    } catch (const std::exception& error) {
      world.Error(fmt::format("{}: {}", m_key, error.what()));
    }
    m_routines[i] = std::move(routine);
  }
  std::erase_if(m_routines, [](const Routine& routine) { return !routine; });
}

Effect::Effect(World& world, std::string key, Vector3 position)
    : SceneEntity(world.client), Thing(world, std::move(key), position) {}

void Effect::SetVisible(bool visible) {
  Thing::SetVisible(visible);
  if (visible) world.journal.Tell(GetKey(), "shows");
}

void Effect::Restart() {
  world.journal.Record(GetKey(), "Restart");
  world.journal.Tell(GetKey(), "shows");
}

void Effect::KeepAfterFinish() { world.journal.Record(GetKey(), "KeepAfterFinish"); }
