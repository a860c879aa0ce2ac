// The bone spirit: a boss that first fights with a whip (BGJ), and returns with swords (BGJ2).
#include "framework/monster/Monster.h"

namespace {

namespace Whip {

// Holds two separate fights of one boss, first with a whip and then with swords, each in a
// namespace with its own skill numbers and set. The namespaces are needed because both enums have
// a PuGong, and unscoped names would clash. The table binds one path to the whip and two to the
// swords, the elite one through a set derived from Swords::skills.
enum SkillIndex { PuGong, YouQuYouHui, BianWu, KuangBianLuanWu };

const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {At(0.7f).Cone(400, 180).KnockBack(0.3f, 100, KnockBack_Center)},
      .m_fActionTime = 1.3f}},
    {YouQuYouHui,
     {.m_damageActions = {At(0.6f).Rect(400, 100).KnockDown(KnockDown_Down),
                          At(1).Rect(400, 100).KnockBack(0.6f, 300, KnockBack_UpLow, TargetToAttacker_Dir)},
      .m_fActionTime = 2.6f}},
    {BianWu,
     {.m_damageActions = {At(1.1f).Circle(400).KnockBack(0.2f, 50, KnockBack_Center),
                          At(2).Circle(400).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 3.5f}},
    {KuangBianLuanWu,
     {.m_damageActions = {Each(Every(1.4f, 0.3f, 8),
                               {At(0).Cone(400, 120).KnockBack(0.2f, 5, KnockBack_Center)}),
                          At(4.1f).Cone(400, 120).KnockBack(1.2f, 400, KnockBack_UpHigh)},
      .m_fActionTime = 5.5f}},
};

}  // namespace Whip

namespace Swords {

// Numbers start again from 0, so 1 is JianQiZhan here but YouQuYouHui with the whip. A set must be
// filled with the names of its own namespace.
enum SkillIndex { PuGong, JianQiZhan, JianRenFengBao, ShunSha, WuYingJian };

constexpr Particle mark = {R"(Particles\TX_TongYong_YuJing_YuanXing_1.5_003.xml)", 1};
constexpr Particle blades = {R"(Particles\TX_Boss_BaiGuJing2_WuYingJian_03.xml)", 2};

// JianRenFengBao divides 3.7 s by 19 because 20 hits have 19 gaps: they run from 1.1 to 4.8 s,
// before the end at 5.4 s. WuYingJian aims at 0 s and shows its mark at 0.1 s, 1.4 s ahead of the
// first of six strikes.
const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {At(1.1f).Cone(250, 120).KnockBack(0.3f, 20, KnockBack_Right),
                          At(1.5f).Cone(250, 120).KnockBack(0.3f, 20, KnockBack_Left),
                          At(2.2f).Rect(400, 50).KnockBack(0.8f, 400, KnockBack_UpLow)},
      .m_fActionTime = 3.4f}},
    {JianQiZhan, {.m_damageActions = {At(1.2f).Projectile(72)}, .m_fActionTime = 2}},
    {JianRenFengBao,
     {.m_damageActions = {At(1.1f)
                              .Circle(200)
                              .KnockBack(0.2f, 30, KnockBack_Center, AttackerToTarget_Dir)
                              .Repeat(20, 3.7f / 19)},
      .m_fActionTime = 5.4f,
      .m_fActionDistance = 200}},
    {ShunSha,
     {.m_damageActions = {At(1).Rect(500, 100).KnockBack(0.8f, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.8f,
      .m_fActionDistance = 220}},
    {WuYingJian,
     {.m_damageActions = {Aim(0), Show(0.1f, mark), Show(1.5f, blades),
                          Each({1.5f, 1.7f, 1.9f, 2.1f, 2.3f, 2.5f},
                               {At(0).Spot(300).KnockDown(KnockDown_Down)})},
      .m_fActionTime = 3.5f}},
};

// Only the action distance drops, from 200 to 180; the circle that hits stays at 200.
const SkillSet eliteDungeon =
    skills.With(JianRenFengBao, [](ActionsInfo& storm) { storm.m_fActionDistance = 180; });

}  // namespace Swords

// Both sword entries carry the IsAttackOver leaf, which the whip does without. Only the elite one
// has waves, with thresholds of 0.7 and 0.4.
const MonsterScripts boneSpirit = {
    {"Scripts/Monster/BOSS_BGJ_000",
     {.skills = Whip::skills, .anger = QuickTempered, .death = {2}, .intro = Intro::Shared}},
    {"Scripts/Monster/BOSS_BGJ2_000",
     {.skills = Swords::skills,
      .anger = QuickTempered,
      .death = {2},
      .intro = Intro::Shared,
      .leaves = {{"IsAttackOver", IsAttackOver}}}},
    {"Scripts/Monster/JYFB/JYBOSS_BGJ2_000",
     {.skills = Swords::eliteDungeon,
      .anger = QuickTempered,
      .death = {2},
      .intro = Intro::Shared,
      .phases = Waves(0.7f, 0.4f),
      .leaves = {{"IsAttackOver", IsAttackOver}}}},
};

}  // namespace
