// The fire boss (HLCM): tongues of flame to the front, a burning rush, and two rains of fire around his
// target.
#include "client/Client.h"
#include "framework/Windows.h"
#include "framework/monster/Monster.h"

namespace {

// Defines three tables of skills, the second and third each a copy of the one before with skills
// exchanged. Rain lets Drops choose the places around the target at the moment of aiming, and
// takes the warning particle from its caller. In the elite dungeon, phases made by CallsHelp name
// a trigger at each threshold and announce the help.
enum SkillIndex { RongHuoShe = 1, LieHuoZhang, BaoLieHuoYan, HuoChanZhuangJi, ChanMuHuoDan, KuangBao };

constexpr Particle mark = {R"(Particles\TX_TongYong_YuJing_YuanXing_1_002.xml)", 0.6f};
constexpr Particle shellMark = {R"(Particles\TX_YuJing_PaoDan_001.xml)", 0.6f};
constexpr Particle fire = {R"(Particles\TX_Boss_HongLianChanMu_BaoLieHuoYan_001.xml)", 1};

// One drop falls on the target, one more to each side of it, each as far away as chance has it.
std::vector<Vector3> Drops(AiCharacter& boss, Vector3 centre) {
  // Signs only: the middle, four sides and four corners, nine drops in all.
  constexpr struct {
    int x, y;
  } sides[] = {{0, 0}, {-1, 0}, {1, 0}, {0, -1}, {0, 1}, {-1, -1}, {1, 1}, {-1, 1}, {1, -1}};
  // Each axis draws for itself, so a corner drop need not lie on the diagonal: with 300 and 450
  // drawn, side (-1, 1) gives centre + (-300, 450, 0). Side 0 gives exactly 0 and uses up no draw.
  const auto away = [&](int side) {
    return side == 0 ? 0.f : static_cast<float>(side * boss.client.random.Whole(250, 500));
  };
  std::vector<Vector3> drops;
  for (const auto& [x, y] : sides) drops.push_back(centre + Vector3{away(x), away(y), 0});
  return drops;
}

// The second rain is aimed as soon as the first has come down.
ActionsInfo Rain(Particle warning) {
  // Times inside Each count from the start of the round. The first round warns at 0.6, shows fire
  // at 1.4 and hits at 1.7 s; the second, begun at 1.1, does so at 1.7, 2.5 and 2.8 s, with places
  // drawn anew.
  return {.m_damageActions = {Each({0, 1.1f}, {Aim(0, AtTarget, Drops), Show(0.6f, warning), Show(1.4f, fire),
                                               At(1.7f).Spot(150).KnockDown(KnockDown_Down)})},
          .m_fActionTime = 3.4f,
          .during = Unbreakable};
}

const SkillSet skills = {
    {RongHuoShe,
     {.m_damageActions = {Each(Every(1.6f, 0.2f, 8),
                               {At(0).Cone(350, 120).KnockBack(0.1f, 10, KnockBack_Center)})},
      .m_fActionTime = 3.3f}},
    {LieHuoZhang,
     {.m_damageActions = {At(0.6f).Cone(250, 120).KnockBack(0.5f, 100, KnockBack_UpLow),
                          Each(Every(1.6f, 0.3f, 6),
                               {At(0).Cone(250, 120).KnockBack(0.1f, 5, KnockBack_Center)}),
                          At(3.6f).Cone(250, 120).KnockBack(0.5f, 300, KnockBack_UpLow)},
      .m_fActionTime = 5,
      .m_fActionDistance = 120}},
    {BaoLieHuoYan, Rain(mark)},
    {HuoChanZhuangJi,
     {.m_damageActions = {Each({1.2f, 1.4f, 1.6f},
                               {At(0).Rect(300, 100).KnockBack(0.1f, 100, KnockBack_Center)}),
                          At(1.8f).Rect(300, 100).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 3.4f}},
    {ChanMuHuoDan,
     {.m_damageActions = {At(1.3f).Projectile(12)}, .m_fActionTime = 2, .m_fTurnToTarget = true}},
    {KuangBao, Rage(3.9f)},
};

// The same four moments as in skills, but with cones in place of the narrow strip, and an earlier
// end.
const SkillSet eliteDungeon = skills.With({
    {HuoChanZhuangJi,
     {.m_damageActions = {At(1.2f).Cone(200, 120).KnockBack(0.1f, 120, KnockBack_Center),
                          At(1.4f).Cone(250, 120).KnockBack(0.1f, 120, KnockBack_Center),
                          At(1.6f).Cone(250, 120).KnockBack(0.1f, 120, KnockBack_Center),
                          At(1.8f).Cone(200, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.8f}},
});

// Copied from eliteDungeon and not from skills, so it has the cones of HuoChanZhuangJi too.
const SkillSet storyDungeon = eliteDungeon.With({
    {RongHuoShe,
     {.m_damageActions = {Each({1, 1.5f, 2}, {At(0).Cone(350, 120).KnockBack(0.3f, 30, KnockBack_Center)})},
      .m_fActionTime = 2.5f}},
    {BaoLieHuoYan, Rain(shellMark)},
});

// The scene tells the player who is coming, if anyone is.
Phase CallsHelp(float below, std::string_view key) {
  // The lambda copies the view, not the text behind it, so key must point to text that outlives
  // the phase, as the string literals below do.
  return {below, {key}, [key](Monster& boss) {
            Client& client = boss.self.client;
            // Without an entity of that name in the scene there is no caption.
            if (client.scene.GetEntity(key)) ShowSceneCaption(client, 81289, 0, 0);
          }};
}

const Death falls = {4, arenaBlockers};

const MonsterScripts fireBoss = {
    {"Scripts/Monster/BOSS_HLCM_200", {.skills = skills, .death = falls, .intro = Intro::Shared}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_HLCM_200", {.skills = skills, .death = falls}},
    {"Scripts/Monster/JQFB/BOSS_HLCM_200",
     {.skills = storyDungeon, .death = falls, .intro = Intro::BannerAndMap}},
    {"Scripts/Monster/JYFB/JYBOSS_HLCM_200",
     {.skills = eliteDungeon,
      .death = falls,
      .intro = Intro::Shared,
      .phases = {CallsHelp(0.9f, "FHZTrigger1"), CallsHelp(0.8f, "FHZTrigger2"),
                 CallsHelp(0.7f, "FHZTrigger3"), CallsHelp(0.6f, "FHZTrigger4"),
                 CallsHelp(0.5f, "FHZTrigger1"), CallsHelp(0.4f, "FHZTrigger2"),
                 CallsHelp(0.3f, "FHZTrigger3"), CallsHelp(0.2f, "FHZTrigger4")},
      .leaves = {{"PauseMonsterInScene", PauseOthers(5)}}}},
};

}  // namespace
