/*
 * Wounds a caster step by step and watches it teleport away, leave a decoy and return to it later.
 * Health reports trigger the steps, world time brings it back, and the behaviour tree learns of a
 * step through IsTimettoSwift.
 */
#include "tests/Fixture.h"

namespace {

struct FireCasterTest : Fixture {
  void Hurt(Mob& caster, float left) {
    caster.Call([=](Script& script) { script.NofityCurHpPercent(left); });
  }
  size_t Decoys() const {
    // Removed things can still be in the list, so they are left out by their flag.
    return std::count_if(world.things.begin(), world.things.end(), [](const auto& thing) {
      return !thing->removed && thing->GetKey().find("TiShenShu") != std::string::npos;
    });
  }
  std::optional<NodeStatus> HasStepped(Mob& caster) {
    std::optional<NodeStatus> answer;
    caster.Call([&](Script& script) { answer = script.OnLeaf("IsTimettoSwift"); });
    return answer;
  }
};

TEST_F(FireCasterTest, StepsOutBehindThePlayerTwiceAndComesBackToItsDecoy) {
  Player({300, 0, 0});
  Mob& caster = Monster("Scripts/Monster/HuoDongMonster/WuJinZhiTa/Level9_WXZL_000", {-200, 0, 0});
  world.Frame();
  Hurt(caster, 0);  // his body stays
  Hurt(caster, 0.68f);
  EXPECT_EQ(caster.position.x, -200);
  Hurt(caster, 0.2f);  // one step at a time, however deep the wound
  EXPECT_NEAR(glm::distance(caster.position, world.hero->position), 350, 1);
  EXPECT_EQ(Decoys(), 1);
  // The answer is used up by asking: a step succeeds once, then fails.
  EXPECT_EQ(HasStepped(caster), NodeStatus::SUCCESS);
  EXPECT_EQ(HasStepped(caster), NodeStatus::FAILURE);
  world.Run(3.6f);
  EXPECT_EQ(caster.position.x, -200);
  EXPECT_EQ(Decoys(), 0);

  Hurt(caster, 0.2f);
  Hurt(caster, 0.1f);
  // Out, back and out again make three; the last wound adds none.
  EXPECT_EQ(Calls("Teleport").size(), 3);
  caster.Call([](Script& script) { script.OnDie(); });
  world.Frame();
  EXPECT_EQ(Decoys(), 0);
  world.Run(3.6f);
  EXPECT_EQ(Calls("Teleport").size(), 3);  // its body stays
}

}  // namespace
