// Entities that a skill spawns in the name of its caster: turrets, fields, hooks, summoned allies.
#pragma once
#include "client/Character.h"

class SkillElement : public virtual SceneEntity {
 public:
  virtual Character* GetCaster() = 0;  // null once it is gone
};

// Spawns them from its prefab. A character carries one for each kind, found by its instance name.
class CSkillElementComponent_DumyEntity : public Component {
 public:
  static constexpr std::string_view Type = "CSkillElementComponent_DumyEntity";
  virtual void LoadPrefab(std::string_view path) = 0;
  virtual SkillElement* FireSkillElement(Character& caster, float distance) = 0;  // ahead; null: none came
  virtual SkillElement* FireSkillElement(Character& caster, Vector3 point) = 0;
};
