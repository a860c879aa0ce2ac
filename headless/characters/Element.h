// What skills set up in the scene, and the component of a character that spawns it.
#pragma once
#include "client/SkillElement.h"
#include "headless/characters/Figure.h"

class Element : public Figure, public virtual SkillElement {
 public:
  Element(World& world, std::string key, Vector3 position, Character& caster);
  Character* GetCaster() override { return m_caster.get(); }

 protected:
  Component* FindComponent(std::string_view type, std::string_view instanceName) override;

 private:
  const Ref<Character> m_caster;
  const std::unique_ptr<ChangeTransparencyComponent> m_appearance;
};

// FireSkillElement comes in two forms, by a distance or by a point in the world, and both name the
// caster in the call, so one spawner isn't tied to a single character.
class Spawner : public CSkillElementComponent_DumyEntity {
 public:
  explicit Spawner(std::string_view name);
  // Loads nothing yet: it only keeps the path, and a later call replaces it.
  void LoadPrefab(std::string_view path) override { m_prefab = path; }
  SkillElement* FireSkillElement(Character& caster, float distance) override;
  SkillElement* FireSkillElement(Character& caster, Vector3 point) override;

 private:
  const std::string m_name;
  std::string m_prefab;
};
