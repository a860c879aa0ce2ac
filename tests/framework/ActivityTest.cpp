/*
 * Plays portals, looping rooms, a lobby and the announcement of a boss in a headless world and
 * compares what they did with the calls in its journal. Scripts get onto things by Attach or, for
 * behaviours with settings, by ActivityTest::Add. A test that loads the scene puts its things and
 * the player there first. From then on world.Run lets time pass, while Call hands an event
 * straight to the scripts of one thing.
 */
#include "framework/scene/BossChallenge.h"
#include "framework/scene/Lobby.h"
#include "framework/scene/Portals.h"
#include "framework/scene/RoomLoop.h"
#include "headless/play/Dungeon.h"
#include "headless/world/Taken.h"
#include "tests/Fixture.h"

namespace {

struct ActivityTest : Fixture {
  Thing& Add(std::string key, const Behaviour& behaviour) {
    Thing& thing = world.Add(std::move(key));
    thing.scripts.push_back(behaviour.make(thing));
    m_behaviours.push_back(behaviour);
    return thing;
  }

 private:
  std::vector<Behaviour> m_behaviours;  // the scripts read their settings
};

struct PortalTest : ActivityTest {
  Thing& Portal(std::string key, std::string target, Vector3 position) {
    Thing& portal = world.Add(key, position);
    // Set before Attach, so that the script finds both keys as soon as it is made.
    portal.exposed = {{"ObjectKey", key}, {"TargetKey", target}};
    portal.Attach("Scripts/Monster/ObstacleMonster/Machine_Portal_DHMJ");
    return portal;
  }
  Vector3 Place() const { return world.hero->position; }
};

TEST_F(PortalTest, SendsThePlayerOnceAndNotStraightBack) {
  Portal("P3", "P5", {0, 0, 0});
  Portal("P5", "P3", {5000, 0, 0});
  world.movies.Load("UI/UI_MainUi_01.swf", 0, 0);
  Player({100, 0, 0});
  world.Load();
  world.Run(2);
  EXPECT_EQ(Place().x, 100);  // not near enough
  // One unit decides: at 100 nothing happened for two seconds, at 99 the input is held and he
  // arrives within 1.1 s.
  world.hero->position.x = 99;
  world.Run(0.6f);
  EXPECT_FALSE(world.game.playing.input);
  world.Run(0.5f);
  EXPECT_EQ(Place().x, 5000);
  EXPECT_TRUE(world.game.playing.input);
  world.Run(3);
  EXPECT_EQ(Place().x, 5000);
  // Whoever was sent has to leave before the portal works for him again: 3 s on the spot did
  // nothing, but going 151 units away and coming back to 50 sends him to x = 0.
  world.hero->position.x = 5151;
  world.Run(1);
  world.hero->position.x = 5050;
  world.Run(1);
  EXPECT_EQ(Place().x, 0);
  EXPECT_EQ(Calls("SetCurStep"), (Lines{"4", "3"}));
}

TEST_F(PortalTest, StaysWhereThePortalIsShutOrLeadsNowhere) {
  Thing& portal = Portal("P1", "P2", {0, 0, 0});
  portal.AddChild(std::make_unique<Thing>(world, "glow", Vector3(0)));
  Player({0, 0, 0});
  world.Load();
  ShutPortal("P1").take(portal);
  ShutPortal("P9").take(portal);  // not in the scene
  world.Run(2);
  EXPECT_TRUE(Calls("Error").empty());
  OpenPortal("P1").take(portal);
  world.Run(0.6f);
  EXPECT_EQ(Calls("Error"), Lines{"Can't Find TargetProtal ! The Key is [P2]"});
  EXPECT_TRUE(world.game.playing.input);
  EXPECT_EQ(journal.All("glow"), (Lines{"SetVisible(false)", "SetVisible(true)"}));
}

struct RoomLoopTest : ActivityTest {
  // The order of the members matters: entries and clears are made from rooms, and volumes from
  // entries.
  const Rooms rooms = {{"11", {"Door_1"}}, {"12", {"Door_2", "Door_3"}, {"Door_2"}}, {"00"}};
  const RoomEntries entries{rooms};
  const RoomClears clears{rooms};
  std::vector<Thing*> volumes = {&Add("MonsterTrigger12", entries), &Add("BOSSTrigger", entries),
                                 &Add("MonsterTrigger11", entries)};

  // Answers whose wave comes when the player enters all rooms, one after another.
  Lines EnterAll() {
    journal.calls.clear();
    for (Thing* volume : volumes) volume->Call([&](Script& script) { script.OnCharacterEnter(*world.hero); });
    Lines waves;
    for (const Journal::Call& call : journal.calls) {
      if (call.name == "MyTriggerAllTargets") waves.push_back(call.who);
    }
    return waves;
  }
  Thing& Wave(const std::string& key) {
    Thing* there = world.Find(key, false);
    return there ? *there : Add(key, clears);
  }
  bool IsOpen(std::string_view portal) {
    return world.GetEntity(portal)->shared.bIsOpenTelePort.value_or(false);
  }
  float Height(std::string_view key) { return world.GetEntity(key)->GetPosition().z; }
};

TEST_F(RoomLoopTest, OneRoomAfterTheOtherAnswersThroughFiveLaps) {
  // As the level names them
  EXPECT_EQ((Lines{rooms[1].Wave(3), rooms[1].Clear(3), rooms[2].Wave(3)}),
            (Lines{"MonsterTrigger1231", "MonsterTrigger1232", "MonsterTrigger003"}));
  Add("layer", RoomLoop());
  for (const char* key : {"Door_1", "Door_2", "Door_3", "P0", "P1"}) world.Add(key);
  // Six laps of waves for five that are played: at the end a sixth wave is there to answer, so the
  // silence comes from the loop.
  for (int lap = 1; lap <= 6; ++lap) {
    for (const Room& room : rooms) Wave(room.Wave(lap));
  }
  Player();
  EXPECT_EQ(EnterAll(), Lines());
  world.Load();
  for (int lap = 1; lap <= 5; ++lap) {
    for (const Room& room : rooms) {
      SCOPED_TRACE(room.Wave(lap));
      EXPECT_EQ(EnterAll(), Lines{room.Wave(lap)});
      EXPECT_EQ(EnterAll(), Lines());  // he steps out and in again
      // In later laps this also shows that a portal opened in the lap before has been shut again.
      EXPECT_FALSE(IsOpen(room.Portal()));
      for (int entry = 1; entry <= 2; ++entry)  // and here
        Wave(room.Wave(lap)).Call([&](Script& script) { script.OnObjectEnter(*world.hero); });
      for (std::string_view gate : room.shuts) EXPECT_GE(Height(gate), 500);
      Wave(room.Clear(lap)).Call([](Script& script) { script.OnAllBodyDead(); });
      EXPECT_EQ(IsOpen(room.Portal()), room.number != "11");
    }
  }
  EXPECT_EQ(EnterAll(), Lines());
  EXPECT_EQ(Height("Door_1"), 0);
  EXPECT_EQ(Height("Door_2"), 0);
  // Door_3 goes up by 500 in each of five laps. Two entries a lap would make 5000 if the second
  // counted as well.
  EXPECT_EQ(Height("Door_3"), 2500);  // nothing lowers it
}

struct LobbyTest : ActivityTest {
  const Lobby lobby = {.players = 2, .caption = 7, .holdsInput = true, .then = Objective(1)};
  const Arrivals arrivals = {"keeper"};
  Thing& layer = Add("layer", arrivals);

  LobbyTest() {
    OpenScene(world, R"(Scenes\261_HD_Activity_01\261_HD_Activity_01.scene)");
    Add("keeper", lobby);
    Player();
    world.Load();
  }
  // The same hero arrives each time, so two calls are enough for a lobby of two players.
  void Arrive() {
    layer.Call([&](Script& script) { script.OnPlayerCompleteEnter(*world.hero); });
  }
};

TEST_F(LobbyTest, BeginsOnceWhenAllAreThere) {
  EXPECT_FALSE(world.game.playing.input);
  world.Run(50);
  EXPECT_EQ(Calls("showTitle"), Lines{"7, 60"});
  // The arrival at 50 s starts the 60 s anew, so the wait runs out 60 s into the next run and the
  // message comes up before the second arrival.
  Arrive();
  world.Run(61);  // the next one comes while the message shows
  EXPECT_EQ(Calls("showTitle"), (Lines{"7, 60", "7, 60"}));
  EXPECT_EQ(Calls("ShowSceneDlg"), Lines{"81249, -1, -1"});
  Arrive();
  EXPECT_TRUE(world.game.playing.input);
  Arrive();
  world.Run(100);
  EXPECT_EQ(Calls("ShowMissionUI"), Lines{"1"});
  EXPECT_TRUE(Calls("GoToSceneByIDInCity").empty());
}

TEST_F(LobbyTest, TakesItsCaptionDownWhenItBegins) {
  Arrive();
  world.Run(1);
  EXPECT_TRUE(world.movies.Find(Playing::Narration));
  Arrive();
  EXPECT_EQ(LeftByScene(world), "");
}

TEST_F(LobbyTest, SendsBackWhoWaitsInVain) {
  world.Run(30);
  Arrive();
  // 89 s since the start but only 59 since the arrival: too early for the message. Four more
  // seconds cover the rest of the wait and the message.
  world.Run(59);
  EXPECT_TRUE(Calls("ShowSceneDlg").empty());
  world.Run(4);
  EXPECT_EQ(Calls("GoToSceneByIDInCity"), Lines{"1"});
  EXPECT_EQ(LeftByScene(world), "");
  EXPECT_TRUE(Calls("ShowMissionUI").empty());
}

TEST_F(LobbyTest, GivesTheInputBackWhenItsKeeperGoes) {
  world.GetEntity("keeper")->Remove();
  world.Frame();
  EXPECT_TRUE(world.game.playing.input);
}

TEST_F(ActivityTest, ABossIsAnnouncedThreeTimesExceptWhileTheGamePauses) {
  const BossChallenge challenge = {.warns = true};
  world.movies.Load("UI/UI_MainUi_01.swf", 0, 0);
  Thing& layer = Add("layer", PausesWarnings());
  Thing& trigger = Add("MonsterTrigger1", challenge);
  // Set after the script was made, so the delay must be read later; "0, 5, 0" shows that the 5
  // arrived.
  trigger.exposed = {{"m_fTriggerDelayBirthMonster", 5.f}};
  const auto enter = [&] { trigger.Call([&](Script& script) { script.OnObjectEnter(trigger); }); };
  layer.Call([](Script& script) { script.OnPauseGame(); });  // nothing to pause
  layer.Call([](Script& script) { script.OnContinueGame(); });
  enter();
  world.Run(20);
  trigger.Call([](Script& script) { script.SetSpawnBossChallengeID(3, 9); });
  enter();  // starts over
  EXPECT_EQ(Calls("SetBossBirthCountDown"), (Lines{"0, 5, 0", "3, 5, 9"}));
  world.Run(40);
  layer.Call([](Script& script) { script.OnPauseGame(); });
  world.Run(10);
  layer.Call([](Script& script) { script.OnContinueGame(); });
  // The pause doesn't count: 50 s after the second entry only 40 have run, and the next warning
  // falls due within 5 more.
  EXPECT_EQ(Calls("OnShowBossBornWarn").size(), 2u);
  world.Run(5);
  EXPECT_EQ(Calls("OnShowBossBornWarn").size(), 3u);
  world.Run(100);
  // One from the first start, which the second entry cut short, and three from the second.
  EXPECT_EQ(Calls("OnShowBossBornWarn").size(), 4u);

  trigger.Call([](Script& script) { script.OnBossBirth(); });
  trigger.Call([](Script& script) { script.OnAllBodyDead(); });
  EXPECT_EQ(Calls("OnBossBirth"), Lines{"3"});
  EXPECT_EQ(Calls("OnBossDead"), Lines{"3"});
}

}  // namespace
