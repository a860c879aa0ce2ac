// Bosses that wake up, aim along a line, or move the next thing of their scene with each cast.
#include "framework/monster/Monster.h"
#include "tests/Fixture.h"

namespace {

// Ticks the script directly, so no time passes in the world. The step of 0.125 has an exact binary
// value, so a cast of 3 seconds is exactly 24 ticks and one of 2 seconds is 16, without any
// rounding at the limit.
void Cast(Mob& boss, float seconds) {
  boss.StartSkill(4);
  boss.Call([=](Script& script) {
    for (float t = 0; t < seconds; t += 0.125f) script.OnSkillActionTick(0.125f);
    script.OnSkillActionExit();
  });
}

struct CountingBosses : Fixture {
  // The scripts of the bosses find their props by key, so the key that the monster was made with
  // is replaced.
  SceneEntity& Prop(std::string_view key) {
    Mob& prop = Monster("Scripts/Monster/LongSiHai_DiLei");
    prop.SetKey(key);
    return prop;
  }
};

TEST_F(CountingBosses, EachCastOfTheMineLayerMovesTheNextMine) {
  Mob& boss = Monster("Scripts/Monster/BOSS_LSH_000");
  SceneEntity& first = Prop("DiLei1");
  SceneEntity& third = Prop("DiLei3");
  SceneEntity& place = world.Add("BombSpwanPoint", {10, 20, 30});
  // Two seconds are too short to move a mine, and the broken cast uses up no turn: the next full
  // one still takes DiLei1.
  Cast(boss, 2);  // broken off
  EXPECT_EQ(first.GetPosition(), Vector3(0));
  Cast(boss, 3);
  EXPECT_EQ(first.GetPosition(), Vector3(10, 20, 30));
  // Moving the place between casts shows that its position is read anew each time, since DiLei3
  // lands on the new one.
  place.SetPosition({40, 50, 60});
  Cast(boss, 3);  // the second is missing
  EXPECT_EQ(third.GetPosition(), Vector3(0));
  Cast(boss, 3);
  EXPECT_EQ(third.GetPosition(), Vector3(40, 50, 60));
  Cast(boss, 3);  // no mine is left
  EXPECT_EQ(Calls("Teleport").size(), 2);
}

// Every full cast takes one number, whether or not its things exist. Cast 1 moves JunQi1 and sets
// off JQTrigger1, cast 2 finds only a trigger, cast 3 only a banner and cast 4 both, which makes
// three of each. The fifth does nothing, so JunQi5 stays where it was although it exists.
TEST_F(CountingBosses, EachCastOfTheBannerGeneralPlantsTheNextBanner) {
  Mob& boss = Monster("Scripts/Monster/BOSS_QJJL_000");
  for (const char* key : {"JunQi1", "JunQi3", "JunQi4", "JunQi5"}) Prop(key);
  for (const char* key : {"JQTrigger1", "JQTrigger2", "JQTrigger4", "JQTrigger5"}) world.Add(key);
  Cast(boss, 4);  // broken off
  EXPECT_TRUE(Calls("MyTriggerAllTargets").empty());
  for (int cast = 0; cast < 5; ++cast) Cast(boss, 5);
  EXPECT_EQ(Calls("Teleport"), (Lines{"(837, 437, 4)", "(850, 0, 2123)", "(-850, 0, 2123)"}));
  EXPECT_EQ(Calls("MyTriggerAllTargets").size(), 3);
  EXPECT_EQ(world.GetEntity("JunQi5")->GetPosition(), Vector3(0));
}

TEST_F(Fixture, TheMonkeyOfTheEventSleepsUntilATriggerWakesIt) {
  Mob& boss = Monster("Scripts/Monster/XiuLuoTingYuan/HD_XLTY_QQDS_000");
  // The leading colons are needed because the fixture has a method called Monster that hides the
  // class inside a test.
  const auto awake = [&] { return boss.GetScript<::Monster>()->OnLeaf("IsActivation"); };
  EXPECT_EQ(awake(), NodeStatus::FAILURE);
  boss.Call([&](Script& script) { script.OnTrigger(boss, ""); });
  EXPECT_EQ(Calls("ShowMissionUI"), Lines{"70132"});
  EXPECT_EQ(awake(), NodeStatus::SUCCESS);
}

TEST_F(Fixture, TheFireDemonsRainWalksAlongALineThroughItsTarget) {
  Mob& boss = Monster("Scripts/Monster/BOSS_PMW_000");
  boss.target = &Player({1000, 500, 30});
  std::set<std::string> lines;
  // The line runs along x or along y from one rain to the next. The set below must hold both and
  // nothing else, so there have to be enough rains for each to turn up.
  for (int rain = 0; rain < 20; ++rain) {
    journal.calls.clear();
    boss.StartSkill(2);
    boss.Call([](Script& script) {
      for (float t = 0; t < 7; t += 0.125f) script.OnSkillActionTick(0.125f);
    });
    const Lines shown = Calls("PerfromEffectOnTarget");
    ASSERT_EQ(shown.size(), 18);  // nine marks at once, then a fire on each
    // Entries 9 and 17 are the first and the last fire; each is cut before its closing bracket.
    // Around a target at (1000, 500) they lie 800 away on either side: 200 and 1800 along x, or
    // -300 and 1300 along y.
    lines.insert(shown[9].substr(0, shown[9].find(')')) + shown[17].substr(0, shown[17].find(')')));
  }
  EXPECT_EQ(lines, (std::set<std::string>{"(200, 500, 30(1800, 500, 30", "(1000, -300, 30(1000, 1300, 30"}));
}

}  // namespace
