#include "framework/monster/Skills.h"

#include "client/Character.h"

void CommonUseSkillAttackStyle::OnEnter(AiCharacter& owner) const {
  owner.GetController()->EnableUpdateMotionDeltaFromHBT(true);
  if (m_actionsInfo.OnEnter) m_actionsInfo.OnEnter(owner);
  if (m_actionsInfo.m_fActionDistance > 0) {
    owner.GetController()->UpdateSkillMotionScaleToTarget(m_actionsInfo.m_fActionDistance);
  }
}

void CommonUseSkillAttackStyle::OnPreTick(float dt, AiCharacter& owner, int) const {
  if (m_actionsInfo.OnPreTick) m_actionsInfo.OnPreTick(dt, owner);
}

Routine CommonUseSkillAttackStyle::OnTick(AiCharacter& owner, int skill) const {
  return Play(owner, skill,
              m_actionsInfo.strike ? m_actionsInfo.strike(owner, m_actionsInfo, skill) : Routine());
}

Routine CommonUseSkillAttackStyle::Play(AiCharacter& owner, int skill, Routine strike) const {
  const ActionsInfo& info = m_actionsInfo;
  Clock clock;
  if (info.strike) {
    co_await std::move(strike);
  } else {
    int number = 0;
    for (const DamageAction& hit : info.m_damageActions) {
      ++number;
      for (int time = 0; time < hit.m_nDamageTimes; ++time) {
        co_await clock.Until(hit.m_fDamageTime + static_cast<float>(time) * hit.m_fDamageDalay);
        Hit(owner, hit, skill, number);
      }
    }
  }
  co_await clock.Until(info.m_fBreakTime);
  if (info.OnBreakTime) info.OnBreakTime(owner);
  co_await clock.Until(info.m_fActionTime);
  if (info.OnActionEnd) info.OnActionEnd(owner);
}

void CommonUseSkillAttackStyle::Hit(AiCharacter& owner, const DamageAction& hit, int skill,
                                    int number) const {
  if (m_actionsInfo.m_fTurnToTarget) owner.TurnToTarget();
  if (hit.DoAttack) {
    hit.DoAttack(hit, owner, skill, number);
  } else if (m_actionsInfo.m_nIsRangeAttack) {
    DoCommonUseSkillRangeAttack(owner, hit, skill, number);
  } else {
    DoCommonUseSkillAttack(owner, hit, skill, number);
  }
}

void CommonUseSkillAttackStyle::OnExit(AiCharacter& owner) const {
  owner.GetController()->EnableUpdateMotionDeltaFromHBT(false);
  if (m_actionsInfo.OnExit) m_actionsInfo.OnExit(owner);
}

const SkillStyle* SkillSet::Find(int slot) const {
  for (const SkillEntry& skill : m_skills) {
    if (skill.slot == slot) return skill.style.get();
  }
  return nullptr;
}

std::vector<int> SkillSet::Slots() const {
  std::vector<int> slots;
  for (const SkillEntry& skill : m_skills) slots.push_back(skill.slot);
  return slots;
}

SkillSet SkillSet::With(std::initializer_list<SkillEntry> changed) const {
  SkillSet set = *this;
  for (const SkillEntry& skill : changed) {
    std::erase_if(set.m_skills, [&](const SkillEntry& own) { return own.slot == skill.slot; });
    set.m_skills.push_back(skill);
  }
  return set;
}

void SkillActions::OnEnter(int skill) {
  m_eCurSkillIndex = skill;
  const SkillStyle* style = m_skills.Find(skill);
  m_style = style;
  if (!style) return;
  style->OnEnter(m_owner);
  if (m_style == style) m_routine.Start(style->OnTick(m_owner, skill));
}

bool SkillActions::OnTick(float dt) {
  if (!m_style) return true;
  const int skill = *m_eCurSkillIndex;
  m_style->OnPreTick(dt, m_owner, skill);
  CurrentRoutine::Turn turn(m_routine);
  return !turn.Resume(dt, m_log, "skill", skill);
}

void SkillActions::OnLogic(int argument) {
  if (m_style) m_style->OnLogic(argument, m_owner);
}

void SkillActions::OnExit() {
  const SkillStyle* left = std::exchange(m_style, nullptr);
  if (left) left->OnExit(m_owner);
  m_eCurSkillIndex.reset();
  m_routine.Drop();
}
