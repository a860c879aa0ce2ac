/*
 * Plays a monster's skills and keeps them in sets that can be copied with changes. SkillActions
 * finds the style for a slot, lets it prepare the owner, then starts the routine that the style
 * returns and resumes it tick by tick until it finishes. The routine waits for the time of each
 * step and either runs its action or strikes. Leaving a skill, finished or not, goes through
 * OnExit, which undoes what the entry and the steps switched on. Styles are constant and shared
 * between sets, so a changed skill gets a new style from a copied record.
 */
#include "framework/monster/Skills.h"

#include <algorithm>
#include <stdexcept>
#include <string>

#include "client/Character.h"
#include "client/Client.h"

static Character* TargetOf(AiCharacter& owner) {
  RPG_AiControllerComponent* controller = owner.GetController();  // an immortal may lack it
  return controller ? controller->GetTarget() : nullptr;
}

// Reads during from the member, since record has been moved from by then; m_actionsInfo must stay
// declared before m_ends. With during at Unbreakable (1) and a step that begins Unharmable (2),
// m_ends becomes 3.
CommonUseSkillAttackStyle::CommonUseSkillAttackStyle(ActionsInfo record)
    : m_actionsInfo(std::move(record)), m_ends(m_actionsInfo.during) {
  for (const SkillStep& step : m_actionsInfo.m_damageActions) m_ends |= step.begins;
}

void CommonUseSkillAttackStyle::OnEnter(AiCharacter& owner) const {
  const ActionsInfo& info = m_actionsInfo;
  if (info.rootMotion) owner.GetController()->EnableUpdateMotionDeltaFromHBT(true);
  Switch(owner, info.during, true);
  if (info.OnEnter) info.OnEnter(owner);
  if (info.m_fActionDistance > 0)
    owner.GetController()->UpdateSkillMotionScaleToTarget(info.m_fActionDistance);
}

void CommonUseSkillAttackStyle::OnExit(AiCharacter& owner) const {
  const ActionsInfo& info = m_actionsInfo;
  if (info.rootMotion) owner.GetController()->EnableUpdateMotionDeltaFromHBT(false);
  if (info.m_fActionDistance > 0) owner.GetController()->ResetSkllMotionScale(1);
  // Takes m_ends and not during, so that states begun by a step end here too. The hook comes after
  // this and finds them already off.
  Switch(owner, m_ends, false);
  if (info.OnExit) info.OnExit(owner);
}

void CommonUseSkillAttackStyle::OnPreTick(float dt, AiCharacter& owner, int) const {
  if (m_actionsInfo.OnPreTick) m_actionsInfo.OnPreTick(dt, owner);
}

// Runs once per use and is no coroutine itself: steps with a time below 0 act right here, before
// the routine starts. Such a step needs an act, as an empty one would throw when called.
Routine CommonUseSkillAttackStyle::OnTick(AiCharacter& owner, int skill) const {
  const ActionsInfo& info = m_actionsInfo;
  SkillRun run{owner, skill, TargetOf(owner)};
  for (const SkillStep& step : info.m_damageActions) {
    if (step.m_fDamageTime < 0) step.act(run);
  }
  return Play(std::move(run), info.strike ? info.strike(owner, info, skill) : Routine());
}

Routine CommonUseSkillAttackStyle::Play(SkillRun run, Routine strike) const {
  const ActionsInfo& info = m_actionsInfo;
  Clock clock;
  if (info.strike) {
    co_await std::move(strike);
  } else {
    // Timed steps work with the target of this moment, which may differ from the one that the
    // entry steps saw.
    run.target = TargetOf(run.owner);
    int number = 0;
    for (const SkillStep& step : info.m_damageActions) {
      if (step.m_fDamageTime < 0) continue;  // has been taken on entry
      // Counts hits and not actions: after an aim and a warning the first hit is still number 1.
      // Repeats of a hit share its number.
      if (!step.act) ++number;
      for (int time = 0; time < step.m_nDamageTimes; ++time) {
        // With 20 times, 0.29 apart and starting at 1.5, the last one comes at 1.5 + 19 * 0.29 =
        // 7.01.
        co_await clock.Until(step.m_fDamageTime + static_cast<float>(time) * step.m_fDamageDalay);
        run.only = step.spot;
        if (step.act) {
          step.act(run);
        } else {
          Strike(run, step, step.number ? step.number : number);
        }
      }
    }
  }
  // Reached after the last step, so a break time that lies before it takes effect only then.
  co_await clock.Until(info.m_fBreakTime);
  if (info.OnBreakTime) info.OnBreakTime(run.owner);
  co_await clock.Until(info.m_fActionTime);
  if (info.OnActionEnd) info.OnActionEnd(run.owner);
}

// A hit on spots needs both its range and its angle set, and bypasses DoAttack and projectiles.
// The angle is measured from the facing kept by the aim, not from the owner's.
void CommonUseSkillAttackStyle::Strike(SkillRun& run, const DamageAction& hit, int number) const {
  AiCharacter& owner = run.owner;
  if (!hit.atSpot) return Hit(owner, hit, run.skill, number);
  if (m_actionsInfo.m_fTurnToTarget) owner.TurnToTarget();
  for (Vector3 spot : run.Spots()) {
    // Each spot searches by itself, so somebody within two overlapping spots is found twice.
    HitTargets(owner.FindAttackableEntities(*hit.m_fCheckRange, *hit.m_fCheckAngle, run.facing, spot), owner,
               hit, run.skill, number);
  }
}

void CommonUseSkillAttackStyle::Hit(AiCharacter& owner, const DamageAction& hit, int skill,
                                    int number) const {
  if (m_actionsInfo.m_fTurnToTarget) owner.TurnToTarget();
  // A hit's own attack function goes before its projectile, and that before the common blow.
  if (hit.DoAttack) {
    hit.DoAttack(hit, owner, skill, number);
  } else if (hit.m_nProjectileID) {
    DoCommonUseSkillRangeAttack(hit, owner, skill, number);
  } else {
    DoCommonUseSkillAttack(hit, owner, skill, number);
  }
}

// Has no steps, so the routine just waits out the seconds. If the rage is broken off, OnActionEnd
// isn't reached.
ActionsInfo Rage(float seconds) { return {.m_fActionTime = seconds, .OnActionEnd = GiveCameraBack}; }

void GiveCameraBack(AiCharacter& owner) {
  if (GamePlayingModule* module = owner.client.game.GetGamePlayingModule())
    module->ReplaceCameraAndUIToPlayer();
}

bool HeadBeam(const DamageAction& hit, Character& owner, int skill, int number) {
  const Vector3 start = owner.GetPosition();
  Vector3 head = owner.GetBehaviourGraph().GetBonePosition("Bip001 Head");
  // Flattens the way, so that the beam runs level however high the head is. A head exactly above
  // the position gives no direction, and the owner's own is taken.
  head.z = start.z;
  const Vector3 way = head == start ? owner.GetDirection() : DirectionTo(start, head);
  // The search takes half the width: 120 is passed as 60.
  const Characters targets =
      owner.FindEntitiesByRect(start, start + way * *hit.m_fRectLength, *hit.m_fRectWidth / 2);
  HitTargets(targets, owner, hit, skill, number);
  return !targets.empty();
}

SkillEntry::SkillEntry(int slot, ActionsInfo record)
    : slot(slot), style(std::make_shared<const CommonUseSkillAttackStyle>(std::move(record))) {}

SkillSet::SkillSet() = default;
SkillSet::SkillSet(std::initializer_list<SkillEntry> skills) : m_skills(skills) {}
SkillSet::SkillSet(const SkillSet&) = default;
SkillSet::SkillSet(SkillSet&&) noexcept = default;
SkillSet::~SkillSet() = default;

SkillSet& SkillSet::operator=(SkillSet other) noexcept {
  m_skills.swap(other.m_skills);
  return *this;
}

// The pointer doesn't share ownership; it is good as long as some set keeps the entry.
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

// A replaced skill keeps its place, and a new one goes to the end. This set stays as it is.
SkillSet SkillSet::With(std::initializer_list<SkillEntry> changed) const {
  SkillSet set = *this;
  for (const SkillEntry& skill : changed) {
    const auto own = std::find_if(set.m_skills.begin(), set.m_skills.end(),
                                  [&](const SkillEntry& each) { return each.slot == skill.slot; });
    if (own == set.m_skills.end()) {
      set.m_skills.push_back(skill);
    } else {
      *own = skill;
    }
  }
  return set;
}

// Throws both for an empty slot and for a skill whose style doesn't play an ActionsInfo.
ActionsInfo SkillSet::RecordOf(int slot) const {
  const auto* style = dynamic_cast<const CommonUseSkillAttackStyle*>(Find(slot));
  if (!style) throw std::logic_error("no such skill to change in slot " + std::to_string(slot));
  return style->m_actionsInfo;
}

SkillSet SkillSet::With(int slot, void (*change)(ActionsInfo& record)) const {
  ActionsInfo record = RecordOf(slot);
  change(record);
  return With({{slot, std::move(record)}});
}

// Goes by position in the list, where aims and turns count as well. More times than steps make the
// index throw.
SkillSet SkillSet::WithKnockBackTimes(int slot, std::initializer_list<float> seconds) const {
  ActionsInfo record = RecordOf(slot);
  size_t step = 0;
  for (float time : seconds) record.m_damageActions[step++].m_fKnockBackTime = time;
  return With({{slot, std::move(record)}});
}

SkillSet SkillSet::Without(std::initializer_list<int> slots) const {
  SkillSet set = *this;
  for (int slot : slots) std::erase_if(set.m_skills, [=](const SkillEntry& own) { return own.slot == slot; });
  return set;
}

void SkillActions::OnEnter(int skill) {
  OnExit();  // of the skill that this one replaces
  m_eCurSkillIndex = skill;
  const SkillStyle* style = m_skills.Find(skill);
  m_style = style;
  if (!style) return;
  style->OnEnter(m_owner);
  // The entry hook may have left this skill or begun another; then this routine must not start.
  if (m_style == style) m_routine.Start(style->OnTick(m_owner, skill));
}

bool SkillActions::OnTick(float dt) {
  if (!m_style) return true;
  // Copied first, because a hook may leave the skill and so reset the index.
  const int skill = *m_eCurSkillIndex;
  m_style->OnPreTick(dt, m_owner, skill);
  if (m_routine.StillWaits(dt)) return false;
  CurrentRoutine::Turn turn(m_routine);
  return !turn.Run(m_log, "skill", skill);
}

void SkillActions::OnLogic(int argument) {
  if (m_style) m_style->OnLogic(argument, m_owner);
}

void SkillActions::OnExit() {
  // Cleared before the style's exit, so that an OnExit called from its hook doesn't run that exit
  // again. The index is still set during the hook.
  const SkillStyle* left = std::exchange(m_style, nullptr);
  if (left) left->OnExit(m_owner);
  m_eCurSkillIndex.reset();
  m_routine.Drop();
}
