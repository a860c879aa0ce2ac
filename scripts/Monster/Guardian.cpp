// The guardian (WXJL): it calls rocks down, charges, spins and splits the ground. One of the main story
// (SYLS) has fewer skills and chooses its attacks itself.
#include "framework/monster/Monster.h"
#include "framework/monster/ScriptDriven.h"
#include "framework/scene/Steps.h"

namespace {

// Describes each skill as steps on one clock, counted from the start of the action, and binds the
// resulting tables to script paths. Three tables are derived from mainBoss, while SYLS has a
// separate one that ScriptDriven runs. In the rock skill the guardian is Unharmable and
// Unbreakable from the start, until a SwitchOff step among the strikes takes both away again. The
// skill tables must stand above the map, which reads them as it is built.
enum SkillIndex { PuGong, YunShiChongJi, ManNiuChongJi, ChuiChuiShengFeng, ShanBengDiLie, KuangBao, ZiLv };

// Runs as a step of a skill, so it asks for the target at the time of that step and not when the
// skill began. The owner must have a controller, as the pointer is followed unchecked.
void WarnTarget(SkillRun& run) {
  RPG_AiControllerComponent& controller = *run.owner.GetController();
  // The target may be gone by now; then there is no warning, and the skill goes on with its next
  // step.
  if (controller.GetTarget())
    controller.UpdateTargetPointByTargetEntity("Particles\\TX_Boss_WXJL_YuJing_001.xml");
}

// Has neither KuangBao nor ZiLv. The rocks come 1.2, 1.1 and 1 after their warnings (2.9 to 4.1,
// 6.1 to 7.2, 9.1 to 10.1). The protection ends at 10.3, just after the last of them, which leaves
// 2.7 of the 13 in which the guardian can be hurt. Times inside Each are added to those in its
// list: At(0) with 0.5 and 1 strikes at 0.5 and at 1.
const SkillSet skillsOfSYLS = {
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

// A rock falls on the spot that was marked before.
SkillSteps Rock(float mark, float strike) {
  // Warning and aim share one time, so that the spot shown is the spot struck. The target has from
  // mark to strike to get away: 1 for Rock(3, 4), 0.9 for Rock(9, 9.9).
  return {Do(mark, WarnTarget), Aim(mark, AtCurrentTarget),
          At(strike).Spot(250).KnockBack(0.4f, 100, KnockBack_Center)};
}

// Three pushes and a throw
ActionsInfo Charge(const std::vector<float>& pushes, float blow, float end) {
  // The blow is timed from the start of the action, not from the last push, so it has to be later
  // than all the pushes: 1.4, 1.7 and 2, then 2.3. The pushes last only 0.1 and the blow 1.2.
  return {.m_damageActions = {Each(pushes, {At(0).Cone(150, 120).KnockBack(0.1f, 100, KnockBack_Center)}),
                              At(blow).Cone(150, 120).KnockBack(1.2f, 400, KnockBack_UpLow)},
          .m_fActionTime = end};
}

// The range holds for the cracks and the last blow alike, but knockTime for the cracks only; the
// last one is fixed at 0.8 and 350.
ActionsInfo Quake(const std::vector<float>& cracks, float last, float range, float knockTime, float end) {
  return {
      .m_damageActions = {Each(cracks, {At(0).Cone(range, 100).KnockBack(knockTime, 100, KnockBack_Center)}),
                          At(last).Cone(range, 100).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = end};
}

// The rocks' protection is switched off at 9.9, together with the last strike, and 3.1 of the
// action remain. In ChuiChuiShengFeng, Every(3, 0.2, 8) gives the times 3, 3.2 and so on to 4.4;
// the throw at 4.6 is the next beat. Whoever changes the number of hits or their spacing has to
// move the throw as well.
const SkillSet mainBoss = {
    {PuGong,
     {.m_damageActions = {At(1.3f).Cone(300, 170).KnockBack(0.8f, 100, KnockBack_UpLow),
                          At(2.2f).Cone(300, 170).KnockBack(1, 350, KnockBack_UpLow)},
      .m_fActionTime = 3.1f}},
    {YunShiChongJi,
     {.m_damageActions = {Rock(3, 4), Rock(6, 7), Rock(9, 9.9f), SwitchOff(9.9f, Unharmable | Unbreakable)},
      .m_fActionTime = 13,
      .m_fActionDistance = 10,
      .rootMotion = false,
      .during = Unharmable | Unbreakable,
      .OnActionEnd = GoToShowTime}},
    {ManNiuChongJi, Charge({1.4f, 1.7f, 2}, 2.3f, 2.8f)},
    {ChuiChuiShengFeng,
     {.m_damageActions = {Each(Every(3, 0.2f, 8), At(0).Cone(300, 360).KnockBack(0.1f, 10, KnockBack_Center,
                                                                                 AttackerToTarget_Dir)),
                          At(4.6f).Cone(300, 360).KnockBack(1.2f, 400, KnockBack_UpLow,
                                                            AttackerToTarget_Dir)},
      .m_fActionTime = 8.4f,
      .m_fTurnToTarget = true}},
    {ShanBengDiLie,
     {.m_damageActions = {At(1.6f).Cone(300, 120).KnockBack(1, 10, KnockBack_UpLow),
                          At(2.9f).Cone(300, 120).KnockBack(0.1f, 10, KnockBack_UpLow),
                          At(4.6f).Cone(400, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 7.3f}},
    {KuangBao, Rage(2.3f)},
    {ZiLv, {.m_damageActions = {At(2.86f).Projectile(38)}, .m_fActionTime = 3.2f}},
};

// The shot still leaves at 2.86; only the time after it grows, from 0.34 to 0.94.
const SkillSet tower = mainBoss.With(ZiLv, [](ActionsInfo& shot) { shot.m_fActionTime = 3.8f; });

// ZiLv is taken out before the changes, so this floor has no projectile. The rocks are those of
// mainBoss.
const SkillSet towerFloor20 =
    mainBoss.Without({ZiLv})
        .With({{PuGong,
                {.m_damageActions = {At(1.3f).Cone(300, 170).KnockDown(KnockDown_Down),
                                     At(2.2f).Cone(300, 170).KnockBack(1, 350, KnockBack_UpLow)},
                 .m_fActionTime = 3.1f}},
               {ShanBengDiLie, Quake({1.3f, 2.6f}, 4, 300, 0.1f, 5.8f)},
               {KuangBao, Rage(12)}})
        .With(ManNiuChongJi,
              [](ActionsInfo& charge) {
                charge.m_fActionDistance = 450;
                // Still later than the blow, which Charge put at 2.3.
                charge.m_fActionTime = 2.7f;
              })
        .With(ChuiChuiShengFeng, [](ActionsInfo& spin) { spin.m_fTurnToTarget = false; });

// The four skills that SYLS also has and that are replaced here land their last blows at the same
// times as there: 1.7, 1.5, 3.6 and 3.6. The spin widens from 300 to 350 to 400, so a target 380
// away meets only its last two hits. The rocks come unchanged from mainBoss.
const SkillSet storyDungeon = mainBoss.Without({ZiLv}).With(
    {{PuGong,
      {.m_damageActions = {At(0.83f).Cone(300, 170).KnockDown(KnockDown_Down),
                           At(1.7f).Cone(300, 170).KnockBack(1.2f, 350, KnockBack_UpLow)},
       .m_fActionTime = 2.7f}},
     {ManNiuChongJi, Charge({0.5f, 0.8f, 1.1f}, 1.5f, 2)},
     {ChuiChuiShengFeng,
      {.m_damageActions = {At(3).Cone(300, 360).KnockBack(0.1f, 50, KnockBack_Center),
                           At(3.2f).Cone(350, 360).KnockBack(0.1f, 50, KnockBack_Center),
                           At(3.4f).Cone(400, 360).KnockBack(0.1f, 100, KnockBack_Center),
                           At(3.6f).Cone(400, 360).KnockBack(1.2f, 400, KnockBack_UpLow)},
       .m_fActionTime = 6.9f}},
     {ShanBengDiLie, Quake({0.8f, 2.2f}, 3.6f, 400, 0.3f, 5.5f)},
     {KuangBao, Rage(12)}});

// Used by all the guardians here that run on MonsterSettings. The one of XiuLuoTingYuan has the
// same 3 but no triggers.
const Death falls = {3, {"MTT1", "MTT2", "MTT3"}};
constexpr Intro untilSlowStop = {.plays = true, .slowStop = true};

struct ArenaGuardian : Monster {
  using Monster::Monster;
  // Looks at neither the sender nor the target name, so whatever triggers it shows the same
  // objective. The call isn't passed on to Monster.
  void OnTrigger(SceneEntity&, std::string_view) override { ShowObjective(self, 70133); }
};

// The settings are of three types, so each entry has to name its own; bare braces wouldn't tell
// which is meant.
const MixedScripts guardian = {
    {"Scripts/Monster/BOSS_WXJL_000",
     MonsterSettings{
         .skills = mainBoss, .anger = Unshaken, .death = falls, .intro = Intro::Shared, .armour = true}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_WXJL_000",
     MonsterSettings{.skills = tower, .anger = Unshaken, .death = falls, .armour = true}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/Level20_WXZL_000",
     MonsterSettings{.skills = towerFloor20, .anger = Stolid, .death = falls}},
    {"Scripts/Monster/JQFB/BOSS_WXJL_000",
     MonsterSettings{.skills = storyDungeon, .anger = Stolid, .death = falls, .intro = untilSlowStop}},
    {"Scripts/Monster/JYFB/JYBOSS_WXJL_000", MonsterSettings{.skills = mainBoss,
                                                             .anger = Unshaken,
                                                             .death = falls,
                                                             .intro = Intro::Shared,
                                                             .phases = Waves(0.9f, 0.6f),
                                                             .armour = true}},
    {"Scripts/Monster/XiuLuoTingYuan/HD_XLTY_WXJL_000",
     SettingsOf<ArenaGuardian>{
         {.skills = storyDungeon, .anger = Stolid, .death = {3}, .intro = untilSlowStop}}},
    {"Scripts/Monster/BOSS_SYLS_000", ScriptDriven{.skills = skillsOfSYLS,
                                                   .reach = 250,
                                                   .skipsZeros = true,
                                                   .pace = {{160, 200}},
                                                   .dissolve = 3,
                                                   .log = "WuXiangJuLing Skill ID: "}},
};

}  // namespace
