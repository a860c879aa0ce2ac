// Dungeon 165, UndergroundPalace 05: a boss whose shadows call for reinforcements.
#include <fmt/format.h>

#include "client/Client.h"
#include "client/SharedTable.h"
#include "client/Surroundings.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Subtitles.h"

namespace {

constexpr int lanes = 4;

// "MonsterTrigger2A1" sends the first kind of reinforcements down the second lane.
std::string SpawnerOf(int lane, std::string_view wave) {
  // Lanes count from 0 in the code but from 1 in the keys.
  return fmt::format("MonsterTrigger{}{}", lane + 1, wave);
}

// The boss casts a shadow into each lane. For as long as it lives, every 15 s a wave comes to its aid.
class LaneTrigger : public Script {
 public:
  using Script::Script;
  static void Describe(Surroundings& surroundings) {
    surroundings.entered = true;
    surroundings.volumes = {"BossTrigger"};
    for (int lane = 0; lane < lanes; ++lane) {
      for (std::string_view wave : {"A1", "A2", "A3", "B"})
        surroundings.spawners.push_back(SpawnerOf(lane, wave));
    }
  }

  // Clears the lane flags, which are shared state and could otherwise outlast a load.
  void OnAfterSceneLoaded() override { client.shared.TimeTrigger_165 = {}; }

  void OnObjectEnter(SceneEntity&) override {
    // The script serves several entities, so the key picks out the arena's. RaiseGate comes last:
    // if it fails, m_closed stays false and the next entry tries again.
    if (self.GetKey() != "BossTrigger" || m_closed || !RaiseGate(client, "Door_1", 500)) return;
    m_closed = true;
    self.Run(SendReinforcements());
  }

  void OnAllBodyDead() override {
    for (int lane = 0; lane < lanes; ++lane) {
      // Only a lane's own "B" spawner matches; its death clears the flag, and SendReinforcements
      // passes over that lane from then on.
      if (self.GetKey() == SpawnerOf(lane, "B")) client.shared.TimeTrigger_165[lane] = false;
    }
  }

 private:
  Routine SendReinforcements() {
    constexpr std::string_view waves[] = {"A1", "A2", "A1", "A2", "A3"};
    int sent[lanes] = {};
    Clock clock;
    for (float round = 0;; round += 15) {
      for (int lane = 0; lane < lanes; ++lane) {
        // Spreads the lanes 3 s apart within a round: the first lane has its turn at 3, 18 and 33
        // s, the fourth at 12, 27 and 42 s.
        co_await clock.Until(round + 3.f * static_cast<float>(lane + 1));
        // A lane passed over here, or for want of a spawner, does not advance sent, so it keeps
        // its place in the waves.
        if (!client.shared.TimeTrigger_165[lane]) continue;
        // The remainder makes the five waves a cycle: after A1, A2, A1, A2, A3 the sixth is A1
        // again.
        SceneEntity* spawner = client.scene.GetEntity(SpawnerOf(lane, waves[sent[lane] % std::size(waves)]));
        if (!spawner) continue;
        spawner->MyTriggerAllTargets();
        ++sent[lane];
      }
    }
  }

  bool m_closed = false;  // the arena
};

const SceneScripts scene = {
    "165_FB_UndergroundPalace_05",
    {
        {"TitleWord_165", TitleCard{70026, 70068, 70088}},
        {"Scene_Script_165", OpeningDialogue{515}},
        {"Subititle_Trigger_165_1",
         Subtitles{{6.1f, 0.2f, 40103, 71440},
                   ForXuanYuanHuang({5.3f, 0.1f, 40006, 71441, "Scene_JianJie", "Scene_JianJie_22_a"})}},
        {"Door_Trigger", Alone<LaneTrigger>{}},
    }};

}  // namespace
