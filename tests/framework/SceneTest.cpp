/*
 * Checks gates, delayed steps and scene openings that are described by tables and run by scripts
 * on trigger volumes. The helper Volume makes a trigger with a script built from its settings;
 * Enter and Clear then send it the callbacks for an entry and for the death of its enemies. The
 * outcome shows in the heights of the gates or in the recorded calls, and world.Run lets delayed
 * steps fall due. Rises and falls add up, so an expected height can be the sum of several.
 */
#include "client/SharedTable.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "tests/Fixture.h"

namespace {

struct SceneTest : Fixture {
  template <class Settings>
  Volume& Volume(std::string key, const Settings& settings) {
    ::Volume& volume = world.AddVolume(std::move(key));
    // The settings type names its own script class, so one helper serves gates, title cards,
    // dialogues and camera views alike.
    volume.scripts.push_back(std::make_unique<typename Settings::Script>(volume, settings));
    return volume;
  }
  void Enter(::Volume& volume) {
    volume.Call([&](Script& script) { script.OnObjectEnter(volume); });
  }
  void Clear(::Volume& volume) {
    volume.Call([](Script& script) { script.OnAllBodyDead(); });
  }
  float Height(std::string_view key) { return world.GetEntity(key)->GetPosition().z; }
};

TEST_F(SceneTest, RaisesAGateWithItsWallOrNotAtAll) {
  const Gates gates = {.shuts = {{"T1", "Door_1"}, {"T2", "Door_2", WarnOfBoss()}, {"", "wall_3"}},
                       .opens = {{"T1", "Door_2"}},
                       .fall = -600,
                       .showGateEffect = true,
                       .entered = {{"T1", Objective(7)}},
                       .cleared = {{"", Objective(-1)}}};
  for (const char* key : {"Door_1", "Door_2", "wall_3"}) world.Add(key);
  world.AddEffect("Effect_Wall_01");
  world.AddEffect("Door_2");
  ::Volume& first = Volume("T1", gates);
  ::Volume& second = Volume("T2", gates);
  Enter(first);
  Enter(second);
  EXPECT_EQ(Height("Door_1"), 500);
  EXPECT_EQ(world.GetEffect("Effect_Wall_01")->GetPosition().z, 500);
  EXPECT_EQ(Height("Door_2"), 0);  // its wall is missing
  // The warning belongs to the row of Door_2 and is dropped together with the gate that can't
  // rise.
  EXPECT_TRUE(Calls("OnShowBossBornWarn").empty());
  // Raised by 500 on each of the two entries.
  EXPECT_EQ(Height("wall_3"), 1000);
  Clear(first);
  Clear(second);
  // Falls by 600 once, for the first trigger; the second has no row that opens it.
  EXPECT_EQ(Height("Door_2"), -600);
  EXPECT_EQ(Calls("SetVisible"), Lines{"true"});
  EXPECT_EQ(Calls("ShowMissionUI"), (Lines{"7", "-1", "-1"}));
  world.game.hasUi = false;
  Clear(first);  // goes on without a user interface
  EXPECT_EQ(Height("Door_2"), -1200);
}

TEST_F(SceneTest, ShutsAGateOnceForEachTriggerAndEachScript) {
  const Gates gates = {
      .shuts = {{"", "Door_1", WarnOfBoss()}}, .opens = {{"", "Door_1"}}, .entered = {{"", Objective(7)}}};
  const Gates others = {.shuts = {{"T1", "Door_1"}}, .rise = 300};
  world.Add("Door_1");
  world.AddEffect("Effect_Wall_01");
  ::Volume& first = Volume("T1", gates);
  first.scripts.push_back(std::make_unique<GateScript>(first, others));
  ::Volume& second = Volume("T2", gates);
  Enter(first);
  Enter(first);
  // 500 from one script and 300 from the other, each added once though the trigger was entered
  // twice.
  EXPECT_EQ(Height("Door_1"), 800);
  Enter(second);
  EXPECT_EQ(Height("Door_1"), 1300);
  Clear(first);
  Clear(second);
  Enter(first);
  // 1300 less a fall of 500 for each of the two clears leaves 300. The last entry adds nothing,
  // because opening a gate doesn't let the same trigger shut it again.
  EXPECT_EQ(Height("Door_1"), 300);
  // What else an entry brings comes every time.
  EXPECT_EQ(Calls("OnShowBossBornWarn").size(), 4u);
  EXPECT_EQ(Calls("ShowMissionUI").size(), 4u);
}

TEST_F(SceneTest, OpensACountedGateFromItsHeightAtLoad) {
  const Gates gates = {.counted = {"Door_1", 2}};
  ::Volume& orphan = Volume("T0", gates);
  orphan.Call([](Script& script) { script.OnAfterSceneLoaded(); });  // no such gate yet
  Thing& door = world.Add("Door_1", {0, 0, 500});
  ::Volume& first = Volume("T1", gates);
  ::Volume& second = Volume("T2", gates);
  for (::Volume* volume : {&first, &second})
    volume->Call([](Script& script) { script.OnAfterSceneLoaded(); });
  // Doesn't count, since its script found no gate at load; otherwise the next clear would be the
  // second and open the door.
  Clear(orphan);
  Clear(first);
  EXPECT_EQ(door.position.z, 500);
  door.position.z = 900;  // whatever moved it meanwhile
  Clear(second);
  // Reckoned from the 500 found at load: 500 - 500 = 0, where the 900 of the moment would have
  // given 400.
  EXPECT_EQ(door.position.z, 0);
  Clear(first);  // its own first opening
  EXPECT_EQ(door.position.z, 0);
  // Each script keeps a height of its own. The first has just gone from 500 to 0, while the second
  // goes on from 0 to -500.
  Clear(second);
  EXPECT_EQ(door.position.z, -500);
}

TEST_F(SceneTest, OpensAGateOnALaterClear) {
  const Gates gates = {.opens = {{"", "Door1", {}, 2}}, .fall = -600};
  Thing& door = world.Add("Door1");
  ::Volume& first = Volume("T1", gates);
  ::Volume& second = Volume("T2", gates);
  Clear(first);
  EXPECT_EQ(door.position.z, 0);
  Clear(second);
  // The triggers share one count, which goes from 1 to 3 over these clears. The second and the
  // third clear each lower the door by 600.
  Clear(second);
  EXPECT_EQ(door.position.z, -1200);
}

TEST_F(SceneTest, TakesAStepLaterAndOneAtATime) {
  const Gates gates = {.entered = {{"T1", Objective(11).After(1)}, {"T2", Objective(22).After(1)}}};
  ::Volume& first = Volume("T1", gates);
  Enter(first);
  // The step from the first entry is still waiting, so this entry adds none. Once it has been
  // taken, a new entry starts it afresh.
  Enter(first);
  world.Run(0.9f);
  EXPECT_TRUE(Calls("ShowMissionUI").empty());
  world.Run(1.2f);
  EXPECT_EQ(Calls("ShowMissionUI"), Lines{"11"});
  Enter(first);
  world.Run(1.2f);
  EXPECT_EQ(Calls("ShowMissionUI"), (Lines{"11", "11"}));
}

TEST_F(SceneTest, DropsALateLineOnceItsTriggerHasShownANewerOne) {
  const Gates gates = {.entered = {{"", Objective(11).After(5)}}, .cleared = {{"T1", Objective(-1)}}};
  ::Volume& cleared = Volume("T1", gates);
  ::Volume& silent = Volume("T2", gates);
  Enter(cleared);
  Clear(cleared);
  world.Run(6);
  EXPECT_EQ(Calls("ShowMissionUI"), Lines{"-1"});
  // This trigger has no line for its clear, so nothing newer replaces the late one.
  Enter(silent);
  Clear(silent);
  world.Run(6);
  EXPECT_EQ(Calls("ShowMissionUI"), (Lines{"-1", "11"}));
}

TEST_F(SceneTest, ActsOnAllThingsOfAGroupOrOnNone) {
  const Gates gates = {.entered = {{"", RestartEffects({"A2", "A3"})}},
                       .cleared = {{"", RemoveEntities({"figure1", "figure2"})}}};
  ::Volume& volume = Volume("T1", gates);
  world.AddEffect("A2");
  world.Add("figure1");
  Enter(volume);
  Clear(volume);
  EXPECT_TRUE(Calls("Restart").empty());
  EXPECT_TRUE(Calls("Remove").empty());
  world.AddEffect("A3");
  world.Add("figure2");
  // Both members of each group exist now. Before, A2 and figure1 were left alone because their
  // partners were missing.
  Enter(volume);
  Clear(volume);
  EXPECT_EQ(Calls("Restart").size(), 2u);
  EXPECT_EQ(Calls("Remove").size(), 2u);
}

TEST_F(SceneTest, TakesThePlayerToWhereTheSceneGoesOn) {
  const Gates gates = {.cleared = {{"", TeleportPlayer({1, 2, 3})}}};
  ::Volume& volume = Volume("T1", gates);
  Player();
  Clear(volume);
  EXPECT_EQ(world.hero->position, Vector3(1, 2, 3));
}

TEST_F(SceneTest, FiresOneTriggerOfSeveral) {
  const Gates gates = {.cleared = {{"", FireOneOf({"A", "B"})}}};
  ::Volume& volume = Volume("T1", gates);
  world.Add("A");
  world.Add("B");
  // With an even draw, one of the two would stay silent through all 20 rounds in about 2 of a
  // million runs.
  for (int i = 0; i < 20; ++i) Clear(volume);
  EXPECT_EQ(journal.All("A").size() + journal.All("B").size(), 20u);
  EXPECT_FALSE(journal.All("A").empty());
  EXPECT_FALSE(journal.All("B").empty());
}

TEST_F(SceneTest, OpensWithCardDialogueAndView) {
  Enter(Volume("A", TitleCard{1, 2, 3}));
  Enter(Volume("B", TitleCard{1200, 1319}));
  EXPECT_EQ(Calls("ShowSceneDlg"), (Lines{"1, 2, 3", "1200, 1319"}));

  const OpeningDialogue opening{571};
  Volume("C", opening).Call([](Script& script) { script.OnAfterSceneLoaded(); });
  world.Run(0.4f);
  EXPECT_TRUE(Calls("ShowDialogueUI").empty());
  world.Run(0.2f);
  EXPECT_EQ(Calls("ShowDialogueUI"), Lines{"571"});
  EXPECT_FALSE(world.game.playing.uisShown);
  world.Run(4);  // it closes by itself, and nobody else brings the UIs back
  EXPECT_TRUE(world.game.playing.uisShown);

  for (bool visible : {true, false}) {  // a cut-scene has begun meanwhile
    world.shared.bVisiableOfMainUI = visible;
    Volume("E", opening).Call([](Script& script) { script.OnAfterSceneLoaded(); });
    world.Run(1);
    EXPECT_EQ(Calls("ShowDialogueUI").size(), 1u);
  }

  PlayerCamera camera;
  const CameraView view{.InitialPitch = 30, .InitialYaw = 60};
  Volume("D", view).Call(
      [&](Script& script) { script.OnInitPlayerCamera(camera, Vornesk::Profession_SuRuoQin); });
  // The view names only pitch and yaw. The distance comes beside them, and setting up the same
  // camera for the other profession below changes it to 650.
  EXPECT_EQ(camera.CameraDistance, 800);
  EXPECT_EQ(camera.InitialPitch, 30);
  EXPECT_EQ(camera.InitialYaw, 60);
  InitPlayerCamera(camera, Vornesk::Profession_TianZui);
  EXPECT_EQ(camera.CameraDistance, 650);
}

}  // namespace
