// The shield guard (SHW): four attacks at close range, each of which throws back whomever it hits.
#include "framework/monster/Monster.h"

namespace {

// Sets up four attacks and hands them out by dungeon and rank. mainDungeon is the root;
// storyDungeon speeds it up, eliteDungeon and ordinary derive from that, and mainOrdinary from
// ordinary. DunPaiYueJi is never overridden, so an edit to it in mainDungeon reaches every set.
enum SkillIndex { PuGong, TongQiangTieBi, DunJiTuCi, DunPaiYueJi };

ActionsInfo Blow(float hit, float angle, float knockTime, float end) {
  return {.m_damageActions = {At(hit).Cone(200, angle).KnockBack(knockTime, 50, KnockBack_Center)},
          .m_fActionTime = end};
}

// The circle catches people on all sides, so direction decides where they fly:
// AttackerToTarget_Dir drives each one away from the guard. The end stays at 2.4 even when the hit
// comes earlier.
ActionsInfo Wall(float hit, float distance, gKnockBackDirType direction) {
  return {.m_damageActions = {At(hit).Circle(250).KnockBack(1.2f, distance, KnockBack_UpLow, direction)},
          .m_fActionTime = 2.4f};
}

// A push with the shield and a thrust, straight or broad.
ActionsInfo Thrust(float push, DamageAction thrust, float end) {
  // The caller gives the second blow only its time and shape; its knock-back is added here.
  return {.m_damageActions = {At(push).Cone(250, 100).KnockBack(0.1f, 100, KnockBack_Center),
                              thrust.KnockBack(0.8f, 350, KnockBack_UpLow)},
          .m_fActionTime = end};
}

const SkillSet mainDungeon = {
    {PuGong, Blow(1.6f, 120, 0.1f, 2.1f)},
    {TongQiangTieBi, Wall(1.6f, 400, AttackerToTarget_Dir)},
    {DunJiTuCi, Thrust(1.6f, At(2.2f).Rect(300, 50), 3.6f)},
    {DunPaiYueJi,
     {.m_damageActions = {At(1.3f).Cone(250, 90).KnockBack(1.2f, 250, KnockBack_UpLow)},
      .m_fActionTime = 2,
      .m_fActionDistance = 100}},
};

// Both parts of the thrust come 0.6 sooner, from 1.6 and 2.2 to 1 and 1.6, so the gap between them
// is unchanged.
const SkillSet storyDungeon = mainDungeon.With({
    {PuGong, Blow(0.7f, 60, 0.1f, 1.2f)},
    {TongQiangTieBi, Wall(1, 400, Attacker_Dir)},
    {DunJiTuCi, Thrust(1, At(1.6f).Rect(300, 50), 2.5f)},
});

// Brings back the outward direction of mainDungeon but keeps the early hit at 1.
const SkillSet eliteDungeon = storyDungeon.With({{TongQiangTieBi, Wall(1, 400, AttackerToTarget_Dir)}});

const SkillSet ordinary = storyDungeon.With({
    {TongQiangTieBi, Wall(1, 350, Attacker_Dir)},
    {DunJiTuCi, Thrust(1, At(1.6f).Cone(300, 90), 2.5f)},
});

// Returns to the slow, wide blow of mainDungeon, with a knock-back of 0.3 instead of 0.1 seconds.
const SkillSet mainOrdinary = ordinary.With({{PuGong, Blow(1.6f, 120, 0.3f, 2.1f)}});

const MonsterScripts shieldGuard = {
    {"Scripts/Monster/BOSS_SHW_100", {.skills = mainDungeon, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JY_SHW_100", {.skills = mainDungeon, .intro = Intro::Map}},
    {"Scripts/Monster/PT_SHW_100", {.skills = mainOrdinary, .anger = Grudging, .pauses = true}},
    {"Scripts/Monster/JQFB/BOSS_SHW_100", {.skills = storyDungeon, .death = ofBoss, .intro = Intro::Plain}},
    {"Scripts/Monster/JQFB/JY_SHW_100", {.skills = storyDungeon, .intro = Intro::Plain}},
    {"Scripts/Monster/JQFB/PT_SHW_100", {.skills = ordinary, .anger = Grudging}},
    {"Scripts/Monster/JYFB/JYBOSS_SHW_100",
     {.skills = eliteDungeon, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/Level13_SHW_100", {.skills = ordinary, .intro = Intro::Map}},
};

}  // namespace
