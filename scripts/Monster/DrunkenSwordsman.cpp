// The drunken swordsman (JSGSZ): quick cuts, a whirl, and a long stagger of ten blows in three bursts.
#include "framework/monster/Monster.h"

namespace {

// Describes four skills as lists of timed hits, mostly built by functions whose arguments are what
// differs between the variants. mainDungeon and eliteDungeon call the same builders with different
// pushes, tower copies eliteDungeon with another stagger, and storyDungeon has timings of its own.
// The script list at the end joins each table to a death and an intro.
enum SkillIndex { ZuiBaXian, QianDaoSha, JianQiTu, XuanFengZhan };

// He faces his target anew before each burst, and strikes straight ahead in between.
ActionsInfo Stagger(float firstPush, float push) {
  // Its own time is 0 because Each supplies the moment of every blow. The bursts come at 2.4 s,
  // from 3.9 to 4.3 s and from 7.6 to 8.6 s, so 1 + 3 + 6 = 10 blows; the first has its own push
  // and the last knocks down.
  const DamageAction blow = At(0).Rect(500, 100).KnockBack(push, 5, KnockBack_Center);
  return {.m_damageActions = {Turn(2.3f), At(2.4f).Rect(500, 100).KnockBack(firstPush, 5, KnockBack_Center),
                              Turn(3.6f), Each({3.9f, 4.1f, 4.3f}, blow), Turn(7.5f),
                              Each({7.6f, 7.8f, 8, 8.2f, 8.4f}, blow),
                              At(8.6f).Rect(500, 100).KnockDown(KnockDown_Down)},
          .m_fActionTime = 9.5f};
}

// The same without a turn, and in a broad arc
ActionsInfo BroadStagger(const std::vector<float>& pushes, float last, float range, float end) {
  // pushes holds the moments of the blows in seconds, not their strength, which is fixed at 0.1;
  // last must come after them and before end.
  return {.m_damageActions = {Each(pushes, At(0).Cone(range, 120).KnockBack(0.1f, 5, KnockBack_Center)),
                              At(last).Cone(range, 120).KnockDown(KnockDown_Down)},
          .m_fActionTime = end};
}

ActionsInfo Cuts(float push) {
  return {
      .m_damageActions = {Each({1.4f, 1.7f, 2}, At(0).Cone(300, 120).KnockBack(push, 100, KnockBack_Center)),
                          At(2.2f).Cone(350, 120).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 4.8f};
}

ActionsInfo Lunge(float push) {
  return {.m_damageActions = {At(1.6f).Rect(500, 100).KnockBack(push, 100, KnockBack_Center),
                              At(2.2f).Cone(300, 120).KnockBack(1, 400, KnockBack_UpLow)},
          .m_fActionTime = 3,
          .m_fActionDistance = 250};
}

ActionsInfo Whirl(float push) {
  // The circle catches targets on every side, so each is pushed along the line from him to it.
  return {
      .m_damageActions = {Each({1.5f, 1.7f, 1.9f, 2.1f, 2.3f, 2.5f},
                               At(0).Circle(300).KnockBack(push, 50, KnockBack_Center, AttackerToTarget_Dir)),
                          At(2.7f).Circle(300).KnockBack(1, 400, KnockBack_UpLow, AttackerToTarget_Dir)},
      .m_fActionTime = 4.2f};
}

const SkillSet mainDungeon = {
    {ZuiBaXian, Stagger(0.3f, 0.2f)},
    {QianDaoSha, Cuts(0.3f)},
    {JianQiTu, Lunge(0.4f)},
    {XuanFengZhan, Whirl(0.2f)},
};

// The moments are those of mainDungeon; only the first number of the knock-backs drops to 0.1. The
// closing hits stay the same, as the builders fix them.
const SkillSet eliteDungeon = {
    {ZuiBaXian, Stagger(0.1f, 0.1f)},
    {QianDaoSha, Cuts(0.1f)},
    {JianQiTu, Lunge(0.1f)},
    {XuanFengZhan, Whirl(0.1f)},
};

// Nine moments and the last blow at 9 s keep the count at ten.
const SkillSet tower = eliteDungeon.With(
    {{ZuiBaXian, BroadStagger({2.4f, 2.6f, 3.8f, 4.2f, 4.5f, 7.6f, 8, 8.4f, 8.7f}, 9, 500, 9.8f)}});

// Only the stagger comes from a builder, so a change to Cuts, Lunge or Whirl does not reach this
// table.
const SkillSet storyDungeon = {
    {ZuiBaXian, BroadStagger({2.4f, 2.6f, 2.8f, 3, 3.2f, 3.4f, 3.6f, 3.8f, 4}, 4.2f, 300, 4.9f)},
    {QianDaoSha,
     {.m_damageActions = {Each({0.7f, 1, 1.3f}, At(0).Cone(300, 120).KnockBack(0.1f, 120, KnockBack_Center)),
                          At(1.6f).Cone(300, 120).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 4.1f}},
    {JianQiTu,
     {.m_damageActions = {At(0.8f).Rect(500, 150).KnockBack(0.2f, 300, KnockBack_Center),
                          At(1.4f).Cone(300, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.3f}},
    {XuanFengZhan,
     {.m_damageActions = {Each({0.8f, 1, 1.2f, 1.4f, 1.6f, 1.8f},
                               At(0).Circle(300).KnockBack(0.1f, 100, KnockBack_Center)),
                          At(2).Circle(300).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 3.4f}},
};

const Death falls = {3, arenaBlockers};

const MonsterScripts drunkenSwordsman = {
    {"Scripts/Monster/BOSS_JSGSZ_100",
     {.skills = mainDungeon,
      .death = falls,
      .intro = {.plays = true, .map = true, .names = true, .banner = true}}},
    {"Scripts/Monster/JQFB/BOSS_JSGSZ_100",
     {.skills = storyDungeon, .death = falls, .intro = Intro::BannerAndMap}},
    {"Scripts/Monster/JYFB/JYBOSS_JSGSZ_100",
     {.skills = eliteDungeon, .death = falls, .intro = Intro::Shared, .phases = Waves(0.9f, 0.6f)}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_JSGSZ_100",
     {.skills = tower, .death = falls, .intro = Intro::Shared}},
};

}  // namespace
