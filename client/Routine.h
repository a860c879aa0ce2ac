// Code with waits in it: a routine runs to its next wait and goes on there when it is resumed in a later
// frame.
//
//   Routine Quake() {
//     Clock clock;                 // starts at 0; the step that starts the routine is not counted
//     co_await clock.Until(1.2f);  // goes on in the first frame at or past the time
//     co_await Aftershock();       // another routine, in the same frame budget
//   }
//
// Pass values and Refs into a routine: a reference or a captured lambda may be gone after the first wait.
#pragma once
#include <coroutine>
#include <exception>
#include <utility>

class [[nodiscard]] Routine {
 public:
  struct promise_type;
  using Handle = std::coroutine_handle<promise_type>;

  Routine() = default;
  explicit Routine(Handle handle) : m_handle(handle) {}
  Routine(Routine&& other) noexcept : m_handle(std::exchange(other.m_handle, {})) {}
  Routine& operator=(Routine other) noexcept {
    std::swap(m_handle, other.m_handle);
    return *this;
  }
  ~Routine() {
    if (m_handle) m_handle.destroy();
  }

  // Whether there is something left to run.
  explicit operator bool() const { return m_handle && !m_handle.done(); }
  // One frame of dt seconds: runs to the next wait or to the end. An error of the routine comes out here.
  void Resume(float dt);

  struct Awaiter;
  Awaiter operator co_await() &&;

 private:
  Handle m_handle;
};

// A routine and those it awaits are resumed as one: only the innermost runs, and a frame in which its wait is
// not over costs an addition and a comparison.
struct RoutineChain {
  Routine::Handle innermost;
  double now = 0;
  double until = 0;
  bool started = false;

  static inline RoutineChain* running = nullptr;  // one thread runs all scripts
};

struct Routine::promise_type {
  RoutineChain chain;
  Handle caller;
  std::exception_ptr error;

  Routine get_return_object() {
    chain.innermost = Handle::from_promise(*this);
    return Routine(chain.innermost);
  }
  std::suspend_always initial_suspend() noexcept { return {}; }
  struct BackToCaller {
    bool await_ready() noexcept { return false; }
    std::coroutine_handle<> await_suspend(Handle ended) noexcept {
      if (Handle caller = ended.promise().caller) return caller;
      return std::noop_coroutine();
    }
    void await_resume() noexcept {}
  };
  BackToCaller final_suspend() noexcept { return {}; }
  void return_void() {}
  void unhandled_exception() { error = std::current_exception(); }
};

// Counts from where a routine makes it.
class Clock {
 public:
  struct Wait {
    double until;
    bool await_ready() const { return RoutineChain::running->now >= until; }
    void await_suspend(Routine::Handle waiting) {
      RoutineChain::running->innermost = waiting;
      RoutineChain::running->until = until;
    }
    void await_resume() {}
  };
  // A time already passed does not wait. The allowance is for decimals that a float holds a little too large.
  Wait Until(float seconds) const { return {m_start + seconds - 1e-6}; }
  bool Reached(float seconds) const { return Until(seconds).await_ready(); }
  float Now() const { return static_cast<float>(RoutineChain::running->now - m_start); }

 private:
  double m_start = RoutineChain::running->now;
};

struct NextFrame : Clock::Wait {
  NextFrame() : Wait{0} {}
  bool await_ready() const { return false; }
};

// 0 or less returns at once.
inline Clock::Wait WaitForSecond(float seconds) { return Clock().Until(seconds); }

struct Routine::Awaiter {
  Handle inner;
  bool await_ready() const { return !inner || inner.done(); }
  Handle await_suspend(Handle caller) {
    inner.promise().caller = caller;
    return inner;
  }
  void await_resume() {
    if (inner && inner.promise().error) std::rethrow_exception(inner.promise().error);
  }
};

inline Routine::Awaiter Routine::operator co_await() && { return {m_handle}; }

inline void Routine::Resume(float dt) {
  if (!*this) return;
  RoutineChain& chain = m_handle.promise().chain;
  if (std::exchange(chain.started, true)) chain.now += dt;
  if (chain.now < chain.until) return;
  RoutineChain* outer = std::exchange(RoutineChain::running, &chain);
  chain.innermost.resume();
  RoutineChain::running = outer;
  if (m_handle.done() && m_handle.promise().error) std::rethrow_exception(m_handle.promise().error);
}
