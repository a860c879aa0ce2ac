/*
 * Spawns a monster script at a chosen place, drives it through one event or skill, and compares
 * the logged Teleport calls with the one expected, or with none.
 */
#include "framework/monster/Monster.h"
#include "tests/Fixture.h"

namespace {

TEST_F(Fixture, WarMachinesKeepToTheirArena) {
  const auto teleports = [&](std::string_view script, Vector3 from, auto act) {
    Mob& boss = Monster(script, from);
    // Clearing after the spawn keeps teleports made while the boss is set up out of the result.
    journal.calls.clear();
    act(boss);
    boss.Remove();
    return Calls("Teleport");
  };
  const auto leaveTheEnds = [](Mob& boss) { boss.GetScript<::Monster>()->OnLeaf("Transmit1"); };
  const auto move = [](Mob& boss) {
    boss.StartSkill(7);
    boss.Call([](Script& script) {
      // Fourteen ticks of 0.5 make up the 7 seconds; a float holds these steps exactly, so the
      // count can't drift.
      for (float t = 0; t < 7; t += 0.5f) script.OnSkillActionTick(0.5f);
    });
  };
  constexpr auto arena = "Scripts/Monster/BOSS_JYG_200";
  constexpr auto event = "Scripts/Monster/XiuLuoTingYuan/HD_XLTY_JYG_000";
  EXPECT_EQ(teleports(arena, {-800, 100, 5}, leaveTheEnds), Lines{"(-463, 0, 2123)"});
  EXPECT_EQ(teleports(arena, {800, -100, 5}, leaveTheEnds), Lines{"(388, 0, 2123)"});
  EXPECT_EQ(teleports(arena, {-739, 0, 5}, leaveTheEnds), Lines());
  EXPECT_EQ(teleports(arena, {800, 135, 5}, leaveTheEnds), Lines());
  EXPECT_EQ(teleports(event, {1, 1, 5}, move), Lines{"(-140, -269, 5)"});
  EXPECT_EQ(teleports(event, {-140, 1, 5}, move), Lines());
}

}  // namespace
