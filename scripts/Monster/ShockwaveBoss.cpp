// The shockwave boss (MHW): shots that leave together, a grip that pulls in from afar, and a shockwave that
// throws away everybody in sight.
#include "framework/monster/Monster.h"

namespace {

// Gives a single boss script one table of attacks made of blows, projectiles and a rage. Nothing
// is derived from the table, so a change to it touches this boss alone.
enum SkillIndex { PuGong, TiaoZhan, FengQiYunYong, DuGuZhen, GeKongQuWu, LieDiZhan, KuangBao };

// In GeKongQuWu the pull toward the boss starts at 1.7 and lasts 0.5 seconds, so it is over at
// 2.2, just when the second blow lands. That blow reaches only 200, against 600 for the pull, and
// depends on the target having been drawn in. Projectiles that share a time, as the three of
// DuGuZhen at 1.3, leave together.
const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {At(0.85f).Cone(300, 120).KnockBack(0.3f, 150, KnockBack_Center)},
      .m_fActionTime = 2.1f}},
    {TiaoZhan,
     {.m_damageActions = {At(1.1f).Cone(200, 120).KnockBack(0.3f, 350, KnockBack_Center),
                          At(2).Cone(250, 120).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 3.4f,
      .m_fActionDistance = 220}},
    {FengQiYunYong,
     {.m_damageActions = {At(1.3f).Projectile(63), At(1.3f).Projectile(64)}, .m_fActionTime = 3.9f}},
    {DuGuZhen,
     {.m_damageActions = {At(1.3f).Projectile(65), At(1.3f).Projectile(66), At(1.3f).Projectile(67)},
      .m_fActionTime = 5.2f}},
    {GeKongQuWu,
     {.m_damageActions = {At(1.7f).Rect(600, 120).KnockBack(0.5f, 400, KnockBack_Center,
                                                            TargetToAttacker_Dir),
                          At(2.2f).Cone(200, 120).KnockBack(0.8f, 400, KnockBack_UpLow)},
      .m_fActionTime = 3.6f}},
    {LieDiZhan,
     {.m_damageActions = {At(1.2f).Circle(1000).KnockBack(0.8f, 350, KnockBack_UpLow, AttackerToTarget_Dir)},
      .m_fActionTime = 2.4f}},
    {KuangBao, Rage(3.1f)},
};

const MonsterScripts shockwaveBoss = {
    {"Scripts/Monster/BOSS_MHW_000",
     {.skills = skills, .anger = QuickTempered, .death = {2}, .intro = Intro::Shared, .armour = true}},
};

}  // namespace
