// States of the few monsters whose scripts choose their attacks themselves, in place of a behaviour tree.
#pragma once
#include <optional>

#include "framework/monster/Skills.h"

class AiCharacter;

// Runs the skill that the client has chosen last.
class stateSkillAttackingTemplate : public FSMState {
 public:
  stateSkillAttackingTemplate(AiCharacter& owner, const SkillSet& skills)
      : m_owner(owner), m_skillMapInfo(skills) {}
  void OnEnter() override;
  void OnPreTick(float dt) override;
  Routine OnTick() override;
  void OnExit() override;

  std::optional<int> m_nCurSkillID;  // to be set before the state is entered

 private:
  Routine Run(Routine skill);

  AiCharacter& m_owner;
  const SkillSet& m_skillMapInfo;
  const SkillStyle* m_curSkillInterState = nullptr;
};

// A hit-stun in which the monster looks for its next attack, once a stun and at each logic step.
class stateKnock : public FSMState {
 public:
  using AiCheckFun = void (*)(AiCharacter& owner);
  stateKnock(AiCharacter& owner, AiCheckFun chooseAttack) : m_owner(owner), m_AiCheckFun(chooseAttack) {}
  Routine OnTick() override;
  void OnLogic(int) override { Choose(); }

 private:
  void Choose();

  AiCharacter& m_owner;
  const AiCheckFun m_AiCheckFun;
};
