// One hit of a skill: whom it catches, how they react, and the client's order to deal it.
//
// The fields with a type letter (m_fActionTime, m_nKnockBackType) are the game's own names for its skill
// data, here and in all records of skills, misspellings included. All other names are this layer's.
#pragma once
#include <optional>

#include "client/Vector3.h"
#include "client/Vornesk.h"
#include "framework/GameDefine.h"

class BehaviourGraph;
struct DamageAction;
// Answers whether the hit caught anyone. Hits are counted from 1.
using HitFunction = bool(const DamageAction& hit, Character& owner, int skill, int number);

// A field that is not set switches its step off. Records write a hit as a line:
//   At(1.2f).Rect(300, 100).KnockBack(0.2f, 100, KnockBack_Center)
struct DamageAction {
  float m_fDamageTime = 0;             // seconds from the start of the skill
  int m_nDamageTimes = 1;              // the hit comes that often
  float m_fDamageDalay = 0;            // seconds from one time to the next
  std::optional<float> m_FocusTime;    // of the warning before a marked strike
  std::optional<float> m_eEffectTime;  // of the strike's own effect

  HitFunction* DoAttack = nullptr;  // resolves this hit in its own way

  bool atSpot = false;  // around the spots that the skill has aimed at, not around the owner
  int spot = 0;         // only that one, counted from 1
  int number = 0;       // dealt as that hit, counted from 1, in place of its own place in the skill
  int (*numberFor)(int caught) = nullptr;  // the same by how many it caught; 0 deals none
  bool damageFirst = false;                // before the reactions

  // Range with angle: a sector ahead. Range alone: a circle. Length with width: a rectangle ahead. None of
  // them: the current target.
  std::optional<float> m_fCheckRange;
  std::optional<float> m_fCheckAngle;
  std::optional<float> m_fRectLength;
  std::optional<float> m_fRectWidth;

  std::optional<float> m_fKnockBackTime;
  std::optional<float> m_fKnockBackDist;
  gKnockBackActionType m_nKnockBackType = KnockBack_Left;
  gKnockBackDirType m_nKnockDirType = Attacker_Dir;
  bool pushesLater = false;  // once the hit lands
  // Each of these three has a reader of its own: the common hit, the shape attacks, the professions' skills.
  // KnockDown sets them all.
  std::optional<gKnockDownActionType> m_knockDownActionType;
  std::optional<gKnockDownActionType> m_KnockDownActionType;
  std::optional<gKnockDownActionType> m_nKnockDownType;
  std::optional<float> m_fRadiaPushDist;

  std::optional<float> damage;  // in place of the client's, more or less by up to the spread
  float damageSpread = 0;

  std::optional<int> m_fEffectType;
  std::optional<int> m_nHitSoundID;

  // Ranged hits
  std::optional<int> m_nProjectileID;
  bool m_fLockAttack = false;         // the projectile follows its target
  float m_tAngles = 0;                // the arc of a volley, in degrees
  std::optional<int> m_tHuoQiuCount;  // and its projectiles
  bool m_nSetOrRandDirAttack = false;
  int m_nSetOrRandCount = 0;
  float m_fDirAngleMin = 0;
  float m_fDirAngleMax = 0;
  bool m_nIsRelativeWorld = false;

  // Players and their immortals
  float m_fFrontDis = 0;    // moves a sector ahead of a player, any shape ahead of an immortal
  int attackDirection = 0;  // chooses between two reactions of the target
  // When the hit caught anyone, the attack animation goes on at this speed for a moment.
  std::optional<float> fSetActionPlaySpeed;

  DamageAction& Cone(float range, float angle);
  DamageAction& Circle(float range);
  DamageAction& Rect(float length, float width);
  DamageAction& Ahead(float distance);  // moves that shape
  DamageAction& Spot(float range, float angle = 360);
  DamageAction& On(int spot);
  DamageAction& As(int number);
  DamageAction& As(int (*numberFor)(int caught));
  DamageAction& DamageFirst();
  DamageAction& KnockBack(float seconds, float distance, gKnockBackActionType kind,
                          gKnockBackDirType rule = Attacker_Dir);
  DamageAction& PushesLater();
  DamageAction& KnockDown(gKnockDownActionType kind);
  DamageAction& Damage(float amount, float spread = 0);
  DamageAction& Effect(int variant);  // on whom it hits
  DamageAction& By(HitFunction* resolves);
  DamageAction& Projectile(int id, bool locks = false);
  DamageAction& Arc(float angle, int count);                      // of such projectiles, ahead
  DamageAction& Scatter(int count, float least, float greatest);  // at random between two angles
  DamageAction& Repeat(int times, float gap);
  DamageAction& From(int attackDirection);
  DamageAction& Stop(float speed);  // 0 freezes the attack animation
};
DamageAction At(float seconds);

// Reactions. A later knock-back comes once the hit lands.
void DoKnockBack(Character& target, Vector3 direction, float seconds, float distance,
                 gKnockBackActionType kind, bool later = false);
void PlayKnockBackAction(Character& target, gKnockBackActionType kind);  // without moving the target
void DoKnockDown(Character& target, gKnockDownActionType kind);
Vector3 KnockDirection(gKnockBackDirType rule, const Character& attacker, const Character& target);

// Animation branches of a skill
void TriggerHATSkillAttack_First(Character& owner, int skill);
void TriggerHATSkillAttack_First(BehaviourGraph& graph, int skill);
void TriggerHATSkillAttack_Second(Character& owner, int skill);

// Whom the shape of a hit catches.
Characters TargetsOf(Character& owner, const DamageAction& hit);

// Orders the damage of a hit.
void Deal(const DamageAction& hit, Character& owner, int skill, int number, Character& target);

// The common hit applies a knock-back only with a time and a distance above 0, and then a knock-down as well.
// Answers whether it caught anyone.
bool DoCommonUseSkillAttack(const DamageAction& hit, Character& owner, int skill, int number);
void HitTargets(const Characters& targets, Character& owner, const DamageAction& hit, int skill, int number);
// The same, with the damage in somebody else's name.
void HitTargets(const Characters& targets, Character& owner, const DamageAction& hit, int skill, int number,
                Character& dealer);
void DoCommonUseSkillRangeAttack(const DamageAction& hit, Character& owner, int skill, int number);

// Shape attacks serve as DoAttack. They apply a knock-back whenever its time is set, and a knock-down only
// without one.
bool FanShapedSkillAttack(const DamageAction& hit, Character& owner, int skill, int number);
bool RectangleSkillAttack(const DamageAction& hit, Character& owner, int skill, int number);
bool CircleSkillAttack(const DamageAction& hit, Character& owner, int skill, int number);
bool CircleSkillAttack(const DamageAction& hit, Character& owner, int skill, int number, Vector3 centre);
bool CircleSkillAttack_ApplyRadialPush(const DamageAction& hit, Character& owner, int skill, int number);
bool RangedAttack(const DamageAction& hit, Character& owner, int skill, int number);
bool CamberRangedAttack(const DamageAction& hit, Character& owner, int skill, int number);
