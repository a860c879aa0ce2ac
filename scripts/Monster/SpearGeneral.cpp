// The flying spear general (HHFJ): quick thrusts, a blow all around with a long thrust after it, and a
// volley.
#include "framework/monster/Monster.h"

namespace {

// Assembles thrusts, volleys and a two-part blow into sets for bosses, elites and ordinary
// spearmen. Small functions build the attacks that recur with other numbers, and skills joins them
// into the common base. The other sets derive straight from skills and not from one another, so a
// change to one of them stays there, while a change to skills spreads to whatever they do not
// override.
enum SkillIndex {
  PuGong,
  HuanHunFeiJiang_LiuXingFeiChui,
  HuanHunFeiJiang_WuYingQiangFa,
  HuanHunFeiJiang_JiaoLongChuHai,
};

// Only the angle varies. The first poke pushes 50 and the second 150, so the target is driven off
// at the end and not between the two.
ActionsInfo Pokes(float angle) {
  return {.m_damageActions = {At(0.7f).Cone(250, angle).KnockBack(0.1f, 50, KnockBack_Center),
                              At(1.5f).Cone(250, angle).KnockBack(0.1f, 150, KnockBack_Center)},
          .m_fActionTime = 2.1f};
}

ActionsInfo Volley(int projectile, float angle, int count, float end) {
  return {.m_damageActions = {At(1.6f).Projectile(projectile).Arc(angle, count)}, .m_fActionTime = end};
}

// Six thrusts, 0.3 apart, from 1.3 to 2.8. Each pushes just 10, about 60 in all, so a target well
// within the range of 350 is caught by the whole series.
ActionsInfo Thrusts(float angle, float end) {
  return {.m_damageActions = {Each({1.3f, 1.6f, 1.9f, 2.2f, 2.5f, 2.8f},
                                   {At(0).Cone(350, angle).KnockBack(0.1f, 10, KnockBack_Center)})},
          .m_fActionTime = end};
}

// The first part of HuanHunFeiJiang_JiaoLongChuHai is a cone of 360 degrees and so hits on all
// sides; the second is a long strip to the front. The sets below edit these two by index, 0 and 1,
// so their order must stay.
const SkillSet skills = {
    {PuGong, Pokes(60)},
    {HuanHunFeiJiang_LiuXingFeiChui, Volley(7, 35, 2, 2.5f)},
    {HuanHunFeiJiang_WuYingQiangFa, Thrusts(60, 5.2f)},
    {HuanHunFeiJiang_JiaoLongChuHai,
     {.m_damageActions = {At(1.2f).Cone(250, 360).KnockBack(0.3f, 300, KnockBack_Center),
                          At(2).Rect(550, 120).KnockBack(0.8f, 400, KnockBack_UpLow)},
      .m_fActionTime = 4.8f}},
};

const SkillSet mainBoss =
    skills.With({{PuGong, Pokes(120)}, {HuanHunFeiJiang_WuYingQiangFa, Thrusts(120, 5.2f)}})
        .With(HuanHunFeiJiang_JiaoLongChuHai, [](ActionsInfo& blows) {
          // Assigns a whole new action, so even the unchanged time of 2 is given again. The strip
          // is 500 long instead of 550, and the knock-back lasts 1 instead of 0.8.
          blows.m_damageActions[1] = At(2).Rect(500, 120).KnockBack(1, 400, KnockBack_UpLow);
        });

const SkillSet eliteDungeonBoss = skills.With({{HuanHunFeiJiang_LiuXingFeiChui, Volley(14, 30, 4, 2.5f)}});

// Only the moment of the second blow changes, from 2 to 1.9; its area and knock-back stay.
const SkillSet elite = skills.With(HuanHunFeiJiang_JiaoLongChuHai,
                                   [](ActionsInfo& blows) { blows.m_damageActions[1].m_fDamageTime = 1.9f; });

const SkillSet ordinary = skills
                              .With({{HuanHunFeiJiang_LiuXingFeiChui, Volley(7, 35, 2, 2.6f)},
                                     {HuanHunFeiJiang_WuYingQiangFa, Thrusts(60, 5.3f)}})
                              .With(HuanHunFeiJiang_JiaoLongChuHai, [](ActionsInfo& blows) {
                                // Softens the blow all around from a push of 300 to 100; it still
                                // lands at 1.2 with the same range.
                                blows.m_damageActions[0].KnockBack(0.1f, 100, KnockBack_Center);
                                // Ends well before the 4.8 of skills, but still after the second
                                // blow at 2.
                                blows.m_fActionTime = 2.5f;
                              });

const MonsterScripts spearGeneral = {
    {"Scripts/Monster/BOSS_HHFJ_000", {.skills = mainBoss, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JY_HHFJ_000", {.skills = elite, .intro = Intro::BannerAndMap, .pauses = true}},
    {"Scripts/Monster/CangBaoTu/BOSS_HHFJ_000",
     {.skills = skills, .death = ofBoss, .intro = Intro::BannerAndMap}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/Level25_HHFJ_000",
     {.skills = skills, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JQFB/JY_HHFJ_000", {.skills = elite, .intro = Intro::Banner}},
    {"Scripts/Monster/JQFB/PT_HHFJ_000", {.skills = ordinary, .anger = Resentful}},
    {"Scripts/Monster/JYFB/JYBOSS_HHFJ_000",
     {.skills = eliteDungeonBoss, .anger = Unforgiving, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JYFB/JYJY_HHFJ_000", {.skills = elite, .intro = Intro::Banner, .pauses = true}},
};

}  // namespace
