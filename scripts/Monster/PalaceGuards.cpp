// Two bosses that guard palaces, with skills of the same names: one (LLDX) also shoots, the other (DNGS)
// fights at close range only.
#include "framework/monster/Monster.h"

namespace {

// Holds the attacks of two bosses that share skill indices but not hits: each index means another
// blow in the spear set than in the blade set. The spear set also has a variant with shorter
// knock-backs for one more script path. Four monsters draw on these three sets and have the same
// temper and the same arena blockers at their death; they differ in the first death value and in
// the introduction.
enum SkillIndex { PuGong, TuCi, ErLianZhan, HengPiShuKan, XuanFengZhan };

// PuGong and XuanFengZhan only launch a projectile, so their entries hold no reach or knock-back.
// In ErLianZhan the second reach matches the first push: a target driven straight back from 200 by
// 50 stands at 250, just where the second blow ends.
const SkillSet spear = {
    {PuGong, {.m_damageActions = {At(1.23f).Projectile(36)}, .m_fActionTime = 2.1f}},
    {TuCi,
     {.m_damageActions = {At(1.3f).Rect(300, 150).KnockBack(1, 350, KnockBack_UpLow)},
      .m_fActionTime = 1.8f,
      .m_fActionDistance = 150}},
    {ErLianZhan,
     {.m_damageActions = {At(1.3f).Cone(200, 120).KnockBack(0.3f, 50, KnockBack_Center),
                          At(1.7f).Cone(250, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.4f}},
    {HengPiShuKan,
     {.m_damageActions = {At(1.2f).Cone(250, 100).KnockBack(0.3f, 100, KnockBack_Center),
                          At(1.5f).Cone(250, 100).KnockBack(0.4f, 100, KnockBack_Center),
                          At(2).Rect(300, 100).KnockDown(KnockDown_Down)},
      .m_fActionTime = 2.7f}},
    {XuanFengZhan, {.m_damageActions = {At(1.1f).Projectile(35)}, .m_fActionTime = 6}},
};

// The times fall on the opening hits. ErLianZhan's second blow keeps its 0.8, and HengPiShuKan's
// third is a knock-down without such a time.
const SkillSet towerSpear =
    spear.WithKnockBackTimes(ErLianZhan, {0.1f}).WithKnockBackTimes(HengPiShuKan, {0.1f, 0.1f});

// ErLianZhan keeps the same balance as with the spear: 200 and a push of 30 make the 230 of the
// second blow. Whoever lengthens the push has to lengthen that reach too, or a target at the edge
// slips out.
const SkillSet blade = {
    {PuGong,
     {.m_damageActions = {At(0.7f).Cone(250, 120).KnockBack(0.1f, 150, KnockBack_Center)},
      .m_fActionTime = 1.5f}},
    {TuCi,
     {.m_damageActions = {At(0.5f).Rect(300, 150).KnockBack(0.5f, 350, KnockBack_Center)},
      .m_fActionTime = 0.9f,
      .m_fActionDistance = 150}},
    {ErLianZhan,
     {.m_damageActions = {At(1).Cone(200, 120).KnockBack(0.1f, 30, KnockBack_Center),
                          At(1.4f).Cone(230, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.1f}},
    {HengPiShuKan,
     {.m_damageActions = {At(0.7f).Cone(250, 100).KnockBack(0.1f, 50, KnockBack_Center),
                          At(1).Cone(250, 100).KnockBack(0.1f, 50, KnockBack_Center),
                          At(1.4f).Cone(250, 100).KnockDown(KnockDown_Down)},
      .m_fActionTime = 2.1f}},
    {XuanFengZhan,
     {.m_damageActions = {At(0.7f).Cone(250, 120).KnockBack(0.1f, 50, KnockBack_Center),
                          At(1.1f).Cone(250, 120).KnockBack(0.1f, 100, KnockBack_Center),
                          At(1.4f).Cone(250, 120).KnockBack(1, 350, KnockBack_UpLow)},
      .m_fActionTime = 3.6f}},
};

const MonsterScripts palaceGuards = {
    {"Scripts/Monster/BOSS_LLDX_100",
     {.skills = spear, .anger = EvenTempered, .death = {0.2f, arenaBlockers}, .intro = Intro::Shared}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_LLDX_100",
     {.skills = towerSpear, .anger = EvenTempered, .death = {3, arenaBlockers}, .intro = Intro::Shared}},
    {"Scripts/Monster/BOSS_DNGS_100",
     {.skills = blade, .anger = EvenTempered, .death = {3, arenaBlockers}, .intro = Intro::Shared}},
    {"Scripts/Monster/JQFB/BOSS_DNGS_100",
     {.skills = blade, .anger = EvenTempered, .death = {3, arenaBlockers}, .intro = Intro::BannerAndMap}},
};

}  // namespace
