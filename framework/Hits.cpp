/*
 * Describes hits and carries them out. Chained setters fill in a DamageAction, and the fields that
 * are set decide what happens: TargetsOf picks the search by them, and HitTargets turns them into
 * knock-back, knock-down, effects and damage for each character found. The attacks that go through
 * StrikeEach take a shorter way and read fewer fields. Hit numbers count from 1 here and go to the
 * client less one.
 */
#include "framework/Hits.h"

#include "client/Character.h"
#include "client/Client.h"

// Begins a chain. The setters return references to this temporary, so the result has to be copied
// within the same expression, as in DamageAction hit = At(0.5f).Cone(300, 60).
DamageAction At(float seconds) { return {.m_fDamageTime = seconds}; }

DamageAction& DamageAction::Cone(float range, float angle) {
  m_fCheckRange = range;
  m_fCheckAngle = angle;
  return *this;
}

// Leaves the angle alone: TargetsOf takes a range without an angle for a circle, so after an
// earlier Cone the search would still be a cone.
DamageAction& DamageAction::Circle(float range) {
  m_fCheckRange = range;
  return *this;
}

DamageAction& DamageAction::Rect(float length, float width) {
  m_fRectLength = length;
  m_fRectWidth = width;
  return *this;
}

// TargetsOf moves only the apex of a cone by this; its circle and rectangle searches don't read
// it.
DamageAction& DamageAction::Ahead(float distance) {
  m_fFrontDis = distance;
  return *this;
}

DamageAction& DamageAction::Spot(float range, float angle) {
  atSpot = true;
  return Cone(range, angle);
}

DamageAction& DamageAction::On(int spot) {
  this->spot = spot;
  return *this;
}

DamageAction& DamageAction::As(int number) {
  this->number = number;
  return *this;
}

// HitTargets calls the function with the count of characters caught, and the answer replaces the
// number it was given. An answer of 0 or less deals no damage, but the knock-back and effects
// still happen.
DamageAction& DamageAction::As(int (*numberFor)(int caught)) {
  this->numberFor = numberFor;
  return *this;
}

DamageAction& DamageAction::DamageFirst() {
  damageFirst = true;
  return *this;
}

DamageAction& DamageAction::KnockBack(float seconds, float distance, gKnockBackActionType kind,
                                      gKnockBackDirType rule) {
  m_fKnockBackTime = seconds;
  m_fKnockBackDist = distance;
  m_nKnockBackType = kind;
  m_nKnockDirType = rule;
  return *this;
}

DamageAction& DamageAction::PushesLater() {
  pushesLater = true;
  return *this;
}

DamageAction& DamageAction::KnockDown(gKnockDownActionType kind) {
  // The readers use different fields: HitTargets looks at m_knockDownActionType, StrikeEach at
  // m_KnockDownActionType. They have to be set together, or the knock-down would depend on which
  // way the hit is resolved.
  m_knockDownActionType = m_KnockDownActionType = m_nKnockDownType = kind;
  return *this;
}

// A fixed amount takes the place of the skill's own damage in Deal; StrikeEach doesn't read it.
DamageAction& DamageAction::Damage(float amount, float spread) {
  damage = amount;
  damageSpread = spread;
  return *this;
}

DamageAction& DamageAction::Effect(int variant) {
  m_fEffectType = variant;
  return *this;
}

DamageAction& DamageAction::By(HitFunction* resolves) {
  DoAttack = resolves;
  return *this;
}

DamageAction& DamageAction::Repeat(int times, float gap) {
  m_nDamageTimes = times;
  m_fDamageDalay = gap;
  return *this;
}

DamageAction& DamageAction::Projectile(int id, bool locks) {
  m_nProjectileID = id;
  m_fLockAttack = locks;
  return *this;
}

// The count also selects the kind of shot: once it is set, DoCommonUseSkillRangeAttack fires an
// arc instead of a single projectile.
DamageAction& DamageAction::Arc(float angle, int count) {
  m_tAngles = angle;
  m_tHuoQiuCount = count;
  return *this;
}

DamageAction& DamageAction::Scatter(int count, float least, float greatest) {
  m_nSetOrRandDirAttack = true;
  m_nSetOrRandCount = count;
  m_fDirAngleMin = least;
  m_fDirAngleMax = greatest;
  return *this;
}

DamageAction& DamageAction::From(int attackDirection) {
  this->attackDirection = attackDirection;
  return *this;
}

DamageAction& DamageAction::Stop(float speed) {
  fSetActionPlaySpeed = speed;
  return *this;
}

// The kind is written to the graph first, so that it is in place when the push comes, whether at
// once or later.
void DoKnockBack(Character& target, Vector3 direction, float seconds, float distance,
                 gKnockBackActionType kind, bool later) {
  target.GetBehaviourGraph().SetWordVar("SelectKnockBack", kind);
  if (later) return target.DelayKnockBack(direction, seconds, distance);
  target.ApplyKnockBack(direction, seconds, distance);
}

// Plays the animation without moving the target. The variable has to be set before the event that
// makes the graph react.
void PlayKnockBackAction(Character& target, gKnockBackActionType kind) {
  target.GetBehaviourGraph().SetWordVar("SelectKnockBack", kind);
  target.GetBehaviourGraph().TriggerEvent("KnockBack");
}

void DoKnockDown(Character& target, gKnockDownActionType kind) {
  target.GetBehaviourGraph().SetWordVar("SelectKnockDown", kind);
  target.ApplyKnockDown();
}

// With the attacker at (0, 0, 0) and the target at (3, 4, 0), AttackerToTarget_Dir gives (0.6,
// 0.8, 0) and TargetToAttacker_Dir its opposite. When both stand on the same point, these two
// rules give a zero vector.
Vector3 KnockDirection(gKnockBackDirType rule, const Character& attacker, const Character& target) {
  switch (rule) {
    case TargetToAttacker_Dir:
      return DirectionTo(target.GetPosition(), attacker.GetPosition());
    case AttackerToTarget_Dir:
      return DirectionTo(attacker.GetPosition(), target.GetPosition());
    case Attacker_Dir:
      break;
  }
  return attacker.GetDirection();
}

void TriggerHATSkillAttack_First(Character& owner, int skill) {
  TriggerHATSkillAttack_First(owner.GetBehaviourGraph(), skill);
}

void TriggerHATSkillAttack_First(BehaviourGraph& graph, int skill) {
  graph.SetWordVar("nFiredSkillID", skill);
  graph.TriggerEvent("Skill_FirstAttack");
}

void TriggerHATSkillAttack_Second(Character& owner, int skill) {
  owner.GetBehaviourGraph().SetWordVar("nFiredSkillID", skill);
  owner.GetBehaviourGraph().TriggerEvent("Skill_SecondAttack");
}

// The first shape that is complete wins: cone, circle, then rectangle. Without one, the hit goes
// to the controller's current target, and the list is empty when there is no controller or no
// target.
Characters TargetsOf(Character& owner, const DamageAction& hit) {
  if (hit.m_fCheckRange && hit.m_fCheckAngle) {
    const Vector3 facing = owner.GetDirection();
    // The height of the facing is dropped so that the apex stays level with the owner: from (100,
    // 0, 20), facing (1, 0, 0) with 50 ahead, it is (150, 0, 20).
    const Vector3 apex = owner.GetPosition() + Vector3(facing.x, facing.y, 0) * hit.m_fFrontDis;
    return owner.FindAttackableEntities(*hit.m_fCheckRange, *hit.m_fCheckAngle, facing, apex);
  }
  if (hit.m_fCheckRange) return owner.FindAttackableEntitiesByCircle(*hit.m_fCheckRange);
  if (hit.m_fRectLength && hit.m_fRectWidth) {
    return owner.FindEntitiesByRect(*hit.m_fRectLength, *hit.m_fRectWidth);
  }
  CharacterController* controller = owner.GetController();
  Character* target = controller ? controller->GetTarget() : nullptr;
  return target ? Characters{target} : Characters{};
}

void Deal(const DamageAction& hit, Character& owner, int skill, int number, Character& target) {
  if (hit.damage) {
    // Shifts the draw to lie around zero: with a spread of 5, a draw of 7 out of 10 adds 2 to the
    // damage, and a draw of 1 takes 4 away.
    const float more = owner.client.random.Real(2 * hit.damageSpread) - hit.damageSpread;
    target.DelayTakeDamage(*hit.damage + more, owner);
  } else {
    owner.DelayAttackTargetWithSkillIndex(skill, number - 1, target, hit.attackDirection);
  }
}

bool DoCommonUseSkillAttack(const DamageAction& hit, Character& owner, int skill, int number) {
  const Characters targets = TargetsOf(owner, hit);
  HitTargets(targets, owner, hit, skill, number);
  return !targets.empty();
}

void HitTargets(const Characters& targets, Character& owner, const DamageAction& hit, int skill, int number) {
  HitTargets(targets, owner, hit, skill, number, owner);
}

// Owner and dealer may differ: knock directions are reckoned from the owner, while the damage is
// dealt in the dealer's name.
void HitTargets(const Characters& targets, Character& owner, const DamageAction& hit, int skill, int number,
                Character& dealer) {
  // Both have to be set and positive, which also makes it valid to dereference them in the loop.
  const bool knocksBack = hit.m_fKnockBackTime.value_or(0) > 0 && hit.m_fKnockBackDist.value_or(0) > 0;
  // Settled once before the loop, so that all targets of this hit get the same number.
  if (hit.numberFor) number = hit.numberFor(static_cast<int>(targets.size()));
  for (Character* target : targets) {
    // Damage comes either here or at the end of the loop, never twice: damageFirst only decides
    // whether it goes ahead of the knock-back and the effects.
    if (hit.damageFirst && number > 0) Deal(hit, dealer, skill, number, *target);
    if (knocksBack) {
      DoKnockBack(*target, KnockDirection(hit.m_nKnockDirType, owner, *target), *hit.m_fKnockBackTime,
                  *hit.m_fKnockBackDist, hit.m_nKnockBackType, hit.pushesLater);
    }
    if (hit.m_knockDownActionType) DoKnockDown(*target, *hit.m_knockDownActionType);
    if (hit.m_fEffectType) {
      target->PlayEffectForBeAttack(Vornesk::ENUM_MYEFFECT_BEATTACK_COMMON, *hit.m_fEffectType);
    }
    if (hit.m_nHitSoundID) target->PlaySoundEffect(*hit.m_nHitSoundID);
    if (!hit.damageFirst && number > 0) Deal(hit, dealer, skill, number, *target);
  }
}

void DoCommonUseSkillRangeAttack(const DamageAction& hit, Character& owner, int skill, int number) {
  // Scattering goes first and fires even without a projectile set, passing id 0; the other two
  // ways need one.
  if (hit.m_nSetOrRandDirAttack) {
    owner.DoSetOrRandomDirectionRangedAttack(hit.m_nIsRelativeWorld, hit.m_nSetOrRandCount,
                                             hit.m_fDirAngleMin, hit.m_fDirAngleMax,
                                             hit.m_nProjectileID.value_or(0), skill, number - 1);
    return;
  }
  if (!hit.m_nProjectileID) return;
  if (hit.m_tHuoQiuCount) {
    owner.DoCamberRangedAttack(hit.m_fLockAttack, *hit.m_nProjectileID, skill, number - 1, hit.m_tAngles,
                               *hit.m_tHuoQiuCount);
  } else {
    owner.RangedAttackCurTarget_Long(hit.m_fLockAttack, *hit.m_nProjectileID, skill, number - 1);
  }
}

// A knock-back rules out a knock-down here, while HitTargets may apply both to one target. A set
// time is enough for the push, with the distance falling back to 0. Damage always comes last and
// by the skill's index.
static bool StrikeEach(const Characters& targets, const DamageAction& hit, Character& owner, int skill,
                       int number) {
  for (Character* target : targets) {
    if (hit.m_fKnockBackTime) {
      DoKnockBack(*target, KnockDirection(hit.m_nKnockDirType, owner, *target), *hit.m_fKnockBackTime,
                  hit.m_fKnockBackDist.value_or(0), hit.m_nKnockBackType);
    } else if (hit.m_KnockDownActionType) {
      DoKnockDown(*target, *hit.m_KnockDownActionType);
    }
    owner.DelayAttackTargetWithSkillIndex(skill, number - 1, *target);
  }
  return !targets.empty();
}

bool FanShapedSkillAttack(const DamageAction& hit, Character& owner, int skill, int number) {
  return StrikeEach(
      owner.FindAttackableEntities(hit.m_fCheckRange.value_or(0), hit.m_fCheckAngle.value_or(0)), hit, owner,
      skill, number);
}

bool RectangleSkillAttack(const DamageAction& hit, Character& owner, int skill, int number) {
  return StrikeEach(owner.FindEntitiesByRect(hit.m_fRectLength.value_or(0), hit.m_fRectWidth.value_or(0)),
                    hit, owner, skill, number);
}

bool CircleSkillAttack(const DamageAction& hit, Character& owner, int skill, int number) {
  return CircleSkillAttack(hit, owner, skill, number, owner.GetPosition());
}

bool CircleSkillAttack(const DamageAction& hit, Character& owner, int skill, int number, Vector3 centre) {
  return StrikeEach(owner.FindAttackableEntitiesByCircle(hit.m_fCheckRange.value_or(0), centre), hit, owner,
                    skill, number);
}

bool CircleSkillAttack_ApplyRadialPush(const DamageAction& hit, Character& owner, int skill, int number) {
  const Characters targets = owner.FindAttackableEntitiesByCircle(hit.m_fCheckRange.value_or(0));
  for (Character* target : targets) {
    // The push goes out from the owner and replaces the knock-back and knock-down of StrikeEach;
    // without a distance the targets only take damage.
    if (hit.m_fRadiaPushDist) target->ApplyRadialPush(owner, *hit.m_fRadiaPushDist);
    owner.DelayAttackTargetWithSkillIndex(skill, number - 1, *target);
  }
  return !targets.empty();
}

bool RangedAttack(const DamageAction& hit, Character& owner, int skill, int number) {
  if (hit.m_nProjectileID) owner.RangedAttackCurTarget_Long(false, *hit.m_nProjectileID, skill, number - 1);
  return false;  // who it catches, the client sees later
}

bool CamberRangedAttack(const DamageAction& hit, Character& owner, int skill, int number) {
  if (hit.m_nProjectileID) {
    owner.DoCamberRangedAttack(false, *hit.m_nProjectileID, skill, number - 1, hit.m_tAngles,
                               hit.m_tHuoQiuCount.value_or(0));
  }
  // As with RangedAttack, false doesn't mean a miss: nobody has been looked for yet.
  return false;
}
