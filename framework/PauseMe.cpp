/*
 * Holds the attack animation at speed 0 for m_fPauseTime seconds, then asks the controller for the
 * next state.
 */
#include "framework/PauseMe.h"

#include "client/Character.h"

void statePauseMe::OnEnter() { m_owner.GetBehaviourGraph().SetFloatVar("AttackAniPlaySpeed", 0); }

Routine statePauseMe::OnTick() {
  co_await WaitForSecond(m_fPauseTime);
  m_owner.GetController()->SetState(m_nAfterPauseState);
}

// Restored on exit, not after the wait, so leaving early also unfreezes the animation.
void statePauseMe::OnExit() { m_owner.GetBehaviourGraph().SetFloatVar("AttackAniPlaySpeed", 1); }
