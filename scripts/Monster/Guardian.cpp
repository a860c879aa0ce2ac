// The guardian: it calls rocks down on whoever stands close, charges, and splits the ground. The one of the
// main story (SYLS) chooses its attacks itself.
#include "framework/monster/ScriptDriven.h"

namespace {

enum SkillIndex { PuGong, YunShiChongJi, ManNiuChongJi, ChuiChuiShengFeng, ShanBengDiLie };

void WarnTarget(SkillRun& run) {
  RPG_AiControllerComponent& controller = *run.owner.GetController();
  if (controller.GetTarget())
    controller.UpdateTargetPointByTargetEntity("Particles\\TX_Boss_WXJL_YuJing_001.xml");
}

const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {At(0.83f).Cone(300, 170).KnockBack(0.5f, 100, KnockBack_UpLow),
                          At(1.7f).Cone(300, 170).KnockBack(0.1f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.7f}},
    {YunShiChongJi,
     {.m_damageActions = {Do(2.9f, WarnTarget), At(4.1f).Cone(250, 360),   //
                          Do(6.1f, WarnTarget), At(7.2f).Cone(250, 360),   //
                          Do(9.1f, WarnTarget), At(10.1f).Cone(250, 360),  //
                          SwitchOff(10.3f, Unharmable | Unbreakable)},
      .m_fActionTime = 13,
      .rootMotion = false,
      .during = Unharmable | Unbreakable,
      .OnActionEnd = GoToShowTime}},
    {ManNiuChongJi,
     {.m_damageActions = {Each({0.5f, 1}, {At(0).Cone(300, 100).KnockBack(0.6f, 150, KnockBack_UpLow)}),
                          At(1.5f).Cone(300, 100).KnockBack(0.6f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2,
      .during = Unbreakable}},
    {ChuiChuiShengFeng,
     {.m_damageActions = {At(3).Cone(300, 360), At(3.2f).Cone(350, 360).KnockBack(0.6f, 50, KnockBack_UpLow),
                          At(3.4f).Cone(400, 360).KnockBack(0.6f, 100, KnockBack_UpLow),
                          At(3.6f).Cone(400, 360).KnockBack(0.6f, 350, KnockBack_UpLow)},
      .m_fActionTime = 4,
      .during = Unbreakable}},
    {ShanBengDiLie,
     {.m_damageActions = {Each({0.8f, 2.2f}, {At(0).Cone(400, 100).KnockBack(0.6f, 50, KnockBack_UpLow)}),
                          At(3.6f).Cone(400, 100).KnockBack(0.6f, 350, KnockBack_UpLow)},
      .m_fActionTime = 5}},
};

const Scripts<ScriptDriven> guardian = {
    {"Scripts/Monster/BOSS_SYLS_000",
     {.skills = skills,
      .reach = 250,
      .skipsZeros = true,
      .pace = {{160, 200}},
      .dissolve = 3,
      .log = "WuXiangJuLing Skill ID: "}},
};

}  // namespace
