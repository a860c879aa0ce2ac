/*
 * Strikes a growing group with the king's skill 6 and checks how the great sword shares its blow
 * among one to three players and spares four.
 */
#include "tests/Fixture.h"

namespace {

TEST_F(Fixture, TheGreatSwordIsSharedAmongThreeAndSparesACrowd) {
  Mob& king = Monster("Scripts/Monster/BOSS_ZZTW_000");
  king.target = &Player();
  size_t caught = 0;
  for (const size_t hits : {1, 2, 3, 0}) {
    ++caught;
    SCOPED_TRACE(caught);
    journal.calls.clear();
    king.StartSkill(6);
    king.Call([](Script& script) {
      while (!script.OnSkillActionTick(0.1f)) continue;
    });
    const Lines dealt = Calls("DelayAttackTargetWithSkillIndex");
    ASSERT_EQ(dealt.size(), caught + hits);  // the small strike at the start hits all of them
    // The index equals the number who share the blow, so two targets each get "6, 2".
    for (size_t i = caught; i < dealt.size(); ++i)
      EXPECT_EQ(dealt[i].substr(0, 4), "6, " + std::to_string(hits));
    EXPECT_EQ(Calls("ApplyKnockDown").size(), caught);
    Player();
  }
}

}  // namespace
