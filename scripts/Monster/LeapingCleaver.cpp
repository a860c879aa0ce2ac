// The leaping cleaver (CWY): single and double cuts to the front, one of them out of a long leap.
#include "framework/monster/Monster.h"

namespace {

// Lists four skills with slow timings, derives a faster table from them, and gives one or the
// other to four scripts. In the double cuts the first blow throws less far than the second, which
// ends the skill with a throw of 400.
enum SkillIndex { PuGong, TiaoKan, XuanZhuanLianPi, ErLianJi };

// The second cut of XuanZhuanLianPi reaches 280 where the first reaches 250, since the first has
// already pushed the target away.
const SkillSet mainStory = {
    {PuGong,
     {.m_damageActions = {At(1.6f).Cone(250, 120).KnockBack(0.1f, 50, KnockBack_Center)},
      .m_fActionTime = 2.1f}},
    {TiaoKan,
     {.m_damageActions = {At(1.6f).Cone(300, 120).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.3f,
      .m_fActionDistance = 300}},
    {XuanZhuanLianPi,
     {.m_damageActions = {At(1.8f).Cone(250, 120).KnockBack(0.2f, 250, KnockBack_Center),
                          At(2.1f).Cone(280, 120).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 3.2f}},
    {ErLianJi,
     {.m_damageActions = {At(1.6f).Cone(250, 120).KnockBack(0.1f, 100, KnockBack_Center),
                          At(2).Cone(250, 120).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.9f}},
};

// Quicker, and with a longer reach
const SkillSet dungeons =
    mainStory
        .With({{PuGong,
                {.m_damageActions = {At(0.5f).Cone(250, 120).KnockBack(0.1f, 100, KnockBack_Center)},
                 .m_fActionTime = 1.2f}},
               {TiaoKan,
                {.m_damageActions = {At(0.9f).Cone(300, 120).KnockBack(1, 400, KnockBack_UpLow)},
                 .m_fActionTime = 1.6f,
                 .m_fActionDistance = 250}}})
        .With(XuanZhuanLianPi,
              [](ActionsInfo& cuts) {
                // Both cuts get the same reach, in place of 250 and 280. Indices 0 and 1 rely on
                // the skill having its two cuts in this order.
                cuts.m_damageActions[0].m_fCheckRange = 300;
                cuts.m_damageActions[1].m_fCheckRange = 300;
              })
        .With(ErLianJi, [](ActionsInfo& cuts) {
          // Both hits and the end move forward by 0.9, so the gap of 0.4 between the cuts stays as
          // it was. Move all three together to keep the rhythm.
          cuts.m_damageActions[0].m_fDamageTime = 0.7f;
          cuts.m_damageActions[1].m_fDamageTime = 1.1f;
          cuts.m_fActionTime = 2;
        });

// Shared by the three bosses; PT_CWY fights with the skills of the main story but goes without
// this.
const Death falls = {3, arenaBlockers};

const MonsterScripts leapingCleaver = {
    {"Scripts/Monster/BOSS_CWY_000", {.skills = mainStory, .death = falls, .intro = Intro::Shared}},
    {"Scripts/Monster/JQFB/BOSS_CWY_000", {.skills = dungeons, .death = falls, .intro = Intro::BannerAndMap}},
    {"Scripts/Monster/JYFB/JYBOSS_CWY_000", {.skills = dungeons, .death = falls, .intro = Intro::Shared}},
    {"Scripts/Monster/PT_CWY_000", {.skills = mainStory, .intro = Intro::Shared}},
};

}  // namespace
