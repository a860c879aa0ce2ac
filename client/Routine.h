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
  Routine(Routine&& other) noexcept
      : m_handle(std::exchange(other.m_handle, {})), m_progress(std::exchange(other.m_progress, {})) {}
  Routine& operator=(Routine other) noexcept {
    std::swap(m_handle, other.m_handle);
    std::swap(m_progress, other.m_progress);
    return *this;
  }
  ~Routine() {
    if (m_handle) m_handle.destroy();
  }

  // Whether there is something left to run.
  explicit operator bool() const { return static_cast<bool>(m_handle); }
  // One frame of dt seconds: runs to the next wait or to the end. An error of the routine comes out here.
  void Resume(float dt) {
    if (m_handle && !StillWaits(dt)) Run();
  }
  // The two halves of that. True when taking the frame's time is all there is to do in it.
  bool StillWaits(float dt) {
    if (!m_progress.innermost) return false;
    m_progress.now += dt;
    return m_progress.now < m_progress.until;
  }
  void Run();

  struct Awaiter;
  Awaiter operator co_await() &&;

  // A routine and those it awaits are resumed as one: only the innermost runs. How far they are is kept
  // beside the handle, so that a frame in which a wait is not over never looks at what the routine remembers.
  struct Progress {
    Handle innermost;  // none before the start
    double now = 0;
    double until = 0;
  };
  static inline Progress* running = nullptr;  // one thread runs all scripts

 private:
  Handle m_handle;
  Progress m_progress;
};

struct Routine::promise_type {
  Handle caller;
  std::exception_ptr error;

  Routine get_return_object() { return Routine(Handle::from_promise(*this)); }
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
    bool await_ready() const { return Routine::running->now >= until; }
    void await_suspend(Routine::Handle waiting) {
      Routine::running->innermost = waiting;
      Routine::running->until = until;
    }
    void await_resume() {}
  };
  // A time already passed does not wait. The allowance is for decimals that a float holds a little too large.
  Wait Until(float seconds) const { return {m_start + seconds - 1e-6}; }
  bool Reached(float seconds) const { return Until(seconds).await_ready(); }
  float Now() const { return static_cast<float>(Routine::running->now - m_start); }

 private:
  double m_start = Routine::running->now;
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

inline void Routine::Run() {
  if (!m_progress.innermost) m_progress.innermost = m_handle;
  Progress* outer = std::exchange(running, &m_progress);
  m_progress.innermost.resume();
  running = outer;
  if (!m_handle.done()) return;
  const std::exception_ptr error = m_handle.promise().error;
  *this = {};
  if (error) std::rethrow_exception(error);
}
