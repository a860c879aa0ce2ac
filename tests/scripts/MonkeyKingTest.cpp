/*
 * Casts one skill of two bosses over and over and reads from the journal where its marks and
 * blasts were shown and whom they hit. The player is moved between ticks, so the places can't
 * simply follow him. A second test asks a leaf of the behaviour tree before and after a flag in
 * the client's shared table is set.
 */
#include <cstdio>

#include "client/SharedTable.h"
#include "framework/monster/Monster.h"
#include "tests/Fixture.h"

namespace {

TEST_F(Fixture, BlastsOfTheMonkeyKingStrayFromWhereHisTargetStood) {
  const std::pair<const char*, float> kings[] = {{"BOSS_SWK_000", 120}, {"PT_SWK_000", 100}};
  Hero& player = Player();
  for (const auto& [name, greatestX] : kings) {
    SCOPED_TRACE(name);
    Mob& king = Monster("Scripts/Monster/" + std::string(name));
    king.target = &player;
    for (int cast = 0; cast < 20; ++cast) {
      player.position = {300, 200, 50};
      journal.calls.clear();
      king.StartSkill(2);
      std::vector<Vector3> shown;  // three marks, then three blasts
      king.Call([&](Script& script) {
        while (!script.OnSkillActionTick(0.1f)) {
          // The list is built anew from the journal in each tick, so its size tells how far this
          // cast has come.
          shown.clear();
          for (const std::string& call : Calls("PerfromEffectOnTarget")) {
            Vector3& at = shown.emplace_back(0);
            std::sscanf(call.c_str(), "(%f, %f, %f)", &at.x, &at.y, &at.z);
          }
          // Runs away from the marks, then into each blast
          player.position = shown.size() > 3 ? shown.back() : Vector3(5000, 0, 0);
        }
      });
      ASSERT_EQ(shown.size(), 6u);
      Vector3 from = {300, 200, 50};
      // The marks form a chain: the first is measured from where the player stood at the start,
      // the next from the mark before. With 120 as the limit, the third may lie up to 360 away in
      // x and 300 in y.
      for (size_t mark = 0; mark < 3; ++mark) {
        const Vector3 way = shown[mark] - from;
        EXPECT_LE(std::abs(way.x), greatestX);
        EXPECT_LE(std::abs(way.y), 100);
        EXPECT_EQ(way.z, 0);
        EXPECT_EQ(shown[mark + 3], shown[mark]);
        from = shown[mark];
      }
      EXPECT_EQ(Calls("DelayAttackTargetWithSkillIndex"),
                (Lines{"2, 3, player, 0", "2, 4, player, 0", "2, 5, player, 0"}));
    }
  }
}

TEST_F(Fixture, TheMonkeyKingHearsThatHisPhantomsAreGone) {
  Mob& king = Monster("Scripts/Monster/BOSS_SWK_000");
  const auto ask = [&] { return king.GetScript<::Monster>()->OnLeaf("IfSWKHuanYing"); };
  EXPECT_EQ(ask(), NodeStatus::FAILURE);
  king.client.shared.IfHuanYingOver = true;
  EXPECT_EQ(ask(), NodeStatus::SUCCESS);
}

}  // namespace
