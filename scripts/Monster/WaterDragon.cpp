// The water dragon (JMW): water bolts, a blast and ice spikes under its target's feet. As the world's boss it
// lets the spikes rise all over its arena.
#include "framework/monster/Monster.h"

namespace {

enum SkillIndex { PuGong, CunBuNanXing, ErLongXiZhu, HanBingCiGu, ShuiLongBo, KuangBao };

constexpr Particle mark = {R"(Particles\TX_TongYong_YuJing_YuanXing_1.5_003.xml)", 1};
constexpr Particle blast = {R"(Particles\TX_BOSS_JiaoMoWang_CunBuNanXing_03.xml)", 0.5f};
constexpr Particle spikes = {R"(Particles\TX_BOSS_JiaoMoWang_HanBingCiGu_01.xml)", 1};

const SkillSet mainDungeon = {
    {PuGong, {.m_damageActions = {At(0.8f).Projectile(59)}, .m_fActionTime = 1.9f}},
    {CunBuNanXing,
     {.m_damageActions = {Aim(0), Show(0.3f, mark), Show(1.3f, blast), At(1.5f).Spot(300)},
      .m_fActionTime = 1.9f}},
    {ErLongXiZhu,
     {.m_damageActions = {At(1).Projectile(60, true), At(1).Projectile(61, true)}, .m_fActionTime = 3.2f}},
    {HanBingCiGu,
     {.m_damageActions = {Aim(0), Show(0.1f, mark), Show(1.3f, spikes),
                          At(1.3f).Spot(300).KnockBack(0.1f, 30, KnockBack_Center, AttackerToTarget_Dir),
                          At(1.4f).Spot(300).KnockBack(0.1f, 30, KnockBack_Center, AttackerToTarget_Dir),
                          At(1.5f).Spot(300).KnockBack(0.2f, 30, KnockBack_Center, AttackerToTarget_Dir)},
      .m_fActionTime = 1.8f}},
    {ShuiLongBo, {.m_damageActions = {At(1.5f).Projectile(62)}, .m_fActionTime = 2.5f}},
    {KuangBao, Rage(2.4f)},
};

// The arena of the world's boss, from above: a ring, a square inside it, and a wider ring around both
const std::vector<Vector3> arena = {
    {-1035, -2642, 155}, {-1270, -2381, 155}, {-1309, -2024, 155}, {-1092, -1661, 155}, {-703, -1536, 155},
    {-306, -1715, 155},  {-144, -2032, 155},  {-169, -2328, 155},  {-327, -2572, 155},  {-625, -2714, 155},

    {-950, -1969, 155},  {-567, -1968, 155},  {-916, -2324, 155},  {-552, -2312, 155},

    {-894, -2992, 155},  {-360, -2916, 155},  {40, -2541, 155},    {146, -2101, 155},   {65, -1687, 155},
    {-417, -1291, 155},  {-996, -1256, 155},  {-1455, -1608, 155}, {-1644, -2103, 155}, {-1447, -2628, 155},
};

const SkillSet worldBoss = mainDungeon.With({
    {CunBuNanXing,
     {.m_damageActions = {Aim(0), Show(0.3f, mark), Show(1.3f, blast),
                          At(1.4f).Spot(300).KnockDown(KnockDown_Blowup_High)},
      .m_fActionTime = 1.9f}},
    {HanBingCiGu,  // whoever stands near several points is hit by each of them
     {.m_damageActions = {Aim(0, InArena, arena), Show(1.3f, spikes),
                          At(1.3f).Spot(600).KnockBack(0.1f, 30, KnockBack_Center, AttackerToTarget_Dir)},
      .m_fActionTime = 1.8f}},
});

MonsterSettings Boss(const SkillSet& skills) {
  return {.skills = skills, .anger = QuickTempered, .death = {2}, .intro = Intro::Shared, .armour = true};
}

const MonsterScripts waterDragon = {
    {"Scripts/Monster/BOSS_JMW_000", Boss(mainDungeon)},
    {"Scripts/Monster/ShiJieBoss/BOSS_JMW_000", Boss(worldBoss)},
};

}  // namespace
