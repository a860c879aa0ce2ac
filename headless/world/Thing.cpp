/*
 * Runs an entity of the headless world: what scripts do to it goes into the journal, and part of
 * that is told as story. Attach creates the scripts of a library entry; Update then takes the
 * entity through a frame, from following its parent to the scripts' thinking, the waiting routines
 * and the children. Components are made by type name, and the path follower moves its owner
 * through such a routine. Exceptions from script callbacks, and from routines resumed in Update,
 * are logged and the frame goes on.
 */
#include "headless/world/Thing.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "client/ScenePath.h"
#include "client/Surroundings.h"
#include "headless/characters/Element.h"
#include "headless/world/World.h"

namespace {

class Listener : public CHATEventScriptListener {};

class Shadow : public GroundShadow {
 public:
  explicit Shadow(Thing& owner) : m_owner(owner) {}
  void SetEnabled(bool on) override { m_owner.Record("SetEnabled", on); }

 private:
  Thing& m_owner;
};

class Animation : public AnimationPlayer {
 public:
  explicit Animation(Thing& owner) : m_owner(owner) {}
  void Play(std::string_view sequence, bool looped) override {
    m_owner.Record("Play", sequence, looped);
    m_owner.Tell("plays {}", sequence);
  }
  void Pause() override { m_owner.Record("Pause"); }
  void Resume() override { m_owner.Record("Resume"); }
  void Stop() override { m_owner.Record("Stop"); }
  void SetTime(float seconds) override { m_owner.Record("SetTime", seconds); }
  void SetSpeed(float factor) override { m_owner.Record("SetSpeed", factor); }
  float GetLength(std::string_view) const override { return 1; }

 private:
  Thing& m_owner;
};

class Follower : public PathFollower {
 public:
  explicit Follower(Thing& owner) : m_owner(owner) {}
  void Follow(ScenePath& path, float seconds, float fromFraction) override {
    m_owner.Run(Walk(m_owner, this, &path, seconds, fromFraction));
  }

 private:
  static Routine Walk(Thing& owner, Ref<Follower> self, Ref<ScenePath> path, float seconds, float from) {
    for (Clock clock; self && path; co_await NextFrame()) {
      // The whole part is dropped, so the path is walked round and round: from 0.5, at 4 seconds a
      // round, 3 seconds make 1.25, which is the point at 0.25.
      const float runs = from + clock.Now() / seconds;
      owner.position = path->GetPoint(runs - std::floor(runs));
    }
  }
  Thing& m_owner;
};

class Body : public PhysicsBody {
 public:
  explicit Body(Thing& owner) : m_owner(owner) {}
  void ApplyLinearImpulse(Vector3 impulse) override {
    m_owner.Record("ApplyLinearImpulse", impulse);
    m_owner.Tell("is thrown about");
  }

 private:
  Thing& m_owner;
};

// AddComponentOfType returns a reference and has no null to give, so an unknown type must end in
// an exception.
std::unique_ptr<Component> Make(Thing& owner, std::string_view type, std::string_view name) {
  if (type == CHATEventScriptListener::Type) return std::make_unique<Listener>();
  if (type == GroundShadow::Type) return std::make_unique<Shadow>(owner);
  if (type == AnimationPlayer::Type) return std::make_unique<Animation>(owner);
  if (type == PathFollower::Type) return std::make_unique<Follower>(owner);
  if (type == PhysicsBody::Type) return std::make_unique<Body>(owner);
  if (type == CSkillElementComponent_DumyEntity::Type) return std::make_unique<Spawner>(name);
  throw std::invalid_argument(fmt::format("the headless client has no component {}", type));
}

}  // namespace

Thing::Thing(World& world, std::string key, Vector3 position)
    : SceneEntity(world.client), Speaker(world.journal, std::move(key)), world(world), position(position) {}

void Thing::SetPosition(Vector3 to) {
  Record("SetPosition", to);
  m_moved = world.clock.now;
  // Steps below 50 count as one glide, of which only the first starting point is kept; Update
  // tells the way once it is over. Steps from 0 to 30 to 60 are thus a glide from 0. A longer jump
  // is told at once, but only if the height changes.
  const Vector3 from = std::exchange(position, to);
  if (glm::distance(to, from) < 50) {
    if (!m_glidesFrom) m_glidesFrom = from;
  } else if (const float way = to.z - from.z; way != 0) {
    const auto gate = std::find_if(world.gates.begin(), world.gates.end(),
                                   [&](const Gate& each) { return each.thing == this; });
    const char* now = gate == world.gates.end() ? "" : gate->IsShut() ? ", and is shut" : ", and is open";
    Tell("{} {}{}", way > 0 ? "rises" : "sinks", Rounded(std::abs(way)), now);
  }
}

void Thing::SetVisible(bool visible) { Record("SetVisible", visible); }

void Thing::Remove() {
  if (removed) return;
  Record("Remove");
  // Scripted entities that still bear a prefab's path as their name go without a line in the
  // story.
  if (scripts.empty() || !m_name.starts_with("Prefabs/")) Tell("is removed");
  // Name and kind are remembered so that World::Ask doesn't have the entity provided anew when a
  // script looks for it later.
  world.removed.insert({m_name, dynamic_cast<Effect*>(this) != nullptr});
  removed = true;
}

SceneEntity* Thing::GetChild(int index) {
  const bool exists = index >= 0 && index < static_cast<int>(m_children.size());
  // A removed child keeps its index, so those of its siblings don't shift.
  return exists && !m_children[index]->removed ? m_children[index].get() : nullptr;
}

void Thing::AddChild(std::unique_ptr<Thing> child) {
  child->m_parent = this;
  m_children.push_back(std::move(child));
}

void Thing::AttachTo(SceneEntity& parent) {
  Record("AttachTo", parent.GetKey());
  m_parent = &parent;
  // The distance at this moment is what Update keeps: at 120 with the parent at 100, the entity
  // stays 20 ahead.
  m_carriedAt = position - parent.GetPosition();
}

void Thing::MyTriggerAllTargets() { Record("MyTriggerAllTargets"); }

// The routine runs at once up to its first wait, and is kept only if it has more to do. Nothing is
// caught here, so an exception from this first stretch reaches the caller.
void Thing::Run(Routine routine) {
  routine.Resume(0);
  if (routine) m_routines.push_back(std::move(routine));
}

void Thing::RemoveComponent(Component& component) {
  Record("RemoveComponent");
  std::erase_if(m_parts, [&](const Part& part) { return part.component.get() == &component; });
}

Component* Thing::FindComponent(std::string_view type, std::string_view instanceName) {
  for (const Part& part : m_parts) {
    // An empty instance name takes the first component of the type.
    if (part.type == type && (instanceName.empty() || part.instanceName == instanceName))
      return part.component.get();
  }
  return nullptr;
}

Component& Thing::AddComponentOfType(std::string_view type, std::string_view instanceName) {
  m_parts.push_back({std::string(type), std::string(instanceName), Make(*this, type, instanceName)});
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
    // OnCreate runs before the entry's next script is added, so a script finds only itself and
    // earlier ones through ScriptAt.
    Call(*scripts.back(), [](Script& created) { created.OnCreate(); });
  }
}

void Thing::Call(const std::function<void(Script&)>& callback) {
  // By index, since a callback may attach further scripts and make the vector grow; those are
  // called in the same round.
  for (size_t i = 0; i < scripts.size(); ++i) Call(*scripts[i], callback);
}

void Thing::Call(Script& script, const std::function<void(Script&)>& callback) {
  try {
    callback(script);
  } catch (const std::exception& error) {
    world.Error(fmt::format("{}: {}", m_name, error.what()));
  }
}

bool Thing::HasMoreToShow() const {
  if (m_routines.empty()) return false;
  for (const ScriptEntry* entry : entries) {
    for (const Passage& passage : entry->surroundings().passages) {
      if (!world.reached.contains(passage.id)) return true;
    }
  }
  return false;
}

void Thing::Update(float dt) {
  // This overwrites the position in each frame, so one set on an attached entity lasts only until
  // here.
  if (m_carriedAt && m_parent) position = m_parent->GetPosition() + *m_carriedAt;
  // More than two frames without a SetPosition end the glide. If it led no more than 50 away in
  // all, as when something trembles on the spot, nothing is told.
  if (m_glidesFrom && world.clock.now - m_moved > 2 * World::FrameTime) {
    const Vector3 from = *std::exchange(m_glidesFrom, {});
    if (glm::distance(from, position) > 50) Tell("has moved to {}", position);
  }
  Call([](Script& script) { script.OnThink(); });
  // Run may make the vector grow during Resume, so the routine lies outside it meanwhile and goes
  // back by index. A routine started here gets its first dt in the same pass; finished ones are
  // erased only after the loop, which keeps the indices valid.
  for (size_t i = 0; i < m_routines.size(); ++i) {
    Routine routine = std::move(m_routines[i]);  // it may start others for the same entity
    try {
      routine.Resume(dt);
    } catch (const std::exception& error) {
      world.Error(fmt::format("{}: {}", m_name, error.what()));
    }
    m_routines[i] = std::move(routine);
  }
  std::erase_if(m_routines, [](const Routine& routine) { return !routine; });
  for (size_t i = 0; i < m_children.size(); ++i) {
    if (!m_children[i]->removed) m_children[i]->Update(dt);
  }
}

Effect::Effect(World& world, std::string key, Vector3 position)
    : SceneEntity(world.client), Thing(world, std::move(key), position) {}

void Effect::SetVisible(bool visible) {
  Thing::SetVisible(visible);
  if (visible) Tell("lights up");
}

void Effect::Restart() {
  Record("Restart");
  Tell("lights up");
}

void Effect::Pause() { Record("Pause"); }

void Effect::KeepAfterFinish() { Record("KeepAfterFinish"); }
