/*
 * Checks attacks that go on after the cast that began them, and bosses that call for help. The
 * world runs in short steps, and the recorded hits show which part of an attack has struck by
 * then. The tests of the helpers put only some of the triggers in place and check that just these
 * are set off.
 */
#include "client/SharedTable.h"
#include "framework/monster/Monster.h"
#include "tests/Fixture.h"

namespace {

constexpr std::string_view lord = "Scripts/Monster/BOSS_HuangGuWuSheng_001";

TEST_F(Fixture, FlyingBladesStrikeForTheirLord) {
  Mob& boss = Monster(lord);
  Player({140, 0, 0}).traces.unharmable = true;
  world.hero->traces.unbreakable = true;
  boss.StartSkill(1);
  boss.StopSkill();  // they fly on
  // The blades strike twice. Nothing has hit after 0.75 seconds, hit 0 lands by 0.9, it is quiet
  // until 1.5, and hit 1 has landed by 2.15 on a player who has moved out to 300.
  world.Run(0.75f);
  EXPECT_TRUE(Calls("DelayAttackTargetWithSkillIndex").empty());
  world.Run(0.15f);
  EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex"), Lines{"1, 0, player, 0"});  // the middle one
  EXPECT_EQ(Calls("Restart").size(), 3u);
  journal.calls.clear();
  world.Run(0.6f);
  EXPECT_TRUE(Calls("DelayAttackTargetWithSkillIndex").empty());
  world.hero->position.x = 300;
  world.Run(0.65f);
  EXPECT_FALSE(Calls("DelayAttackTargetWithSkillIndex").empty());
  for (const std::string& hit : Calls("DelayAttackTargetWithSkillIndex")) EXPECT_EQ(hit, "1, 1, player, 0");
  world.Run(0.2f);
  EXPECT_EQ(Calls("Remove").size(), 1u);

  boss.StartSkill(1);
  // Stopping the skill leaves the blades in the air, but removing the boss must end them: they
  // have no lord left to strike for.
  boss.Remove();
  journal.calls.clear();
  world.Run(3);
  EXPECT_TRUE(Calls("DelayAttackTargetWithSkillIndex").empty());
  EXPECT_TRUE(Calls("Error").empty());
}

TEST_F(Fixture, ABladeLordSendsHisShadowsIntoTheLanesThatThereAre) {
  world.Add("MonsterTrigger2B");
  auto& boss = *Monster(lord, {1, 2, 3}).GetScript<::Monster>();
  EXPECT_EQ(boss.OnLeaf("ShadowActivation"), NodeStatus::SUCCESS);
  EXPECT_EQ(Calls("MyTriggerAllTargets").size(), 1u);
  // Just one of the lanes exists and is triggered, yet all four entries are set.
  EXPECT_EQ(world.shared.TimeTrigger_165, (std::array{true, true, true, true}));
  boss.OnLeaf("Transmit");
  // The height is still the 3 at which the boss was placed; x and y alone are new.
  EXPECT_EQ(Calls("Teleport"), Lines{"(3124, -324, 3)"});
}

TEST_F(Fixture, FireRainsAroundWhereItsTargetStands) {
  Mob& boss = Monster("Scripts/Monster/BOSS_HLCM_200");
  Player({1000, 0, 0}).traces.unharmable = true;
  boss.target = world.hero;
  boss.StartSkill(3);
  world.Run(1.6f);
  world.hero->position = {1000, 700, 0};  // out of the first rain, into the second
  world.Run(2);
  // Moving 700 to the side once the first rain is on its way leaves a single hit, from the second.
  EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex"), Lines{"3, 1, player, 0"});
  EXPECT_EQ(Calls("PerfromEffectOnTarget").size(), 2 * (9u + 9u));
}

TEST_F(Fixture, AFireBossAnnouncesOnlyTheHelpThatComes) {
  world.Add("FHZTrigger2");
  auto& boss = *Monster("Scripts/Monster/JYFB/JYBOSS_HLCM_200").GetScript<::Monster>();
  // The same low share of health is reported ten times, but help comes twice, with one
  // announcement for each.
  for (int report = 0; report < 10; ++report) boss.NofityCurHpPercent(0.1f);
  EXPECT_EQ(Calls("ShowSceneDlg"), Lines(2, "81289, 0, 0"));
  EXPECT_EQ(Calls("MyTriggerAllTargets").size(), 2u);
}

}  // namespace
