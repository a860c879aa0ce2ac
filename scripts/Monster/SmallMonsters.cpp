// Small monsters with a single skill: a water bubble and a ghost that shoot, guards of the event dungeons,
// and a firebrand that blasts all around itself.
#include "client/Client.h"
#include "framework/monster/Monster.h"
#include "framework/scene/Steps.h"

namespace {

enum SkillIndex { PuGong, PuGongOfFirebrand = 2 };

MonsterSettings Small(const DamageAction& hit, float seconds) {
  return {.skills = {{PuGong, {.m_damageActions = hit, .m_fActionTime = seconds}}}, .anger = Unshaken};
}

MonsterSettings Shooter(const DamageAction& shot, float seconds, std::vector<Leaf> leaves = {}) {
  MonsterSettings shooter = Small(shot, seconds);
  shooter.death = {0.1f};
  shooter.leaves = std::move(leaves);
  return shooter;
}

MonsterSettings Firebrand(LeafAnswer leaves) {
  return {.skills = {{PuGongOfFirebrand,
                      {.m_damageActions = {At(1.9f).Circle(200).KnockBack(0.8f, 350, KnockBack_UpLow)},
                       .m_fActionTime = 2.2f}}},
          .anger = Unshaken,
          .pauses = true,
          .leaves = {{"KillSelfByScript", std::move(leaves)}}};
}

// Four of them stand in the elite dungeon under keys of their own; each that goes calls a wave.
std::optional<NodeStatus> CallWaveAndGo(Monster& firebrand) {
  constexpr std::string_view waves[][2] = {{"FHZ0", "MonsterTrigger1"},
                                           {"FHZ1", "MonsterTrigger2"},
                                           {"FHZ2", "MonsterTrigger3"},
                                           {"FHZ3", "MonsterTrigger4"}};
  for (const auto& [key, wave] : waves) {
    if (firebrand.self.GetKey() == key) FireTrigger(firebrand.self.client, wave);
  }
  return KillSelfByScript(firebrand);
}

MonsterSettings EventShooter() {
  return {.skills = {{PuGong,
                      {.m_damageActions = {At(2.5f).Projectile(22)},
                       .m_fActionTime = 3.3f,
                       .m_fTurnToTarget = true}}},
          .anger = Unshaken};
}

const MonsterScripts smallMonsters = {
    {"Scripts/Monster/PT_ShuiPao_200",
     Shooter(At(0.1f).Projectile(83), 1, {{"KillSelfByScript", KillSelfByScript}})},
    {"Scripts/Monster/PT_YouLing_200", Shooter(At(0.1f).Projectile(57).Scatter(1, -45, 45), 15)},
    {"Scripts/Monster/HuoDongMonster/PT_TGB_200", EventShooter()},
    {"Scripts/Monster/HuoDongMonster/PT_TGZS_000",
     Small(At(0.9f).Cone(220, 120).KnockBack(0.1f, 50, KnockBack_Center), 1.8f)},
    {"Scripts/Monster/PT_YHFHZ_000", Firebrand(KillSelfByScript)},
    {"Scripts/Monster/JYFB/JYPT_YHFHZ_200", Firebrand(CallWaveAndGo)},
};

}  // namespace
