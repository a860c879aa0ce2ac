// The stampede boss (NMW): long combinations to the front, a stampede that it looses at its target, and a
// ring that throws everybody away from it.
#include "framework/monster/Monster.h"

namespace {

// A table of timed blows and one registration that binds it to a script path. Hits stand with the
// second at which they land, and m_fActionTime gives the length of the whole action. Two of the
// skills have a length but no damage actions here.
enum SkillIndex { PuGong, QianJunYiFa, NiuQunBenXi, NiuShiZhaDan, ZiLv, KuangBao };

// At(0) inside Each is an offset from the moments of Every. In QianJunYiFa these start at 1.8 and
// go on in steps of 0.2, seven in number, so the last falls at 3.0, ahead of the closing blow at
// 3.7.
const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {At(1).Cone(200, 120).KnockBack(0.2f, 50, KnockBack_Center),
                          At(1.3f).Cone(200, 120).KnockBack(0.2f, 100, KnockBack_Center),
                          At(1.6f).Cone(200, 120).KnockBack(0.8f, 350, KnockBack_UpHigh)},
      .m_fActionTime = 2.4f}},
    {QianJunYiFa,
     {.m_damageActions = {At(1.2f).Cone(200, 120).KnockDown(KnockDown_Blowup_High),
                          Each(Every(1.8f, 0.2f, 7), At(0).Cone(200, 120).KnockDown(KnockDown_Down)),
                          At(3.7f).Cone(200, 120).KnockDown(KnockDown_Blowup_High)},
      .m_fActionTime = 5,
      .m_fActionDistance = 150}},
    {NiuQunBenXi, {.m_damageActions = {At(1.1f).Projectile(84)}, .m_fActionTime = 2.4f}},
    {NiuShiZhaDan, {.m_fActionTime = 2.6f}},
    {ZiLv,
     {.m_damageActions = {At(0.8f).Circle(400).KnockBack(1, 400, KnockBack_UpLow, AttackerToTarget_Dir)},
      .m_fActionTime = 1.9f}},
    {KuangBao, {.m_fActionTime = 3.5f}},
};

const MonsterScripts stampedeBoss = {
    {"Scripts/Monster/BOSS_NMW_000",
     {.skills = skills,
      .anger = QuickTempered,
      .death = {2},
      .intro = Intro::Shared,
      .leaves = {{"ShadowActivation", FireTriggers({"MonsterTrigger6"})}}}},
};

}  // namespace
