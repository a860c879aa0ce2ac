// The mechanical soldier (JQBY): swings to the front, and quakes that throw down everybody around it.
#include "framework/monster/Monster.h"

namespace {

// Builds the mechanical soldier's attacks as timed lists of hits and ties them to the script paths
// of its eight monsters. One base set serves four of them as it stands. The other four take copies
// in which single skills are replaced, added or edited, so a change to the base also reaches a
// variant wherever that variant has nothing of its own. The sets are built at start-up from top to
// bottom, so each has to stay below the one it copies.
enum SkillIndex { PuGong, HuiHuiYiXiu, ZhenDiYanJi, HeLiChongZhuang, KuangBao };

const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {At(0.8f).Cone(200, 120).KnockBack(0.1f, 100, KnockBack_Center)},
      .m_fActionTime = 1.6f}},
    {HuiHuiYiXiu,
     {.m_damageActions = {At(0.8f).Cone(300, 120).KnockBack(1.2f, 400, KnockBack_UpLow)},
      .m_fActionTime = 1.7f}},
    {ZhenDiYanJi,
     {.m_damageActions = {Each({0.7f, 1.8f, 2.5f}, At(0).Circle(300).KnockDown(KnockDown_Down)),
                          At(4.4f).Circle(300).KnockDown(KnockDown_Blowup_High)},
      .m_fActionTime = 5.5f}},
    {HeLiChongZhuang,
     {.m_damageActions = {At(1.5f).Cone(200, 120).KnockBack(0.1f, 100, KnockBack_Center),
                          At(1.8f).Cone(200, 120).KnockBack(0.1f, 100, KnockBack_Center),
                          At(2.1f).Cone(200, 120).KnockBack(0.8f, 450, KnockBack_UpLow)},
      .m_fActionTime = 2.7f}},
};

// The times go to the hits in order: the first two swings of HeLiChongZhuang get 0.3 instead of
// 0.1, and the last gets 1.2 instead of 0.8.
const SkillSet mainElite =
    skills.WithKnockBackTimes(PuGong, {0.4f}).WithKnockBackTimes(HeLiChongZhuang, {0.3f, 0.3f, 1.2f});

// The fourth quake loses its high throw and joins the other three, with a radius of 250. Skills
// given in braces are replaced whole; the functions after them edit the copied hits.
const SkillSet ordinary =
    skills
        .With({{HuiHuiYiXiu,
                {.m_damageActions = {At(0.8f).Cone(200, 120).KnockBack(0.8f, 400, KnockBack_UpLow)},
                 .m_fActionTime = 1.2f}},
               {ZhenDiYanJi,
                {.m_damageActions = {Each({0.7f, 1.8f, 2.5f, 4.4f},
                                          At(0).Circle(250).KnockDown(KnockDown_Down))},
                 .m_fActionTime = 5.8f}}})
        .With(PuGong, [](ActionsInfo& swing) { swing.m_damageActions[0].m_fKnockBackDist = 50; })
        .With(HeLiChongZhuang, [](ActionsInfo& swings) {
          // Index 2 is the last swing, which comes at 2 instead of 2.1, while the action as a
          // whole grows from 2.7 to 3.
          swings.m_damageActions[2].m_fDamageTime = 2;
          swings.m_fActionTime = 3;
        });

const SkillSet eliteDungeonBoss =
    skills.With({{KuangBao, Rage(3)}}).With(ZhenDiYanJi, [](ActionsInfo& quakes) {
      // Each spreads its three quakes over entries 0 to 2, so entry 3 is the blow-up at 4.4. One
      // more time in that list would shift this index.
      quakes.m_damageActions[3].m_fCheckRange = 1000;
    });

const SkillSet tower =
    skills
        .With({{ZhenDiYanJi,
                {.m_damageActions = {Each({0.7f, 1.8f, 2.5f}, At(0).Cone(300, 120).KnockDown(KnockDown_Down)),
                                     At(4.4f).Cone(300, 120).KnockBack(0.8f, 450, KnockBack_UpLow)},
                 .m_fActionTime = 5.5f}}})
        .With(HeLiChongZhuang, [](ActionsInfo& swings) { swings.m_damageActions[2].m_fKnockBackDist = 350; });

const MonsterScripts mechanicalSoldier = {
    {"Scripts/Monster/BOSS_JQBY_000", {.skills = skills, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JY_JQBY_000", {.skills = mainElite, .intro = Intro::BannerAndMap, .pauses = true}},
    {"Scripts/Monster/JQFB/BOSS_JQBY_000", {.skills = skills, .death = ofBoss, .intro = Intro::BannerAndMap}},
    {"Scripts/Monster/JQFB/JY_JQBY_000", {.skills = skills, .intro = Intro::Banner}},
    {"Scripts/Monster/JQFB/PT_JQBY_000", {.skills = ordinary, .anger = Grudging}},
    {"Scripts/Monster/JYFB/JYBOSS_JQBY_000",
     {.skills = eliteDungeonBoss, .anger = Unforgiving, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JYFB/JYJY_JQBY_000", {.skills = skills, .intro = Intro::Banner, .pauses = true}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/Level6_JQBY_000",
     {.skills = tower, .death = ofBoss, .intro = Intro::Shared}},
};

}  // namespace
