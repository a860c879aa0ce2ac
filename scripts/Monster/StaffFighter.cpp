// The staff fighter (BTY): sweeps all around, and a whirl that catches whoever stands near ten times over. In
// the dungeons it strikes to the front only.
#include "framework/monster/Monster.h"

namespace {

// Provides two separate sets of attacks, one for the main story and one for the dungeons, and
// assigns them to four scripts. Neither derives from the other, so a skill found in both has to be
// changed twice.
enum SkillIndex { PuGong, ErLianJi, SaoTangGun, XuanFengGun, HouFaZhiRen };

// The common part of the whirl: a circle of 200 with a push to the distance given, 200 unless the
// caller says otherwise.
DamageAction Whirl(float seconds, float distance = 200) {
  return At(seconds).Circle(200).KnockBack(0.5f, distance, KnockBack_Center);
}

// XuanFengGun hits ten times, 0.5 apart. Every gives seven times from 1.4 to 4.4, and then come
// 4.9, 5.4 and 5.9. The eighth pushes only 100, and the tenth throws the target up. If the first
// time or the step changes, the three written by hand must follow.
const SkillSet mainStory = {
    {PuGong,
     {.m_damageActions = {At(1.6f).Cone(300, 120).KnockDown(KnockDown_Down)},
      .m_fActionTime = 2.7f,
      .m_fActionDistance = 50}},
    {ErLianJi,
     {.m_damageActions = {At(1.6f).Cone(350, 120).KnockDown(KnockDown_Down),
                          At(2.2f).Cone(350, 120).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 3}},
    {SaoTangGun,
     {.m_damageActions = {At(1.5f).Circle(300).KnockBack(0.8f, 350, KnockBack_UpLow, AttackerToTarget_Dir)},
      .m_fActionTime = 2.7f}},
    {XuanFengGun,
     {.m_damageActions = {Each(Every(1.4f, 0.5f, 7), {Whirl(0)}), Whirl(4.9f, 100), Whirl(5.4f),
                          At(5.9f).Circle(200).KnockBack(1.5f, 200, KnockBack_UpLow)},
      .m_fActionTime = 14.7f,
      .m_fTurnToTarget = true}},
    {HouFaZhiRen,
     {.m_damageActions = {At(1.5f).Cone(250, 100).KnockBack(0.4f, 200, KnockBack_Center),
                          At(1.9f).Cone(250, 200).KnockDown(KnockDown_Blowup_High)},
      .m_fActionTime = 2.7f}},
};

// Has no PuGong, so these bosses get four skills. Every area here is a cone, even for SaoTangGun
// and XuanFengGun, which are circles in mainStory.
const SkillSet dungeons = {
    {ErLianJi,
     {.m_damageActions = {At(1.3f).Cone(300, 120).KnockDown(KnockDown_Down),
                          At(2).Cone(300, 120).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.6f}},
    {SaoTangGun,
     {.m_damageActions = {At(0.9f).Cone(250, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.1f}},
    {XuanFengGun,
     {.m_damageActions = {At(1).Cone(250, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 1.9f}},
    {HouFaZhiRen,
     {.m_damageActions = {At(1.6f).Cone(250, 100).KnockDown(KnockDown_Down)}, .m_fActionTime = 2.4f}},
};

// PT_BTY_000 shares mainStory with the boss, so a change there affects both; it differs in having
// no ofBoss.
const MonsterScripts staffFighter = {
    {"Scripts/Monster/BOSS_BTY_000", {.skills = mainStory, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JQFB/BOSS_BTY_000",
     {.skills = dungeons, .death = ofBoss, .intro = Intro::BannerAndMap}},
    {"Scripts/Monster/JYFB/JYBOSS_BTY_000", {.skills = dungeons, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/PT_BTY_000", {.skills = mainStory, .intro = Intro::Shared}},
};

}  // namespace
