/*
 * Drives small trial scripts through their events and checks the doors, camera, spawns and printed
 * lines that result. Scripts are attached to plain things, and a test sends the enter and leave
 * events itself or lets the world's time run. Where scripts depend on each other, as the spawner
 * does on the closing door, they meet through the keys of the things, so those keys must match.
 */
#include "tests/Fixture.h"

namespace {

struct TestScriptsTest : Fixture {
  Thing& With(std::string_view script, std::string key = "test") {
    Thing& thing = world.Add(std::move(key));
    thing.Attach(script);
    return thing;
  }
  Thing& Tavrin(std::string_view name) {
    return With(fmt::format("Scripts/TestsForEveryone/Tavrin_Test/{}", name));
  }
  void Enter(Thing& thing, SceneEntity& other) {
    thing.Call([&](Script& script) { script.OnObjectEnter(other); });
  }
};

TEST_F(TestScriptsTest, AShutDoorArmsItsSpawnerAgain) {
  Thing& spawner = With("Scripts/Scenes/PlayingGame_01/Monster_SpawnTrigger", "PlayGame_Trigger2");
  Thing& shuts = With("Scripts/Scenes/PlayingGame_01/CloseDoor", "CloseDoor_2");
  Thing& opens = With("Scripts/Scenes/PlayingGame_01/OpenDoor", "OpenDoor_2");
  Thing& door = world.Add("Door_2", {0, 0, 500});
  // Five entries give three waves of two; the last two find the spawner spent. From wave to wave x
  // grows by 100, and the second monster's y falls by 50.
  for (int i = 0; i < 5; ++i) Enter(spawner, shuts);
  EXPECT_EQ(Calls("InstantiatePrefab"),
            (Lines{"(150, 0, 0), Prefabs/NPC/KuLou.vprefab", "(150, -150, 0), Prefabs/NPC/BadDog.vprefab",
                   "(250, 0, 0), Prefabs/NPC/KuLou.vprefab", "(250, -200, 0), Prefabs/NPC/BadDog.vprefab",
                   "(350, 0, 0), Prefabs/NPC/KuLou.vprefab", "(350, -250, 0), Prefabs/NPC/BadDog.vprefab"}));
  // Shutting a door that is already shut must not move it. Opening it twice moves it once, from
  // 500 by 1000 to -500.
  Enter(shuts, shuts);  // it stands already
  EXPECT_EQ(door.position.z, 500);
  Enter(opens, shuts);
  Enter(opens, shuts);
  EXPECT_EQ(door.position.z, -500);
  Enter(shuts, shuts);
  EXPECT_EQ(door.position.z, 500);
  // The real shutting has made the spawner ready again, so this entry adds one more pair: 6 + 2 =
  // 8.
  Enter(spawner, shuts);
  EXPECT_EQ(Calls("InstantiatePrefab").size(), 8u);
}

TEST_F(TestScriptsTest, TheViewStaysWhileTheOwnerOfTheCameraIsHere) {
  Hero& player = Player();
  Thing& place = Tavrin("NPC_Camera");
  world.Add("CameraPosition", {1, 2, 3});
  world.camera.SetOwner(&player);
  const auto leave = [&](SceneEntity& other) {
    place.Call([&](Script& script) { script.OnObjectLeave(other); });
  };
  // Someone who does not own the camera must not change the view by entering, nor give it back by
  // leaving.
  Enter(place, place);
  EXPECT_EQ(world.camera.GetOwner(), &player);
  Enter(place, player);
  EXPECT_EQ(world.camera.GetOwner(), nullptr);
  EXPECT_EQ(journal.All().back(), "SetPosition((1, 2, 3))");
  leave(place);
  EXPECT_EQ(world.camera.GetOwner(), nullptr);
  leave(player);
  // The camera has no owner while the view is fixed, so the script has to keep the owner itself in
  // order to restore it.
  EXPECT_EQ(world.camera.GetOwner(), &player);
}

TEST_F(TestScriptsTest, PropsMoveReportAndGo) {
  Hero& player = Player({100, 0, 0});
  Thing& bullet = Tavrin("Bullet_IceBall");
  Thing& wheel = Tavrin("Rotation");
  Tavrin("Bullet_FireBall");
  Tavrin("Set_Pos");
  Tavrin("DsitanceOfCam");
  world.camera.CameraDistance = 800;
  world.Run(4);
  // In 4 s the bullet covers 400 units, 100 a second, and the wheel turns by 360 degrees, 90 a
  // second. The angle is not wrapped back to 0.
  EXPECT_EQ(bullet.position, Vector3(400, 0, 0));
  EXPECT_EQ(wheel.orientation, Vector3(360, 0, 0));
  EXPECT_EQ(Calls("Print"), (Lines{" Be Dead!!2", "The Current Pitch of the Camera is 0",
                                   "The Current Distance of the Camera is 800"}));
  EXPECT_EQ(Calls("Remove").size(), 1u);
  // One prop has gone within the first 4 s; the second follows by 10.5 s.
  world.Run(6.5f);
  EXPECT_EQ(Calls("Remove").size(), 2u);

  journal.calls.clear();
  for (Thing* volume : {&With("Scripts/AISpawnTest"), &Tavrin("Random_IceBall_Trap"), &Tavrin("Trigger1")}) {
    Enter(*volume, bullet);
    Enter(*volume, player);
  }
  // The trap appears at (100, 0, 0), where the player stands, and not at the volume or the bullet.
  EXPECT_EQ(journal.All(), (Lines{"InstantiatePrefab((0, 0, 0), Prefabs/NPC/BadDog.vprefab)",
                                  "InstantiatePrefab((100, 0, 0), Prefabs/Trap/Trap_IceBall.vprefab)",
                                  "Start()", "Start()"}));
}

}  // namespace
