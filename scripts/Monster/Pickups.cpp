// Monsters that the player picks up.
#include <cmath>

#include "client/Client.h"
#include "framework/monster/Monster.h"

namespace {

// Gone once the player is about as high as it lies.
LeafAnswer PickUp(std::string_view effect) {
  // Captures a view, not a copy, so the effect's name has to outlive the leaf, as the literals
  // below do. The answer is SUCCESS even when nothing was picked up.
  return [effect](Monster& monster) {
    AiCharacter& self = monster.self;
    PlayerCharacter* player = self.client.vornesk.GetLocalPlayer();
    // Compares heights only: a player 100 higher counts, however far off to the side.
    if (player && std::abs(self.GetPosition().z - player->GetPosition().z) < 120) {
      // Worked out before the kill, so the effect doesn't depend on where the dead pickup is.
      const Vector3 place = self.GetPosition() + Vector3(0, 0, 40);
      self.BeKilledForDalo(*player, false);
      self.client.scene.CreateEffect(place, effect, "Dead");
    }
    return NodeStatus::SUCCESS;
  };
}
MonsterSettings Pickup(std::string_view effect) {
  return {.skills = {}, .anger = Unshaken, .death = {0.2f}, .leaves = {{"KillSelfByScript", PickUp(effect)}}};
}

class SpecialPickup : public Script {
 public:
  using Script::Script;
  // An optional that holds -1, which is not the same as an empty one.
  std::optional<int> OnAiSPSpawn() override { return -1; }
};

const MixedScripts pickups = {"Scripts/Monster/",
                              {
                                  {"HuoDongMonster/HD_DXX_01", Pickup(R"(Particles\TX_CJ_DaXingXing_01)")},
                                  {"HuoDongMonster/MoNeng", Pickup(R"(Particles\TX_TY_MoNeng_002.xml)")},
                                  {"HuoDongMonster/MoNengSP", Alone<SpecialPickup>{}},
                              }};

}  // namespace
