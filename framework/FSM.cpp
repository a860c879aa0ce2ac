#include "framework/FSM.h"

#include <fmt/format.h>

#include <stdexcept>

#include "client/Client.h"

bool CurrentRoutine::Turn::Run(DiagnosticLog& log, const char* kind, int number) {
  if (!m_routine) return false;
  const auto fail = [&](const char* message) {
    log.Error(fmt::format("{}\n  in the routine of {} {}", message, kind, number));
    throw std::runtime_error("FSM resume error!");
  };
  try {
    m_routine.Run();
  } catch (const std::exception& error) {
    fail(error.what());
  } catch (...) {
    fail("unknown error");
  }
  return true;
}

void FiniteStateMachine::Register(std::initializer_list<State> states, std::shared_ptr<FSMState> object) {
  for (State state : states) m_states.emplace_back(state, object);
}

void FiniteStateMachine::SetState(State state) {
  // An exit or an entry may ask for a further state, which a client may report at once: that one is then left
  // again.
  while (FSMState* left = std::exchange(m_current, nullptr)) left->OnExit();
  m_routine.Drop();
  m_ePreState = m_eCurState;
  m_eCurState = state;
  FSMState* entered = nullptr;
  for (const auto& [registered, object] : m_states) {
    if (registered == state) entered = object.get();
  }
  m_current = entered;
  if (entered) entered->OnEnter();
  if (entered && m_current == entered) m_routine.Start(entered->OnTick());
}

void FiniteStateMachine::Tick(float dt) {
  CurrentRoutine::Turn turn(m_routine);  // taken first: a state that OnPreTick leaves still gets this frame
  m_current->OnPreTick(dt);
  if (!turn.StillWaits(dt)) turn.Run(m_log, "state", m_eCurState.value_or(State{}));
}

void FiniteStateMachine::OnLogic(int argument) {
  if (m_current) m_current->OnLogic(argument);
}
