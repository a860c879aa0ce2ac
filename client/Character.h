// Characters and the controllers that move them. Damage, cooldowns and projectiles are the client's data:
// scripts name a skill and the number of its hit, counted from 0.
#pragma once
#include <vector>

#include "client/SceneEntity.h"

class CharacterController : public Component {
 public:
  // Asks for a state. The change is reported by OnFSMStateChange, usually after this has returned.
  virtual void SetState(Vornesk::ControllerState state) = 0;
  virtual Character* GetTarget() = 0;
  virtual void EnableUpdateMotionDeltaFromHBT(bool on) = 0;  // motion comes from the animation while on
  // Stretches a skill's own motion so that it reaches the target, up to that distance, until it is reset.
  virtual void UpdateSkillMotionScaleToTarget(float distance) = 0;
  virtual void ResetSkllMotionScale(float scale) = 0;
  virtual void PerfromEffectOnTarget(Vector3 position, std::string_view particle, float seconds) = 0;
};

class RPG_AiControllerComponent : public virtual CharacterController {
 public:
  static constexpr std::string_view Type = "RPG_AiControllerComponent";
  virtual bool HasValidTarget() = 0;
  virtual void AcquireTarget() = 0;
  virtual void FaceToTargetSmooth() = 0;
  virtual void EnableMoveToTarget(bool on) = 0;
  virtual void SetPointWithoutTarget(Vector3 point) = 0;           // where to go while there is no target
  virtual bool IsTargetInThisRange(float range, float angle) = 0;  // in the sector ahead
  virtual float GetProjectedDirAndDistanceFromTarget(Vector3& direction) = 0;  // writes the direction
  // Marks the spot where the target stands with a warning, and aims there from now on.
  virtual void UpdateTargetPointByTargetEntity(std::string_view particle) = 0;

  // For monsters whose scripts choose what they do, in place of a behaviour tree
  virtual void TrySkillAttack(int skill) = 0;  // answered by OnSetCurSkillID and the state kSkillAttacking
  virtual void TryMeleeAttack() = 0;           // answered by the state kMeleeAttacking
  virtual void RequestPath(Vector3 goal) = 0;
  virtual void SetDesiredSpeed(float speed) = 0;
};

// One state of a player's controller, as far as scripts may change it.
class ControllerState {
 public:
  virtual ~ControllerState() = default;
  virtual void SetProperty(std::string_view name, float value) = 0;
  virtual float GetProperty(std::string_view name) const = 0;
};

class RPG_PlayerControllerComponent : public virtual CharacterController {
 public:
  static constexpr std::string_view Type = "RPG_PlayerControllerComponent";
  // Input, answered for this frame.
  virtual bool IsPrimaryDown() = 0;     // the attack button is held
  virtual bool IsPrimaryPressed() = 0;  // it was pressed in this frame
  virtual bool IsMovePressed() = 0;
  virtual bool IsAPressed() = 0;
  virtual bool IsQPressed() = 0;
  virtual bool IsEPressed() = 0;
  virtual bool IsAnyKeyPressed() = 0;

  virtual ControllerState& GetState(Vornesk::ControllerState state) = 0;
  // Fires a skill: the client answers with OnSetCurSkillID and the state kSkillAttacking. Four of the skills
  // that buttons fire are states of their own, which it enters in place of that one: 1 kPoSuiZhan,
  // 10 kHuiXinYiYue, 11 kJuQiZhan, 20 kMiaoMiaoXuanFeng.
  virtual void FireSkillAttack(int skill) = 0;
  // The button fires that skill next; -1 gives it back its own.
  virtual void SetButtonSkillIndex(Vornesk::SkillButton button, int skill) = 0;
  virtual void SetASkillIDResetTime(float seconds) = 0;  // A falls back to its own skill after that time
  virtual void SetDodgeLockTime(float seconds) = 0;
  virtual void SetNeedStopEffectWhenBreaked(bool stop) = 0;
  virtual void SetDashInfo(float, float, float) = 0;  // how the client moves a dash

  virtual void UpdateTargetPointFromMoveDir() = 0;
  virtual void UpdateTargetPointFromMoveDirAndFindNPC() = 0;  // within the client's own radius
  virtual void UpdateTargetPointFromMoveDirAndFindNPC(float radius) = 0;
  virtual void FindAndSetFocusAttackTarget() = 0;  // picks and faces the attack target
  virtual Character* FindAndSetAttackableTarget(float angle, float range, bool keep) = 0;
};

class Character : public virtual SceneEntity {
 public:
  virtual CharacterController* GetController() = 0;
  virtual BehaviourGraph& GetBehaviourGraph() = 0;

  // Searches answer the enemies in a shape; angles are full openings in degrees.
  virtual Characters FindAttackableEntities(float range, float angle) = 0;
  virtual Characters FindAttackableEntities(float range, float angle, Vector3 direction, Vector3 apex) = 0;
  virtual Characters FindAttackableEntitiesByCircle(float range) = 0;
  virtual Characters FindAttackableEntitiesByCircle(float range, Vector3 centre) = 0;
  virtual Characters FindEntitiesByRect(float length, float width) = 0;  // ahead
  virtual Characters FindEntitiesByRect(Vector3 start, Vector3 end, float halfWidth) = 0;

  // Deals one hit of a skill. The direction code chooses between two reactions of the target.
  virtual void DelayAttackTargetWithSkillIndex(int skill, int hitIndex, Character& target,
                                               int attackDirection = 0) = 0;
  virtual void DelayTakeDamage(float amount,
                               Character& attacker) = 0;  // a fixed amount in place of the data's
  // Projectiles deal that hit where they strike.
  virtual void RangedAttackCurTarget_Long(bool lock, int projectile, int skill, int hitIndex) = 0;
  virtual void DoCamberRangedAttack(bool lock, int projectile, int skill, int hitIndex, float angle,
                                    int count) = 0;
  virtual void DoSetOrRandomDirectionRangedAttack(bool relativeToWorld, int count, float angleMin,
                                                  float angleMax, int projectile, int skill,
                                                  int hitIndex) = 0;

  // Reactions of a character that was hit. The behaviour words "SelectKnockBack" and "SelectKnockDown", set
  // before, choose the animation.
  virtual void ApplyKnockBack(Vector3 direction, float seconds, float distance) = 0;
  virtual void DelayKnockBack(Vector3 direction, float seconds, float distance) = 0;  // once the hit lands
  virtual void ApplyKnockDown() = 0;
  virtual void ApplyPushBack(Vector3 displacement) = 0;                 // moves it at once
  virtual bool IsCanPushBack() const = 0;                               // false: a hit causes no reaction now
  virtual void ApplyRadialPush(Character& source, float distance) = 0;  // a negative distance pulls
  virtual void PlayEffectForBeAttack(Vornesk::BeAttackEffect kind, int variant) = 0;

  virtual void PlaySoundEffect(int sound) = 0;
  virtual void PlaySoundOfEvent(std::string_view group, std::string_view event) = 0;
  virtual void TurnToTarget() = 0;
  virtual void Teleport(Vector3 position) = 0;  // anywhere: stories keep the player far below the level
  virtual void Teleport(Vector3 position, Vector3 direction) = 0;
  virtual void SetTemporaryState_OwingToSkill(Vornesk::TemporaryState state, bool on) = 0;
  virtual void DisableCollideWithCharacter(bool on) = 0;  // it passes through characters meanwhile
  virtual void SetDeathDissolveDelay(float seconds) = 0;
  virtual int GetCRID() const = 0;  // stays with the character for as long as it lives
};

class AiCharacter : public virtual Character {
 public:
  RPG_AiControllerComponent* GetController() override = 0;  // every monster has one
  virtual const std::string& GetName() const = 0;           // as players read it
  virtual void PauseMeForDalo(float seconds) = 0;           // reaches its script as DealPauseMe
  virtual void BeKilledForDalo(Character& killer, bool) = 0;
  virtual std::vector<int> GetCanPerFormSkillList() = 0;  // what it could begin now, in the client's order
  // While on, the client steers a charge towards the heading.
  virtual void CrazedCowRandomHitParam(float turnFactor, float, Vector3 heading, bool on) = 0;
};

class PlayerCharacter : public virtual Character {
 public:
  RPG_PlayerControllerComponent* GetController() override = 0;
  virtual Vornesk::Profession GetProfession() const = 0;
  virtual float GetMaxHP() const = 0;
  virtual void SetHp(float points) = 0;
  virtual float GetMaxArmour() const = 0;
  virtual void SetArmour(float points) = 0;
  virtual void OnSkillStart(int skill) = 0;
  virtual void OnSkillFinish(int skill) = 0;
  virtual void SetPlayerIsFireWeaponSkill(bool on) = 0;
  virtual void SetStartSpecialSkillOrStateSyncPosFlag(bool on) = 0;  // other players see each step meanwhile
  virtual std::vector<int> GetOwnedImmortal() const = 0;             // ids; -1 is an empty slot
  virtual std::vector<int> GetOwnerWeaponSkills() const = 0;         // the same
  virtual void OnStartSkillAutoStatusBySkillIndex(int immortal) = 0;
  virtual void OnStartEffectByStateID(int state) = 0;  // one of the client's state effects
  virtual SceneEntity* GetCharacterObjectByKey(std::string_view key) = 0;  // a part of its model
};

inline Character* Vornesk::CastToCharacter(SceneEntity* entity) { return dynamic_cast<Character*>(entity); }
inline AiCharacter* Vornesk::CastToAiCharacter(SceneEntity* entity) {
  return dynamic_cast<AiCharacter*>(entity);
}
inline PlayerCharacter* Vornesk::CastToPlayer(SceneEntity* entity) {
  return dynamic_cast<PlayerCharacter*>(entity);
}
