// The broadsword's states that the client enters itself, and its two-step spin.
#pragma once
#include <set>

#include "framework/Hits.h"
#include "framework/player/Player.h"

// Throws everyone around outward.
class stateTieDanPoSuiZhan : public FSMState {
 public:
  explicit stateTieDanPoSuiZhan(Player& owner) : m_owner(owner) {}
  void OnEnter() override;
  Routine OnTick() override;
  void OnExit() override;

 private:
  Player& m_owner;
};

// Carries the enemies ahead along, then throws them up.
class stateTieDanJuQiZhan : public FSMState {
 public:
  explicit stateTieDanJuQiZhan(Player& owner) : m_owner(owner) {}
  void OnEnter() override;
  Routine OnTick() override;
  void OnExit() override;

 private:
  void Sweep();

  Player& m_owner;
  bool m_broken = false;  // still to reach its break time
  Vector3 m_vPrePos{0};   // where the last step of the sweep ended
  std::set<int>
      m_arrayPushDamaged;  // whom the sweep has pushed, and whom its steps have caught, by their GetCRID
  std::set<int> m_arrayRectDamaged;
};

// Knocks up everyone around.
class stateTieDanHuiXinYiYue : public FSMState {
 public:
  explicit stateTieDanHuiXinYiYue(Player& owner) : m_owner(owner) {}
  void OnEnter() override;
  Routine OnTick() override;
  void OnExit() override;

 private:
  Player& m_owner;
};

// Two spins; when one of them hit, Q or E adds a kick or a throw.
struct DoubleSpin {
  using State = class innerStateShuangXuanZhan;
  DamageAction second = At(0.95f).Cone(150, 360).KnockDown(KnockDown_Down);
  bool followUpStops = false;  // the kick or the throw freezes the animation, as the spins do
  std::optional<float> m_fDodgeTime = {};
};

class innerStateShuangXuanZhan : public PlayerSkill {
 public:
  innerStateShuangXuanZhan(Player& owner, int skill, const DoubleSpin& spin)
      : m_owner(owner), m_skill(skill), m_spin(spin) {
    m_fDodgeTime = spin.m_fDodgeTime;
  }
  void OnEnter() override;
  void OnPreTick(float dt) override;
  Routine OnTick() override;
  void OnExit() override;

 private:
  bool Strike(const DamageAction& hit, bool stops);
  Routine SecondAttack();

  Player& m_owner;
  const int m_skill;
  const DoubleSpin m_spin;
  HitStop m_hitStop{0.15f};
  int m_nSecondAttackSkillID = 0;  // chosen by Q or E
};
