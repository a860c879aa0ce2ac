// A character of the headless client: its controller's states, its reactions to hits, and its hit points.
#pragma once
#include <algorithm>
#include <deque>

#include "client/Character.h"
#include "headless/characters/Figure.h"

class Fighter : public Figure, public virtual Character {
 public:
  static constexpr float Sight = 600;

  Fighter(World& world, std::string key, Vector3 position, float hitPoints, float armour);

  BehaviourGraph& GetBehaviourGraph() override { return Graph(); }
  Characters FindAttackableEntities(float range, float angle) override;
  Characters FindAttackableEntities(float range, float angle, Vector3 direction, Vector3 apex) override;
  Characters FindAttackableEntitiesByCircle(float range) override;
  Characters FindAttackableEntitiesByCircle(float range, Vector3 centre) override;
  Characters FindEntitiesByRect(float length, float width) override;
  Characters FindEntitiesByRect(Vector3 start, Vector3 end, float halfWidth) override;
  void DelayAttackTargetWithSkillIndex(int skill, int hitIndex, Character& target,
                                       int attackDirection) override;
  void RangedAttackCurTarget_Long(bool lock, int projectile, int skill, int hitIndex) override;
  void DoCamberRangedAttack(bool lock, int projectile, int skill, int hitIndex, float angle,
                            int count) override;
  void DoSetOrRandomDirectionRangedAttack(bool relativeToWorld, int count, float angleMin, float angleMax,
                                          int projectile, int skill, int hitIndex) override;
  void ApplyKnockBack(Vector3 direction, float seconds, float distance) override;
  void DelayKnockBack(Vector3 direction, float seconds, float distance) override;
  void ApplyKnockDown() override;
  void ApplyPushBack(Vector3 displacement) override;
  bool IsCanPushBack() const override { return !traces.unbreakable; }
  void ApplyRadialPush(Character& source, float distance) override;
  void DelayTakeDamage(float amount, Character& attacker) override;
  void PlayEffectForBeAttack(Vornesk::BeAttackEffect kind, int variant) override;
  void PlaySoundEffect(int sound) override;
  void PlaySoundOfEvent(std::string_view group, std::string_view event) override;
  void TurnToTarget() override;
  void Teleport(Vector3 position) override;
  void Teleport(Vector3 position, Vector3 direction) override;
  void SetTemporaryState_OwingToSkill(Vornesk::TemporaryState state, bool on) override;
  void DisableCollideWithCharacter(bool on) override;
  void SetDeathDissolveDelay(float seconds) override;
  int GetCRID() const override { return m_id; }

  void Update(float dt) override;
  bool Alive() const { return !removed && m_hitPoints > 0; }
  virtual bool IsOnPlayersSide() const = 0;
  virtual Character* FindEnemy();  // the nearest one in sight
  Character* Target();

  // Reported at the start of the next frame, or right after a blow that lands before.
  void Request(Vornesk::ControllerState wanted);
  // A hit that lands, with the damage of the client's data or with a fixed one.
  void Take(Fighter& attacker, int skill, int hitIndex, std::optional<float> amount = {});
  void Die();
  void Fire(int skill);  // one that runs in kSkillAttacking
  void Recover(float hitPoints) { m_hitPoints = std::min(m_fullHitPoints, m_hitPoints + hitPoints); }

  Vornesk::ControllerState state = Vornesk::kIdling;
  float stateSeconds = 0;  // since it was entered
  Ref<Character> target;
  float approach = 0;  // how far the running skill may still carry it towards its target
  float speed = 250;
  double lastHit = 0;  // when one of its own landed
  Vector3 goal{0};     // where it walks while it moves

 protected:
  Component* FindComponent(std::string_view type, std::string_view instanceName) override;
  virtual Vornesk::ControllerState Rest() const = 0;  // where a state leads that ends by itself
  virtual void Act(float dt) = 0;                     // by its own will, unless it is stunned
  virtual void Leaving() {}                           // the state, whose end isn't reported yet
  virtual void Entered() {}                           // a new state, already reported
  virtual float Damage(int skill) = 0;                // of one hit, from the client's data
  virtual std::string Title(int skill) const;         // in the transcript
  virtual void Died() = 0;
  bool Stunned() const;
  std::string_view BreaksOff() const;  // what a transcript says of a skill that the state has broken off
  void Enter(Vornesk::ControllerState next);
  void WalkTo(Vector3 goal, float dt);
  void Approach(float dt);  // while a skill carries it to its target

 private:
  void KnockBack(Vector3 direction, float seconds, float distance);
  void ReportStates(double askedUntil);
  void Shoot(Vector3 direction, int skill, int hitIndex);
  Characters Enemies(const std::function<bool(Vector3)>& inside);

  struct StateRequest {
    Vornesk::ControllerState state;
    double asked;
  };

  const int m_id;
  std::deque<StateRequest> m_requests;

 protected:
  const float m_fullHitPoints;
  float m_hitPoints;
  float m_armour;  // takes half of each hit until it breaks, and comes back after a while
  const float m_fullArmour;

 private:
  float m_armourBack = 0;   // seconds until then
  Vector3 m_push{0};        // by a knock-back, per second
  float m_pushSeconds = 0;  // how long it lasts
  float m_stunSeconds = 0;
  float m_dissolve = 0;
};
