// The lava boss (YHMX): lets the ground burst under its target, again and again, and spins at length.
#include "framework/monster/Monster.h"

namespace {

enum SkillIndex { PuGong, RongYanChongJi, ZhiMingQianJi, HengXingBaDao };

constexpr Particle mark = {R"(Particles\TX_TongYong_YuJing_YuanXing_0.5_001.xml)", 1};
constexpr Particle lava = {R"(Particles\TX_BOSS_TSGZ_ShanFengDianHuo_01.xml)", 0.6f};

constexpr int spinHits = 20;

const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {At(1.1f).Cone(300, 120).KnockBack(0.5f, 150, KnockBack_Center)},
      .m_fActionTime = 1.6f}},
    {RongYanChongJi,  // from the second on, each mark waits for the strike before it
     {.m_damageActions = Each(Every(0.7f, 0.5f, 5), {Aim(0), Show(0, mark), Show(0.8f, lava),
                                                     At(0.9f).Spot(100).KnockDown(KnockDown_Down)}),
      .m_fActionTime = 4.4f}},
    {ZhiMingQianJi,
     {.m_damageActions = {At(1.3f).Cone(250, 120), At(1.9f).Cone(250, 120).KnockDown(KnockDown_Down),
                          At(2.9f).Cone(250, 120).KnockBack(1.2f, 400, KnockBack_UpHigh)},
      .m_fActionTime = 3.5f}},
    {HengXingBaDao,
     {.m_damageActions = {At(1.5f)
                              .Circle(200)
                              .KnockBack(0.3f, 30, KnockBack_Center, AttackerToTarget_Dir)
                              .Repeat(spinHits, 5.5f / (spinHits - 1))},
      .m_fActionTime = 8.2f}},
};

const MonsterScripts lavaBoss = {
    {"Scripts/Monster/BOSS_YHMX_000",
     {.skills = skills, .anger = Unshaken, .death = ofBoss, .intro = Intro::Shared, .armour = true}},
};

}  // namespace
