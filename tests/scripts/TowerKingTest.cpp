/*
 * Plays the crack strike of two boss scripts tick by tick and checks where the cracks stand, who
 * was teleported and how many hits fell. The heights of boss and target decide the course: a
 * target at 120 is still in reach, while at 121 it is brought back first. Each case makes its own
 * boss and player, but the four cracks are shared and keep their places until the next strike
 * moves them.
 */
#include "tests/Fixture.h"

namespace {

struct CrackCase {
  const char* name;
  std::string_view script;
  float bossHeight;
  float targetHeight;
  float seconds;  // until the strike is over or broken off
  Lines teleports;
  // The cracks stand 300 units from the target: around x = 50 that gives 350 and -250, and around
  // the middle at -5367 it gives -5067 and -5667. Crack 1 is set before a teleport, so it keeps
  // the target's old place.
  Vector3 crack1, crack3, crack4;  // where they are then
  size_t hits;
};

TEST_F(Fixture, CracksCloseInOnTheTargetOfTheTowerKing) {
  constexpr auto hall = "Scripts/Monster/BOSS_GML_000";
  constexpr auto tower = "Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_GML_000";
  const std::string middle = "(-5367, 1530, 100)";
  const std::vector<CrackCase> cases = {
      {"broken off", hall, 0, 120, 3, {}, {50, -300, 0}, {350, 0, 0}, {-250, 0, 0}, 0},
      {"to its end", hall, 0, 120, 7, {}, {350, 0, -200}, {350, 0, -200}, {350, 0, -200}, 4},
      {"target too high: the strike follows it",
       hall,
       0,
       121,
       3,
       {middle},
       {50, -300, 0},
       {-5067, 1530, 0},
       {-5667, 1530, 0},
       0},
      {"both outside",
       hall,
       -81,
       121,
       3,
       {middle, middle},
       {50, -300, -81},
       {-5067, 1530, 100},
       {-5667, 1530, -81},
       0},
      {"target back to the birthplace, the strike stays",
       tower,
       500,
       530,
       3,
       {"(0, 0, 500)", "(0, 0, 500)"},
       {50, -300, 500},
       {350, 0, 500},
       {-250, 0, 500},
       0},
  };
  for (const char* key : {"crack1", "crack2", "crack3", "crack4"}) world.Add(key);
  for (const CrackCase& each : cases) {
    SCOPED_TRACE(each.name);
    Mob& boss = Monster(each.script);
    boss.position.z = each.bossHeight;  // where it is born, the client settles after the script has been made
    // Called after the height is set, so that the script takes the right birthplace; the tower
    // case then teleports to (0, 0, 500).
    boss.Call([](Script& script) { script.OnInitProperties(); });
    boss.target = &Player({50, 0, each.targetHeight});
    journal.calls.clear();
    boss.StartSkill(6);
    boss.Call([&](Script& script) {
      // Steps of 0.125 add up exactly in binary, so 3 s are 24 ticks and 7 s are 56.
      for (float t = 0; t < each.seconds; t += 0.125f) script.OnSkillActionTick(0.125f);
    });
    EXPECT_EQ(Calls("Teleport"), each.teleports);
    EXPECT_EQ(world.GetEntity("crack1")->GetPosition(), each.crack1);
    EXPECT_EQ(world.GetEntity("crack3")->GetPosition(), each.crack3);
    EXPECT_EQ(world.GetEntity("crack4")->GetPosition(), each.crack4);
    EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex").size(), each.hits);
    world.hero->Remove();
    boss.Remove();
  }
}

}  // namespace
