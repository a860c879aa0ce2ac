// The fire demon (PMW): long blows ahead, gusts, and a rain of fire. In the main story the fire walks along a
// line through its target; as the world's boss it follows the target.
#include "client/Client.h"
#include "framework/monster/Monster.h"

namespace {

enum SkillIndex { PuGong, YueJi, HuoYu, NuHou, KuangXiao, KuangFeng };

constexpr Particle mark = {R"(Particles\TX_TongYong_YuJing_YuanXing_0.5_001.xml)", 1};
constexpr Particle fire = {R"(Particles\TX_BOSS_PMW_HuoYu_01.xml)", 2};

// Nine spots along one of the world's two axes
std::vector<Vector3> LineThrough(AiCharacter& boss, Vector3 target) {
  const Vector3 way = boss.client.random.Whole(0, 1) ? Vector3(200, 0, 0) : Vector3(0, 200, 0);
  std::vector<Vector3> line;
  for (int spot = -4; spot <= 4; ++spot) line.push_back(target + way * static_cast<float>(spot));
  return line;
}

DamageAction Burn(float seconds, gKnockDownActionType kind = KnockDown_Down) {
  return At(seconds).Spot(100).KnockDown(kind);
}

const SkillSet mainStory = {
    {PuGong,
     {.m_damageActions = {At(1).Rect(500, 120).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 1.7f,
      .m_fActionDistance = 280}},
    {YueJi,
     {.m_damageActions = {Each({1.2f, 1.3f, 1.4f, 1.5f},
                               At(0).Rect(400, 100).KnockBack(0.1f, 100, KnockBack_Center)),
                          At(1.6f).Rect(400, 100).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 3}},
    {HuoYu,
     {.m_damageActions = {Aim(0, AtTarget, LineThrough), Show(0.1f, mark),
                          InTurn({0}, {Show(1.7f, fire), Burn(2)}),
                          InTurn(Every(2, 0.5f, 7), {Show(0, fire), Burn(0.5f)}, 2),
                          InTurn({5.5f}, {Show(0, fire), Burn(0.5f, KnockDown_Blowup_High)}, 9)},
      .m_fActionTime = 6.4f}},
    {NuHou,
     {.m_damageActions = {At(1.1f).Circle(400).KnockBack(1, 400, KnockBack_UpLow, AttackerToTarget_Dir)},
      .m_fActionTime = 2.1f}},
    {KuangXiao,
     {.m_damageActions = {At(1.8f).Rect(500, 100).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.9f}},
    {KuangFeng,
     {.m_damageActions = {At(2).Projectile(54), At(2).Projectile(55), At(2).Projectile(56)},
      .m_fActionTime = 3.9f}},
};

// Each fire is aimed as the one before it burns.
const SkillSet worldBoss = mainStory.With(HuoYu, [](ActionsInfo& rain) {
  rain.m_damageActions = {{Aim(0), Show(0.5f, mark), Show(1.5f, fire), Burn(2)},
                          Each(Every(2, 0.5f, 7), {Aim(0), Show(0, mark), Show(0, fire), Burn(0.5f)}),
                          {Aim(5.5f), Show(5.5f, mark), Show(5.5f, fire), Burn(6, KnockDown_Blowup_High)}};
});

MonsterSettings Boss(const SkillSet& skills) {
  return {.skills = skills, .anger = Unshaken, .death = ofBoss, .intro = Intro::Shared, .armour = true};
}

const MonsterScripts fireDemon = {
    {"Scripts/Monster/BOSS_PMW_000", Boss(mainStory)},
    {"Scripts/Monster/ShiJieBoss/BOSS_PMW_000", Boss(worldBoss)},
};

}  // namespace
