// Dungeon 163, UndergroundPalace 03: its gates come down from above, and its boss can come back.
#include "client/Client.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

namespace {

constexpr std::string_view secondBossTrigger = "BossTrigger2";

// The boss who stands in the arena goes with its ring when the next one comes.
void ClearArena(Client& client, float gateRise) {
  if (ParticleEffect* ring = client.scene.GetEffect("GuangQuan1")) ring->Remove();
  if (SceneEntity* boss = client.scene.GetEntity("BOSSLCX")) boss->Remove();
  for (std::string_view key : {"Door_6", "Door_7", "Door_8", "Door_9"}) {
    if (SceneEntity* gate = client.scene.GetEntity(key)) Raise(*gate, gateRise);
  }
}

// Entering the second boss trigger does nothing before the first boss is dead.
void ArmSecondBoss(SceneEntity& self) {
  if (SceneEntity* trigger = self.client.scene.GetEntity(secondBossTrigger)) {
    trigger->shared.canTrigger = true;
    trigger->SetIsNeedTriggerTarget(true);
  }
}
void Disarm(SceneEntity& self) { self.SetIsNeedTriggerTarget(false); }
void CloseArena(SceneEntity& self) {
  if (self.shared.canTrigger) ClearArena(self.client, -4000);
}

class BossSpawner : public Script {
 public:
  using Script::Script;
  std::optional<SpawnInfo> OnGetSpawnInfo() override {
    SceneEntity* trigger = client.scene.GetEntity(secondBossTrigger);
    if (!trigger) return {};
    const bool reborn = std::exchange(trigger->shared.yesornotBorn, false);
    if (reborn) ClearArena(client, 500);
    return SpawnInfo{103291, reborn, "Prefabs/Monster/BOSS_LCX_200.vprefab"};
  }
};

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
        {"BossTrigger2", Gates{.loaded = {{"", Disarm}}, .entered = {{"", CloseArena}}}},
        {"BossSpwan", Alone<BossSpawner>{}},
    }};

}  // namespace
