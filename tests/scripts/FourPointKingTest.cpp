/*
 * Plays the king's skill 6 against one to four players, adding one after each round, and reads the
 * damage calls.
 */
#include "tests/Fixture.h"

namespace {

TEST_F(Fixture, TheKingsBombHitsTheFewHardestAndSparesACrowd) {
  Mob& king = Monster("Scripts/Monster/BOSS_GMTW_200");
  king.target = &Player({300, 0, 0});
  for (size_t caught = 1; caught <= 4; ++caught) {
    SCOPED_TRACE(caught);
    journal.calls.clear();
    king.StartSkill(6);
    king.Call([](Script& script) {
      while (!script.OnSkillActionTick(0.125f)) {
      }
    });
    king.StopSkill();
    const Lines damage = Calls("DelayAttackTargetWithSkillIndex");
    // The second number falls as more are caught: 3 for one player, 2 for two, 1 for three. Four
    // take nothing.
    EXPECT_EQ(damage.size(), caught < 4 ? caught : 0);
    for (const std::string& each : damage) EXPECT_EQ(each.substr(0, 4), fmt::format("6, {}", 4 - caught));
    Player({300, 50, 0});
  }
}

}  // namespace
