// Two bosses with twin blades (ZZ and HLDX): the same six skills, all blows from close by, each in a rhythm
// of its own.
#include "framework/monster/Monster.h"

namespace {

// Two full tables over the same six indices, one for each boss, and a third that is derived from
// the second for the endless tower. Boss adds the common settings, so the four registrations
// differ in nothing but the table and the intro. The zz table serves two scripts, and a change to
// it reaches both.
enum SkillIndex { PuGong, DaShaSiFang, ShuangFeiZhan, SanLianJi, LuoXuanFeiRen, RenWuTui };

// Most combinations here begin with light pushes and end in a knock down or a long throw. In
// LuoXuanFeiRen the light hits fall at 0.6, 1.0 and 1.4 and the knock down at 1.8; a new light hit
// belongs before that, or it would land after the finish.
const SkillSet zz = {
    {PuGong,
     {.m_damageActions = {At(0.9f).Cone(250, 120).KnockBack(0.3f, 300, KnockBack_Center),
                          At(1.9f).Cone(250, 120).KnockDown(KnockDown_Down)},
      .m_fActionTime = 2.9f}},
    {DaShaSiFang,
     {.m_damageActions = {At(0.7f).Cone(250, 120).KnockBack(0.3f, 250, KnockBack_Center),
                          At(1.7f).Cone(200, 120).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.7f}},
    {ShuangFeiZhan,
     {.m_damageActions = {At(0.9f).Rect(600, 150).KnockBack(0.2f, 150, KnockBack_Center),
                          At(1.5f).Rect(600, 150).KnockDown(KnockDown_Down)},
      .m_fActionTime = 2.9f}},
    {SanLianJi,
     {.m_damageActions = {At(0.8f).Cone(250, 100).KnockBack(0.1f, 100, KnockBack_Center),
                          At(1.4f).Cone(250, 100).KnockBack(0.1f, 100, KnockBack_Center),
                          At(1.8f).Cone(250, 100).KnockBack(0.8f, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.5f}},
    {LuoXuanFeiRen,
     {.m_damageActions = {Each({0.6f, 1, 1.4f}, At(0).Circle(400).KnockBack(0.1f, 50, KnockBack_Center)),
                          At(1.8f).Circle(400).KnockDown(KnockDown_Down)},
      .m_fActionTime = 3.5f}},
    {RenWuTui,
     {.m_damageActions = {At(0.6f).Circle(200).KnockBack(0.1f, 100, KnockBack_Center),
                          At(0.7f).Circle(200).KnockBack(0.1f, 100, KnockBack_Center),
                          At(1).Circle(200).KnockBack(0.2f, 150, KnockBack_Center),
                          At(1.5f).Circle(250).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.9f}},
};

// Pushes along the line from attacker to target, so those around the boss are driven apart to all
// sides. Time and range are left to the caller because the middle turn reaches farther: 300, 400,
// then 300.
DamageAction Whirl(float hit, float range) {
  return At(hit).Circle(range).KnockBack(0.1f, 50, KnockBack_Center, AttackerToTarget_Dir);
}

const SkillSet hldx = {
    {PuGong,
     {.m_damageActions = {At(1.2f).Rect(250, 100).KnockBack(0.3f, 300, KnockBack_Center),
                          At(2.2f).Rect(250, 100).KnockDown(KnockDown_Down)},
      .m_fActionTime = 3.2f}},
    {DaShaSiFang,
     {.m_damageActions = {At(1.4f).Cone(250, 120).KnockBack(0.3f, 250, KnockBack_Center),
                          At(2.3f).Cone(200, 120).KnockBack(1, 450, KnockBack_UpHigh)},
      .m_fActionTime = 3.3f}},
    {ShuangFeiZhan,
     {.m_damageActions = {At(1.3f).Rect(800, 100).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 3.3f}},
    {SanLianJi,
     {.m_damageActions = {At(1.2f).Cone(300, 100).KnockBack(0.1f, 100, KnockBack_Center),
                          At(1.7f).Cone(300, 100).KnockBack(0.1f, 100, KnockBack_Center),
                          At(2.2f).Cone(300, 100).KnockBack(0.8f, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.9f}},
    {LuoXuanFeiRen,
     {.m_damageActions = {Whirl(1.4f, 300), Whirl(1.8f, 400), Whirl(2.2f, 300)}, .m_fActionTime = 4.2f}},
    {RenWuTui,
     {.m_damageActions = {Each({1.2f, 1.6f, 2.1f}, At(0).Circle(200).KnockBack(0.2f, 200, KnockBack_Center)),
                          At(2.4f).Circle(250).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 3.4f}},
};

// Shortens the cut from 800 to 600 and leaves the rest of hldx as it is. Index 0 is the one hit of
// ShuangFeiZhan; a hit put in front of it would receive the new length instead. Must stand below
// hldx, which has to be initialised first.
const SkillSet tower =
    hldx.With(ShuangFeiZhan, [](ActionsInfo& cut) { cut.m_damageActions[0].m_fRectLength = 600; });

// Sets no anger, so the default of MonsterSettings stands for both bosses.
MonsterSettings Boss(const SkillSet& skills, Intro intro) {
  return {.skills = skills, .death = ofBoss, .intro = intro};
}

const MonsterScripts twinBladeBosses = {
    {"Scripts/Monster/BOSS_ZZ_000", Boss(zz, Intro::Shared)},
    {"Scripts/Monster/JQFB/BOSS_ZZ_000", Boss(zz, Intro::Banner)},
    {"Scripts/Monster/BOSS_HLDX_000", Boss(hldx, Intro::Shared)},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_HLDX_000", Boss(tower, Intro::Shared)},
};

}  // namespace
