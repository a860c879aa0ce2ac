// The heavenly king with volleys (CGTW): a boss that shoots all around, throws back whoever comes near, and
// strikes the ground where its target stood.
#include "framework/monster/Monster.h"

namespace {

// The main story has a full table of skills, and the story dungeon takes a copy of it in which
// four skills are replaced and two get another projectile. Shots turn to the target or spread
// around the boss, and blows on the ground go to a spot aimed at on entry. Both tables are bound
// to their script paths at the end.
enum SkillIndex { PuGong, MoYinGuanEr, SheHunDuoPo, PiPaXing, YuYinRaoLiang, TianWaiFeiYin };

// Mark and circle appear together at 0.2 and last 1.5, so they are gone at 1.7, before the burst
// at 1.8 and the hit at 1.9.
constexpr Particle mark = {R"(Particles\TX_BOSS_ChiGuoTianWang_TianPengQiDian_007.xml)", 1.5f};
constexpr Particle circle = {R"(Particles\TX_TongYong_YuJing_YuanXing_2_004.xml)", 1.5f};
constexpr Particle burst = {R"(Particles\TX_BOSS_ChiGuoTianWang_TianPengQiDian_006.xml)", 0.5f};
constexpr Particle fireMark = {R"(Particles\TX_TY_YuJing_Huo_001.xml)", 1};
constexpr Particle fireRain = {R"(Particles\TX_NPC_HuoYu_ST_001.xml)", 0.5f};

// MoYinGuanEr sends out seven shots from 1.4 to 3.2 in steps of 0.3, scattered over the full turn,
// and then one volley at 4.
const SkillSet mainStory = {
    {PuGong, {.m_damageActions = {At(0.6f).Projectile(18)}, .m_fActionTime = 0.9f, .m_fTurnToTarget = true}},
    {MoYinGuanEr,
     {.m_damageActions = {Each(Every(1.4f, 0.3f, 7), {At(0).Projectile(19).Scatter(1, -180, 180)}),
                          At(4).Projectile(20).Arc(35, 10)},
      .m_fActionTime = 4.9f,
      .m_fTurnToTarget = true}},
    {SheHunDuoPo,
     {.m_damageActions = {At(0.7f).Projectile(18).Arc(35, 4)},
      .m_fActionTime = 1.9f,
      .m_fTurnToTarget = true}},
    {PiPaXing,
     {.m_damageActions = {At(0.8f).Circle(300).KnockBack(0.8f, 400, KnockBack_Center, AttackerToTarget_Dir)},
      .m_fActionTime = 2.2f}},
    {YuYinRaoLiang,
     {.m_damageActions = {Aim(AtEntry), Show(0.2f, mark), Show(0.2f, circle), Show(1.8f, burst),
                          At(1.9f).Spot(400).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 3.3f}},
    {TianWaiFeiYin,
     {.m_damageActions = {At(1).Circle(800).KnockBack(0.8f, 450, KnockBack_UpLow, AttackerToTarget_Dir)},
      .m_fActionTime = 2.2f}},
};

// The first With swaps whole skills, so nothing of their old timing remains. The two after it
// alter one field: PuGong and SheHunDuoPo keep their moments and lengths and change from
// projectile 18 to 8. In YuYinRaoLiang the boss turns and shoots at 0.3 and again at 0.7, while
// the marked spot stays the one aimed at on entry.
const SkillSet storyDungeon =
    mainStory
        .With({{MoYinGuanEr,
                {.m_damageActions = {At(0.8f).Projectile(8), At(1.3f).Projectile(8)},
                 .m_fActionTime = 1.5f,
                 .m_fTurnToTarget = true}},
               {PiPaXing,
                {.m_damageActions = {At(0.8f).Circle(300).KnockBack(0.8f, 350, KnockBack_UpLow)},
                 .m_fActionTime = 2.2f}},
               {YuYinRaoLiang,
                {.m_damageActions = {Aim(AtEntry), Each({0.3f, 0.7f}, {Turn(0), At(0).Projectile(2)}),
                                     Show(0.7f, fireMark), Show(1.7f, fireRain),
                                     Each({1.7f, 1.9f, 2.1f},
                                          {At(0).Spot(300).KnockBack(0.1f, 50, KnockBack_Center)})},
                 .m_fActionTime = 3.3f}},
               {TianWaiFeiYin,
                {.m_damageActions = {At(1.5f).Circle(400).KnockBack(0.8f, 350, KnockBack_UpLow)},
                 .m_fActionTime = 2.2f}}})
        .With(PuGong, [](ActionsInfo& shot) { shot.m_damageActions[0].m_nProjectileID = 8; })
        .With(SheHunDuoPo, [](ActionsInfo& volley) { volley.m_damageActions[0].m_nProjectileID = 8; });

const MonsterScripts volleyKing = {
    {"Scripts/Monster/BOSS_CGTW_200",
     {.skills = mainStory, .anger = QuickTempered, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JQFB/BOSS_CGTW_200", {.skills = storyDungeon, .death = ofBoss, .intro = Intro::Banner}},
};

}  // namespace
