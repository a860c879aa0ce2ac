/*
 * Passes what scripts ask of a controller on to the fighter that owns it, usually after writing
 * the request to the journal under its own name. Targets, goals, speed and motion traces live in
 * the fighter, so there is no second copy to keep in step. Control holds what both kinds share,
 * MobControl adds steering and attacks, and HeroControl answers from the player's input.
 */
#include "headless/characters/Controllers.h"

#include <algorithm>

#include "headless/characters/Hero.h"
#include "headless/world/World.h"

void Control::SetState(Vornesk::ControllerState state) {
  // Recorded before the request, so that the journal names the cause ahead of whatever the change
  // of state records.
  m_owner.Record("SetState", static_cast<int>(state));
  m_owner.Request(state);
}

Character* Control::GetTarget() { return m_owner.Target(); }

void Control::EnableUpdateMotionDeltaFromHBT(bool on) {
  m_owner.Record("EnableUpdateMotionDeltaFromHBT", on);
  m_owner.traces.rootMotion = on;
}

void Control::UpdateSkillMotionScaleToTarget(float distance) {
  m_owner.Record("UpdateSkillMotionScaleToTarget", distance);
  m_owner.approach = distance;
  m_owner.traces.stretchedMotion = true;
}

// Undoes UpdateSkillMotionScaleToTarget; the scale itself goes no further than the journal.
void Control::ResetSkllMotionScale(float scale) {
  m_owner.Record("ResetSkllMotionScale", scale);
  m_owner.approach = 0;
  m_owner.traces.stretchedMotion = false;
}

void Control::PerfromEffectOnTarget(Vector3 position, std::string_view particle, float seconds) {
  m_owner.Record("PerfromEffectOnTarget", position, particle, seconds);
  m_owner.Tell("marks {}", position);
}

void MobControl::AcquireTarget() { m_owner.target = m_owner.FindEnemy(); }

void MobControl::FaceToTargetSmooth() { m_owner.TurnToTarget(); }

void MobControl::EnableMoveToTarget(bool on) {
  m_owner.traces.movesToTarget = on;
  m_owner.Record("EnableMoveToTarget", on);
}

// Shares goal with RequestPath, so whichever is called last decides.
void MobControl::SetPointWithoutTarget(Vector3 point) {
  m_owner.Record("SetPointWithoutTarget", point);
  m_owner.goal = point;
}

bool MobControl::IsTargetInThisRange(float range, float angle) {
  // The target must be among those that the fighter may attack within range and angle; being near
  // is not enough.
  const Characters inside = m_owner.FindAttackableEntities(range, angle);
  return std::find(inside.begin(), inside.end(), GetTarget()) != inside.end();
}

float MobControl::GetProjectedDirAndDistanceFromTarget(Vector3& direction) {
  // Without a target, direction is left as it was, so callers have to look at the returned 0
  // first.
  if (!GetTarget()) return 0;
  Vector3 way = GetTarget()->GetPosition() - m_owner.position;
  // Height is left out: a target that is 3, 4 and 10 away on x, y and z is at distance 5.
  way.z = 0;
  direction = DirectionTo({}, way);
  return glm::length(way);
}

void MobControl::UpdateTargetPointByTargetEntity(std::string_view particle) {
  m_owner.Record("UpdateTargetPointByTargetEntity", particle);
  if (GetTarget()) m_owner.Tell("marks {}", GetTarget()->GetPosition());
}

void MobControl::TrySkillAttack(int skill) {
  m_owner.Record("TrySkillAttack", skill);
  m_owner.Tell("begins skill {}", skill);
  m_owner.Fire(skill);
}

void MobControl::TryMeleeAttack() {
  m_owner.Record("TryMeleeAttack");
  m_owner.Request(Vornesk::kMeleeAttacking);
}

void MobControl::RequestPath(Vector3 goal) {
  m_owner.Record("RequestPath", goal);
  m_owner.goal = goal;
}

void MobControl::SetDesiredSpeed(float speed) {
  m_owner.Record("SetDesiredSpeed", speed);
  m_owner.speed = speed;
}

HeroControl::HeroControl(Hero& owner) : Control(owner), m_hero(owner) {}

bool HeroControl::IsPrimaryDown() { return m_hero.input.attack; }
bool HeroControl::IsPrimaryPressed() { return m_hero.input.attackPressed; }
bool HeroControl::IsMovePressed() { return m_hero.input.move; }
// An empty button equals no value, so this is false when none was pressed.
bool HeroControl::IsAPressed() { return m_hero.input.button == Vornesk::SKILL_BUTTON_TYPE_A; }
bool HeroControl::IsQPressed() { return m_hero.input.q; }
bool HeroControl::IsEPressed() { return m_hero.input.e; }
bool HeroControl::IsAnyKeyPressed() { return m_hero.input.Any(); }

void HeroControl::FireSkillAttack(int skill) {
  m_hero.Record("FireSkillAttack", skill);
  m_hero.Fire(skill);
}

void HeroControl::SetButtonSkillIndex(Vornesk::SkillButton button, int skill) {
  m_hero.Record("SetButtonSkillIndex", static_cast<int>(button), skill);
  m_hero.Bind(button, skill);
}

void HeroControl::SetASkillIDResetTime(float seconds) {
  m_hero.Record("SetASkillIDResetTime", seconds);
  m_hero.KeepA(seconds);
}

void HeroControl::SetDodgeLockTime(float seconds) {
  m_hero.Record("SetDodgeLockTime", seconds);
  m_hero.LockDash(seconds);
}

// Like SetDashInfo and UpdateTargetPointFromMoveDir, this leaves a trace in the journal and
// changes nothing in the hero.
void HeroControl::SetNeedStopEffectWhenBreaked(bool stop) {
  m_hero.Record("SetNeedStopEffectWhenBreaked", stop);
}

void HeroControl::SetDashInfo(float a, float b, float c) { m_hero.Record("SetDashInfo", a, b, c); }

void HeroControl::UpdateTargetPointFromMoveDir() { m_hero.Record("UpdateTargetPointFromMoveDir"); }

void HeroControl::UpdateTargetPointFromMoveDirAndFindNPC() { UpdateTargetPointFromMoveDirAndFindNPC(600); }

// The radius is only recorded, as Aim takes none.
void HeroControl::UpdateTargetPointFromMoveDirAndFindNPC(float radius) {
  m_hero.Record("UpdateTargetPointFromMoveDirAndFindNPC", radius);
  m_hero.Aim();
}

void HeroControl::FindAndSetFocusAttackTarget() {
  m_hero.Record("FindAndSetFocusAttackTarget");
  m_hero.Aim();
}

// Angle, range and keep are likewise only recorded; the answer is the target that the hero has
// after Aim.
Character* HeroControl::FindAndSetAttackableTarget(float angle, float range, bool keep) {
  m_hero.Record("FindAndSetAttackableTarget", angle, range, keep);
  m_hero.Aim();
  return m_hero.Target();
}
