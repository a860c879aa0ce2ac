#include "headless/characters/Element.h"

#include "headless/world/Prefabs.h"
#include "headless/world/World.h"

namespace {

class Appearance : public ChangeTransparencyComponent {
 public:
  explicit Appearance(Element& owner) : m_owner(owner) {}
  void Play() override { m_owner.world.journal.Record(m_owner.GetKey(), "Play"); }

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
    position += m_way * dt;
    Thing::Update(dt);
  }

 private:
  const Vector3 m_way;  // in a second
};

void AddParts(Element& root, std::string_view prefab) {
  const Vector3 ahead = root.direction;
  const Vector3 aside(-ahead.y, ahead.x, 0);
  for (const PrefabPart& each : PartsOfPrefab(prefab)) {
    auto part = std::make_unique<FlyingPart>(
        root, ahead * each.way.x + aside * each.way.y + Vector3(0, 0, each.way.z));
    Thing& added = *part;
    root.AddChild(std::move(part));
    added.Attach(each.script);
  }
}

}  // namespace

Element::Element(World& world, std::string key, Vector3 position, Character& caster)
    : SceneEntity(world.client),
      Figure(world, std::move(key), position),
      m_caster(&caster),
      m_appearance(std::make_unique<Appearance>(*this)) {
  direction = caster.GetDirection();
}

void Element::Update(float dt) {
  Figure::Update(dt);
  for (int i = 0; SceneEntity* part = GetChild(i); ++i) dynamic_cast<Thing&>(*part).Update(dt);
}

Component* Element::FindComponent(std::string_view type, std::string_view instanceName) {
  if (type == ChangeTransparencyComponent::Type) return m_appearance.get();
  return Figure::FindComponent(type, instanceName);
}

Spawner::Spawner(std::string_view name) : m_name(name), m_prefab(PrefabCarriedAs(name)) {}

SkillElement* Spawner::FireSkillElement(Character& caster, float distance) {
  return FireSkillElement(caster, caster.GetPosition() + caster.GetDirection() * distance);
}

SkillElement* Spawner::FireSkillElement(Character& caster, Vector3 point) {
  World& world = dynamic_cast<Thing&>(caster).world;
  world.journal.Record(caster.GetKey(), "FireSkillElement", m_name, point);
  const std::string_view script = ScriptOfPrefab(m_prefab);
  if (script.empty()) return nullptr;
  auto& element = world.Put<Element>(fmt::format("{}#{}", m_name, world.NewNumber()), point, caster);
  world.journal.Tell(caster.GetKey(), "sets up {}", element.GetKey());
  element.Attach(script);
  AddParts(element, m_prefab);
  return &element;
}
