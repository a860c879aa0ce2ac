// The player's character in the headless client. Its pilot presses the buttons; the script answers.
#pragma once
#include <array>
#include <string>

#include "headless/characters/Controllers.h"
#include "headless/characters/Fighter.h"

class Hero : public Fighter, public virtual PlayerCharacter {
 public:
  Hero(World& world, std::string_view script, Vector3 position);
  RPG_PlayerControllerComponent* GetController() override { return &m_control; }
  Vornesk::Profession GetProfession() const override { return profession; }
  float GetMaxHP() const override { return m_fullHitPoints; }
  void SetHp(float points) override;
  float GetMaxArmour() const override { return m_fullArmour; }
  void SetArmour(float points) override;
  void OnSkillStart(int skill) override;
  void OnSkillFinish(int skill) override;
  void SetPlayerIsFireWeaponSkill(bool on) override;
  void SetStartSpecialSkillOrStateSyncPosFlag(bool on) override;
  std::vector<int> GetOwnedImmortal() const override;
  std::vector<int> GetOwnerWeaponSkills() const override;
  void OnStartSkillAutoStatusBySkillIndex(int immortal) override;
  void OnStartEffectByStateID(int state) override;
  SceneEntity* GetCharacterObjectByKey(std::string_view) override { return this; }  // all are where it is
  bool IsOnPlayersSide() const override { return true; }

  // Begins a skill: most run in kSkillAttacking, some are controller states of their own.
  void Use(int skill);
  void Aim();  // at the nearest enemy
  bool CanDash() const;
  void LockDash(float seconds);
  void Dash();
  void WalkByItself(Vector3 to);

  // The skill buttons: scripts lend them other skills, A for a time, D until it is pressed.
  int OnButton(int button) const;  // the skill that it fires now; -1 for none
  void Bind(Vornesk::SkillButton button, int skill);
  void KeepA(float seconds);
  bool IsLent(int button) const { return m_lent[button] >= 0; }

  Vornesk::Profession profession = Vornesk::Profession_TieDan;
  Input input;
  float reach;       // of the combo
  float skillReach;  // near enough for every skill

 protected:
  Vornesk::ControllerState Rest() const override { return Vornesk::kIdling; }
  void Update(float dt) override;
  void Act(float dt) override;
  float Damage(int skill) override;
  std::string Title(int skill) const override;
  void Died() override {}

 private:
  void Report();
  const bool m_shoots;  // in the combo, and then stands still
  HeroControl m_control;
  std::vector<int> m_ownButtons;
  std::array<int, 5> m_lent{-1, -1, -1, -1, -1};
  double m_dashLockedUntil = 0;
  float m_keepA = 0;                      // seconds until A gets its own skill back
  std::optional<int> m_using;             // the skill that it has begun last
  std::array<int, 2> m_reported{-1, -1};  // what the client has told of the buttons A and D
};

constexpr std::string_view professions[] = {"TieDan", "XuanYuanHuang", "SuRuoQin", "TianZui"};

// The script of a profession's character.
std::string ScriptOf(Vornesk::Profession profession, Vornesk::Department department);
