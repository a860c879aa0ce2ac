// Whom the weapon skills hit and when, and what they leave with the player.
#include "tests/Fixture.h"

namespace {

struct WeaponSkillsTest : Fixture {
  Hero* hero = nullptr;
  WeaponSkillsTest() {
    world.ownedWeaponSkills = {-1, 2000, 2001, 2002, 2003, 2004, 2005, 2006, 2007, 2008, 2009};
    hero = &Player({0, 0, 0});
  }
  Mob& Post(Vector3 position) {
    Mob& post = Monster("Scripts/Monster/JY_LFQS_000", position);
    post.traces.unharmable = post.traces.unbreakable = true;
    return post;
  }
  // Its damages and knock-backs, with their times from the start of the skill.
  Lines Use(int skill, float seconds) {
    // Only this use is logged, and its calls stay in the journal, so a test can check other calls
    // afterwards.
    journal.calls.clear();
    hero->Use(skill);
    world.Frame();
    const double start = world.clock.now;
    world.Run(seconds);
    Lines hits;
    for (const Journal::Call& call : journal.calls) {
      const double time = call.time - start;
      // The arguments open with a four-digit skill id, a comma and a space, so character 6 is the
      // hit index: "2001, 1" gives 1. This holds for single-digit indexes only.
      if (call.name == "DelayAttackTargetWithSkillIndex")
        hits.push_back(fmt::format("{:.1f} hit {}", time, call.arguments.substr(6, 1)));
      if (call.name == "ApplyKnockBack") hits.push_back(fmt::format("{:.1f} {}", time, call.arguments));
    }
    return hits;
  }
  // Seconds until the player idles again.
  std::string Lasts(int skill, bool presses) {
    hero->Use(skill);
    // The player has to leave idling first, or the loop below would end at once.
    world.Frame();
    hero->input.q = presses;
    const double start = world.clock.now;
    while (hero->state != Vornesk::kIdling) world.Frame();
    hero->input.q = false;
    return fmt::format("{:.1f}", world.clock.now - start);
  }
};

TEST_F(WeaponSkillsTest, AGrownPlayerThrowsBackWhoIsAround) {
  Post({0, 290, 0});
  Post({0, -310, 0});
  const std::string times[] = {"1.6", "1.6", "1.3", "1.3", "1.2"};
  for (int i = 0; i < 5; ++i) {
    EXPECT_EQ(Use(2002 + i, 2.25f), (Lines{times[i] + " (0, 1, 0), 1, 3", times[i] + " hit 0"}));
    EXPECT_EQ(Calls("SetPlayerIsFireWeaponSkill"), Lines{"true"});
    EXPECT_EQ(Calls("SetButtonSkillIndex"), Lines{fmt::format("4, {}", 2002 + i)});
    EXPECT_EQ(Calls("TriggerEvent"), (Lines{"Skill_FirstAttack", "Skill_SecondAttack"}));
    EXPECT_EQ(hero->scale, Vector3(1.5f));
    // Together with the 2.25 seconds in Use this passes 15, and the size must be normal before the
    // next skill starts.
    world.Run(13);
    EXPECT_EQ(hero->scale, Vector3(1));
  }
}

TEST_F(WeaponSkillsTest, ALungeGoesOnOnlyWhenItHits) {
  EXPECT_EQ(Lasts(2001, true), "0.4");
  EXPECT_EQ(Lasts(2001, false), "1.0");
  // Lasts doesn't clear the journal, so this covers both runs above.
  EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex"), Lines());
  Post({300, 0, 0});
  Post({0, -400, 0});
  EXPECT_EQ(Lasts(2001, true), "0.8");
  EXPECT_EQ(Lasts(2001, false), "1.8");
  hero->position = {0, 0, 0};
  const Lines hits = Use(2001, 2);
  EXPECT_EQ(hits, (Lines{"0.2 (1, 0, 0), 0.1, 250", "0.2 hit 0", "0.8 (1, 0, 0), 0.1, 250", "0.8 hit 1",
                         "0.8 (1, 0, 0), 0.1, 250", "0.8 hit 1"}));
}

TEST_F(WeaponSkillsTest, ABurstStrikesAheadAndDamagesFirst) {
  Post({480, 0, 0});
  Post({90, 0, 0});
  const Lines hits = Use(2008, 5.5f);
  // Each strike gives two lines: one hit 0 and sixteen of hit 1, from 1.2 to 4.2 in steps of 0.2,
  // make 17 strikes and 34 lines. An assert, because the indexing below needs them to exist.
  ASSERT_EQ(hits.size(), 34u);
  EXPECT_EQ(Lines(hits.begin(), hits.begin() + 5),
            (Lines{"1.2 hit 0", "1.2 (1, 0, 0), 0.5, 5", "1.2 hit 1", "1.2 (1, 0, 0), 0.5, 2", "1.4 hit 1"}));
  EXPECT_EQ(hits[32], "4.2 hit 1");
}

TEST_F(WeaponSkillsTest, OrbsGuardThePlayerWhoMaySetUpSeveral) {
  Post({0, 190, 0});
  Post({0, 210, 0});
  EXPECT_EQ(Use(2007, 22).size(), 40u);
  Use(2007, 4);
  // The set begun 4 seconds earlier has spent 4 of its 40 lines, which this Use cleared, and adds
  // the other 36.
  EXPECT_EQ(Use(2007, 22).size(), 40u + 36u);  // what the first ones had left, too
  Use(2007, 4);
  hero->Remove();
  world.Frame();
  world.hero = nullptr;
  journal.calls.clear();
  // With the 4 seconds before, this outlasts the 22 in which a set gives its 40 lines, so leftover
  // orbs would show up.
  world.Run(20);
  EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex"), Lines());
  EXPECT_EQ(Calls("Error"), Lines());
}

TEST_F(WeaponSkillsTest, WingsStayOnThePlayersBackAndFade) {
  Use(2009, 3);
  EXPECT_EQ(Calls("AttachTo"), Lines{"player"});
  hero->position = {70, 0, 0};
  world.Run(17.9f);
  EXPECT_EQ(Calls("PerfromEffectOnTarget"), Lines());
  // The fading falls between 20.9 and 21.1 seconds, and its effect appears where the player is
  // now, not where the wings began.
  world.Run(0.2f);
  EXPECT_EQ(Calls("PerfromEffectOnTarget"),
            Lines{"(70, 0, 0), Particles\\TX_ZhuJue_JiNeng_ChiBang_03.xml, 2"});
}

TEST_F(WeaponSkillsTest, OnlySomeScriptsKnowThem) {
  for (const auto& [script, knows] : {std::pair{"Scripts/Player/PlayerSuRuoQin_Ice", true},
                                      std::pair{"Scripts/Player/PlayerSuRuoQin", false}}) {
    // The old player goes before the next is added, and hero must then name the new one, since Use
    // acts through it.
    hero->Remove();
    world.Frame();
    hero = &world.AddPlayer(script, {0, 0, 0});
    Use(2008, 1);
    EXPECT_EQ(Calls("OnSkillStart").size(), knows ? 1u : 0u) << script;
  }
}

}  // namespace
