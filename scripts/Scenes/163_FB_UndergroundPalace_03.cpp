// Dungeon 163, UndergroundPalace 03: its gates come down from above, and its boss can come back.
#include "client/Character.h"
#include "client/Client.h"
#include "client/Surroundings.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

namespace {

// ArmSecondBoss and BossSpawner find the trigger by this key. The scene table repeats it as a
// literal, so both have to change together.
constexpr std::string_view secondBossTrigger = "BossTrigger2";

// The boss who stands in the arena goes with its ring when the next one comes.
void ClearArena(Client& client, float gateRise) {
  // Ring, boss and gates are each looked up and tested on their own, so one that is absent does
  // not keep the rest from being cleared.
  if (ParticleEffect* ring = client.scene.GetEffect("GuangQuan1")) ring->Remove();
  if (SceneEntity* boss = client.scene.GetEntity("BOSSLCX")) boss->Remove();
  // gateRise carries the direction in its sign: SecondBossTrigger passes -4000, the same as rise
  // in the table below, and BossSpawner passes 500.
  for (std::string_view key : {"Door_6", "Door_7", "Door_8", "Door_9"}) {
    if (SceneEntity* gate = client.scene.GetEntity(key)) Raise(*gate, gateRise);
  }
}

// It brings the second boss only once the first one is dead: to whoever comes in then, or at once to a player
// who has waited in it.
class SecondBossTrigger : public Script {
 public:
  using Script::Script;
  static void Describe(Surroundings& surroundings) {
    surroundings.entered = true;
    surroundings.passages = {{&comes, "brings the second boss"}};
  }

  // Holds the targets back until Arm, so an entry before the first boss is dead only notes that
  // the player is inside.
  void OnAfterSceneLoaded() override { self.SetIsNeedTriggerTarget(false); }
  void OnObjectEnter(SceneEntity& other) override {
    // Once armed, whoever enters closes the arena, but only the local player is remembered as
    // inside.
    if (m_armed) CloseArena();
    if (&other == client.vornesk.GetLocalPlayer()) m_playerInside = true;
  }
  void OnObjectLeave(SceneEntity& other) override {
    if (&other == client.vornesk.GetLocalPlayer()) m_playerInside = false;
  }
  void Arm() {
    if (std::exchange(m_armed, true)) return;
    // A player outside will still enter, and that entry sets off the targets. One already inside
    // causes no new entry, so Arm closes the arena and triggers the targets itself; the automatic
    // way stays off, or coming back in would trigger them again.
    self.SetIsNeedTriggerTarget(!m_playerInside);
    if (!m_playerInside) return;
    CloseArena();
    self.MyTriggerAllTargets();
  }

 private:
  void CloseArena() {
    // std::exchange sets the flag and returns its old value, so later entries stop here and the
    // arena is cleared once.
    if (std::exchange(m_closed, true)) return;
    ClearArena(client, -4000);
    client.log.Reached(&comes);
  }

  static constexpr char comes = 0;
  bool m_playerInside = false;
  bool m_armed = false;
  bool m_closed = false;
};
// The link from the first boss to the second: BossTrigger calls it when cleared. It does nothing
// if the entity or its script is not found.
void ArmSecondBoss(SceneEntity& self) {
  SceneEntity* trigger = self.client.scene.GetEntity(secondBossTrigger);
  if (auto* second = trigger ? trigger->GetScript<SecondBossTrigger>() : nullptr) second->Arm();
}

class BossSpawner : public Script {
 public:
  using Script::Script;
  std::optional<SpawnInfo> OnGetSpawnInfo() override {
    SceneEntity* trigger = client.scene.GetEntity(secondBossTrigger);
    // The rebirth flag lives on this trigger, so without it there is no spawn info to give.
    if (!trigger) return {};
    // Reads and resets the flag in one step, so one rebirth clears the arena once; the next call
    // sees false unless the flag has been set again.
    const bool reborn = std::exchange(trigger->shared.yesornotBorn, false);
    if (reborn) ClearArena(client, 500);
    return SpawnInfo{103291, reborn, "Prefabs/Monster/BOSS_LCX_200.vprefab"};
  }
};

// MonsterTrigger2 to 4 each shut and open the same gate, with rise and fall equal and opposite,
// while MonsterTrigger1 shuts Door_1 and opens Door_5.
const SceneScripts scene = {
    "163_FB_UndergroundPalace_03",
    {
        {"TitleWord_163", TitleCard{70029, 70049, 1611}},
        {"Mission", Gates{.entered = {{"MissionTrigger1", Objective(70322)}}}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_2"},
                                         {"MonsterTrigger3", "Door_3"},
                                         {"MonsterTrigger4", "Door_4"}},
                               .rise = -4000,
                               .opens = {{"MonsterTrigger1", "Door_5"},
                                         {"MonsterTrigger2", "Door_2"},
                                         {"MonsterTrigger3", "Door_3"},
                                         {"MonsterTrigger4", "Door_4"}},
                               .fall = 4000,
                               .entered = {{"MonsterTrigger1", Objective(70323)}}}},
        {"BossTrigger", Gates{.cleared = {{"", Objective(70324)}, {"", ArmSecondBoss}}}},
        {"BossTrigger2", Alone<SecondBossTrigger>{}},
        {"BossSpwan", Alone<BossSpawner>{}},
    }};

}  // namespace
