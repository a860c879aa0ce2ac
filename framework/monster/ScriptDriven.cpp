#include "framework/monster/ScriptDriven.h"

#include "client/Character.h"

void stateSkillAttackingTemplate::OnEnter() {
  m_curSkillInterState = m_nCurSkillID ? m_skillMapInfo.Find(*m_nCurSkillID) : nullptr;
  if (!m_curSkillInterState) return;
  TriggerHATSkillAttack_First(m_owner, *m_nCurSkillID);
  m_curSkillInterState->OnEnter(m_owner);
}

void stateSkillAttackingTemplate::OnPreTick(float dt) {
  if (m_curSkillInterState) m_curSkillInterState->OnPreTick(dt, m_owner, *m_nCurSkillID);
}

Routine stateSkillAttackingTemplate::OnTick() {
  return Run(m_curSkillInterState ? m_curSkillInterState->OnTick(m_owner, *m_nCurSkillID) : Routine());
}

Routine stateSkillAttackingTemplate::Run(Routine skill) {
  if (!skill) m_owner.GetController()->SetState(Vornesk::kShowTime);
  co_await std::move(skill);
}

void stateSkillAttackingTemplate::OnExit() {
  if (const SkillStyle* left = std::exchange(m_curSkillInterState, nullptr)) {
    left->OnExit(m_owner);
    m_owner.GetController()->EnableUpdateMotionDeltaFromHBT(false);
  }
  m_nCurSkillID.reset();
}

Routine stateKnock::OnTick() {
  Choose();
  co_return;
}

void stateKnock::Choose() {
  RPG_AiControllerComponent& controller = *m_owner.GetController();
  if (controller.HasValidTarget()) {
    m_AiCheckFun(m_owner);
  } else {
    controller.AcquireTarget();
  }
}
