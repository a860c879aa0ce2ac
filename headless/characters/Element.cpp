/*
 * Sets up what a skill puts into the world when a Spawner fires it. The prefab's path decides: one
 * under Prefabs/Immortal/ becomes an Ally if the library has a script for it, and otherwise a bare
 * Element that is sent away after a while. Other prefabs become an Element, and only if
 * ScriptOfPrefab names a script. Companions and flying parts are added to the new entity as
 * children.
 */
#include "headless/characters/Element.h"

#include <cmath>

#include "client/ScenePath.h"
#include "headless/characters/Ally.h"
#include "headless/world/Prefabs.h"
#include "headless/world/World.h"

namespace {

// Only notes in the journal that it was played; nothing changes its look.
class Appearance : public ChangeTransparencyComponent {
 public:
  explicit Appearance(Element& owner) : m_owner(owner) {}
  void Play() override { m_owner.Record("Play"); }

 private:
  Element& m_owner;
};

// Flies away from where its element was set up, and trails an effect.
class FlyingPart : public Thing {
 public:
  FlyingPart(Element& root, Vector3 way)
      : SceneEntity(root.client), Thing(root.world, "part of " + root.GetKey(), root.position), m_way(way) {
    AddChild(std::make_unique<Effect>(world, "trail", position));
  }
  void Update(float dt) override {
    // Moved first, so that the part's scripts see this frame's position in Thing::Update.
    position += m_way * dt;
    Thing::Update(dt);
  }

 private:
  const Vector3 m_way;  // in a second
};

void AddFlyingParts(Element& root, std::string_view prefab) {
  const Vector3 ahead = root.direction;
  // This is ahead turned a quarter to the left. Facing (1, 0, 0), a way of (300, 100, 0) stays as
  // it is; facing (0, 1, 0), it becomes (-100, 300, 0).
  const Vector3 aside(-ahead.y, ahead.x, 0);
  for (const PrefabPart& each : PartsOfPrefab(prefab)) {
    auto part = std::make_unique<FlyingPart>(
        root, ahead * each.way.x + aside * each.way.y + Vector3(0, 0, each.way.z));
    // The pointer is empty after the move, so the reference is taken before it.
    Thing& added = *part;
    root.AddChild(std::move(part));
    added.Attach(each.script);
  }
}

// A circle around what it is a part of.
class Orbit : public Thing, public virtual ScenePath {
 public:
  Orbit(World& world, SceneEntity& centre)
      : SceneEntity(world.client), Thing(world, "orbit", Vector3(0)), m_centre(centre) {}
  Vector3 GetFirstNode() const override { return GetPoint(0); }
  Vector3 GetLastNode() const override { return GetPoint(1); }
  Vector3 GetPoint(float fraction) const override {
    const float angle = 2 * static_cast<float>(M_PI) * fraction;
    // Fraction 0 lies 100 along x from the centre, 0.25 lies 100 along y, and 1 closes the circle.
    // The centre is asked each time, so the circle follows it.
    return m_centre.GetPosition() + Vector3(std::cos(angle), std::sin(angle), 0) * 100.f;
  }

 private:
  SceneEntity& m_centre;
};

// Fights beside an immortal. The animation of its leave ends with a mark.
class Clone : public Figure {
 public:
  Clone(World& world, std::string key, Vector3 position)
      : SceneEntity(world.client), Figure(world, std::move(key), position) {
    Attach("Scripts/ImmortalSkill/NeZhaSanTaiZi_FenShen");
  }
  void OnGraphEvent(std::string_view name) override {
    // The mark comes from a routine a second later, not within this call.
    if (name == "Die") Run(Leave(*this));
  }

 private:
  static Routine Leave(Clone& self) {
    co_await WaitForSecond(1);
    self.Call([](Script& script) { script.OnAnimationEvent("Die_01", 0); });
  }
};

void AddCompanions(Thing& root, std::string_view prefab) {
  const auto holds = [&](std::string_view part) { return prefab.find(part) != std::string_view::npos; };
  if (holds("HuTiFaQiu")) {
    for (int orb = 1; orb <= 6; ++orb)
      root.AddChild(std::make_unique<Thing>(root.world, fmt::format("orb {}", orb), root.position));
    root.AddChild(std::make_unique<Orbit>(root.world, root));
  }
  if (holds("NeZhaSanTaiZi")) {
    for (int clone = 1; clone <= 3; ++clone)
      root.AddChild(std::make_unique<Clone>(root.world, fmt::format("clone {}", clone), root.position));
  }
}

Routine SendAway(Element& element) {
  co_await WaitForSecond(5);
  element.Tell("is sent away");
  element.removed = true;
}

// Most immortals have a script, which is named like the prefab.
SkillElement& Summon(World& world, std::string_view prefab, Vector3 point, Character& caster) {
  // "Prefabs/Immortal/A_B.prefab" gives the model A_B, a script path that ends in Dummy_A_B and,
  // with the number 7, the key B#7. The number tells repeated summons of one prefab apart.
  const std::string_view file = prefab.substr(prefab.rfind('/') + 1);
  const std::string_view model = file.substr(0, file.find('.'));
  const std::string key = fmt::format("{}#{}", model.substr(model.find('_') + 1), world.NewNumber());
  const std::string script = fmt::format("Scripts/ImmortalSkill/Dummy_{}", model);
  world.journal.Tell(caster.GetKey(), "summons {}", key);
  // An Ally leaves by its own count of idle time; the bare element below needs SendAway for that.
  if (world.library.Find(script)) return world.Put<Ally>(key, script, point, caster);
  auto& alone = world.Put<Element>(key, point, caster);
  alone.Run(SendAway(alone));
  return alone;
}

}  // namespace

Element::Element(World& world, std::string key, Vector3 position, Character& caster)
    : SceneEntity(world.client),
      Figure(world, std::move(key), position),
      m_caster(&caster),
      m_appearance(std::make_unique<Appearance>(*this)) {
  direction = caster.GetDirection();
}

Component* Element::FindComponent(std::string_view type, std::string_view instanceName) {
  // The instance name plays no part here, as an element has just one such component.
  if (type == ChangeTransparencyComponent::Type) return m_appearance.get();
  return Figure::FindComponent(type, instanceName);
}

Spawner::Spawner(std::string_view name) : m_name(name), m_prefab(PrefabCarriedAs(name)) {}

SkillElement* Spawner::FireSkillElement(Character& caster, float distance) {
  // From x 100, facing along x, a distance of 300 gives x 400.
  return FireSkillElement(caster, caster.GetPosition() + caster.GetDirection() * distance);
}

SkillElement* Spawner::FireSkillElement(Character& caster, Vector3 point) {
  // The cast to a reference throws std::bad_cast for a caster that is no Thing.
  World& world = dynamic_cast<Thing&>(caster).world;
  world.journal.Record(caster.GetKey(), "FireSkillElement", m_name, point);
  if (m_prefab.starts_with("Prefabs/Immortal/")) {
    SkillElement& immortal = Summon(world, m_prefab, point, caster);
    AddCompanions(dynamic_cast<Thing&>(immortal), m_prefab);
    return &immortal;
  }
  const std::string_view script = ScriptOfPrefab(m_prefab);
  // Nothing is set up without a script, though the journal has the call already.
  if (script.empty()) return nullptr;
  auto& element = world.Put<Element>(fmt::format("{}#{}", m_name, world.NewNumber()), point, caster);
  world.journal.Tell(caster.GetKey(), "sets up {}", element.GetKey());
  // Companions come before the script, so one that looks for its children as it is attached finds
  // them.
  AddCompanions(element, m_prefab);
  element.Attach(script);
  AddFlyingParts(element, m_prefab);
  return &element;
}
