// The winged beast (HYX): flurries of claws, and a whirl that drives it at its target. Hits never stop it.
#include "framework/monster/Monster.h"

namespace {

// Sets up seven skills of a beast and registers them under three script paths. The table skills is
// the base; eliteDungeon softens some of its knock-backs, and tower takes eliteDungeon and
// lengthens the whirl's distance. Beast wraps a table in the settings that the scripts have in
// common, leaving the dissolve time and the phases to its caller.
enum SkillIndex { PuGong, JiaoRouJi, DaPengZhanChi, GangZhuaXuanFeng, ZhangYaWuZhua, ZiLv, KuangBao };

// JiaoRouJi has nine hits: one at 1.7 seconds, seven from 1.9 to 3.1 and one at 3.3.
// GangZhuaXuanFeng hits ten times with nine gaps between, hence 4.6 divided by 9: the first falls
// at 1.7 and the last at 6.3, before the end at 7.2.
const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {At(1.7f).Cone(250, 120).KnockBack(0.3f, 10, KnockBack_Center),
                          At(2.1f).Cone(250, 120).KnockBack(0.4f, 100, KnockBack_Center)},
      .m_fActionTime = 2.3f}},
    {JiaoRouJi,
     {.m_damageActions = {At(1.7f).Cone(250, 180).KnockBack(0.8f, 300, KnockBack_UpLow),
                          Each(Every(1.9f, 0.2f, 7),
                               {At(0).Cone(250, 180).KnockBack(0.2f, 100, KnockBack_UpLow)}),
                          At(3.3f).Cone(250, 180).KnockBack(1, 200, KnockBack_UpLow)},
      .m_fActionTime = 3.9f}},
    {DaPengZhanChi,
     {.m_damageActions = {At(1.6f).Cone(250, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.4f,
      .m_fActionDistance = 300}},
    {GangZhuaXuanFeng,
     {.m_damageActions = {At(1.7f)
                              .Circle(250)
                              .KnockBack(0.1f, 30, KnockBack_Center, AttackerToTarget_Dir)
                              .Repeat(10, 4.6f / 9)},
      .m_fActionTime = 7.2f,
      .m_fActionDistance = 300,
      .during = MovesToTarget}},
    {ZhangYaWuZhua,
     {.m_damageActions = {Each({1.27f, 1.53f, 1.77f, 2, 2.1f, 2.2f, 2.4f, 2.6f, 2.8f},
                               {At(0).Cone(300, 120).KnockDown(KnockDown_Down)}),
                          At(3).Cone(300, 120).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 3.4f}},
    {ZiLv,
     {.m_damageActions = {At(2.2f).Circle(400).KnockBack(1, 400, KnockBack_UpLow, AttackerToTarget_Dir)},
      .m_fActionTime = 3.2f}},
    {KuangBao, {.m_fActionTime = 1.6f}},
};

// The two times belong to the two hits of PuGong, in their order, and replace 0.3 and 0.4.
const SkillSet eliteDungeon =
    skills.WithKnockBackTimes(PuGong, {0.1f, 0.1f}).With(JiaoRouJi, [](ActionsInfo& flurry) {
      // Indexes count single hits, with repeated ones already spread out: 0 is the opening hit, 1
      // to 7 are the seven repeats and 8 is the last. Changing the number of repeats in skills
      // shifts them, so this loop and the line after it have to follow.
      for (size_t hit = 1; hit < 8; ++hit) flurry.m_damageActions[hit].m_fKnockBackTime = 0.8f;
      flurry.m_damageActions[8].m_fKnockBackDist = 100;
    });

// Built on eliteDungeon, so the tower's beast has the changed knock-backs as well.
const SkillSet tower =
    eliteDungeon.With(GangZhuaXuanFeng, [](ActionsInfo& whirl) { whirl.m_fActionDistance = 500; });

// The phases are taken by value and moved on; a caller that leaves them out gets a beast without
// any.
MonsterSettings Beast(const SkillSet& skills, float dissolve, std::vector<Phase> phases = {}) {
  return {.skills = skills,
          .anger = Unshaken,
          .death = {dissolve, arenaBlockers},
          .intro = Intro::Shared,
          .phases = std::move(phases),
          .armour = true};
}

const MonsterScripts wingedBeast = {
    {"Scripts/Monster/BOSS_HYX_100", Beast(skills, 0.2f)},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_HYX_100", Beast(tower, 2)},
    {"Scripts/Monster/JYFB/JYBOSS_HYX_100",
     Beast(eliteDungeon, 2, {{0.9f, {"MonsterTrigger3"}}, {0.6f, {"MonsterTrigger5"}}})},
};

}  // namespace
