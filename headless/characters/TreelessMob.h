// A monster of the headless client without a behaviour tree. Its controller idles, walks, strikes and runs
// skills as the monster's script asks at each logic step; where the script leaves that to the controller, it
// goes for its target by itself.
#pragma once
#include "client/ScriptLibrary.h"
#include "client/Surroundings.h"
#include "headless/characters/Mob.h"

class TreelessMob : public Mob {
 public:
  TreelessMob(World& world, std::string key, std::string_view script, Vector3 position);
  RPG_AiControllerComponent* GetController() override { return &m_control; }
  std::vector<int> GetCanPerFormSkillList() override;

  void StartSkill(int skill) override;  // 0 is its blow
  void StopSkill(std::string_view how = "breaks off") override;
  bool InSkill() const override { return m_attack.has_value(); }
  void Update(float dt) override;

 protected:
  Vornesk::ControllerState Rest() const override { return Vornesk::kIdling; }
  void Act(float dt) override;
  void Leaving() override;
  void Entered() override;

 private:
  class AskedControl : public MobControl {
   public:
    explicit AskedControl(TreelessMob& owner) : MobControl(owner), m_mob(owner) {}
    void TrySkillAttack(int skill) override;
    void TryMeleeAttack() override;

   private:
    TreelessMob& m_mob;
  };

  void Try(int skill);
  bool Attacks() const;
  void GoForTarget();
  float Cooldown(int skill);  // as its script tells it, or else from the client's data

  AskedControl m_control;
  const Surroundings m_nature;
  float m_skillSeconds = 0;  // how long the running skill is animated
  std::optional<int> m_attack;
  bool m_attackEntered = false;  // its controller has
  bool m_attackOver = false;     // all of it was animated
  float m_nextLogic = 0;         // seconds until the controller's next logic step
};
