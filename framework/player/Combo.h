// The basic attack of a profession: stages that go on for as long as the player keeps attacking.
#pragma once
#include <vector>

#include "framework/Hits.h"
#include "framework/player/Player.h"

struct Combo {
  using State = class MeleeAttacking;
  struct Stage {
    std::vector<DamageAction> hits;
    float window;  // from here on the next stage may begin
    float end;
  };
  std::vector<Stage> stages;
  bool damageFirst = false;       // deals a hit before it knocks the target back
  bool shoots = false;            // a hit arrives when its bullet does
  bool stopsEffectsOnly = false;  // a hit-stop leaves the attack animation running
  bool effectsOutlast = false;    // from the window on, effects go on when the combo is broken off
  bool aimsByInput = false;       // at the next stage, without a look for an enemy
  bool opensAfterDash = false;    // the first stage is played only straight after a dash
  float grace = 0.2f;             // seconds until a held button counts
  float press = 0;                // seconds that a press has to last; 0: one in the window is enough
  float recovery = 0;             // seconds in which the animation regains its speed after a hit-stop
  std::optional<int> D = {};      // the skill that the D button gets
  enum Traces { Nothing, Hits, Ends };
  Traces traces = Nothing;  // the log hears of each stage, and of its hits or of how the combo ends
};

class MeleeAttacking : public FSMState {
 public:
  MeleeAttacking(Player& owner, Combo combo) : m_owner(owner), m_combo(std::move(combo)) {}
  void OnEnter() override;
  void OnPreTick(float dt) override;
  Routine OnTick() override;
  void OnExit() override;

 private:
  void Strike(const DamageAction& hit, int hitIndex, size_t number);
  void Trace(size_t number, std::string_view what) const;  // 0: not about one stage

  Player& m_owner;
  const Combo m_combo;
  HitStop m_hitStop{0.1f, m_combo.stopsEffectsOnly, m_combo.recovery};
  bool bContinueAttack = false;
  float m_fCheckFollowAttackTime = 0;  // left of the grace
  float fKeyCheckPreTime = 0;          // for how long the button has been pressed
};

// Strikes everyone once whom it passes, the harder the earlier, and may lead into the combo.
struct DashStrike {
  using State = class Dashing;
  float fDashTime;
  DamageAction hit;  // knocks back by its distance at the start of the dash, by nothing at its end
};

class Dashing : public FSMState {
 public:
  Dashing(Player& owner, const DashStrike& dash) : m_owner(owner), m_dash(dash) {}
  void OnEnter() override;
  void OnPreTick(float dt) override;

 private:
  Player& m_owner;
  const DashStrike m_dash;
  float fElsTime = 0;  // left of the dash
  bool bMeleeAttack = false;
  std::vector<int> aAttackedEntities;  // by their GetCRID
};
