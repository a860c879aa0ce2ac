#include "framework/player/Combo.h"

#include <algorithm>

#include "framework/player/SkillAttacking.h"

void MeleeAttacking::OnEnter() {
  m_owner.Controller().EnableUpdateMotionDeltaFromHBT(true);
  bContinueAttack = false;
  m_fCheckFollowAttackTime = 0.2f;
}

void MeleeAttacking::OnPreTick(float dt) {
  m_hitStop.OnPreTick(dt, m_owner);
  if (bContinueAttack) return;
  if (m_fCheckFollowAttackTime > 0) m_fCheckFollowAttackTime -= dt;
  if (m_fCheckFollowAttackTime <= 0) bContinueAttack = m_owner.Controller().IsPrimaryDown();
}

Routine MeleeAttacking::OnTick() {
  RPG_PlayerControllerComponent& controller = m_owner.Controller();
  int hitIndex = 0;
  for (size_t number = 0;; number = (number + 1) % m_combo.stages.size()) {
    const Combo::Stage& stage = m_combo.stages[number];
    if (number == 0) hitIndex = 0;
    bContinueAttack = false;
    Clock clock;
    m_owner.self.GetBehaviourGraph().TriggerEvent(number == 0 ? "MeleeAttackStart" : "MeleeAttack");
    for (const DamageAction& hit : stage.hits) {
      co_await clock.Until(hit.m_fDamageTime);
      Strike(hit, hitIndex++);
    }
    co_await clock.Until(stage.window);
    if (m_combo.effectsOutlast) controller.SetNeedStopEffectWhenBreaked(false);
    while (!bContinueAttack && !(bContinueAttack = controller.IsPrimaryPressed())) {
      if (controller.IsMovePressed()) {
        controller.SetState(Vornesk::kMoving);
        co_return;
      }
      if (clock.Reached(stage.end)) {
        controller.SetState(Vornesk::kIdling);
        co_return;
      }
      co_await NextFrame();
    }
    if (m_combo.shoots) {
      controller.UpdateTargetPointFromMoveDir();
    } else {
      controller.UpdateTargetPointFromMoveDirAndFindNPC(0);
    }
  }
}

void MeleeAttacking::Strike(const DamageAction& hit, int hitIndex) {
  PlayerCharacter& self = m_owner.self;
  const Characters targets = self.FindAttackableEntities(*hit.m_fCheckRange, *hit.m_fCheckAngle);
  if (!targets.empty() && hit.fSetActionPlaySpeed) m_hitStop.Begin(*hit.fSetActionPlaySpeed);
  if (m_combo.shoots) {
    SkillDefine::DelayAttackTarget(targets, self, gSkillID::MeleeAttacking, hitIndex, *hit.m_fKnockBackDist,
                                   hit.m_nKnockBackType, hit.attackDirection);
    return;
  }
  const Vector3 facing = self.GetDirection();
  for (Character* target : targets) {
    const auto deal = [&] {
      self.DelayAttackTargetWithSkillIndex(gSkillID::MeleeAttacking, hitIndex, *target, hit.attackDirection);
    };
    if (m_combo.damageFirst) deal();
    DoKnockBack(*target, facing, *hit.m_fKnockBackTime, *hit.m_fKnockBackDist, hit.m_nKnockBackType);
    if (!m_combo.damageFirst) deal();
  }
}

void MeleeAttacking::OnExit() {
  m_hitStop.End(m_owner);
  m_owner.Controller().EnableUpdateMotionDeltaFromHBT(false);
}

void Dashing::OnEnter() {
  fElsTime = m_dash.fDashTime;
  bMeleeAttack = false;
  aAttackedEntities.clear();
}

void Dashing::OnPreTick(float dt) {
  RPG_PlayerControllerComponent& controller = m_owner.Controller();
  fElsTime -= dt;
  if (fElsTime <= 0) {
    controller.SetState(bMeleeAttack ? Vornesk::kMeleeAttacking : Vornesk::kIdling);
    return;
  }
  bMeleeAttack =
      bMeleeAttack || controller.IsPrimaryDown() || (fElsTime < 0.3f && controller.IsPrimaryPressed());
  PlayerCharacter& self = m_owner.self;
  for (Character* target : self.FindAttackableEntities(m_dash.range, m_dash.angle)) {
    const int id = target->GetCRID();
    if (std::find(aAttackedEntities.begin(), aAttackedEntities.end(), id) != aAttackedEntities.end())
      continue;
    aAttackedEntities.push_back(id);
    self.DelayAttackTargetWithSkillIndex(gSkillID::Dash, 0, *target);
    target->PlayEffectForBeAttack(Vornesk::ENUM_MYEFFECT_BEATTACK_COMMON, 0);
    DoKnockBack(*target, self.GetDirection(), 0.5f, m_dash.distance * fElsTime / m_dash.fDashTime,
                m_dash.kind);
  }
}
