// An immortal that a player has summoned. Its behaviour tree plays each of its skills once, and then the
// client sends it away.
#pragma once
#include "client/SkillElement.h"
#include "headless/characters/Mob.h"

class Ally : public Mob, public virtual SkillElement {
 public:
  Ally(World& world, std::string key, std::string_view script, Vector3 position, Character& caster);
  Character* GetCaster() override { return m_caster.get(); }
  bool IsOnPlayersSide() const override { return true; }
  Character* FindEnemy() override { return Fighter::FindEnemy(); }

 protected:
  void Act(float dt) override;
  void ChooseSkill() override;

 private:
  const Ref<Character> m_caster;
  size_t m_played = 0;  // of its skills
  float m_idle = 0;     // seconds since the last one
};
