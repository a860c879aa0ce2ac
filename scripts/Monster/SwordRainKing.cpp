// The heavenly king with the sword rain (ZZTW): marks where his target stood, and lets swords fall there and
// around himself.
#include "framework/monster/Monster.h"

namespace {

// Two skill tables for one boss, each bound to its own script path at the end. They share the
// indices and some particles, but neither is derived from the other, so a change of timing in one
// has to be made in the other by hand if both should have it. Skills that strike a marked place
// first aim, then show the mark, then bring down the swords. ZhiCaiZhiJian is set to 6, which
// leaves index 5 without a skill here.
enum SkillIndex { PuGong, QuanFengGongJi, JianYuGongJi, XuanFengLianJi, ErLianJi, ZhiCaiZhiJian = 6 };

constexpr Particle mark = {R"(Particles\TX_Boss_ZengZhanTianWang_JianYuGongJi_004.xml)", 2};
constexpr Particle swordRain = {R"(Particles\TX_Boss_ZengZhanTianWang_JianYuGongJi_002.xml)", 0.5f};
constexpr Particle fireMark = {R"(Particles\TX_TY_YuJing_Huo_001.xml)", 0.5f};
constexpr Particle fireRain = {R"(Particles\TX_NPC_HuoYu_ST_001.xml)", 0.5f};
// The number fits the timing of the skill: shown at 0.1, it lasts 6.7 and so ends at 6.8, just
// when the great sword strikes and the burst appears. Move one of these times and the others must
// follow.
constexpr Particle judgement = {R"(Particles\TX_Boss_ZengZhangTianWang_Jian_002.xml)", 6.7f};
constexpr Particle greatSword = {R"(Particles\TX_Boss_ZengZhangTianWang_Jian_001.xml)", 5};
constexpr Particle burst = {R"(Particles\TX_Boss_ZengZhangTianWang_Jian_003.xml)", 1};

// The great sword has a hit of its own for one, two and three whom it catches, and spares a crowd.
int SharedAmong(int caught) { return caught <= 3 ? caught + 1 : 0; }

// SharedAmong picks the hit of the great sword by the number caught: one gives 2, two give 3,
// three give 4, and four or more give 0.
const SkillSet mainStory = {
    {PuGong,
     {.m_damageActions = {At(0.8f).Rect(300, 50).KnockBack(0.1f, 100, KnockBack_Center)},
      .m_fActionTime = 1.7f}},
    {QuanFengGongJi,
     {.m_damageActions = {At(1.1f).Projectile(21)}, .m_fActionTime = 2, .m_fTurnToTarget = true}},
    {JianYuGongJi,
     {.m_damageActions = {Aim(AtEntry), Show(0.8f, mark), Show(3, swordRain),
                          Each(Every(3, 0.1f, 5), At(0).Circle(300))},
      .m_fActionTime = 3.5f}},
    {XuanFengLianJi,
     {.m_damageActions = {At(1.1f).Cone(250, 120).KnockBack(0.1f, 100, KnockBack_Center),
                          At(1.4f).Cone(250, 120).KnockBack(0.1f, 100, KnockBack_Center),
                          At(1.7f).Cone(250, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.7f}},
    {ErLianJi,
     {.m_damageActions = {At(1).Cone(250, 120).KnockDown(KnockDown_Blowup_High),
                          At(1.7f).Cone(250, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.3f}},
    {ZhiCaiZhiJian,
     {.m_damageActions = {Aim(0), At(0.1f).Spot(50), Show(0.1f, judgement), Show(1.7f, greatSword),
                          At(6.8f).Spot(200).KnockDown(KnockDown_Down).As(SharedAmong), Show(6.8f, burst)},
      .m_fActionTime = 8,
      .during = Unbreakable}},
};

// The sword rain strikes once here, at 3.2 with a radius of 400, instead of five times from 3.0 to
// 3.4 with 300. ZhiCaiZhiJian is left out, so SharedAmong and the three particles of the great
// sword serve the main story alone.
const SkillSet storyDungeon = {
    {PuGong,
     {.m_damageActions = {At(0.8f).Cone(250, 120).KnockBack(0.1f, 100, KnockBack_Center)},
      .m_fActionTime = 1.7f}},
    {QuanFengGongJi,
     {.m_damageActions = {At(1.1f).Projectile(12)}, .m_fActionTime = 2, .m_fTurnToTarget = true}},
    {JianYuGongJi,
     {.m_damageActions = {Aim(AtEntry), Show(2, fireMark), Show(3, fireRain), At(3.2f).Circle(400)},
      .m_fActionTime = 3.5f}},
    {XuanFengLianJi,
     {.m_damageActions = {At(1).Cone(200, 120).KnockBack(1, 350, KnockBack_UpLow)}, .m_fActionTime = 2}},
    {ErLianJi,
     {.m_damageActions = {At(1).Circle(200).KnockBack(0.1f, 100, KnockBack_Center),
                          At(1.7f).Circle(250).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.3f}},
};

const MonsterScripts swordRainKing = {
    {"Scripts/Monster/BOSS_ZZTW_000",
     {.skills = mainStory, .anger = QuickTempered, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JQFB/BOSS_ZZTW_000", {.skills = storyDungeon, .death = ofBoss, .intro = Intro::Banner}},
};

}  // namespace
