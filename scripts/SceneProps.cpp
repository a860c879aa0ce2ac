// Props for any scene: alarms, birds that fly off, scenery that blows up, chests to be picked up, bodies that
// a blast throws about.
#include <algorithm>
#include <random>

#include "client/Character.h"
#include "client/Client.h"
#include "client/SharedTable.h"
#include "client/Sounds.h"
#include "framework/scene/Story.h"

namespace {

class SpawnAlarm : public Script {
 public:
  using Script::Script;
  std::optional<int> OnAiSPSpawn() override {
    WarnOfBoss().take(self);
    return {};
  }
};

// Goes on with a sound event that waits for it.
class SoundStart : public Script {
 public:
  using Script::Script;
  void OnAfterSceneLoaded() override {
    const std::string name = self.GetExposed<std::string>("TonvelEvent", "");
    // A name that finds no event starts no routine, so the delay is never waited for.
    if (SoundCue* event = client.sounds.GetEvent(name)) self.Run(Unpause(event));
  }

 private:
  // Holds the event by Ref and tests it again after the wait, since it may be gone by then.
  Routine Unpause(Ref<SoundCue> event) {
    co_await WaitForSecond(self.GetExposed("delayTime", 2.f));
    if (event) event->Unpause();
  }
};

// Plays the moment in which someone has changed places with it.
class StrawDummy : public Script {
 public:
  using Script::Script;
  void OnCreate() override { self.Run(SwiftBackAction()); }

 private:
  Routine SwiftBackAction() {
    auto& animation = self.AddComponent<AnimationPlayer>("Animation");
    co_await WaitForSecond(0.1f);
    animation.Play("NPC_MuRen_TiShen", false);
    // Enters the clip at 0.2, so its opening is not shown.
    animation.SetTime(0.2f);
    animation.SetSpeed(1);
  }
};

class PickUpChest : public Script {
 public:
  using Script::Script;
  // Called for its side effect: the component is there before the first clip is asked for.
  void OnCreate() override { Animation(); }
  void OnPlayIdle() override { Animation().Play("Idle", true); }
  float OnPlayDown() override { return PlayOnce("Down"); }
  float OnPlayOpen() override { return PlayOnce("Open"); }

 private:
  AnimationPlayer& Animation() {
    auto* there = self.GetComponent<AnimationPlayer>("Animation");
    return there ? *there : self.AddComponent<AnimationPlayer>("Animation");
  }
  float PlayOnce(std::string_view sequence) {
    Animation().Play(sequence, false);
    // Hands back the length of the clip just begun, not a time already spent: the method does not
    // wait for the end.
    return Animation().GetLength(sequence);
  }
};

// The reach of a blast knows the bodies in it ...
class BlastRange : public Script {
 public:
  // The list lives in the client's shared table, where Blast reads it. A new range empties it, so
  // no body gathered earlier is thrown by a later blast.
  explicit BlastRange(SceneEntity& self) : Script(self) { client.shared.sRigidBodies.clear(); }
  void OnObjectEnter(SceneEntity& other) override {
    // Takes in only what has a physics body, and never the local player, who is therefore not
    // thrown by the blast.
    if (other.GetComponent<PhysicsBody>() && &other != client.vornesk.GetLocalPlayer())
      client.shared.sRigidBodies.emplace_back(&other);
  }
  void OnObjectLeave(SceneEntity& other) override {
    auto& bodies = client.shared.sRigidBodies;
    const auto left =
        std::find_if(bodies.begin(), bodies.end(), [&](const auto& body) { return body.get() == &other; });
    // Whatever was not taken in on entry, such as the local player, is not found here and leaves
    // the list as it is.
    if (left != bodies.end()) bodies.erase(left);
  }
};

// ... and its trigger throws them up, all blasts of one second alike.
class Blast : public Script {
 public:
  using Script::Script;
  void OnObjectEnter(SceneEntity& other) override {
    if (other.GetKey() != "Attack") return;
    // The cast drops fractions, so 12.1 and 12.9 both seed with 12 and draw the same numbers.
    // Which body gets which numbers then depends on its place in the list.
    std::mt19937 dice(static_cast<unsigned>(client.clock.now));
    const auto draw = [&](int least, int greatest) {
      return static_cast<float>(std::uniform_int_distribution(least, greatest)(dice));
    };
    for (const Ref<SceneEntity>& entity : client.shared.sRigidBodies) {
      auto* body = entity ? entity->GetComponent<PhysicsBody>() : nullptr;
      // A Ref may have lost its entity, or the entity its body, since it entered. Skipping before
      // the draws means that such an entry uses up no numbers.
      if (!body) continue;
      const float force = draw(8000, 20000);
      // Drawn in a statement of its own: as two arguments of one call, the draws for x and y would
      // have no fixed order, and the same seed could give different throws.
      const float x = draw(-100, 100);
      // The fixed 100 upwards keeps the vector from being zero, which could not be normalized, and
      // makes every throw rise. With x and y both at 100, the upward share is still about 0.58 of
      // the force.
      body->ApplyLinearImpulse(force * glm::normalize(Vector3(x, draw(-100, 100), 100)));
    }
  }
};

void GoToLveYingDao(SceneEntity& self) {
  self.client.game.LoadScene("Scenes/3_PT_LveYingDao/3_PT_LveYingDao.vscene");
}

void Send(SceneEntity& self, std::string_view event) {
  // An entity without a behaviour graph ignores the event.
  if (auto* graph = self.GetComponent<BehaviourGraph>()) graph->TriggerEvent(event);
}
void FlyOut(SceneEntity& self) { Send(self, "GoOut"); }
void FlyUp(SceneEntity& self) {
  // The scenery table hides the birds at load, so they must be shown again before their flight
  // begins.
  self.SetVisible(true);
  Send(self, "ShowTime");
}
void Hide(SceneEntity& self) { self.SetVisible(false); }
void Leave(SceneEntity& self) { self.Remove(); }

// Rows tie script names to behaviour. FlyingBirds runs through a whole life here: hidden at load,
// shown and sent off when fired, then removed after a wait of 3, so it can fly only once.
const MixedScripts props = {
    "Scripts/",
    {
        {"BOSSAlarm", OnEntry(WarnOfBoss())},
        {"BOSSAlarm_SP", Alone<SpawnAlarm>{}},
        {"JumpToScene", OnEntry(GoToLveYingDao)},
        {"TonvelPlay", Alone<SoundStart>{}},
        {"TriggerRange", Alone<BlastRange>{}},
        {"Trigger", Alone<Blast>{}},
        {"pickupAnimation", Alone<PickUpChest>{}},
        {"NPC/TiShenCaoRen", Alone<StrawDummy>{}},
        {"NPC/Bird001", OnEntry(SendEvent("GoOut", {"WuYa001", "WuYa002", "WuYa003", "WuYa004"}))},
        {"NPC/Bomb", OnEntry(SendEvent("Bomb", {"SenceTx_Boat"}))},
        {"NPC/BombBox", OnEntry(SendEvent("Bomb", {"SenceTx_Box"}))},
        {"NPC/BombBox02", OnEntry(SendEvent("Bomb", {"SenceTx_Box03"}))},
        {"NPC/BombBox03", OnEntry(SendEvent("Bomb", {"SenceTx_Box04"}))},
        {"NPC/BufferFly", OnFired("", FlyOut)},
        {"Scenes/General/FlyingBirds", AtLoad(Hide), OnFired("", {FlyUp, Wait(3), Leave})},
    }};

}  // namespace
