// One frame of many monsters in a running skill: think, state machine, skill tick. Beside it the same work
// done by a hand-written timer, so that the ratio shows what the framework costs. Run it by hand: tools/build
// play bench
#include <benchmark/benchmark.h>

#include <cstdlib>
#include <new>

#include "framework/Registry.h"
#include "headless/characters/Mob.h"
#include "headless/world/World.h"

static size_t allocations = 0;

[[gnu::noinline]] void* operator new(size_t size) {
  ++allocations;
  if (void* memory = std::malloc(size)) return memory;
  throw std::bad_alloc();
}
[[gnu::noinline]] void operator delete(void* memory) noexcept { std::free(memory); }
[[gnu::noinline]] void operator delete(void* memory, size_t) noexcept { std::free(memory); }

static void Finish(benchmark::State& state, size_t before) {
  const size_t made = allocations - before;
  const double work = static_cast<double>(state.iterations()) * static_cast<double>(state.range(0));
  state.counters["each"] =
      benchmark::Counter(work, benchmark::Counter::kIsRate | benchmark::Counter::kInvert);
  state.counters["allocations"] = static_cast<double>(made);
}

static void Frame(benchmark::State& state) {
  World world(AllScripts());
  world.journal.on = false;
  world.clock.step = 1e-6f;  // the skill never gets to its next hit
  std::vector<Script*> scripts;
  for (int i = 0; i < state.range(0); ++i) {
    Mob& mob = world.AddMonster("Scripts/Monster/JY_LFQS_000", {0, 0, 0});
    mob.StartSkill(2);
    scripts.push_back(mob.scripts.front().get());
  }
  const auto frame = [&] {
    for (Script* script : scripts) {
      script->OnThink();
      benchmark::DoNotOptimize(script->OnSkillActionTick(world.clock.step));
    }
  };
  frame();  // starts the routines
  const size_t before = allocations;
  for (auto _ : state) frame();
  Finish(state, before);
}

// What a programmer would write by hand for one skill of one monster.
struct Timer {
  float now = 0;
  int hit = 0;
  std::vector<float> times = {2.1f, 2.8f, 3.8f};
  virtual ~Timer() = default;
  virtual bool Tick(float dt) {
    now += dt;
    while (hit < 3 && now >= times[hit]) ++hit;
    return now >= 4.2f;
  }
};

static void ByHand(benchmark::State& state) {
  std::vector<std::unique_ptr<Timer>> timers;
  for (int i = 0; i < state.range(0); ++i) timers.push_back(std::make_unique<Timer>());
  const size_t before = allocations;
  for (auto _ : state) {
    for (const auto& timer : timers) benchmark::DoNotOptimize(timer->Tick(1e-6f));
  }
  Finish(state, before);
}

BENCHMARK(Frame)->Arg(100)->Arg(10000)->Arg(100000);
BENCHMARK(ByHand)->Arg(100)->Arg(10000)->Arg(100000);
BENCHMARK_MAIN();
