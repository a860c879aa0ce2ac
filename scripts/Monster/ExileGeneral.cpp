// The exile general (LFSJ): a blow, a stamp all around, a sweep with a broad strike, and a long charge.
#include "framework/monster/Monster.h"

namespace {

// Keeps three tables of the same four skills, the second and third written as the one before with
// skills exchanged. With takes over what is not named, and a skill that is named is replaced as a
// whole. The scripts at the end choose a table and add what they need of death, intro, temper,
// phases and armour.
enum SkillIndex { PuGong, LiBaShanXi, HengSaoQianJun, HengChongZhiZhuang };

const SkillSet mainDungeon = {
    {PuGong, {.m_damageActions = {At(1.4f).Cone(300, 120).KnockDown(KnockDown_Down)}, .m_fActionTime = 4.4f}},
    {LiBaShanXi,
     {.m_damageActions = {At(2).Circle(300).KnockBack(1, 350, KnockBack_UpLow)}, .m_fActionTime = 5.3f}},
    {HengSaoQianJun,
     {.m_damageActions = {At(1.2f).Cone(300, 180).KnockDown(KnockDown_Down),
                          At(2.8f).Rect(300, 180).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 4.1f,
      .m_fActionDistance = 80,
      .m_fTurnToTarget = true}},
    {HengChongZhiZhuang,
     {.m_damageActions = {At(1.5f).Rect(500, 100).KnockBack(1.2f, 400, KnockBack_UpLow)},
      .m_fActionTime = 4.1f,
      .m_fActionDistance = 250}},
};

// HengChongZhiZhuang is not named and so stays as in mainDungeon. HengSaoQianJun loses more than
// reach: its new entry sets neither m_fActionDistance nor m_fTurnToTarget, so both fall back to
// their defaults.
const SkillSet otherDungeons = mainDungeon.With({
    {PuGong,
     {.m_damageActions = {At(1.4f).Cone(300, 120).KnockBack(0.1f, 100, KnockBack_Center)},
      .m_fActionTime = 4.4f}},
    {LiBaShanXi,
     {.m_damageActions = {At(2).Circle(250).KnockBack(1, 350, KnockBack_UpLow)}, .m_fActionTime = 5.3f}},
    {HengSaoQianJun,
     {.m_damageActions = {At(1.2f).Cone(250, 180).KnockDown(KnockDown_Down),
                          At(2.8f).Rect(250, 180).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 4.1f}},
});

// All four skills are named, so nothing of otherDungeons is left, and a change there does not
// reach the ordinary general. The first hit of the sweep pushes back here instead of knocking
// down, and the stamp comes at 1.6 s instead of 2 s.
const SkillSet ordinary = otherDungeons.With({
    {PuGong,
     {.m_damageActions = {At(1.4f).Cone(300, 120).KnockBack(0.1f, 50, KnockBack_Center)},
      .m_fActionTime = 4.4f}},
    {LiBaShanXi,
     {.m_damageActions = {At(1.6f).Circle(250).KnockBack(0.8f, 300, KnockBack_UpLow)},
      .m_fActionTime = 4.9f}},
    {HengSaoQianJun,
     {.m_damageActions = {At(1.2f).Cone(250, 180).KnockBack(0.1f, 50, KnockBack_Center),
                          At(2.8f).Rect(250, 180).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 4.1f}},
    {HengChongZhiZhuang,
     {.m_damageActions = {At(1.5f).Rect(500, 100).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 4.3f,
      .m_fActionDistance = 250}},
});

const MonsterScripts exileGeneral = {
    {"Scripts/Monster/BOSS_LFSJ_000", {.skills = mainDungeon, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JQFB/BOSS_LFSJ_000",
     {.skills = otherDungeons, .death = ofBoss, .intro = Intro::Banner}},
    {"Scripts/Monster/JQFB/JY_LFSJ_000", {.skills = otherDungeons}},
    {"Scripts/Monster/JQFB/PT_LFSJ_000", {.skills = ordinary, .anger = Grudging}},
    {"Scripts/Monster/JYFB/JYBOSS_LFSJ_000",
     {.skills = otherDungeons,
      .death = ofBoss,
      .intro = Intro::Shared,
      .phases = Waves(0.9f, 0.6f),
      .armour = true}},
};

}  // namespace
