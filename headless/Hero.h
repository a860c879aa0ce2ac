// The player's character in the headless client. Its pilot presses the buttons; the script answers.
#pragma once
#include "headless/Controllers.h"
#include "headless/Fighter.h"

class Hero : public Fighter, public virtual PlayerCharacter {
 public:
  Hero(World& world, std::string_view script, Vector3 position);
  RPG_PlayerControllerComponent* GetController() override { return &m_control; }
  Vornesk::Profession GetProfession() const override { return profession; }
  void OnSkillStart(int skill) override;
  void OnSkillFinish(int skill) override;
  std::vector<int> GetOwnedImmortal() const override { return {}; }
  std::vector<int> GetOwnerWeaponSkills() const override { return {}; }
  bool FightsFor(const Fighter& other) const override { return dynamic_cast<const Hero*>(&other) != nullptr; }

  void Fire(int skill);
  void Aim();  // at the nearest enemy
  void Dash();

  Vornesk::Profession profession = Vornesk::Profession_TieDan;
  Input input;
  Vector3 goal{0};  // where the move input leads

 protected:
  Vornesk::ControllerState Rest() const override { return Vornesk::kIdling; }
  void Act(float dt) override;
  float Damage(int skill) override;
  void Died() override {}

 private:
  HeroControl m_control;
};
