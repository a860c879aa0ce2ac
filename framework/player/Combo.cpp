/*
 * Plays a player's basic attack as a chain of stages, and the dash that can lead into it. In the
 * combo, OnPreTick turns the button into bContinueAttack, and the routine from OnTick plays a
 * stage's hits and then, inside the stage's window, reads that flag to go on or leave the state.
 * The dash has no routine: its OnPreTick counts down, strikes whom it meets and picks the next
 * state. A combo entered from kDashing begins with stage 1, even where later rounds leave that
 * stage out.
 */
#include "framework/player/Combo.h"

#include <fmt/format.h>

#include <algorithm>

#include "client/Client.h"
#include "framework/player/SkillAttacking.h"

void MeleeAttacking::OnEnter() {
  m_owner.Controller().EnableUpdateMotionDeltaFromHBT(true);
  bContinueAttack = false;
  m_fCheckFollowAttackTime = m_combo.grace;
  fKeyCheckPreTime = 0;
  if (m_combo.D) m_owner.Controller().SetButtonSkillIndex(Vornesk::SKILL_BUTTON_TYPE_D, *m_combo.D);
}

// Once bContinueAttack is set it stays set until the next stage clears it, so input given during
// the hits is kept for the window. The grace runs once per entry, not per stage. The timed press
// ignores the grace and must be unbroken: with press 0.25 and frames of 0.1 s it counts in the
// third frame, and one frame without the button starts it at 0 again.
void MeleeAttacking::OnPreTick(float dt) {
  m_hitStop.OnPreTick(dt, m_owner);
  if (bContinueAttack) return;
  if (m_fCheckFollowAttackTime > 0) m_fCheckFollowAttackTime -= dt;
  if (m_fCheckFollowAttackTime <= 0) bContinueAttack = m_owner.Controller().IsPrimaryDown();
  if (bContinueAttack || m_combo.press == 0) return;
  fKeyCheckPreTime = m_owner.Controller().IsPrimaryPressed() ? fKeyCheckPreTime + dt : 0;
  bContinueAttack = fKeyCheckPreTime > m_combo.press;
}

Routine MeleeAttacking::OnTick() {
  RPG_PlayerControllerComponent& controller = m_owner.Controller();
  // With opensAfterDash, a combo of three stages runs 1, 2, 3, 2, 3 after a dash and 2, 3, 2, 3
  // otherwise, so such a combo needs at least two stages.
  const size_t first = m_combo.opensAfterDash ? 2 : 1;
  size_t number = m_owner.playerFSM.m_ePreState == Vornesk::kDashing ? 1 : first;
  // Counts on across stages: if stage 1 has two hits, stage 2 begins with index 2. It returns to 0
  // only when the combo wraps.
  for (int hitIndex = 0;;) {
    const Combo::Stage& stage = m_combo.stages[number - 1];
    bContinueAttack = false;
    if (hitIndex == 0) Trace(0, "Start Melee Attack!");
    Trace(number, "Attack Start!");
    Clock clock;
    const bool starts = number == 1 && !m_combo.opensAfterDash;
    m_owner.self.GetBehaviourGraph().TriggerEvent(starts ? "MeleeAttackStart" : "MeleeAttack");
    for (const DamageAction& hit : stage.hits) {
      co_await clock.Until(hit.m_fDamageTime);
      Strike(hit, hitIndex++, number);
    }
    co_await clock.Until(stage.window);
    if (m_combo.effectsOutlast) controller.SetNeedStopEffectWhenBreaked(false);
    // A flag set before the window moves on at once. Without a timed press, IsPrimaryPressed
    // inside the window is enough too. Attacking wins over moving, and moving over the stage's
    // end.
    while (!bContinueAttack && (m_combo.press > 0 || !controller.IsPrimaryPressed())) {
      const bool steps = controller.IsMovePressed();
      if (steps || clock.Reached(stage.end)) {
        if (m_combo.traces == Combo::Ends) Trace(number, "Attack End!");
        controller.SetState(steps ? Vornesk::kMoving : Vornesk::kIdling);
        co_return;
      }
      co_await NextFrame();
    }
    if (m_combo.aimsByInput) {
      controller.UpdateTargetPointFromMoveDir();
    } else {
      controller.UpdateTargetPointFromMoveDirAndFindNPC(0);
    }
    Trace(number, "Attack End!");
    if (++number > m_combo.stages.size()) {
      number = first;
      hitIndex = 0;
    }
  }
}

void MeleeAttacking::Trace(size_t number, std::string_view what) const {
  if (m_combo.traces == Combo::Nothing) return;
  Client& client = m_owner.self.client;
  const std::string stage = number == 0 ? "" : fmt::format("{} - ", number);
  client.log.Print(fmt::format("{}{}{}", stage, what, client.clock.now));
}

// The hit index counts from 0; a shot passes it on as it is, the other branches add 1. A shot
// needs m_fKnockBackDist even when nobody is in range, and damageFirst needs m_fKnockBackTime as
// well for each target.
void MeleeAttacking::Strike(const DamageAction& hit, int hitIndex, size_t number) {
  PlayerCharacter& self = m_owner.self;
  const Characters targets = TargetsOf(self, hit);
  if (m_combo.traces == Combo::Hits) {
    self.client.log.Print(fmt::format("Current Attack Entity Number{}", targets.size()));
    for (size_t hits = 0; hits < targets.size(); ++hits) Trace(number, "Damage Target Now!");
  }
  if (!targets.empty() && hit.fSetActionPlaySpeed) m_hitStop.Begin(*hit.fSetActionPlaySpeed);
  if (m_combo.shoots) {
    SkillDefine::DelayAttackTarget(targets, self, gSkillID::MeleeAttacking, hitIndex, *hit.m_fKnockBackDist,
                                   hit.m_nKnockBackType, hit.attackDirection);
    return;
  }
  if (!m_combo.damageFirst) return HitTargets(targets, self, hit, gSkillID::MeleeAttacking, hitIndex + 1);
  for (Character* target : targets) {
    Deal(hit, self, gSkillID::MeleeAttacking, hitIndex + 1, *target);
    DoKnockBack(*target, self.GetDirection(), *hit.m_fKnockBackTime, *hit.m_fKnockBackDist,
                hit.m_nKnockBackType);
  }
}

void MeleeAttacking::OnExit() {
  // OnPreTick would no longer bring the speed back after the state is left, so a hit-stop under
  // way ends here.
  m_hitStop.End(m_owner);
  m_owner.Controller().EnableUpdateMotionDeltaFromHBT(false);
}

void Dashing::OnEnter() {
  fElsTime = m_dash.fDashTime;
  bMeleeAttack = false;
  // Each dash may strike again those whom the last one struck.
  aAttackedEntities.clear();
}

void Dashing::OnPreTick(float dt) {
  RPG_PlayerControllerComponent& controller = m_owner.Controller();
  fElsTime -= dt;
  // Returning before the strike keeps fElsTime above 0 for the knock-back below.
  if (fElsTime <= 0) {
    controller.SetState(bMeleeAttack ? Vornesk::kMeleeAttacking : Vornesk::kIdling);
    return;
  }
  bMeleeAttack =
      bMeleeAttack || controller.IsPrimaryDown() || (fElsTime < 0.3f && controller.IsPrimaryPressed());
  PlayerCharacter& self = m_owner.self;
  const DamageAction& hit = m_dash.hit;
  for (Character* target : TargetsOf(self, hit)) {
    const int id = target->GetCRID();
    if (std::find(aAttackedEntities.begin(), aAttackedEntities.end(), id) != aAttackedEntities.end())
      continue;
    aAttackedEntities.push_back(id);
    Deal(hit, self, gSkillID::Dash, 1, *target);
    target->PlayEffectForBeAttack(Vornesk::ENUM_MYEFFECT_BEATTACK_COMMON, 0);
    // Scaled by the share of the dash that is left: with a dash of 0.4 s, 0.1 s left and a
    // distance of 200, the target is pushed by 50.
    DoKnockBack(*target, self.GetDirection(), *hit.m_fKnockBackTime,
                *hit.m_fKnockBackDist * fElsTime / m_dash.fDashTime, hit.m_nKnockBackType);
  }
}
