// The record of most profession skills, and the style that plays it.
#pragma once
#include <optional>
#include <vector>

#include "framework/Hits.h"
#include "framework/player/Player.h"

// Skills follow one another on the A and D buttons while a chain is open.
struct Chain {
  std::optional<int> A;  // on entry the button gets this skill; -1 gives it back its own
  std::optional<int> D;
  enum Redirection { Unchanged, Open, Closed };
  Redirection resets =
      Unchanged;  // on entry A keeps its skill until a second after this skill's end, or loses it
  int guide = 0;  // the skill that the guide hears of, with the same time
  std::optional<int> weaponSkill;  // on entry the button of weapon skills gets this one
  int next = gSkillID::Invalid;    // fired from the break time on when A was pressed during the skill
  // When A gets its own skill back: AtEnd also when the skill is left before its break time, AtExit whenever
  // it is left.
  enum Closes { Never, AtEnd, AtBreak, AtExit };
  Closes closes = Never;
};

struct PlayerActionsInfo {
  using State = class innerStateJuFengZhanStyle;
  using Hook = void (*)(Player& owner);

  std::vector<DamageAction> m_damageActions;  // dealt by JuFengZhanStyleAttack unless they say otherwise
  float m_fBreakTime = 0;                     // from here on any input ends the skill
  float m_fActionTime = 0;                    // here it ends at the latest
  std::optional<float> m_fDodgeTime = {};
  bool aims = true;               // on entry, from the move input
  float hitStop = 0.1f;           // seconds
  bool movesCamera = true;        // its animation does, so that the view is given back
  bool firesWeaponSkill = false;  // so the client takes it for one while it runs
  Chain chain = {};

  Hook OnEnter = nullptr;
  void (*OnPreTick)(float dt, Player& owner) = nullptr;
  Hook OnBreakTime = nullptr;
  Hook OnActionEnd = nullptr;
  Hook OnExit = nullptr;
};

class innerStateJuFengZhanStyle : public PlayerSkill {
 public:
  innerStateJuFengZhanStyle(Player& owner, int skill, PlayerActionsInfo record);
  void OnEnter() override;
  void OnPreTick(float dt) override;
  Routine OnTick() override;
  void OnExit() override;

 protected:
  virtual Routine Hits();
  void Strike(const DamageAction& hit, int number);

  Player& m_owner;
  const int m_skill;
  const PlayerActionsInfo m_actionsInfo;
  HitStop m_hitStop{m_actionsInfo.hitStop};
  float m_fActionTime = 0;  // of this use

 private:
  int m_nFollowSkillID = gSkillID::Invalid;
  float m_fCheckFollowSkillTime = 0;  // until A is heeded
  bool m_bBreaked = false;            // still to reach its break time
};

// Fires the first hit again and again while the player steers, and shows the progress.
struct MachineGun {
  using State = class innerStateJiQiangSiChongZouStyle;
  PlayerActionsInfo record;
  int shots = 60;
};

class innerStateJiQiangSiChongZouStyle : public innerStateJuFengZhanStyle {
 public:
  innerStateJiQiangSiChongZouStyle(Player& owner, int skill, const MachineGun& gun)
      : innerStateJuFengZhanStyle(owner, skill, gun.record), m_shots(gun.shots) {}
  void OnPreTick(float dt) override;

 protected:
  Routine Hits() override;

 private:
  const int m_shots;
};

// The professions' common hit: a sector, a circle or a rectangle, thrown along the attacker's facing or
// knocked down.
bool JuFengZhanStyleAttack(const DamageAction& hit, Character& owner, int skill, int number);
