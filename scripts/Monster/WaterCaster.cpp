// The water caster (JYDW): bubbles, waves and water spouts from afar, and a jet along a line.
#include "framework/monster/Monster.h"

namespace {

// Gives four skills their timed attacks and registers the one table under two script paths, so a
// change to a skill reaches both. The second path differs only in its phases.
enum SkillIndex { ShuiPaoShu, BoLangFanYong, ShuiLongJuan, ShuiLongBo };

// Several projectiles may share a moment: ShuiPaoShu releases 46 to 49 together at 1.1 seconds,
// while ShuiLongJuan spaces 51 to 53 by 0.3 seconds each.
const SkillSet skills = {
    {ShuiPaoShu,
     {.m_damageActions = {At(1.1f).Projectile(46), At(1.1f).Projectile(47), At(1.1f).Projectile(48),
                          At(1.1f).Projectile(49)},
      .m_fActionTime = 2.4f}},
    {BoLangFanYong,
     {.m_damageActions = {At(3.6f).Projectile(50)}, .m_fActionTime = 6.8f, .m_fTurnToTarget = true}},
    {ShuiLongJuan,
     {.m_damageActions = {At(0.7f).Projectile(51, true), At(1).Projectile(52, true),
                          At(1.3f).Projectile(53, true)},
      .m_fActionTime = 4.2f}},
    {ShuiLongBo,
     {.m_damageActions = {At(2.1f).Rect(800, 100).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 4.2f}},
};

const MonsterScripts waterCaster = {
    {"Scripts/Monster/BOSS_JYDW_200", {.skills = skills, .death = {0.1f}, .intro = Intro::Shared}},
    {"Scripts/Monster/JYFB/JYBOSS_JYDW_200",
     {.skills = skills, .death = {0.1f}, .intro = Intro::Shared, .phases = Waves(0.7f, 0.4f)}},
};

}  // namespace
