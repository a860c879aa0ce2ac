/*
 * Rides lifts frame by frame and checks where they stop, when the player loses and regains his
 * input, and which objectives appear. Put adds a thing with the script that its settings type
 * names and tells it that the scene is loaded. Enter then sends a character into a volume whose
 * story boards a lift by its key, and Pass lets the frames run. Boarding comes first, then the
 * wait, then the ride, so the tests choose their times to fall inside one of these.
 */
#include "framework/scene/Lift.h"

#include "framework/scene/Gates.h"
#include "framework/scene/Story.h"
#include "tests/Fixture.h"

namespace {

struct LiftTest : Fixture {
  template <class Settings>
  Thing& Put(std::string key, const Settings& settings) {
    Thing& thing = world.Add(std::move(key));
    thing.scripts.push_back(std::make_unique<typename Settings::Script>(thing, settings));
    thing.Call([](Script& script) { script.OnAfterSceneLoaded(); });
    return thing;
  }
  void Enter(Thing& volume, Character* who = nullptr) {
    // Without a character given, this uses the hero, so Player has to be called first.
    volume.Call([&](Script& script) { script.OnCharacterEnter(who ? *who : *world.hero); });
  }
  void Pass(float seconds) {
    for (float time = 0; time < seconds; time += World::FrameTime) world.Frame();
  }
  float Height() { return world.GetEntity("lift")->GetPosition().z; }
  bool Input() { return world.game.playing.input; }
};

TEST_F(LiftTest, RisesFromStopToStopAsItsLegsGetReady) {
  Player();
  // With ready at 0 the lift stays until MakeReady releases a leg. Departs and arrives apply to
  // both legs, boarded and arrived to their own: the first ride shows 1, 2, 3 and the second 2, 3,
  // 4.
  const Lift lift = {.ready = 0,
                     .wait = 0.5f,
                     .departs = Objective(2),
                     .arrives = Objective(3),
                     .legs = {{.z = 100, .guide = "way", .fences = 70, .boarded = Objective(1)},
                              {.z = 300, .arrived = Objective(4)}}};
  Thing& platform = Put("lift", lift);
  world.Add("wall_1", {30, 0, 0});
  world.AddEffect("way");
  const Story board = OnPlayerEntry(Board("lift"));
  Thing& boarding = Put("begin", board);
  const Story boardNone = OnPlayerEntry(Board("no such lift"));
  Thing& nowhere = Put("begin2", boardNone);
  Enter(nowhere);
  Enter(boarding);
  Pass(2);
  EXPECT_EQ(Height(), 0);  // no leg is ready

  MakeReady("lift", 1).take(platform);
  Enter(boarding);
  EXPECT_EQ(journal.All("wall_1"), Lines{"SetPosition((30, 0, 70))"});
  EXPECT_EQ(journal.All("way"), Lines{"SetVisible(true)"});
  Pass(0.7f);
  EXPECT_EQ(journal.All("way").back(), "Remove()");
  EXPECT_FALSE(Input());
  MakeReady("lift", 2).take(platform);  // a wave dies during the ride, which goes on
  // Boarding again during the ride does nothing: the lift stops at 100 even though the second leg
  // is ready by now.
  Enter(boarding);
  Pass(1);
  EXPECT_NEAR(Height(), 100, 10);
  EXPECT_TRUE(Input());

  Enter(boarding);
  Pass(3);
  EXPECT_NEAR(Height(), 300, 10);
  Enter(boarding);
  Pass(3);
  EXPECT_NEAR(Height(), 300, 10);  // its last stop
  EXPECT_TRUE(Input());
  EXPECT_EQ(Calls("ShowMissionUI"), (Lines{"1", "2", "3", "2", "3", "4"}));
}

TEST_F(LiftTest, WaitsForThePlayerAndHoldsHimFromTheBoardingOn) {
  Player();
  const Lift lift = {.holdsInput = true, .wait = 5, .legs = {{.z = 100}}};
  Put("lift", lift);
  // The 0.5 replaces the lift's wait of 5 s. A story whose lift isn't found stops at Board, so the
  // objective after it doesn't appear; a monster in the volume doesn't start the story at all.
  const Story board = OnPlayerEntry({Board("lift", 0, 0.5f), Objective(1)});
  Thing& boarding = Put("begin", board);
  const Story boardNone = OnPlayerEntry({Board("no such lift"), Objective(2)});
  Enter(Put("begin2", boardNone));
  Enter(boarding, &Monster("Scripts/Monster/JY_LFQS_000"));
  Pass(1);
  EXPECT_EQ(Height(), 0);
  EXPECT_TRUE(Calls("ShowMissionUI").empty());
  Enter(boarding);
  EXPECT_FALSE(Input());
  EXPECT_EQ(Calls("ShowMissionUI"), Lines{"1"});
  Pass(0.4f);
  EXPECT_EQ(Height(), 0);
  Pass(0.2f);  // not the lift's own wait
  EXPECT_GT(Height(), 0);
}

TEST_F(LiftTest, LeavesForTheLegThatIsCalledWhileItWaits) {
  Player();
  const Lift lift = {.wait = 0.5f, .legs = {{.z = 100}, {.z = -300}}};
  Thing& platform = Put("lift", lift);
  const Story board = OnPlayerEntry(Board("lift"));
  Enter(Put("begin", board));
  // Legs are counted from one, so this is the leg to -300. It comes within the wait of 0.5 s and
  // replaces the leg to 100.
  Depart("lift", 2).take(platform);
  Pass(2);
  EXPECT_NEAR(Height(), -300, 10);
}

TEST_F(LiftTest, GivesTheInputBackWhenItGoesInTheMiddleOfARide) {
  Player();
  const Lift lift = {.legs = {{.z = 1000}}};
  Thing& platform = Put("lift", lift);
  const Story board = OnPlayerEntry(Board("lift"));
  Enter(Put("begin", board));
  Pass(1);
  EXPECT_FALSE(Input());
  platform.Remove();
  Pass(0.1f);
  EXPECT_TRUE(Input());
}

TEST_F(LiftTest, KeepsTheInputWhenTheLiftThatBroughtThePlayerStops) {
  Player();
  for (const bool holds : {false, true}) {
    // The first lift leaves at 0.5 s and stops at 1.5 s. Boarded at 0.7 s, the next one rides from
    // 1.2 to 2.2 s; boarded at 1.3 s, from 1.8 to 2.8 s. The check 1.2 s after boarding falls into
    // that ride, at 1.9 or 2.5 s, when the first lift has stopped and must not have handed the
    // input back.
    for (const float boardedAt : {0.7f, 1.3f}) {  // the next one leaves before the stop, or after it
      SCOPED_TRACE(fmt::format("{} {}", holds, boardedAt));
      const Lift lift = {.holdsInput = holds, .wait = 0.5f, .legs = {{.x = 100, .seconds = 1}}};
      Put("lift", lift);
      Put("next", lift);
      const Story board = OnPlayerEntry(Board("lift"));
      const Story boardNext = OnPlayerEntry(Board("next"));
      Enter(Put("begin", board));
      Pass(boardedAt);
      Enter(Put("begin2", boardNext));
      Pass(1.2f);
      EXPECT_FALSE(Input());
      Pass(0.5f);
      EXPECT_TRUE(Input());
      // The lifts are found by key, so the old pair must go before the next round adds its own.
      // The volumes are reached by reference and may stay.
      for (const char* key : {"lift", "next"}) world.GetEntity(key)->Remove();
      world.Frame();
    }
  }
}

TEST_F(LiftTest, GlidesAcrossTheGroundAndHomeToRideAgain) {
  Player();
  const Lift lift = {.stops = false,
                     .legs = {{.x = 28, .y = 28, .heading = 90, .seconds = 1}, {.home = true, .seconds = 1}}};
  Thing& platform = Put("lift", lift);
  const Story board = OnPlayerEntry(Board("lift"));
  Thing& boarding = Put("begin", board);
  for (int ride = 0; ride < 2; ++ride) {
    Enter(boarding);
    // With stops off, one boarding runs both legs. At 1.1 s the lift is already about a tenth of
    // the way home, some 2.8 of 28 at an even speed, which the tolerance of 4 allows for.
    Pass(1.1f);
    EXPECT_NEAR(platform.GetPosition().x, 28, 4);
    EXPECT_NEAR(platform.GetPosition().y, 28, 4);
    EXPECT_EQ(platform.GetOrientation().x, 90);
    Pass(1.1f);
    EXPECT_EQ(platform.GetPosition().x, 0);
  }
}

}  // namespace
