/*
 * Drives the charge, skill 1, of two bull scripts frame by frame and reads from the journal how
 * often it hits and how it is steered. Frames last an eighth of a second, so the expected counts
 * follow from the number of ticks.
 */
#include "tests/Fixture.h"

namespace {

TEST_F(Fixture, CrazedBullsBreatheBetweenTwoHitsOfTheirCharge) {
  Hero& player = Player();
  const auto hitsOfTwoCharges = [&](std::string_view script) {
    Mob& bull = Monster(script);
    journal.calls.clear();
    for (int charge = 0; charge < 2; ++charge) {
      bull.StartSkill(1);
      for (bool over = false; !over;) {  // 26 frames
        // The player is put back each frame so that he stays in reach, and only the script's own
        // pause limits the hits.
        player.position = {100, 0, 0};
        world.clock.now += 0.125;
        bull.Call([&](Script& script) { over = script.OnSkillActionTick(0.125f); });
      }
      bull.StopSkill();
    }
    bull.Remove();
    return Calls("DelayAttackTargetWithSkillIndex").size();
  };
  // Of 52 frames every fourth hits: 1, 5 and so on up to 49, which makes 13. A pause that began
  // anew with each charge would give 7 + 7 = 14. The other script hits in each frame.
  EXPECT_EQ(hitsOfTwoCharges("Scripts/Monster/BOSS_GMNS_000"), 13u);  // also from one charge to the next
  EXPECT_EQ(hitsOfTwoCharges("Scripts/Monster/JQFB/BOSS_GMNS_000"), 52u);
}

TEST_F(Fixture, CrazedBullsSwerveAcrossTheirFirstHeadingUntilTheChargeEnds) {
  Mob& bull = Monster("Scripts/Monster/BOSS_GMNS_000");
  const std::string start = "0.1, 600, (1, 0, 0), true";
  const std::string end = "0.1, 600, (1, 0, 0), false";
  for (int frames = 0; frames < 27; ++frames) {  // broken off at any of them
    SCOPED_TRACE(frames);
    bull.direction = {1, 0, 0};
    journal.calls.clear();
    bull.StartSkill(1);
    bull.direction = {0, 1, 0};  // where it runs by then doesn't matter
    bull.Call([&](Script& script) {
      for (int i = 0; i < frames; ++i) script.OnSkillActionTick(0.125f);
    });
    bull.StopSkill();
    const Lines steered = Calls("CrazedCowRandomHitParam");
    // The first and last calls switch the steering on and off; those between are swerves. The
    // first comes at frame 9, then one every four frames up to four: 13 frames give (13 - 5) / 4 =
    // 2.
    const size_t swerves = steered.size() - 2;
    EXPECT_EQ(swerves, frames < 9 ? 0 : std::min((frames - 5) / 4, 4));
    EXPECT_EQ(steered.front(), start);
    EXPECT_EQ(steered.back(), end);
    for (size_t i = 1; i <= swerves; ++i) {
      const bool left = Calls("SetFloatVar").at(i - 1) == "vChangeDir, -0.1";
      EXPECT_EQ(steered[i], left ? "0.1, 600, (-0, 1, 0), true" : "0.1, 600, (0, -1, 0), true");
    }
  }
}

}  // namespace
