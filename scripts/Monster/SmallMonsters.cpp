// Small monsters with a single skill: a water bubble and a ghost that shoot, guards of the event dungeons,
// and a firebrand that blasts all around itself.
#include "client/Client.h"
#include "framework/monster/Monster.h"
#include "framework/scene/Steps.h"

namespace {

enum SkillIndex { PuGong, PuGongOfFirebrand = 2 };

const SkillSet bubble = {{PuGong, {.m_damageActions = {At(0.1f).Projectile(83)}, .m_fActionTime = 1}}};

const SkillSet ghost = {
    {PuGong, {.m_damageActions = {At(0.1f).Projectile(57).Scatter(1, -45, 45)}, .m_fActionTime = 15}}};

const SkillSet eventShooter = {
    {PuGong, {.m_damageActions = {At(2.5f).Projectile(22)}, .m_fActionTime = 3.3f, .m_fTurnToTarget = true}}};

const SkillSet eventGuard = {
    {PuGong,
     {.m_damageActions = {At(0.9f).Cone(220, 120).KnockBack(0.1f, 50, KnockBack_Center)},
      .m_fActionTime = 1.8f}}};

const SkillSet firebrand = {{PuGongOfFirebrand,
                             {.m_damageActions = {At(1.9f).Circle(200).KnockBack(0.8f, 350, KnockBack_UpLow)},
                              .m_fActionTime = 2.2f}}};

// Four of them stand in the elite dungeon under keys of their own; each that goes calls a wave.
std::optional<NodeStatus> CallWaveAndGo(Monster& monster) {
  constexpr std::string_view waves[][2] = {{"FHZ0", "MonsterTrigger1"},
                                           {"FHZ1", "MonsterTrigger2"},
                                           {"FHZ2", "MonsterTrigger3"},
                                           {"FHZ3", "MonsterTrigger4"}};
  for (const auto& [key, wave] : waves) {
    if (monster.self.GetKey() == key) FireTrigger(monster.self.client, wave);
  }
  return KillSelfByScript(monster);
}

const MonsterScripts smallMonsters = {
    {"Scripts/Monster/PT_ShuiPao_200",
     {.skills = bubble,
      .anger = Unshaken,
      .death = {0.1f},
      .leaves = {{"KillSelfByScript", KillSelfByScript}}}},
    {"Scripts/Monster/PT_YouLing_200", {.skills = ghost, .anger = Unshaken, .death = {0.1f}}},
    {"Scripts/Monster/HuoDongMonster/PT_TGB_200", {.skills = eventShooter, .anger = Unshaken}},
    {"Scripts/Monster/HuoDongMonster/PT_TGZS_000", {.skills = eventGuard, .anger = Unshaken}},
    {"Scripts/Monster/PT_YHFHZ_000",
     {.skills = firebrand,
      .anger = Unshaken,
      .pauses = true,
      .leaves = {{"KillSelfByScript", KillSelfByScript}}}},
    {"Scripts/Monster/JYFB/JYPT_YHFHZ_200",
     {.skills = firebrand,
      .anger = Unshaken,
      .pauses = true,
      .leaves = {{"KillSelfByScript", CallWaveAndGo}}}},
};

}  // namespace
