// What is alone in SuRuoQin's move sets: her dash, and the skills that open her chains.
#pragma once
#include "framework/player/Skills.h"
#include "scripts/Player/SuRuoQinDummies.h"

// Shoots once at whoever comes near, and may lead into the combo.
struct GunDash {
  using State = class stateSuRuoQinDashing;
  bool resetsMotionScale = false;
};

class stateSuRuoQinDashing : public FSMState {
 public:
  stateSuRuoQinDashing(Player& owner, const GunDash& dash) : m_owner(owner), m_dash(dash) {}
  Routine OnTick() override;

 private:
  Player& m_owner;
  const GunDash m_dash;
};

// A shot at close range; when it hits, a burst around the player follows.
struct PointBlankShot {
  using State = class innerStateLongPoDan;
  bool tellsGuide = true;
};

class innerStateLongPoDan : public PlayerSkill {
 public:
  innerStateLongPoDan(Player& owner, int skill, const PointBlankShot& shot);
  void OnEnter() override;
  Routine OnTick() override;
  void OnExit() override;

 private:
  Player& m_owner;
  const int m_skill;
  const PointBlankShot m_shot;
};

// A blast that clears the space ahead.
class innerStateLanDun : public PlayerSkill {
 public:
  innerStateLanDun(Player& owner, int skill) : m_owner(owner), m_skill(skill) {}
  void OnEnter() override;
  Routine OnTick() override;

 private:
  Player& m_owner;
  const int m_skill;
};

// A hook that fetches an enemy, while whoever stands ahead is dragged along with the player.
class innerStateXingSuo : public PlayerSkill {
 public:
  innerStateXingSuo(Player& owner, int skill);
  void OnEnter() override;
  void OnPreTick(float dt) override { m_hitStop.OnPreTick(dt, m_owner); }
  Routine OnTick() override;
  void OnExit() override;

 private:
  void Catch();

  Player& m_owner;
  const int m_skill;
  HitStop m_hitStop{0.15f};
  Ref<Character> enemy;
  float enemyDis = 0;
  Vector3 m_vStartPos{0};  // the strip from which enemies are dragged
  Vector3 m_vEndPos{0};
  Ref<SkillElement> m_hook;
};

// A skill with a dummy that stands in the scene for as long as it runs.
struct Accompanied {
  using State = class AccompaniedSkill;
  PlayerActionsInfo record;
  SkillDummy* (*place)(Character& caster);
};

class AccompaniedSkill : public innerStateJuFengZhanStyle {
 public:
  AccompaniedSkill(Player& owner, int skill, const Accompanied& settings)
      : innerStateJuFengZhanStyle(owner, skill, settings.record), m_place(settings.place) {}
  void OnEnter() override;
  void OnExit() override;

 private:
  SkillDummy* (*const m_place)(Character& caster);
  Ref<SkillElement> m_dummy;
};
