// Monsters that look like chests: one in a vault, and one that ends a scene by its own death.
#include "client/Client.h"
#include "framework/monster/Monster.h"

namespace {

// Sets up two monsters with the same skills and settings that differ in how they die. The vault
// chest dies when its KillSelfByScript leaf is run, while EndMonster tries to die at each think.
// Both go through DieForThePlayer, which names the local player as the killer.
enum SkillIndex { PuGong, TuXi, KongQie, YingDun };

const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {At(1).Circle(350).KnockBack(1, 300, KnockBack_UpLow, AttackerToTarget_Dir)},
      .m_fActionTime = 1.3f}},
    {TuXi,
     {.m_damageActions = {At(0.6f).Rect(400, 100).KnockBack(0.8f, 300, KnockBack_UpLow)},
      .m_fActionTime = 1.5f}},
    {KongQie,
     {.m_damageActions = {At(0.9f).Cone(500, 60).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 1.6f,
      .m_fActionDistance = 180}},
    {YingDun, {.m_damageActions = {At(0.2f).Cone(250, 60).KnockDown(KnockDown_Down)}, .m_fActionTime = 1.5f}},
};

void DieForThePlayer(AiCharacter& self) {
  // Without a local player nothing happens, yet KillItself still answers success. EndMonster tries
  // again at its next think.
  if (PlayerCharacter* player = self.client.vornesk.GetLocalPlayer()) self.BeKilledForDalo(*player, true);
}

std::optional<NodeStatus> KillItself(Monster& chest) {
  DieForThePlayer(chest.self);
  return NodeStatus::SUCCESS;
}

class EndMonster : public Monster {
 public:
  using Monster::Monster;
  void OnThink() override {
    // The ordinary thinking runs first, and the death follows in the same call.
    Monster::OnThink();
    DieForThePlayer(self);
  }
};

// Takes the leaf as an argument because it is the one setting in which the two monsters differ.
MonsterSettings Chest(LeafAnswer killSelf) {
  return {.skills = skills,
          .anger = Grudging,
          .death = {1},
          .leaves = {{"KillSelfByScript", std::move(killSelf)}}};
}

// EndMonster's leaf only answers success, since OnThink already does the killing.
const MixedScripts chests = {
    {"Scripts/Scenes/269_HD_MoNengBaoKu_01/BaoXiang", Chest(KillItself)},
    {"Scripts/Monster/ObstacleMonster/EndMonster",
     SettingsOf<EndMonster>{Chest([](Monster&) { return NodeStatus::SUCCESS; })}},
};

}  // namespace
