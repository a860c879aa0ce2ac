// The crossbow captain (BZ): a boss that shoots at its target and rains bolts and bombs on where it stood.
#include "framework/monster/Monster.h"

namespace {

// Builds the boss's five skills in one place, Skills, and leaves only projectile numbers and
// particles to the caller. Two sets of Bolts fill it in, and each script at the end picks one of
// the two resulting tables and adds what it needs of death and intro.
enum SkillIndex { PuGong, JinShe, JianYu, AnJianShangRen, ShiLiaoBuJi };

constexpr Particle fireMark = {R"(Particles\TX_TY_YuJing_Huo_001.xml)", 0.5f};
constexpr Particle bombMark = {R"(Particles\TX_YuJing_PaoDan_001.xml)", 0.5f};

// The shot must come before the end of the action: seconds has to be smaller than ends.
ActionsInfo Shot(float seconds, int projectile, float ends) {
  return {.m_damageActions = {At(seconds).Projectile(projectile)},
          .m_fActionTime = ends,
          .m_fTurnToTarget = true};
}

struct Bolts {
  int common, golden, hidden;  // projectiles
  Particle rain, bomb;
};

// JianYu aims once, on entry, so a target that walks off after the warning at 0.1 s can escape the
// six hits from 0.8 to 1.3 s. ShiLiaoBuJi works alike, with a single hit at 1.6 s.
SkillSet Skills(const Bolts& bolts) {
  return {
      {PuGong, Shot(1.1f, bolts.common, 1.5f)},
      {JinShe, Shot(1.8f, bolts.golden, 2.5f)},
      {JianYu,
       {.m_damageActions = {Aim(AtEntry), Show(0.1f, fireMark), Show(0.8f, bolts.rain),
                            Each({0.8f, 0.9f, 1, 1.1f, 1.2f, 1.3f}, {At(0).Spot(400)})},
        .m_fActionTime = 2.5f}},
      {AnJianShangRen, Shot(1.5f, bolts.hidden, 2.5f)},
      {ShiLiaoBuJi,
       {.m_damageActions = {Aim(AtEntry), Show(0.6f, bombMark), Show(1.4f, bolts.bomb), At(1.6f).Spot(400)},
        .m_fActionTime = 3}},
  };
}

const SkillSet ownBolts = Skills({.common = 27,
                                  .golden = 28,
                                  .hidden = 29,
                                  .rain = {R"(Particles\TX_BOSS_BuZu_JianYu_004.xml)", 0.5f},
                                  .bomb = {R"(Particles\TX_BOSS_BuZu_ShiLiaoBuJi_003.xml)", 0.5f}});
// Projectile 8 serves both PuGong and JinShe here, so these two differ only in timing: the shot
// leaves at 1.1 s or at 1.8 s.
const SkillSet commonBolts = Skills({.common = 8,
                                     .golden = 8,
                                     .hidden = 2,
                                     .rain = {R"(Particles\TX_NPC_HuoYu_ST_001.xml)", 0.5f},
                                     .bomb = {R"(Particles\TX_Monster_NaoFanTian_Tianjiabian02.xml)", 0.5f}});

const MonsterScripts crossbowCaptain = {
    {"Scripts/Monster/BOSS_BZ_100", {.skills = ownBolts, .intro = Intro::Shared}},
    {"Scripts/Monster/JYFB/JYBOSS_BZ_100", {.skills = commonBolts, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/CangBaoTu/BOSS_BZ_100",
     {.skills = commonBolts, .death = ofBoss, .intro = Intro::BannerAndMap}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_BZ_100", {.skills = ownBolts, .death = ofBoss}},
};

}  // namespace
