// The fire staff (LHZ): a blow to the front, a long thrust, a shot, and a run of blows all around.
#include "framework/monster/Monster.h"

namespace {

// The slots 1 and 3 are empty: such a skill is over at once.
enum SkillIndex { PuGong, LiaoYaXuanFeng = 2, TianPengQiDan = 4, XianTingXinBu };

// Only the angle differs between the sets: 120 for mainBoss, 60 for storyDungeon and ordinary.
ActionsInfo Blow(float angle) {
  return {.m_damageActions = {At(0.6f).Cone(250, angle).KnockBack(0.1f, 100, KnockBack_Center)},
          .m_fActionTime = 1.1f};
}

// The projectile leaves at 1 whatever the end is, so the end must be later than that; the callers
// pass 1.9 and 1.4.
ActionsInfo Shot(float end) {
  return {.m_damageActions = {At(1).Projectile(8)}, .m_fActionTime = end, .m_fTurnToTarget = true};
}

// The eight blows of XianTingXinBu start at 1.4 and come 0.3 apart, so the last falls at 1.4 + 7 *
// 0.3 = 3.5, just before the end at 3.8. More blows need a longer action.
const SkillSet mainBoss = {
    {PuGong, Blow(120)},
    {LiaoYaXuanFeng,
     {.m_damageActions = {At(1.4f).Rect(500, 120).KnockBack(0.8f, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.6f}},
    {TianPengQiDan, Shot(1.9f)},
    {XianTingXinBu,
     {.m_damageActions = {Each(Every(1.4f, 0.3f, 8),
                               At(0).Cone(250, 360).KnockBack(0.1f, 10, KnockBack_Center))},
      .m_fActionTime = 3.8f}}};

const SkillSet storyDungeon = mainBoss.With({{PuGong, Blow(60)}});

// Stands on its own, so changes to mainBoss don't reach it. Its seven blows all around run from
// 0.5 to 3.5.
const SkillSet ordinary = {
    {PuGong, Blow(60)},
    {LiaoYaXuanFeng,
     {.m_damageActions = {Each({0.3f, 0.6f, 0.9f},
                               At(0).Cone(200, 100).KnockBack(0.1f, 10, KnockBack_Center)),
                          At(1.5f).Rect(500, 120).KnockBack(0.8f, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.6f}},
    {TianPengQiDan, Shot(1.4f)},
    {XianTingXinBu,
     {.m_damageActions = {Each(Every(0.5f, 0.5f, 7),
                               At(0).Cone(250, 360).KnockBack(0.1f, 100, KnockBack_Center))},
      .m_fActionTime = 4}}};

// The new entry replaces the whole of Shot, so the turn towards the target that Shot sets is not
// carried over.
const SkillSet eliteDungeon = storyDungeon.With(
    {{TianPengQiDan, {.m_damageActions = {At(1).Projectile(15).Arc(35, 2)}, .m_fActionTime = 1.9f}}});

// The two forms of With differ: the list puts a whole new thrust in place of the old one, while
// the function changes one field and keeps the blows and times inherited from mainBoss.
const SkillSet tower =
    storyDungeon
        .With({{LiaoYaXuanFeng,
                {.m_damageActions = {At(1.6f).Rect(300, 200).KnockBack(0.8f, 100, KnockBack_UpLow)},
                 .m_fActionTime = 2.6f,
                 .m_fActionDistance = 850}}})
        .With(XianTingXinBu, [](ActionsInfo& blows) { blows.m_fTurnToTarget = true; });

const MonsterScripts fireStaff = {
    {"Scripts/Monster/BOSS_LHZ_000", {.skills = mainBoss, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JY_LHZ_000", {.skills = mainBoss, .intro = Intro::Map}},
    {"Scripts/Monster/PT_LHZ_000", {.skills = ordinary, .anger = Grudging, .pauses = true}},
    {"Scripts/Monster/JQFB/BOSS_LHZ_000", {.skills = storyDungeon, .death = ofBoss, .intro = Intro::Plain}},
    {"Scripts/Monster/JQFB/JY_LHZ_000", {.skills = storyDungeon, .intro = Intro::Plain}},
    {"Scripts/Monster/JQFB/PT_LHZ_000", {.skills = ordinary, .anger = Grudging}},
    {"Scripts/Monster/JYFB/JYBOSS_LHZ_000",
     {.skills = eliteDungeon, .anger = Unforgiving, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/Level10_LHZ_000",
     {.skills = tower, .anger = {.m_fSmileSpeed = 0.04f}, .death = ofBoss, .intro = Intro::Shared}}};

}  // namespace
