/*
 * Drives the scene scripts of the activities by hand: Carry puts a script on a new thing, Enter
 * and Clear send it the events of a volume, and world.Run lets time pass. The tests then read
 * positions, the state of the game and the recorded calls. Some scripts work together only through
 * world.shared, such as the escort and the triggers that release it, so those tests also check
 * that no flag stays behind.
 */
#include "client/SharedTable.h"
#include "tests/Fixture.h"

namespace {

struct ActivitiesTest : Fixture {
  // The path is taken relative to Scripts/Scenes. Attaching does not load the scene, so each test
  // calls world.Load or the handler that it needs afterwards.
  Thing& Carry(std::string key, const std::string& script) {
    Thing& thing = world.Add(std::move(key));
    thing.Attach("Scripts/Scenes/" + script);
    return thing;
  }
  // The volume is handed in as its own visitor, so a test needs no player just to set off the
  // event.
  void Enter(Thing& volume) {
    volume.Call([&](Script& script) { script.OnObjectEnter(volume); });
  }
  void Clear(Thing& volume) {
    volume.Call([](Script& script) { script.OnAllBodyDead(); });
  }
};

// Switch is the one thing that differs between the two loads. Without it the platform stays at 50;
// with it the platform is at 150 after a second and back at 50 five seconds later.
TEST_F(ActivitiesTest, ThePlatformOfTheTowerRisesOnceAndStandsInItsPlaceAgain) {
  Thing& platform = Carry("platform", "286_HD_WuJinZhiTa_01/286_elevator");
  platform.position.z = 50;
  world.Load();
  world.Run(1);
  EXPECT_EQ(platform.position.z, 50);
  platform.exposed = {{"Switch", true}};
  world.Load();
  world.Run(1);
  EXPECT_EQ(platform.position.z, 150);
  world.Run(5);
  EXPECT_EQ(platform.position.z, 50);
}

TEST_F(ActivitiesTest, WhoStandsOnTheLiftOfTheTowerRidesUntilItStops) {
  Player();
  Thing& lift = Carry("elevator", "263_HD_Activity_01/263_elevator");
  Thing& floor = Carry("MonsterTrigger1", "263_HD_Activity_01/trigger_begin");
  world.Load();
  // Two reports of the same clear must make one ride, with one stop at its end.
  Clear(floor);
  Clear(floor);  // reported twice
  world.Run(1);
  EXPECT_TRUE(world.game.playing.ridesTower);
  EXPECT_TRUE(world.game.playing.input);  // he may walk about there
  world.Run(18);
  EXPECT_EQ(lift.position.z, 5300);
  const Lines calls = journal.All();
  // The last three calls have to come in this order, with nothing recorded after them: the lift
  // reaches its height, the player is let go, the sound of the stop plays. Taking three off the
  // end needs a journal with at least three calls.
  EXPECT_EQ(Lines(calls.end() - 3, calls.end()),
            (Lines{"SetPosition((0, 0, 5300))", "SetPlayerStateForSecretHeavenElevator(false)",
                   "PlaySoundOfEvent(Scene_HillandForest, Scene_TianGongElevator_fin)"}));
  // A clear that is reported after the stop must not start a second ride.
  Clear(floor);  // late
  world.Run(1);
  EXPECT_FALSE(world.game.playing.ridesTower);
}

TEST_F(ActivitiesTest, TheTowerBeginsOnTheLayerAfterTheLastOneCleared) {
  world.movies.Load("UI/UI_MainUi_01.swf", 0, 0);
  Carry("layer", "286_HD_WuJinZhiTa_01/286_SceneScript");
  Thing& start = Carry("start", "286_HD_WuJinZhiTa_01/StartTrigger");
  world.Load();
  EXPECT_TRUE(world.shared.Scene286ScripsControl);
  // With no layer cleared the run starts on layer 1 and shows 70661 and 70761; with five cleared
  // it starts on layer 6 and shows 70666 and 70766. Both numbers move on with the layer.
  for (int cleared : {0, 5}) {
    world.game.clearedLayers = cleared;
    Enter(start);
  }
  EXPECT_EQ(Calls("SetEndlessTowerLayer"), (Lines{"1", "6"}));
  EXPECT_EQ(Calls("ShowSceneDlg"), (Lines{"70661, 70761, -1", "70666, 70766, -1"}));
  // Unloading the scene must reset the shared flag by itself, as nothing else in this test ends
  // the run.
  world.Unload();
  EXPECT_FALSE(world.shared.Scene286ScripsControl);  // also when the client ends no run
}

// The levels are chosen at the edges: 1 lies below every group and still gets the lowest, 41
// already belongs to the group of its own name, and 80 keeps the highest.
TEST_F(ActivitiesTest, OnlyTheMonstersForHisLevelWaitForThePlayer) {
  Thing& layer = Carry("layer", "260_HD_Activity_01/260_MainLayer");
  for (const auto& [level, kept] :
       {std::pair(1, "Level27"), std::pair(41, "Level41"), std::pair(80, "Level61")}) {
    const Lines groups = {"Level27", "Level41", "Level61"};
    for (const std::string& key : groups) world.Add(key);
    world.game.level = level;
    layer.Call([](Script& script) { script.OnAfterSceneLoaded(); });
    for (const std::string& key : groups) {
      SceneEntity* group = world.GetEntity(key);
      EXPECT_EQ(group != nullptr, key == kept) << key << " at level " << level;
      // The script has removed the other two, so removing the kept group lets the next level start
      // with just one thing for each key.
      if (group) group->Remove();
    }
  }
}

TEST_F(ActivitiesTest, AWorldBossComesByItsLevelAndBringsOneCountdown) {
  world.shared.IfWorldBossTrigger = true;  // of an earlier visit
  Thing& layer = Carry("layer", "300_HD_ShiJieBoss/300_MainLayer");
  Thing& entrance = Carry("entrance", "300_HD_ShiJieBoss/Trigger");
  layer.Call([](Script& script) { script.OnCreate(); });
  std::vector<Thing*> triggers;
  for (const char* key : {"1BossTrigger5", "2BossTrigger5"}) triggers.push_back(&world.Add(key));
  // The journal is not cleared between calls, so the pair counts everything sent to the two
  // triggers so far. A call that changes neither number has brought no boss.
  const auto born = [&](int level, int time) {
    layer.Call([&](Script& script) { script.OnSpawnWorldBoss(level, time); });
    return std::pair(journal.All("1BossTrigger5").size(), journal.All("2BossTrigger5").size());
  };
  // Time 1 goes to the trigger whose key begins with 2, and time 0 further down to the one that
  // begins with 1. Time 2 and level 21 leave the counts as they were.
  EXPECT_EQ(born(5, 1), std::pair(size_t{0}, size_t{1}));
  Enter(entrance);
  world.Run(130);
  EXPECT_TRUE(Calls("ShowSceneDlg").empty());
  EXPECT_EQ(born(5, 2), std::pair(size_t{0}, size_t{1}));
  EXPECT_EQ(born(21, 0), std::pair(size_t{0}, size_t{1}));
  EXPECT_EQ(born(5, 0), std::pair(size_t{1}, size_t{1}));

  Enter(entrance);
  world.Run(30);
  Enter(entrance);
  // The second visit falls into the running countdown and must not start another, so only the
  // first text has come after 30 seconds.
  EXPECT_EQ(Calls("ShowSceneDlg"), Lines{"81319, 0, 0"});
  world.Run(200);
  EXPECT_EQ(Calls("ShowSceneDlg"),
            (Lines{"81319, 0, 0", "81320, 0, 0", "81321, 0, 0", "81322, 0, 0", "81323, 0, 0"}));
  Enter(entrance);
  world.Run(20);
  EXPECT_EQ(Calls("ShowSceneDlg").size(), 5u);  // until the next boss is called
  // Called for its effect alone: a new boss makes the entrance ready again, and the next visit
  // brings the sixth text.
  born(5, 0);
  Enter(entrance);
  world.Run(20);
  EXPECT_EQ(Calls("ShowSceneDlg").size(), 6u);
}

TEST_F(ActivitiesTest, AnEscortWaitsAfterEachLegUntilAWaveIsDead) {
  Mob& escort = Monster("Scripts/Monster/CangBaoTu/HuSong/HuSongNpc");
  // The answer starts out empty, so if no script takes the leaf the result is false and not a
  // success by accident.
  const auto mayGo = [&] {
    std::optional<NodeStatus> answer;
    escort.Call([&](Script& script) { answer = script.OnLeaf("IfSwitch"); });
    return answer == NodeStatus::SUCCESS;
  };
  for (const char* stage :
       {"471_CangBaoTu_1/tishi_Trigger", "483_CangBaoTu_13/Door_Trigger", "487_CangBaoTu_17/Door_Trigger"}) {
    SCOPED_TRACE(stage);
    // Each stage has its own trigger script, and a clear through any of the three must let the
    // escort go on.
    Thing& trigger = Carry("any", stage);
    for (int leg = 0; leg < 3; ++leg) {
      EXPECT_TRUE(mayGo());
      escort.Call([](Script& script) { script.OnLeaf("SetMoveToTargetPos"); });
      EXPECT_FALSE(mayGo());
      Clear(trigger);
    }
  }
  // Three stages of three legs make nine points. Up to the seventh the escort still moves on; the
  // seventh and the ninth are the same, as the route has ended.
  const Lines route = Calls("SetPointWithoutTarget");
  ASSERT_EQ(route.size(), 9u);
  EXPECT_NE(route[5], route[6]);
  EXPECT_EQ(route[6], route[8]);  // there it stays

  // Starting one more leg leaves the escort waiting, and it is removed in that state. Its removal
  // must reset the shared switch, which would otherwise outlive it.
  escort.Call([](Script& script) { script.OnLeaf("SetMoveToTargetPos"); });
  escort.Remove();
  world.Run(0.1f);
  EXPECT_FALSE(world.shared.CangBaoTuSwitch) << "it would hold the next one";
}

}  // namespace
