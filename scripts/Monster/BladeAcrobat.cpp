// The blade acrobat (BH): a boss that kicks, leaps and spins, and strikes only to the front.
#include "framework/monster/Monster.h"

namespace {

// Describes a boss as data alone: a base set of skills, each a list of timed hits with a total
// length, and a table that binds script paths to settings. otherDungeons is derived from
// mainStory, so a change to a cone or a hit time there reaches all four entries. Objects at
// namespace scope are initialised from top to bottom, so a set has to stand above whatever is
// built from it.
enum SkillIndex { PuGong, TiKanLianJi, XuanZhuanXiaTong, TiaoYuePiKan, SanLianZhan, XuanZhuanZhongKan };

// Each skill runs on after its last hit: TiKanLianJi strikes last at 1.7 s and ends at 2.5 s.
const SkillSet mainStory = {
    {PuGong,
     {.m_damageActions = {At(1).Cone(250, 120).KnockBack(0.5f, 150, KnockBack_Center)},
      .m_fActionTime = 1.9f}},
    {TiKanLianJi,
     {.m_damageActions = {At(0.6f).Cone(200, 120).KnockBack(0.1f, 50, KnockBack_Center),
                          At(0.7f).Cone(200, 120).KnockBack(0.1f, 50, KnockBack_Center),
                          At(1.2f).Cone(200, 120).KnockBack(0.1f, 30, KnockBack_Center),
                          At(1.7f).Cone(200, 120).KnockBack(1, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.5f}},
    {XuanZhuanXiaTong,
     {.m_damageActions = {At(1.8f).Cone(200, 120).KnockDown(KnockDown_Down)},
      .m_fActionTime = 3.5f,
      .m_fActionDistance = 120}},
    {TiaoYuePiKan,
     {.m_damageActions = {At(0.5f).Cone(200, 120).KnockBack(0.1f, 150, KnockBack_Center),
                          At(1.5f).Cone(200, 120).KnockBack(1, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.3f}},
    {SanLianZhan,
     {.m_damageActions = {At(0.4f).Cone(200, 120).KnockBack(0.3f, 50, KnockBack_Center),
                          At(0.8f).Cone(200, 120).KnockBack(0.3f, 50, KnockBack_Center),
                          At(1.3f).Cone(200, 120).KnockBack(1, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.5f}},
    {XuanZhuanZhongKan,
     {.m_damageActions = {At(0.3f).Cone(200, 120).KnockBack(0.1f, 100, KnockBack_Center),
                          At(0.5f).Cone(200, 120).KnockDown(KnockDown_Down)},
      .m_fActionTime = 2,
      .m_fActionDistance = 200}},
};

// Only knock-back times differ: PuGong's goes from 0.5 to 0.1. SanLianZhan has three hits but gets
// two times, both shorter than the 0.3 of its first two.
const SkillSet otherDungeons =
    mainStory.WithKnockBackTimes(PuGong, {0.1f}).WithKnockBackTimes(SanLianZhan, {0.1f, 0.1f});

// A setting left out keeps its default, as .death does in the first entry.
const MonsterScripts bladeAcrobat = {
    {"Scripts/Monster/BOSS_BH_000", {.skills = mainStory, .intro = Intro::Shared}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_BH_000", {.skills = mainStory, .death = ofBoss}},
    {"Scripts/Monster/JQFB/BOSS_BH_000",
     {.skills = otherDungeons, .death = ofBoss, .intro = Intro::BannerAndMap}},
    {"Scripts/Monster/JYFB/JYBOSS_BH_000",
     {.skills = otherDungeons, .death = ofBoss, .intro = Intro::Shared}},
};

}  // namespace
