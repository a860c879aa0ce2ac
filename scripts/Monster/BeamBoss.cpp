// The beam boss (WLW): sweeps a beam with the turns of his head, and shakes the ground in ever wider circles.
#include "framework/monster/Monster.h"

namespace {

// Describes one boss by a single skill set, registered under one script. Every strike is timed
// from the start of its skill and comes before that skill's end. WanEZhiLing repeats one strip
// along the beam, while DiDongShanYao sends out four circles that grow from 400 to 700.
enum SkillIndex { PuGong, TaiShanYaDing, TieWeiHengSao, WanEZhiLing, DiDongShanYao, KuangBao, ZiLv };

constexpr int beamHits = 20;

const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {At(1.6f).Rect(200, 100).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.4f}},
    {TaiShanYaDing,
     {.m_damageActions = {At(1.5f).Rect(500, 100).KnockDown(KnockDown_Blowup_High)}, .m_fActionTime = 2.9f}},
    {TieWeiHengSao,
     {.m_damageActions = {At(1.6f).Cone(300, 120).KnockBack(1.2f, 450, KnockBack_UpLow)},
      .m_fActionTime = 2,
      .m_fActionDistance = 150}},
    {WanEZhiLing,
     {.m_damageActions = {At(1.6f)
                              .Rect(400, 100)
                              .KnockBack(0.1f, 5, KnockBack_Center)
                              .By(HeadBeam)
                              .Repeat(beamHits, 4.1f / (beamHits - 1))},
      .m_fActionTime = 6.5f}},
    {DiDongShanYao,
     {.m_damageActions = {At(1.7f).Circle(400).KnockDown(KnockDown_Blowup_Low),
                          At(2.8f).Circle(500).KnockDown(KnockDown_Blowup_Low),
                          At(4.8f).Circle(600).KnockDown(KnockDown_Blowup_High),
                          At(6.3f).Circle(700).KnockDown(KnockDown_Blowup_High)},
      .m_fActionTime = 7.4f}},
    {KuangBao, {.m_fActionTime = 1.9f}},
    {ZiLv,
     {.m_damageActions = {At(5.8f).Cone(300, 120).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 6.8f}},
};

const MonsterScripts beamBoss = {
    {"Scripts/Monster/BOSS_WLW_000",
     {.skills = skills, .anger = Unshaken, .death = ofBoss, .intro = Intro::Shared, .armour = true}},
};

}  // namespace
