/*
 * Plays a monster's skill 3 to its end and reads back from the recorded calls where its effects
 * fell. Positions are taken relative to the target, so the pattern can be compared with nine
 * directions around it.
 */
#include <cstdio>

#include "tests/Fixture.h"

namespace {

TEST_F(Fixture, ABarrageFallsOnItsTargetAndAroundIt) {
  Mob& mob = Monster("Scripts/Monster/BOSS_LDBFZ_000");
  mob.target = &Player({1000, 1000, 0});
  mob.StartSkill(3);
  mob.Call([](Script& script) {
    while (!script.OnSkillActionTick(0.1f)) continue;
  });
  std::vector<Vector3> marks;  // as seen from the target
  for (const std::string& call : Calls("PerfromEffectOnTarget")) {
    Vector3 at(0);
    ASSERT_EQ(std::sscanf(call.c_str(), "(%f, %f, %f)", &at.x, &at.y, &at.z), 3);
    marks.push_back(at - Vector3(1000, 1000, 0));
  }
  const Vector3 ways[] = {{0, 0, 0}, {1, -1, 0}, {-1, -1, 0}, {0, -1, 0}, {0, 1, 0},
                          {1, 0, 0}, {1, 1, 0},  {-1, 1, 0},  {-1, 0, 0}};
  ASSERT_EQ(marks.size(), 2 * std::size(ways));  // nine warnings, then nine shells in the same places
  for (size_t i = 0; i < std::size(ways); ++i) {
    SCOPED_TRACE(i);
    EXPECT_EQ(marks[i], marks[i + std::size(ways)]);
    for (int axis : {0, 1, 2}) {
      // Multiplying by the sign of the direction makes the offset positive when the side is right:
      // -300 on a -1 axis gives 300. An axis with sign 0 must not be displaced.
      const float along = marks[i][axis] * ways[i][axis];
      EXPECT_TRUE(ways[i][axis] == 0 ? marks[i][axis] == 0 : along >= 250 && along <= 500);
    }
  }
  EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex"), Lines{"3, 0, player, 0"});
}

}  // namespace
