// The general of the war banners (QJJL): plants one banner after another in his arena, and each of them calls
// its troops.
#include <array>
#include <string>

#include "client/Client.h"
#include "framework/monster/Monster.h"
#include "framework/scene/Steps.h"

namespace {

// Gives the general his skills and makes QianJunWanMa plant a banner each time it ends.
// withBanners hooks PlantBanner to that skill, and PlantBanner counts in the boss's own
// BannerGeneral script, so the hooked set needs SettingsOf<BannerGeneral>, which Boss supplies.
// The third script uses eliteDungeon without the hook and has four Shadows leaves, so plain
// MonsterSettings are enough for it.
enum SkillIndex { PuGong, WuWeiChongFeng, SanLianJi, ZhanGuShengSheng, QianJunWanMa, ZiLv, KuangBao };

struct BannerGeneral : Monster {
  using Monster::Monster;
  size_t banners = 0;  // planted so far
};

// The length of this list is also the limit: PlantBanner stops when every place is taken.
const std::array<Vector3, 4> bannerPlaces = {
    {{837, 437, 4}, {-850, 0, 2123}, {850, 0, 2123}, {-850, 0, 2123}}};

void PlantBanner(AiCharacter& boss) {
  size_t& banners = boss.GetScript<BannerGeneral>()->banners;
  // Once four banners stand, the skill can still be used but plants nothing more.
  if (banners == bannerPlaces.size()) return;
  // The place is read with the old count and the number below with the raised one: the first call
  // takes place 0 for JunQi1 and JQTrigger1, the fourth takes place 3 for JunQi4 and JQTrigger4.
  const Vector3 place = bannerPlaces[banners++];
  const std::string number = std::to_string(banners);
  Character* banner = Vornesk::CastToCharacter(boss.client.scene.GetEntity("JunQi" + number));
  // Without such a character nothing is moved, but the trigger still fires and the number stays
  // used up.
  if (banner) banner->Teleport(place);
  FireTrigger(boss.client, "JQTrigger" + number);
}

const SkillSet eliteDungeon = {
    {PuGong,
     {.m_damageActions = {At(1.6f).Cone(300, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.9f}},
    {WuWeiChongFeng,
     {.m_damageActions = {Each({1, 1.3f, 1.6f}, At(0).Cone(200, 120).KnockBack(0.1f, 100, KnockBack_Center)),
                          At(1.9f).Cone(300, 120).KnockBack(1.2f, 600, KnockBack_UpHigh)},
      .m_fActionTime = 2.7f}},
    {SanLianJi,
     {.m_damageActions = {At(1.4f).Cone(300, 120).KnockBack(0.1f, 50, KnockBack_Center),
                          At(2).Cone(300, 120).KnockBack(0.1f, 100, KnockBack_Center),
                          At(2.6f).Cone(300, 120).KnockBack(1, 400, KnockBack_UpHigh)},
      .m_fActionTime = 3.8f}},
    {ZhanGuShengSheng,
     {.m_damageActions = {Each({1.4f, 2.1f}, At(0).Cone(300, 120).KnockBack(0.1f, 150, KnockBack_Center)),
                          At(2.8f).Cone(300, 120).KnockDown(KnockDown_Blowup_High)},
      .m_fActionTime = 4.2f,
      .m_fTurnToTarget = true}},
    {QianJunWanMa, {.m_fActionTime = 4.7f}},
    {ZiLv,
     {.m_damageActions = {At(2.2f).Circle(400).KnockBack(1, 400, KnockBack_UpLow, AttackerToTarget_Dir)},
      .m_fActionTime = 2.8f}},
    {KuangBao, Rage(2.2f)},
};

// QianJunWanMa deals no damage in either set; only what happens at its end differs.
const SkillSet withBanners =
    eliteDungeon.With(QianJunWanMa, [](ActionsInfo& call) { call.OnActionEnd = PlantBanner; });

SettingsOf<BannerGeneral> Boss(std::vector<Leaf> leaves) {
  return {{.skills = withBanners,
           .anger = QuickTempered,
           .death = ofBoss,
           .intro = Intro::Shared,
           .leaves = std::move(leaves)}};
}

const MixedScripts bannerGeneral = {
    {"Scripts/Monster/BOSS_QJJL_000", Boss({{"ShadowActivation", FireTriggers({"LCXTrigger1"})}})},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_QJJL_000", Boss({})},
    {"Scripts/Monster/JYFB/JYBOSS_QJJL_000",
     MonsterSettings{.skills = eliteDungeon,
                     .anger = QuickTempered,
                     .death = {2},
                     .intro = Intro::Shared,
                     .leaves = {Shadows(1), Shadows(2), Shadows(3), Shadows(4)}}},
};

}  // namespace
