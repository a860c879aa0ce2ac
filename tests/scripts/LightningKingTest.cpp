/*
 * Lets a boss cast the same skill 30 times and checks that a player who stands on the first point
 * shown is not attacked.
 */
#include <cstdio>
#include <set>

#include "tests/Fixture.h"

namespace {

TEST_F(Fixture, EachLightningStormSparesItsShelter) {
  Mob& boss = Monster("Scripts/Monster/BOSS_DWTW_100");
  Hero& player = Player();
  std::set<std::string> shelters;
  for (int cast = 0; cast < 30; ++cast) {
    journal.calls.clear();
    boss.StartSkill(2);
    boss.Call([&](Script& script) {
      script.OnSkillActionTick(0);
      script.OnSkillActionTick(0.125f);
      // The first point is read back from the journal's text "(x, y, z)", and the player moves
      // there before further ticks run until one returns true.
      std::sscanf(Calls("PerfromEffectOnTarget").at(0).c_str(), "(%f, %f, %f)", &player.position.x,
                  &player.position.y, &player.position.z);
      while (!script.OnSkillActionTick(0.125f)) {
      }
    });
    const Lines shown = Calls("PerfromEffectOnTarget");
    EXPECT_EQ(std::set<std::string>(shown.begin(), shown.end()).size(), 11u);  // no point twice
    EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex"), Lines());
    shelters.insert(shown.front());
  }
  EXPECT_EQ(shelters.size(), 4u);
}

}  // namespace
