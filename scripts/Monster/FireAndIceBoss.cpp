// The boss of fire and ice (YRW): shoots fire, raises a mountain of ice where its target stood, and drops
// icicles along its way.
#include "framework/monster/Monster.h"

namespace {

// Holds one table of skills and the one script that uses it. Fire goes out as projectiles, while
// ice strikes marked ground: Aim fixes the place, a particle warns, and the hit follows there even
// if the target has left.
enum SkillIndex { PuGong, HuoQiuShu, BingShan, HuoHai, HuanYingYiXing, BingZhuiShu, KuangBao };

// Only the path, because the two skills that show it pair it with different numbers, 1.2 and 2.
constexpr std::string_view mark = R"(Particles\TX_TongYong_YuJing_YuanXing_1_002.xml)";
constexpr Particle iceMountain = {R"(Particles\TX_Boss_YuRongWang_BingShan_02.xml)", 1};
constexpr Particle icicle = {R"(Particles\TX_Boss_YuRongWang_BingZhuiShu_01.xml)", 2};

// BingZhuiShu aims at 0.5, 1.3 and 2.2 s; InTurn then takes one of these places at each of its
// moments, so the hits come at 2.7, 2.9 and 3.1 s.
const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {At(1.15f).Cone(300, 120).KnockBack(0.3f, 150, KnockBack_Center)},
      .m_fActionTime = 2.1f}},
    {HuoQiuShu, {.m_damageActions = {At(1.1f).Projectile(68)}, .m_fActionTime = 1.9f}},
    {BingShan,
     {.m_damageActions = {Aim(AtEntry), Show(0.1f, {mark, 1.2f}), Show(1.3f, iceMountain),
                          At(1.4f).Spot(200).KnockDown(KnockDown_Blowup_High)},
      .m_fActionTime = 2.1f}},
    {HuoHai,
     {.m_damageActions = {At(1.9f).Projectile(69), At(1.9f).Projectile(70), At(1.9f).Projectile(97)},
      .m_fActionTime = 2.9f}},
    {HuanYingYiXing, {.m_damageActions = {At(0.6f).Projectile(71)}, .m_fActionTime = 1.6f}},
    {BingZhuiShu,
     {.m_damageActions = {Each({0.5f, 1.3f, 2.2f}, {Aim(0), Show(0, {mark, 2})}),
                          InTurn({2.6f, 2.8f, 3},
                                 {Show(0, icicle), At(0.1f).Spot(100).KnockDown(KnockDown_Blowup_High)})},
      .m_fActionTime = 3.9f}},
    {KuangBao, Rage(2)},
};

const MonsterScripts fireAndIceBoss = {
    {"Scripts/Monster/BOSS_YRW_000",
     {.skills = skills, .anger = QuickTempered, .death = {2}, .intro = Intro::Shared, .armour = true}},
};

}  // namespace
