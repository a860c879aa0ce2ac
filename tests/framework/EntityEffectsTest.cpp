/*
 * Steps a headless world through fades, growth, spins, repeated particles and lightning, and
 * checks the state of the things or the lines that their calls left in a journal or list. Time
 * goes in frames of 1/32 s, so moments such as 0.25 s are met exactly.
 */
#include "framework/EntityEffects.h"

#include "tests/Fixture.h"

namespace {

struct EntityEffectsTest : Fixture {
  float Scale(SceneEntity& entity) { return entity.GetScaling().x; }
  std::string Screen() { return journal.All("screen").back(); }
};

TEST_F(EntityEffectsTest, FadesTheScreenAndCleansUp) {
  FadeIn(world.client, 2);
  EXPECT_EQ(Screen(), "SetColour(0, 0, 0, 255)");
  // Half of 2 s leaves half of 255, cut to 127.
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
  // 127.5 goes down at the full rate of 255 a second: 0.25 s takes 63.75 and leaves 63.75, shown
  // as 63. No further overlay is made for the turn.
  world.things.front()->GetScript<FadeOutEffect>()->FadeIn(1);  // turns round where it is
  world.Run(0.25f);
  EXPECT_EQ(Screen(), "SetColour(0, 0, 0, 63)");
  EXPECT_EQ(Calls("CreateScreenOverlay").size(), 2u);
}

TEST_F(EntityEffectsTest, GrowsAndGoesBackToItsOwnScale) {
  Thing& hero = world.Add("hero");
  hero.scale = Vector3(0.5f);
  ScaleTo(hero, 1.5f, 0.5f, 10);
  world.Run(0.25f);
  EXPECT_FLOAT_EQ(Scale(hero), 1);
  world.Run(0.5f);
  EXPECT_FLOAT_EQ(Scale(hero), 1.5f);
  ScaleTo(hero, 2, 0.5f, 10);  // the scale to go back to is still the first one
  world.Run(10.5f);
  EXPECT_FLOAT_EQ(Scale(hero), 2);
  world.Run(0.25f);
  EXPECT_FLOAT_EQ(Scale(hero), 1.5f);
  world.Run(0.5f);
  EXPECT_FLOAT_EQ(Scale(hero), 0.5f);
  EXPECT_EQ(hero.scripts.size(), 1u);

  hero.scale = Vector3(2);
  ScaleTo(hero, 0.005f, 1, 0);
  EXPECT_EQ(Calls("Error"), Lines{"非法的缩放值:0.005,必须 >= 0.01"});
  // 30 of 32 frames: an even shrink from 2 leaves about 2/16, or 0.125.
  world.Run(0.9375f);
  EXPECT_LT(Scale(hero), 0.2f);
  world.Run(0.1f);
  EXPECT_FLOAT_EQ(Scale(hero), 2);
}

TEST_F(EntityEffectsTest, SpinsAsTheSceneSays) {
  Thing& own = world.Add("A");
  own.Attach("Scripts/Util/RotateOwner");
  Thing& set = world.Add("B");
  set.exposed["AngularVelocity"] = Vector3(0, 8, 0);
  set.Attach("Scripts/Util/RotateOwner");
  world.Run(0.5f);
  EXPECT_EQ(own.orientation, Vector3(-300, 1.5f, 2.5f));
  EXPECT_EQ(set.orientation, Vector3(0, 4, 0));
  own.GetScript<RotateOwner>()->Reset();
  EXPECT_EQ(own.orientation.x, 0);
  EXPECT_LE(std::abs(own.orientation.z), 90);
}

TEST_F(EntityEffectsTest, RepeatsParticlesUntilATriggerRemovesThem) {
  Effect& effect = world.AddEffect("sparks");
  effect.exposed["ReplayTime"] = 1.f;
  effect.Attach("Scripts/Global/ParticleRepeat");
  Effect& never = world.AddEffect("smoke");
  never.exposed["ReplayTime"] = -1.f;
  never.Attach("Scripts/Global/ParticleRepeat");
  // The countdown must fall below zero, so a replay time of 1 s takes 33 frames, or 1.03 s; the
  // third restart would come at 3.09 s.
  world.Run(2.5f);
  EXPECT_EQ(journal.All("sparks"), (Lines{"KeepAfterFinish()", "Restart()", "Restart()"}));
  EXPECT_EQ(journal.All("smoke"), Lines{"KeepAfterFinish()"});
  effect.Call([&](Script& script) { script.OnTrigger(never, ""); });
  EXPECT_EQ(world.GetEffect("sparks"), nullptr);
}

struct Light : Thing, virtual SceneLight {
  // SceneEntity is a virtual base, so the most derived class has to construct it here.
  Light(World& world, Lines& shown) : SceneEntity(world.client), Thing(world, "light", {}), shown(shown) {}
  void SetColour(Colour colour) override {
    shown.push_back(fmt::format("{:.3f} {}", world.clock.now, colour.blue));
  }
  Lines& shown;
};

TEST_F(EntityEffectsTest, FlashesLikeLightning) {
  Lines shown;
  world.things.push_back(std::make_unique<Light>(world, shown));
  world.things.back()->Attach("Scripts/DynamicLight");
  world.Load();
  // Covers one round of five flashes and the first of the next. The 0.02 s gap is shorter than a
  // frame, so the light goes dark and flares up again at 6.062; the 0.1 s gap waits until 6.188,
  // the first frame after 6.162.
  world.Run(6.375f);
  EXPECT_EQ(shown, (Lines{"0.031 167", "0.062 26", "6.031 167", "6.062 26", "6.062 167", "6.094 26",
                          "6.188 167", "6.219 26", "6.250 255", "6.281 26", "6.281 167", "6.312 26"}));
}

}  // namespace
