// How the headless client lets characters fight, where it has to be as fair as the real one.
#include "framework/player/Player.h"
#include "tests/Fixture.h"

namespace {

struct FightTest : Fixture {
  Hero& hero = Player({100, 0, 0});
};

TEST_F(FightTest, OnlyItsScriptDecidesWhetherAStunBreaksOffASkill) {
  std::string story;
  journal.story = [&](double, std::string_view who, const std::string& what) {
    story += fmt::format("{} {}\n", who.substr(0, who.find('#')), what);
  };
  // Lets a fresh monster go through skill 0 to its end and counts the attacks it calls for. The
  // calls and the story are emptied first, so both tell of the latest monster only.
  const auto hits = [&](std::string_view script, bool disturbed) {
    journal.calls.clear();
    story.clear();
    Mob& mob = Monster(script);
    mob.StartSkill(0);
    world.Run(0.2f);
    if (disturbed) {
      mob.ApplyKnockBack({-1, 0, 0}, 0.3f, 20);
      mob.Take(hero, 12, 0);
    }
    while (mob.InSkill()) world.Frame();
    mob.Remove();
    world.Frame();
    return Calls("DelayAttackTargetWithSkillIndex").size();
  };
  constexpr std::string_view unshaken = "Scripts/Monster/BOSS_LH_000";
  EXPECT_GT(hits(unshaken, false), 0u);
  EXPECT_EQ(hits(unshaken, true), hits(unshaken, false));
  EXPECT_NE(story.find("BOSS_LH_000 ends skill 0"), std::string::npos) << story;

  EXPECT_EQ(hits("Scripts/Monster/BOSS_LFQS_000", true), 0u);
  const size_t blow = story.find("player combo, hit 1: BOSS_LFQS_000");
  // The next check needs this: without a blow, npos + 1 would wrap to 0, the start of the story.
  ASSERT_NE(blow, std::string::npos) << story;
  // The break must be told on the very next line after the blow, although the knock back was
  // applied before it.
  EXPECT_EQ(story.find("BOSS_LFQS_000 is knocked back and breaks off skill 0"), story.find('\n', blow) + 1)
      << story;
}

TEST_F(FightTest, AMonsterWithoutATreeIsOfferedNoSkillWhileItsTargetIsOutOfSight) {
  Mob& mob = Monster("Scripts/Monster/BOSS_SYLS_000");
  mob.target = &hero;
  EXPECT_FALSE(mob.GetCanPerFormSkillList().empty());
  // The target stays set; only its place changes, from 100 to 700 along x.
  hero.position = {700, 0, 0};
  EXPECT_TRUE(mob.GetCanPerFormSkillList().empty());
}

TEST_F(FightTest, AStunnedPlayerLosesALentButtonInTime) {
  EXPECT_EQ(hero.GetScript<::Player>()->playerFSM.m_eCurState, Vornesk::kIdling);  // from the start
  hero.Bind(Vornesk::SKILL_BUTTON_TYPE_A, 41);
  hero.KeepA(1);
  hero.ApplyKnockDown();
  world.Run(0.9f);
  EXPECT_TRUE(hero.IsLent(Vornesk::SKILL_BUTTON_TYPE_A));
  world.Run(0.2f);
  // After 1.1 s he is still down, so the button went with the time and not because he got up.
  EXPECT_EQ(hero.state, Vornesk::kKnockDown);
  EXPECT_FALSE(hero.IsLent(Vornesk::SKILL_BUTTON_TYPE_A));
}

}  // namespace
