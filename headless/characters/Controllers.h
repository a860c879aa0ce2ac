// The controllers that scripts see on a fighter.
#pragma once
#include <map>
#include <optional>

#include "client/Character.h"

class Fighter;
class Hero;

// What mobs and the hero have in common. CharacterController is a virtual base, so a class that
// adds a component interface built on it the same way still has just one.
class Control : public virtual CharacterController {
 public:
  explicit Control(Fighter& owner) : m_owner(owner) {}
  void SetState(Vornesk::ControllerState state) override;
  Character* GetTarget() override;
  void EnableUpdateMotionDeltaFromHBT(bool on) override;
  void UpdateSkillMotionScaleToTarget(float distance) override;
  void ResetSkllMotionScale(float scale) override;
  void PerfromEffectOnTarget(Vector3 position, std::string_view particle, float seconds) override;

 protected:
  // Not owned, and must outlive the controller.
  Fighter& m_owner;
};

class MobControl : public Control, public RPG_AiControllerComponent {
 public:
  using Control::Control;
  bool HasValidTarget() override { return GetTarget() != nullptr; }
  void AcquireTarget() override;
  void FaceToTargetSmooth() override;
  void EnableMoveToTarget(bool on) override;
  void SetPointWithoutTarget(Vector3 point) override;
  bool IsTargetInThisRange(float range, float angle) override;
  float GetProjectedDirAndDistanceFromTarget(Vector3& direction) override;
  void UpdateTargetPointByTargetEntity(std::string_view particle) override;
  void TrySkillAttack(int skill) override;
  void TryMeleeAttack() override;
  void RequestPath(Vector3 goal) override;
  void SetDesiredSpeed(float speed) override;
};

// What the player's hands do in this frame.
struct Input {
  bool attack = false;         // the attack button is held
  bool attackPressed = false;  // and was pressed just now
  bool move = false;
  // Empty when no such button went down; a value of 0 still counts as a press.
  std::optional<int> button;  // a Vornesk::SkillButton that was pressed just now
  bool q = false;
  bool e = false;
  // Holding attack does not count, only its press does, while move counts for as long as it is
  // set.
  bool Any() const { return attackPressed || move || button || q || e; }
};

class StateProperties : public ControllerState {
 public:
  void SetProperty(std::string_view name, float value) override {
    m_values.insert_or_assign(std::string(name), value);
  }
  // A name that was never set gives 0, which looks the same as one set to 0.
  float GetProperty(std::string_view name) const override {
    const auto found = m_values.find(name);
    return found == m_values.end() ? 0 : found->second;
  }

 private:
  // less<> lets find take the string_view without building a string.
  std::map<std::string, float, std::less<>> m_values;
};

class HeroControl : public Control, public RPG_PlayerControllerComponent {
 public:
  // Defined in the source file, where Hero is complete, because it has to be turned into a Fighter
  // for Control.
  explicit HeroControl(Hero& owner);
  bool IsPrimaryDown() override;
  bool IsPrimaryPressed() override;
  bool IsMovePressed() override;
  bool IsAPressed() override;
  bool IsQPressed() override;
  bool IsEPressed() override;
  bool IsAnyKeyPressed() override;
  // The first request for a state creates it empty. Map entries stay where they are, so the
  // reference holds as long as the controller does.
  StateProperties& GetState(Vornesk::ControllerState state) override { return m_states[state]; }
  void FireSkillAttack(int skill) override;
  void SetButtonSkillIndex(Vornesk::SkillButton button, int skill) override;
  void SetASkillIDResetTime(float seconds) override;
  void SetDodgeLockTime(float seconds) override;
  void SetNeedStopEffectWhenBreaked(bool stop) override;
  void SetDashInfo(float a, float b, float c) override;
  void UpdateTargetPointFromMoveDir() override;
  void UpdateTargetPointFromMoveDirAndFindNPC() override;
  void UpdateTargetPointFromMoveDirAndFindNPC(float radius) override;
  void FindAndSetFocusAttackTarget() override;
  Character* FindAndSetAttackableTarget(float angle, float range, bool keep) override;

 private:
  // The same object as m_owner, kept as a Hero to reach its input and buttons.
  Hero& m_hero;
  std::map<Vornesk::ControllerState, StateProperties> m_states;
};
