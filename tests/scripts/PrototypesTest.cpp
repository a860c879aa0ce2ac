// The two early players, and the double spin that one of them shares with TieDan.
#include "framework/GameDefine.h"
#include "tests/Fixture.h"

namespace {

struct PrototypesTest : Fixture {
  // Stands 60 units down the x axis from where the tests put their hero, near enough for the
  // blows; a test that needs a miss moves it away.
  Mob& enemy = Monster("Scripts/Monster/JY_LFQS_000", {60, 0, 0});
  PrototypesTest() { enemy.traces.unbreakable = enemy.traces.unharmable = true; }  // it stays where it is
};

TEST_F(PrototypesTest, OnlyADashOpensTheFirstPlayersComboWithItsFirstStage) {
  Hero& hero = world.AddPlayer("Scripts/Player", {0, 0, 0});
  EXPECT_EQ(Calls("SetDashInfo"), Lines{"2000, 3000, 500"});
  hero.input.attack = true;
  // Tells the script which state came before and then asks for the melee state, so that argument
  // is the one thing that differs between two runs. The journal is cleared first, as the counts
  // below are for a single fight.
  const auto fight = [&](Vornesk::ControllerState before) {
    journal.calls.clear();
    hero.Call([&](Script& script) { script.OnFSMStateChange(before); });
    hero.Request(Vornesk::kMeleeAttacking);
    world.Run(2.9f);
    EXPECT_EQ(Calls("TriggerEvent"), Lines(5, "MeleeAttack"));
    std::string distances;
    // Keeps the last argument of each push with the space before it, so five pushes join into one
    // string such as " 60 110 80 120 110".
    for (const std::string& push : Calls("ApplyKnockBack")) distances += push.substr(push.rfind(' '));
    return distances;
  };
  // The push of 60 comes just once, at the head of the fight that follows a dash. After it, and
  // from the start of the other fight, the pushes go round 110, 80, 120.
  EXPECT_EQ(fight(Vornesk::kDashing), " 60 110 80 120 110");
  EXPECT_EQ(fight(Vornesk::kIdling), " 110 80 120 110 80");

  const Lines speeds = Calls("SetFloatVar");  // after a hit: at rest for 0.1 s, and as long to full speed
  // The slice below reads elements 1 to 7, so a shorter list has to stop the test here.
  ASSERT_GE(speeds.size(), 8);
  // The steps of 0.3125 belong to frames of 1/32 s, since 0.03125 / 0.1 = 0.3125. A fourth step
  // would come to 1.25, and the speed is held at 1.
  EXPECT_EQ(Lines(speeds.begin() + 1, speeds.begin() + 8),
            (Lines{"AttackAniPlaySpeed, 0", "AttackAniPlaySpeed, 0", "AttackAniPlaySpeed, 0",
                   "AttackAniPlaySpeed, 0.3125", "AttackAniPlaySpeed, 0.625", "AttackAniPlaySpeed, 0.9375",
                   "AttackAniPlaySpeed, 1"}));
}

TEST_F(PrototypesTest, ThatComboGoesOnOnlyWhenAPressLastsAndOnlyItsTestTellsOfIt) {
  const std::string test = "Scripts/TestsForEveryone/Tavrin_Test/Skill_Test";
  for (const std::string& script : {std::string("Scripts/Player"), test}) {
    Hero& hero = world.AddPlayer(script, {0, 0, 0});
    // Presses attack 0.6 s into the first blow and holds it for the given seconds, then lets go
    // and waits until the hero is idle again. Returns how many blows were triggered.
    const auto fight = [&](float presses) {
      journal.calls.clear();
      hero.Request(Vornesk::kMeleeAttacking);
      world.Run(0.6f);
      hero.input.attackPressed = true;
      world.Run(presses);
      hero.input = {};
      world.Run(2.5f);
      EXPECT_EQ(hero.state, Vornesk::kIdling);
      return Calls("TriggerEvent").size();
    };
    // A press of 0.15 s is too short to carry the combo on and one of 0.21 s is enough, so the
    // limit lies between them.
    EXPECT_EQ(fight(0.15f), 1);
    EXPECT_EQ(fight(0.21f), 2);
    Lines words;  // without the time at the end of most lines
    for (const std::string& line : Calls("Print"))
      words.push_back(line.substr(0, line.find_last_of("!r") + 1));
    // The journal holds the second fight alone, the one with two blows, so the words tell of stage
    // 2 and then of stage 3. The plain player script has to print nothing.
    EXPECT_EQ(words, script != test
                         ? Lines()
                         : (Lines{"Start Melee Attack!", "2 - Attack Start!", "Current Attack Entity Number",
                                  "2 - Damage Target Now!", "2 - Attack End!", "3 - Attack Start!",
                                  "Current Attack Entity Number", "3 - Damage Target Now!"}));
    hero.Remove();
    world.Frame();
  }
}

TEST_F(PrototypesTest, TheBlowsOfTianZuiPushOnceTheyLandAndHisDashAtOnce) {
  Hero& hero = world.AddPlayer("Scripts/PlayerLongDan", {0, 0, 0});
  hero.Request(Vornesk::kMeleeAttacking);
  world.Run(0.5f);
  // The blow goes through the delayed push and leaves the immediate one unused; the dash below
  // adds one immediate push and no delayed one.
  EXPECT_EQ(Calls("DelayKnockBack"), Lines{"(1, 0, 0), 0.13, 20"});
  EXPECT_EQ(Calls("ApplyKnockBack"), Lines());
  hero.Request(Vornesk::kDashing);
  world.Run(0.1f);
  EXPECT_EQ(Calls("DelayKnockBack").size(), 1);
  EXPECT_EQ(Calls("ApplyKnockBack").size(), 1);
}

TEST_F(PrototypesTest, TianZuiSweepsEnemiesAlongAndHurtsThemOnceInEachWay) {
  Hero& hero = world.AddPlayer("Scripts/PlayerLongDan", {0, 0, 0});
  hero.Use(gSkillID::JuQiZhan);
  world.Run(1);
  EXPECT_EQ(Calls("DelayTakeDamage").size(), 3);  // pushed, caught by a step, and thrown up at the end
  // From 60 the enemy is carried about 0.4 * 300 = 120 units, to 180 give or take 10.
  EXPECT_NEAR(enemy.position.x, 60 + 0.4f * 300, 10);
  EXPECT_EQ(hero.OnButton(Vornesk::SKILL_BUTTON_TYPE_A), gSkillID::JuFengZhan_1);
}

TEST_F(PrototypesTest, ADoubleSpinThatHitGoesOnWithAKickOrAThrow) {
  // A key pressed within reach picks the follow-up, 4 for q and 3 for e. At 400 the spin misses,
  // and the same e comes to 2.
  const struct {
    float enemyAt;
    bool Input::*key;
    std::string last;  // what the skill's animation branches come to
  } cases[] = {{60, &Input::q, "nFiredSkillID, 4"},
               {60, &Input::e, "nFiredSkillID, 3"},
               {400, &Input::e, "nFiredSkillID, 2"}};
  enemy.traces.unbreakable = enemy.traces.unharmable = true;  // it stays where it is
  for (const char* script : {"Scripts/Player/PlayerTieDan_BroadSword", "Scripts/PlayerLongDan"}) {
    for (const auto& [enemyAt, key, last] : cases) {
      Hero& hero = world.AddPlayer(script, {0, 0, 0});
      enemy.position.x = enemyAt;
      journal.calls.clear();
      hero.Fire(gSkillID::ShuangXuanZhan);
      world.Run(0.25f);
      // The key is down for one frame during the spin, and that has to be enough for the script to
      // remember it.
      hero.input.*key = true;
      world.Frame();
      hero.input = {};
      world.Run(3.5f);
      EXPECT_EQ(hero.state, Vornesk::kIdling);
      Lines branches;
      for (const std::string& word : Calls("SetWordVar")) {
        if (word.find("nFiredSkillID") == 0) branches.push_back(word);
      }
      EXPECT_EQ(branches.back(), last) << script;
      // Hits dealt through either call are added up, so that one expectation serves both scripts.
      const size_t hits = Calls("DelayTakeDamage").size() + Calls("DelayAttackTargetWithSkillIndex").size();
      EXPECT_EQ(hits, enemyAt > 60 ? 0u : 3u) << script;
      hero.Remove();
      world.Frame();
    }
  }
}

}  // namespace
