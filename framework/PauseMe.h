// Hit-stop: freezes a character's attack animation for a time and then moves its controller on.
#pragma once
#include "framework/FSM.h"

class Character;

class statePauseMe : public FSMState {
 public:
  explicit statePauseMe(Character& owner) : m_owner(owner) {}
  void OnEnter() override;
  Routine OnTick() override;
  void OnExit() override;

  float m_fPauseTime = 0;  // to be set before the state is asked for
  Vornesk::ControllerState m_nAfterPauseState = Vornesk::kShowTime;

 private:
  Character& m_owner;
};
