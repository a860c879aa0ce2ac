// The state machine of a character. The client's controller owns the state and reports each change; the
// machine runs what the character's script has registered for it.
#pragma once
#include <initializer_list>
#include <memory>
#include <optional>
#include <utility>
#include <vector>

#include "client/Routine.h"
#include "client/Vornesk.h"

class DiagnosticLog;

// Holds the routine that is current. A routine may cause its own replacement while it runs: it then carries
// on to its next wait and is let go of only after it has returned.
class CurrentRoutine {
 public:
  void Start(Routine next) {
    m_routine = std::move(next);
    m_replaced = true;
  }
  void Drop() { Start({}); }
  // Takes the frame's time; true when the routine has nothing else to do in it, and needs no turn.
  bool StillWaits(float dt) { return m_routine.StillWaits(dt); }

  // The routine's part of a frame in which it does something. What it throws is logged with the place and
  // comes out as "FSM resume error!".
  class Turn {
   public:
    explicit Turn(CurrentRoutine& holder) : m_holder(holder), m_routine(std::move(holder.m_routine)) {
      holder.m_replaced = false;
    }
    ~Turn() {
      if (!m_holder.m_replaced && m_routine) m_holder.m_routine = std::move(m_routine);
    }
    Turn(const Turn&) = delete;
    bool StillWaits(float dt) { return m_routine.StillWaits(dt); }
    // Answers whether there was something to run.
    bool Run(DiagnosticLog& log, const char* kind, int number);

   private:
    CurrentRoutine& m_holder;
    Routine m_routine;
  };

 private:
  Routine m_routine;
  bool m_replaced = false;
};

// A state belongs to one character and keeps its fields from one entry to the next.
class FSMState {
 public:
  virtual ~FSMState() = default;
  virtual void OnEnter() {}
  virtual void OnPreTick(float /*dt*/) {}  // every frame, also after the routine has ended
  virtual Routine OnTick() { return {}; }  // made on entry, first run in the next frame
  virtual void OnLogic(int /*argument*/) {}
  virtual void OnExit() {}
};

class FiniteStateMachine {
 public:
  using State = Vornesk::ControllerState;

  explicit FiniteStateMachine(DiagnosticLog& log) : m_log(log) {}

  // One object may serve several states. A state under which nothing is registered is valid, and nothing runs
  // in it.
  void Register(std::initializer_list<State> states, std::shared_ptr<FSMState> object);

  void SetState(State state);
  void OnTick(float dt) {
    if (m_current) Tick(dt);
  }
  void OnLogic(int argument);

  std::optional<State> m_eCurState;
  std::optional<State> m_ePreState;

 private:
  void Tick(float dt);

  FSMState* m_current = nullptr;
  CurrentRoutine m_routine;
  DiagnosticLog& m_log;
  std::vector<std::pair<State, std::shared_ptr<FSMState>>> m_states;
};
