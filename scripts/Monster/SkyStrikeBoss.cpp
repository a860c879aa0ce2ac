// The sky-strike boss (ZOWMFW): crushes the ground where its target stood, and shoots at it.
#include "framework/monster/Monster.h"

namespace {

// Gives one boss a thrust, a series of shots and a strike on a chosen spot. That strike takes aim
// at 0, before its mark, its impact and its blow, so a target that keeps moving can leave the
// spot.
enum SkillIndex { PuGong, WangMingZhuiJi, MiCongTianJiang };

constexpr Particle mark = {R"(Particles\TX_TongYong_YuJing_YuanXing_1_002.xml)", 0.6f};
constexpr Particle impact = {R"(Particles\TX_BOSS_ZOWMFW_MiCongTianJiang_01.xml)", 1};

// WangMingZhuiJi repeats one projectile at 1.2, 1.6 and 2.1; the At(0) inside Each is only a
// placeholder for those times. The boss turns to its target during this attack alone.
const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {At(1.7f).Rect(300, 50).KnockBack(0.4f, 100, KnockBack_Center)},
      .m_fActionTime = 2.4f}},
    {WangMingZhuiJi,
     {.m_damageActions = Each({1.2f, 1.6f, 2.1f}, At(0).Projectile(33, true)),
      .m_fActionTime = 2.6f,
      .m_fTurnToTarget = true}},
    {MiCongTianJiang,
     {.m_damageActions = {Aim(0), Show(1, mark), Show(1.6f, impact),
                          At(1.9f).Spot(200).KnockDown(KnockDown_Down)},
      .m_fActionTime = 1.8f}},
};

const MonsterScripts skyStrikeBoss = {
    {"Scripts/Monster/BOSS_ZOWMFW_200",
     {.skills = skills, .anger = Unshaken, .death = ofBoss, .intro = Intro::Shared, .armour = true}},
};

}  // namespace
