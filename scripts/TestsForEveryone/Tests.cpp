// Developers try the client's services with these, in scenes of their own.
#include <fmt/format.h>

#include "client/Cameras.h"
#include "client/Character.h"
#include "client/Client.h"
#include "client/SharedTable.h"
#include "client/Sounds.h"
#include "client/Surroundings.h"
#include "framework/EntityEffects.h"
#include "framework/Movies.h"
#include "framework/Registry.h"
#include "framework/scene/Gates.h"

namespace {

// A script of a few lines.
struct Test {
  using Script = class TestScript;
  // Returns a routine, which TestScript hands to the entity to run, so this one can wait and go on
  // over many frames.
  Routine (*created)(SceneEntity& self) = nullptr;
  void (*loaded)(SceneEntity& self) = nullptr;
  void (*unloaded)(SceneEntity& self) = nullptr;
  void (*triggered)(SceneEntity& self) = nullptr;
  void (*entered)(SceneEntity& self) = nullptr;
  // Called after entered, and only if the visitor is a player; entered itself takes anyone.
  void (*enteredByPlayer)(SceneEntity& self, SceneEntity& player) = nullptr;
};

// Passes the events of an entity to the functions of its Test. A null pointer means that the event
// is ignored, so an empty Test makes a script that does nothing.
class TestScript : public Script {
 public:
  TestScript(SceneEntity& self, const Test& test) : Script(self), m_test(test) {}
  void OnCreate() override {
    if (m_test.created) self.Run(m_test.created(self));
  }
  void OnAfterSceneLoaded() override {
    if (m_test.loaded) m_test.loaded(self);
  }
  void OnAfterSceneUnloaded() override {
    if (m_test.unloaded) m_test.unloaded(self);
  }
  void OnTrigger(SceneEntity&, std::string_view) override {
    if (m_test.triggered) m_test.triggered(self);
  }
  void OnObjectEnter(SceneEntity& other) override {
    if (m_test.entered) m_test.entered(self);
    if (m_test.enteredByPlayer && Vornesk::CastToPlayer(&other)) m_test.enteredByPlayer(self, other);
  }

 private:
  // Held by reference, so the Test must outlive the script.
  const Test& m_test;
};

// Spawns two monsters on each of three entries, and again once its door has been shut.
class Monster_SpawnTrigger : public Script {
 public:
  using Script::Script;
  static void Describe(Surroundings& surroundings) {
    surroundings.entered = true;
    // These are the keys PlayGame_Trigger1 to PlayGame_Trigger3, under which DoorMoveScript looks
    // for the spawners.
    for (int i = 1; i <= 3; ++i) surroundings.volumes.push_back(fmt::format("PlayGame_Trigger{}", i));
  }
  void OnObjectEnter(SceneEntity&) override {
    if (!isWorking) return;
    // Each entry places its pair further out: the x offsets are 150, 250 and 350, and the dog
    // stands 150, 200 and 250 from the other monster in y.
    const auto index = static_cast<float>(nIndex);
    const Vector3 place = self.GetPosition() + Vector3(150 + 100 * index, 0, 0);
    client.scene.InstantiatePrefab(place, "Prefabs/NPC/KuLou.vprefab");
    client.scene.InstantiatePrefab(place - Vector3(0, 150 + 50 * index, 0), "Prefabs/NPC/BadDog.vprefab");
    if (++nIndex < 3) return;
    // After the third entry the spawner sleeps with its count back at 0, ready for a full round
    // once it is woken.
    isWorking = false;
    nIndex = 0;
  }
  // Public because DoorMoveScript sets it again from outside.
  bool isWorking = true;

 private:
  int nIndex = 0;
};

// Moves the door with the number of the trigger, unless it is on that side already.
struct DoorMove {
  using Script = class DoorMoveScript;
  // The start of the key; a number from 1 to 3 follows. CloseDoor_2 moves Door_2 and concerns
  // PlayGame_Trigger2.
  std::string_view trigger;
  // The sign matters as well as the size: positive shuts the door and negative opens it.
  float height;
  void Describe(Surroundings& surroundings) const {
    surroundings.entered = true;
    for (int i = 1; i <= 3; ++i) surroundings.volumes.push_back(fmt::format("{}{}", trigger, i));
  }
};

class DoorMoveScript : public Script {
 public:
  DoorMoveScript(SceneEntity& self, const DoorMove& move) : Script(self), m_move(move) {}
  void OnObjectEnter(SceneEntity&) override {
    for (int i = 1; i <= 3; ++i) {
      if (self.GetKey() != fmt::format("{}{}", m_move.trigger, i)) continue;
      SceneEntity* door = client.scene.GetEntity(fmt::format("Door_{}", i));
      // The product is negative only if the door lies on the other side of zero from the move. At
      // z = -500 a move of 1000 raises it; at z = 500 it stays. A door at exactly 0 does not move
      // either way.
      if (door && door->GetPosition().z * m_move.height < 0) Raise(*door, m_move.height);
      SceneEntity* spawner = client.scene.GetEntity(fmt::format("PlayGame_Trigger{}", i));
      auto* script = spawner ? spawner->GetScript<Monster_SpawnTrigger>() : nullptr;
      // Only a shutting move wakes the spawner, and it does so even if the door was shut already.
      if (script && m_move.height > 0) script->isWorking = true;
    }
  }

 private:
  const DoorMove& m_move;
};

// Holds the view at a fixed place while its owner is here.
class NPC_Camera : public Script {
 public:
  using Script::Script;
  void OnObjectEnter(SceneEntity& other) override {
    PlayerCamera& camera = client.vornesk.GetPlayerCamera();
    const SceneEntity* place = client.scene.GetEntity("CameraPosition");
    // Only the one whom the camera follows may take the view away. Without a CameraPosition
    // nothing changes.
    if (camera.GetOwner() != &other || !place) return;
    m_owner = &other;
    // The camera lets go of its owner before the view is placed, and m_owner remembers whom to
    // give it back to.
    camera.SetOwner(nullptr);
    client.view.SetRotation({.direction = place->GetDirection(), .up = {0, 0, 1}});
    client.view.SetPosition(place->GetPosition());
  }
  void OnObjectLeave(SceneEntity& other) override {
    // Others may leave without effect; the camera returns only to the one it was taken from.
    if (m_owner.get() == &other) client.vornesk.GetPlayerCamera().SetOwner(&other);
  }

 private:
  Ref<SceneEntity> m_owner;
};

// The distance is measured once, when the clock reaches 2, so a player who was near earlier
// doesn't count. A hit, at 150 or less, is only logged, and the ball is removed either way.
Routine FireBall(SceneEntity& self) {
  Clock clock;
  co_await clock.Until(2);
  const PlayerCharacter* player = self.client.vornesk.GetLocalPlayer();
  if (player && glm::distance(player->GetPosition(), self.GetPosition()) <= 150)
    self.client.log.Print(fmt::format(" Be Dead!!{}", clock.Now()));
  self.Remove();
}

Routine IceBall(SceneEntity& self) {
  for (;;) {
    // The wait in each round hands control back to the client; without it the loop would never let
    // a frame end.
    co_await NextFrame();
    // Scaled by the frame's step, so the speed does not depend on the frame rate: a step of 0.02
    // moves the ball 2 units.
    self.SetPosition(self.GetPosition() + Vector3(100 * self.client.clock.step, 0, 0));
  }
}

// The camera is fetched anew in each round, so the report shows the values of that moment.
Routine ReportCamera(SceneEntity& self) {
  for (;;) {
    co_await WaitForSecond(3);
    const PlayerCamera& camera = self.client.vornesk.GetPlayerCamera();
    self.client.log.Print(fmt::format("The Current Pitch of the Camera is {}", camera.InitialPitch));
    self.client.log.Print(fmt::format("The Current Distance of the Camera is {}", camera.CameraDistance));
  }
}

Routine RemoveLater(SceneEntity& self) {
  co_await WaitForSecond(10);
  self.Remove();
}

void SpawnDog(SceneEntity& self, SceneEntity&) {
  self.client.scene.InstantiatePrefab(self.GetPosition(), "Prefabs/NPC/BadDog.vprefab");
}

// The trap appears where the player stands, whereas SpawnDog uses the trigger's own position.
void SpawnTrap(SceneEntity& self, SceneEntity& player) {
  self.client.scene.InstantiatePrefab(player.GetPosition(), "Prefabs/Trap/Trap_IceBall.vprefab");
}

void OfferMission(SceneEntity& self, SceneEntity&) {
  ShowMovie(self.client, MissionDialog, true);
  // The shared table and the game get the same mission number, so change both together.
  self.client.shared.curShowMissionID = 100;
  self.client.game.ShowMission(100);
}

void OpenMissionDialog(SceneEntity& self, SceneEntity&) {
  ShowMovie(self.client, MissionDialog, true);
  ShowMovie(self.client, MissionCaption, false);
  InvokeOnMovie(self.client, MissionDialog, "Setvisable", {"", 1});
}

// If the log has the first line but not the last, Raise did not return.
void GoUp(SceneEntity& self) {
  self.client.log.Print("Succeed");
  Raise(self, 100);
  self.client.log.Print("UP succeed");
}

void GoAway(SceneEntity& self) { self.SetPosition({1200, 5050, 0}); }

void PlayFile(SceneEntity& self) {
  if (SoundCue* sound = self.client.sounds.CreateSound("P01-3.mp3")) sound->Start();
}

void ShowLogo(SceneEntity& self) { self.client.movies.Load("UI/NewLogo.swf", 0, -50); }
// Takes down every loaded movie, not just the logo.
void UnloadMovies(SceneEntity& self) { self.client.movies.UnloadAll(); }

// An entry's type decides its script: Test for loose functions, DoorMove for a door trigger, Alone
// for a class that needs no data. CloseDoor and OpenDoor share one script and differ in key and
// sign. To be woken again, a spawner must sit on an entity with a PlayGame_Trigger key.
const MixedScripts tests = {
    {"Scripts/AISpawnTest", Test{.enteredByPlayer = SpawnDog}},
    {"Scripts/Mission_Test_01", Test{.enteredByPlayer = OfferMission}},
    {"Scripts/Mission_Test_02", Test{.enteredByPlayer = OpenMissionDialog}},

    {"Scripts/Scenes/PlayingGame_01/CloseDoor", DoorMove{"CloseDoor_", 1000}},
    {"Scripts/Scenes/PlayingGame_01/OpenDoor", DoorMove{"OpenDoor_", -1000}},
    {"Scripts/Scenes/PlayingGame_01/Monster_SpawnTrigger", Alone<Monster_SpawnTrigger>{}},
    {"Scripts/Scenes/Orsek_test/Door_Trigger", Gates{.counted = {"Door_1", 2}}},
    {"Scripts/Scenes/ceshi", Gates{.entered = {{"", RemoveEntities({"JQBY03", "JQBY06"})}},
                                   .cleared = {{"", RemoveEntities({"JQBY02", "JQBY04", "JQBY05"})}}}},

    {"Scripts/TestsForEveryone/Tavrin_Test/Bullet_FireBall", Test{.created = FireBall}},
    {"Scripts/TestsForEveryone/Tavrin_Test/Bullet_IceBall", Test{.created = IceBall}},
    {"Scripts/TestsForEveryone/Tavrin_Test/Change_Pos", Test{.triggered = GoAway}},
    {"Scripts/TestsForEveryone/Tavrin_Test/DsitanceOfCam", Test{.created = ReportCamera}},
    {"Scripts/TestsForEveryone/Tavrin_Test/Elevator", Test{.loaded = GoUp}},
    {"Scripts/TestsForEveryone/Tavrin_Test/NPC_Camera", Alone<NPC_Camera>{}},
    {"Scripts/TestsForEveryone/Tavrin_Test/Random_IceBall_Trap", Test{.enteredByPlayer = SpawnTrap}},
    {"Scripts/TestsForEveryone/Tavrin_Test/Rotation", Spin{{90, 0, 0}}},
    {"Scripts/TestsForEveryone/Tavrin_Test/Set_Pos", Test{.created = RemoveLater}},
    {"Scripts/TestsForEveryone/Tavrin_Test/Trigger1", Test{.entered = PlayFile}},
    {"Scripts/TestsForEveryone/Tavrin_Test/Trigger2", Test{.unloaded = UnloadMovies, .entered = ShowLogo}},

    // Begun, and without effect
    {"Scripts/Scenes/PlayingGame_01/RemoveAirWall", Test{}},
    {"Scripts/TestsForEveryone/Tavrin_Test/CameraTest", Test{}},
    {"Scripts/TestsForEveryone/Tavrin_Test/Encounter2", Test{}},
    {"Scripts/TestsForEveryone/Tavrin_Test/Encounter3", Test{}},
};

}  // namespace
