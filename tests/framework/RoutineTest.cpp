/*
 * Resumes coroutines by hand with a step in seconds, then runs states whose OnTick is such a
 * routine in a FiniteStateMachine. Time passes only through the step handed to Resume or OnTick,
 * so the results can be counted out exactly. The machine tests let Noted states write into one
 * shared log, and Take empties it, so that an expectation covers just what happened since the last
 * one.
 */
#include "client/Routine.h"

#include <gtest/gtest.h>

#include <string>
#include <vector>

#include "client/Client.h"
#include "framework/FSM.h"

namespace {

using Log = std::vector<std::string>;

Routine Inner(Log& log) {
  log.push_back("inner");
  co_await WaitForSecond(0.25f);
  log.push_back("inner end");
}

Routine Outer(Log& log) {
  Clock clock;
  log.push_back("start");
  co_await clock.Until(0);  // passed already
  co_await Inner(log);
  // The clock was made before Inner ran and has counted its 0.25, so this waits only for the other
  // 0.25.
  co_await clock.Until(0.5f);
  log.push_back("half");
  co_await WaitForSecond(0.5f);
  log.push_back("one");
}

TEST(Routine, WaitsOnOneClockWithRoutinesInside) {
  Log log;
  Routine routine = Outer(log);
  EXPECT_TRUE(log.empty());  // made, not started
  std::vector<size_t> lines;
  while (routine) {
    routine.Resume(0.25f);
    lines.push_back(log.size());
  }
  // the first step is not counted: 0, 0.25, 0.5, 0.75, 1
  EXPECT_EQ(lines, (std::vector<size_t>{2, 3, 4, 4, 5}));
}

Routine Wait(float seconds) { co_await WaitForSecond(seconds); }

TEST(Routine, WaitsForDecimalsAndNotForZero) {
  const auto resumes = [](float seconds, float step) {
    Routine routine = Wait(seconds);
    int count = 0;
    for (; routine; ++count) routine.Resume(step);
    return count - 1;  // the first starts it
  };
  // 3.2 / 0.25 = 12.8, so the 13th step ends the wait. For 1.2 / 0.1 the rounding of the summed
  // steps must not cost a 13th.
  EXPECT_EQ(resumes(3.2f, 0.25f), 13);
  EXPECT_EQ(resumes(1.2f, 0.1f), 12);
  EXPECT_EQ(resumes(0, 0.1f), 0);
}

Routine Break() {
  co_await WaitForSecond(0.1f);
  throw std::runtime_error("broken");
}

Routine Passes(Log& log) {
  co_await Break();
  log.push_back("never");
}

TEST(Routine, HandsErrorsToWhoeverResumesIt) {
  Log log;
  Routine routine = Passes(log);
  routine.Resume(0);
  EXPECT_THROW(routine.Resume(1), std::runtime_error);
  // The error has passed through both routines and ended them, so the outer one counts as finished
  // and its line after the wait is never reached.
  EXPECT_FALSE(routine);
  EXPECT_TRUE(log.empty());
}

struct Errors : DiagnosticLog {
  void Print(std::string_view) override {}
  void Error(std::string_view line) override { lines.emplace_back(line); }
  Log lines;
};

// Notes what is called, and runs a routine with one wait.
struct Noted : FSMState {
  Noted(Log& log, std::string name) : log(log), name(std::move(name)) {}
  void OnEnter() override { log.push_back(name + " enter"); }
  void OnPreTick(float) override { log.push_back(name + " pre"); }
  Routine OnTick() override {
    log.push_back(name + " tick");
    // Runs before the first wait, so a test can make the state act from inside its own routine.
    if (act) act();
    co_await NextFrame();
    log.push_back(name + " end");
  }
  void OnLogic(int argument) override { log.push_back(name + " logic " + std::to_string(argument)); }
  void OnExit() override { log.push_back(name + " exit"); }
  Log& log;
  std::string name;
  std::function<void()> act;
};

struct Machine : testing::Test {
  Errors errors;
  // Members are built in this order: errors before the machine that takes it, log before the
  // states that refer to it.
  FiniteStateMachine fsm{errors};
  Log log;
  std::shared_ptr<Noted> idle = std::make_shared<Noted>(log, "idle");
  std::shared_ptr<Noted> stun = std::make_shared<Noted>(log, "stun");
  Log Take() { return std::exchange(log, {}); }
  void SetUp() override {
    fsm.Register({Vornesk::kIdling}, idle);
    fsm.Register({Vornesk::kKnockBacking, Vornesk::kKnockDown}, stun);
  }
};

TEST_F(Machine, RunsStatesInTheirOrder) {
  fsm.SetState(Vornesk::kIdling);
  fsm.OnTick(0.1f);
  fsm.OnLogic(7);
  EXPECT_EQ(Take(), (Log{"idle enter", "idle pre", "idle tick", "idle logic 7"}));
  fsm.SetState(Vornesk::kKnockBacking);  // the suspended routine is abandoned
  fsm.SetState(Vornesk::kKnockDown);     // the same object, entered anew
  EXPECT_EQ(Take(), (Log{"idle exit", "stun enter", "stun exit", "stun enter"}));
  // The first tick starts the routine, the second takes it past its wait, and the third shows that
  // a finished one isn't started again.
  for (int i = 0; i < 3; ++i) fsm.OnTick(0.1f);
  EXPECT_EQ(Take(), (Log{"stun pre", "stun tick", "stun pre", "stun end", "stun pre"}));
  fsm.SetState(Vornesk::kMoving);  // nothing is registered for it
  fsm.OnTick(0.1f);
  fsm.OnLogic(1);
  EXPECT_EQ(Take(), Log{"stun exit"});
  EXPECT_EQ(fsm.m_eCurState, Vornesk::kMoving);
  EXPECT_EQ(fsm.m_ePreState, Vornesk::kKnockDown);
}

TEST_F(Machine, LetsARoutineCauseItsOwnStateToBeLeft) {
  idle->act = [&] {
    // Exit and enter run at once, inside the routine that asked for them. It still reaches its
    // wait but is never resumed, so no "idle end" follows, and stun is first ticked by the next
    // OnTick.
    fsm.SetState(Vornesk::kKnockDown);
    log.push_back("idle goes on to its wait");
  };
  fsm.SetState(Vornesk::kIdling);
  fsm.OnTick(0.1f);
  EXPECT_EQ(Take(), (Log{"idle enter", "idle pre", "idle tick", "idle exit", "stun enter",
                         "idle goes on to its wait"}));
  fsm.OnTick(0.1f);
  EXPECT_EQ(Take(), (Log{"stun pre", "stun tick"}));
}

TEST_F(Machine, SurvivesAStateThatIsLeftWhileItIsEntered) {
  struct Hasty : FSMState {
    explicit Hasty(FiniteStateMachine& fsm) : fsm(fsm) {}
    // This nested change is complete before the outer SetState returns, and the outer one must not
    // make kMoving current again afterwards.
    void OnEnter() override { fsm.SetState(Vornesk::kIdling); }
    FiniteStateMachine& fsm;
  };
  fsm.Register({Vornesk::kMoving}, std::make_shared<Hasty>(fsm));
  fsm.SetState(Vornesk::kMoving);
  fsm.OnTick(0.1f);
  EXPECT_EQ(Take(), (Log{"idle enter", "idle pre", "idle tick"}));
}

TEST_F(Machine, LogsAnErrorOnceAndStaysInTheState) {
  idle->act = [] { throw std::runtime_error("no such door"); };
  fsm.SetState(Vornesk::kIdling);
  try {
    fsm.OnTick(0.1f);
    FAIL();
  } catch (const std::runtime_error& error) {
    EXPECT_STREQ(error.what(), "FSM resume error!");
  }
  EXPECT_EQ(errors.lines.size(), 1u);
  EXPECT_NE(errors.lines.front().find("no such door"), std::string::npos);
  Take();
  fsm.OnTick(0.1f);
  // Only the pre-tick is left: the failed routine is gone and neither resumed nor started again.
  EXPECT_EQ(Take(), Log{"idle pre"});
}

}  // namespace
