#include "framework/EntityEffects.h"

#include "tests/Fixture.h"

namespace {

struct EntityEffectsTest : Fixture {
  std::string Screen() { return journal.All("screen").back(); }
};

TEST_F(EntityEffectsTest, FadesTheScreenAndCleansUp) {
  FadeIn(world.client, 2);
  EXPECT_EQ(Screen(), "SetColour(0, 0, 0, 255)");
  world.Run(1);
  EXPECT_EQ(Screen(), "SetColour(0, 0, 0, 127)");
  world.Run(1.3f);
  EXPECT_EQ(Screen(), "SetColour(0, 0, 0, 0)");
  EXPECT_EQ(world.things.size(), 1u);
  world.Run(0.2f);
  EXPECT_EQ(Screen(), "RemoveScreenOverlay()");
  EXPECT_TRUE(world.things.empty());

  FadeOut(world.client, 1);
  EXPECT_EQ(Screen(), "SetColour(0, 0, 0, 0)");
  world.Run(0.5f);
  world.things.front()->GetScript<FadeOutEffect>()->FadeIn(1);  // turns round where it is
  world.Run(0.25f);
  EXPECT_EQ(Screen(), "SetColour(0, 0, 0, 63)");
  EXPECT_EQ(Calls("CreateScreenOverlay").size(), 2u);
}

}  // namespace
