/*
 * Plays a skill from its record: timed hits, a break time from which the player may act again, and
 * a chain that can lead to the next skill. OnEnter resets the object, which serves every firing,
 * and sets the chain's buttons; OnPreTick notes a follow-up while OnTick waits out the hits and
 * then acts on it. OnExit undoes what the skill has set, however it was left. The second style
 * replaces the hits by a row of equal shots and aims anew in each frame.
 */
#include "framework/player/Skills.h"

#include "client/Client.h"
#include "framework/Cameras.h"
#include "framework/player/SkillAttacking.h"

innerStateJuFengZhanStyle::innerStateJuFengZhanStyle(Player& owner, int skill, PlayerActionsInfo record)
    : m_owner(owner), m_skill(skill), m_actionsInfo(std::move(record)) {
  // Copied to the base class, where the skill state looks for it after OnEnter.
  m_fDodgeTime = m_actionsInfo.m_fDodgeTime;
}

void innerStateJuFengZhanStyle::OnEnter() {
  RPG_PlayerControllerComponent& controller = m_owner.Controller();
  if (m_actionsInfo.firesWeaponSkill) m_owner.self.SetPlayerIsFireWeaponSkill(true);
  if (m_actionsInfo.aims) controller.UpdateTargetPointFromMoveDirAndFindNPC();
  controller.EnableUpdateMotionDeltaFromHBT(true);
  m_nFollowSkillID = gSkillID::Invalid;
  m_fCheckFollowSkillTime = 0.2f;
  // Holds until the break time; OnExit reads it to tell a skill cut short from one that got that
  // far.
  m_bBreaked = true;
  m_fActionTime = m_actionsInfo.m_fActionTime;

  const Chain& chain = m_actionsInfo.chain;
  // The A button's chain outlasts the action by gAButtonSkillResetTime.
  const float open = m_actionsInfo.m_fActionTime + gAButtonSkillResetTime;
  if (chain.A) controller.SetButtonSkillIndex(Vornesk::SKILL_BUTTON_TYPE_A, *chain.A);
  if (chain.D) controller.SetButtonSkillIndex(Vornesk::SKILL_BUTTON_TYPE_D, *chain.D);
  if (chain.weaponSkill)
    controller.SetButtonSkillIndex(Vornesk::SKILL_BUTTON_TYPE_WEAPON_SKILL_A, *chain.weaponSkill);
  if (chain.resets != Chain::Unchanged)
    controller.SetASkillIDResetTime(chain.resets == Chain::Open ? open : 0);
  if (chain.guide) OnFiredSkill(m_owner.self, chain.guide, open);
  if (m_actionsInfo.OnEnter) m_actionsInfo.OnEnter(m_owner);
}

void innerStateJuFengZhanStyle::OnPreTick(float dt) {
  m_hitStop.OnPreTick(dt, m_owner);
  if (m_actionsInfo.OnPreTick) m_actionsInfo.OnPreTick(dt, m_owner);
  // The first choice stands. A counts only once 0.2 s have passed, and a chain whose next is
  // Invalid never yields a follow-up.
  if (m_nFollowSkillID != gSkillID::Invalid) return;
  if (m_fCheckFollowSkillTime > 0) m_fCheckFollowSkillTime -= dt;
  if (m_fCheckFollowSkillTime <= 0 && m_owner.Controller().IsAPressed())
    m_nFollowSkillID = m_actionsInfo.chain.next;
}

Routine innerStateJuFengZhanStyle::OnTick() {
  RPG_PlayerControllerComponent& controller = m_owner.Controller();
  // Started before the hits, so the break time counts from the start of the skill. Hits that last
  // longer delay it: with a break time of 1 s and a last hit at 1.2 s, the player is free at 1.2
  // s.
  Clock clock;
  co_await Hits();
  co_await clock.Until(m_actionsInfo.m_fBreakTime);
  controller.SetNeedStopEffectWhenBreaked(false);
  m_bBreaked = false;
  if (m_actionsInfo.chain.closes == Chain::AtBreak) controller.SetASkillIDResetTime(0);
  if (m_actionsInfo.OnBreakTime) m_actionsInfo.OnBreakTime(m_owner);
  while (m_nFollowSkillID == gSkillID::Invalid && !controller.IsAnyKeyPressed() &&
         !clock.Reached(m_fActionTime)) {
    co_await NextFrame();
  }
  // A follow-up chosen during the hits is fired only here. This way out leaves a chain that closes
  // AtEnd open: the reset below is skipped, and OnExit finds m_bBreaked false.
  if (m_nFollowSkillID != gSkillID::Invalid) {
    controller.FireSkillAttack(m_nFollowSkillID);
    co_return;
  }
  controller.SetState(Vornesk::kIdling);
  if (m_actionsInfo.chain.closes == Chain::AtEnd) controller.SetASkillIDResetTime(0);
  if (m_actionsInfo.OnActionEnd) m_actionsInfo.OnActionEnd(m_owner);
}

Routine innerStateJuFengZhanStyle::Hits() {
  Clock clock;
  int number = 0;
  for (const DamageAction& hit : m_actionsInfo.m_damageActions) {
    ++number;
    for (int time = 0; time < hit.m_nDamageTimes; ++time) {
      // With a damage time of 0.5, a delay of 0.2 and three times, the hit lands at 0.5, 0.7 and
      // 0.9, each time under the same number. The hits are awaited in turn, so the record has to
      // list them in order of time.
      co_await clock.Until(hit.m_fDamageTime + static_cast<float>(time) * hit.m_fDamageDalay);
      Strike(hit, number);
    }
  }
}

void innerStateJuFengZhanStyle::Strike(const DamageAction& hit, int number) {
  HitFunction* attack = hit.DoAttack ? hit.DoAttack : JuFengZhanStyleAttack;
  // The attack function reports whether it hit anyone; a miss causes no hit-stop.
  if (attack(hit, m_owner.self, m_skill, number) && hit.fSetActionPlaySpeed)
    m_hitStop.Begin(*hit.fSetActionPlaySpeed);
}

void innerStateJuFengZhanStyle::OnExit() {
  m_owner.Controller().EnableUpdateMotionDeltaFromHBT(false);
  m_owner.Controller().ResetSkllMotionScale(1);
  m_hitStop.End(m_owner);
  const Chain::Closes closes = m_actionsInfo.chain.closes;
  // AtEnd closes the chain here only if the skill was cut short before its break time, since
  // OnTick does it after a full run. Never leaves it alone, and the other values close it in
  // either case.
  if (closes == Chain::AtEnd ? m_bBreaked : closes != Chain::Never)
    m_owner.Controller().SetASkillIDResetTime(0);
  if (m_actionsInfo.OnExit) m_actionsInfo.OnExit(m_owner);
  if (m_actionsInfo.movesCamera) OnCameraActionExit_Skeleton(m_owner.self);
  if (m_actionsInfo.firesWeaponSkill) m_owner.self.SetPlayerIsFireWeaponSkill(false);
}

void innerStateJiQiangSiChongZouStyle::OnPreTick(float dt) {
  RPG_PlayerControllerComponent& controller = m_owner.Controller();
  controller.FindAndSetAttackableTarget(180, 480, true);
  m_owner.self.client.vornesk.FaceToTargetSmooth(controller, 180);
  m_owner.self.client.vornesk.OnTickPressMove(controller);
  innerStateJuFengZhanStyle::OnPreTick(dt);
}

// The record needs at least one hit; only the first is used. With a damage time of 0.1, shots fall
// at 0.1, 0.2, 0.3 and so on, all dealt as hit 1.
Routine innerStateJiQiangSiChongZouStyle::Hits() {
  Clock clock;
  const DamageAction& shot = m_actionsInfo.m_damageActions.front();
  for (int i = 1; i <= m_shots; ++i) {
    co_await clock.Until(static_cast<float>(i) * shot.m_fDamageTime);
    BeginFiringProgress(m_owner.self, i, m_shots);
    Strike(shot, 1);
  }
  // Keeps OnTick from looking at keys or a follow-up until the whole action time is over.
  co_await clock.Until(m_actionsInfo.m_fActionTime);
}

// Reacts first and deals damage afterwards. A positive knock-back time rules out the knock-down
// even when the distance is missing, and then the target takes damage without any reaction.
bool JuFengZhanStyleAttack(const DamageAction& hit, Character& owner, int skill, int number) {
  const Characters targets = TargetsOf(owner, hit);
  for (Character* target : targets) {
    if (hit.m_fKnockBackTime.value_or(0) > 0) {
      if (hit.m_fKnockBackDist) {
        DoKnockBack(*target, owner.GetDirection(), *hit.m_fKnockBackTime, *hit.m_fKnockBackDist,
                    hit.m_nKnockBackType);
      }
    } else if (hit.m_nKnockDownType) {
      DoKnockDown(*target, *hit.m_nKnockDownType);
    }
    Deal(hit, owner, skill, number, *target);
  }
  return !targets.empty();
}
