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

}  // namespace

Element::Element(World& world, std::string key, Vector3 position, Character& caster)
    : SceneEntity(world.client),
      Figure(world, std::move(key), position),
      m_caster(&caster),
      m_appearance(std::make_unique<Appearance>(*this)) {
  direction = caster.GetDirection();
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
  return &element;
}
