/*
 * Reports the same low health to a demon nine times and counts the trigger calls after each
 * report, first with three possible targets in the world, then with four.
 */
#include "tests/Fixture.h"

namespace {

TEST_F(Fixture, WheelDemonsCallForHelpFromTwoSidesAtEachTenth) {
  const auto fired = [&] {
    Mob& demon = Monster("Scripts/Monster/JYFB/JYBOSS_DHZO_000");
    std::vector<size_t> counts;
    for (int report = 0; report < 9; ++report) {
      journal.calls.clear();
      demon.Call([](Script& script) { script.NofityCurHpPercent(0.15f); });
      counts.push_back(Calls("MyTriggerAllTargets").size());
    }
    demon.Remove();
    return counts;
  };
  for (const char* key : {"Trigger1", "Trigger2", "Trigger3"}) world.Add(key);
  size_t calls = 0;
  for (int i = 0; i < 10; ++i) {
    for (size_t count : fired()) {
      EXPECT_TRUE(count == 0 || count == 2) << "one side alone";
      calls += count;
    }
  }
  EXPECT_GT(calls, 0u);
  // Eight tenths, 0.9 down to 0.2, lie above 0.15; at two calls each, ten demons would reach 160
  // if none stayed silent.
  EXPECT_LT(calls, 160u);
  world.Add("Trigger4");
  EXPECT_EQ(fired(), (std::vector<size_t>{2, 2, 2, 2, 2, 2, 2, 2, 0}));
}

}  // namespace
