// The monkey with the staff (QQDS): whirls and thrusts in long combinations, and a staff that falls from the
// sky to where its target stood.
#include "framework/monster/Monster.h"
#include "framework/scene/Steps.h"

namespace {

// Describes a staff fighter in four settings, built from one main set of skills by shortening,
// adding, removing and replacing. Three of the monsters run on the common script; the fourth has a
// class of its own that remembers whether a trigger has come, and its behaviour tree asks for that
// through a leaf. The sets depend on each other in order: the short whirl copies the main set, and
// the two sets below it copy the short whirl. Indices start at 1 here, so a new skill in the
// middle would renumber those after it.
enum SkillIndex {
  ShuangLunGun = 1,
  XianRenZhi,
  XuanFengGun,
  LieDiQuan,
  ManYuanZhiNu,
  KuangBao,
  ZhuiZongXuanFengGun,
  QingTianJuBang
};

constexpr Particle mark = {R"(Particles\TX_TongYong_YuJing_YuanXing_1_002.xml)", 0.5f};
constexpr Particle fallingStaff = {R"(Particles\TX_BOSS_QQDS_JinGuBang_01.xml)", 0.5f};

// Four sweeps of a half circle, 0.3 apart, then a thrust that sends the target rolling. The thrust
// has a length of its own, 50 more than the sweeps in both uses below.
ActionsInfo Pokes(float reach, float thrust) {
  return {.m_damageActions = {Each({1.3f, 1.6f, 1.9f, 2.2f},
                                   At(0).Cone(reach, 180).KnockDown(KnockDown_Blowup_Low)),
                              At(2.5f).Rect(thrust, 150).KnockBack(1, 500, KnockBack_Roll)},
          .m_fActionTime = 4.2f};
}

// In QingTianJuBang the times inside the braces count from the start of each round. The round at
// 1.1 aims and marks the ground at once, drops the staff at 1.9 and hits at 2.1, before the next
// round takes aim at 2.4. A target that leaves the mark in that second is missed.
const SkillSet mainStory = {
    {ShuangLunGun,
     {.m_damageActions = {At(1.7f).Cone(250, 120).KnockBack(0.5f, 300, KnockBack_Center),
                          At(2.3f).Rect(400, 150).KnockDown(KnockDown_Blowup_Low)},
      .m_fActionTime = 3}},
    {XianRenZhi, Pokes(400, 450)},
    {XuanFengGun,
     {.m_damageActions = {Each({1.5f, 1.7f}, At(0).Circle(250).KnockBack(0.2f, 50, KnockBack_Center)),
                          Each({1.9f, 2, 2.1f, 2.2f},
                               At(0).Circle(250).KnockBack(0.1f, 50, KnockBack_Center)),
                          At(2.3f).Circle(250).KnockDown(KnockDown_Down)},
      .m_fActionTime = 3.4f,
      .m_fTurnToTarget = true}},
    {LieDiQuan,
     {.m_damageActions = {Each({1.1f, 1.4f, 1.7f, 1.9f, 2, 2.1f, 2.2f},
                               At(0).Circle(250).KnockDown(KnockDown_Blowup_Low)),
                          At(2.67f).Circle(250).KnockDown(KnockDown_Blowup_High)},
      .m_fActionTime = 3.5f}},
    {ManYuanZhiNu,
     {.m_damageActions = {At(2.1f).Circle(400).KnockBack(1.2f, 500, KnockBack_UpLow, AttackerToTarget_Dir)},
      .m_fActionTime = 3.2f}},
    {KuangBao, Rage(2.7f)},
    {QingTianJuBang,
     {.m_damageActions = Each({1.1f, 2.4f, 3.9f}, {Aim(0), Show(0, mark), Show(0.8f, fallingStaff),
                                                   At(1).Spot(200).KnockDown(KnockDown_Down).DamageFirst()}),
      .m_fActionTime = 7.3f}},
};

// The two times replace the 0.2 of the first two whirls, so the six hits before the knock-down
// share 0.1.
const SkillSet shortWhirl = mainStory.WithKnockBackTimes(XuanFengGun, {0.1f, 0.1f});

// The added skill hits 20 times, and 20 hits have 19 gaps, hence 7.2 / 19, or about 0.38 between
// hits.
const SkillSet eliteDungeon =
    shortWhirl.WithKnockBackTimes(ShuangLunGun, {0.2f})
        .With({{ZhuiZongXuanFengGun,
                {.m_damageActions = {At(1.3f)
                                         .Circle(200)
                                         .KnockBack(0.2f, 30, KnockBack_Center, AttackerToTarget_Dir)
                                         .Repeat(20, 7.2f / 19)},
                 .m_fActionTime = 8.4f,
                 .m_fActionDistance = 180,
                 .m_fTurnToTarget = true}}});

// XuanFengGun and LieDiQuan come over unchanged from the short whirl. The four skills listed are
// replaced whole, so ShuangLunGun now has three hits instead of two.
const SkillSet withoutStaffs =
    shortWhirl.Without({QingTianJuBang})
        .With({
            {ShuangLunGun,
             {.m_damageActions = {At(0.21f).Cone(200, 60).KnockBack(0.2f, 200, KnockBack_Center),
                                  At(0.48f).Cone(300, 60).KnockBack(0.5f, 350, KnockBack_Center),
                                  At(1.2f).Rect(400, 150).KnockDown(KnockDown_Blowup_Low)},
              .m_fActionTime = 1.9f}},
            {XianRenZhi, Pokes(300, 350)},
            {ManYuanZhiNu,
             {.m_damageActions = {At(1.2f).Circle(250).KnockBack(1.2f, 500, KnockBack_UpLow,
                                                                 AttackerToTarget_Dir)},
              .m_fActionTime = 2.5f}},
            {KuangBao, Rage(9.3f)},
        });

// Whatever is not named here keeps the default of Intro.
constexpr Intro slowStop = {.plays = true, .slowStop = true, .banner = true};

// Waits in the event's arena until a trigger wakes it.
struct SleepingBoss : Monster {
  using Monster::Monster;

  bool m_fActivation = false;

  // Takes neither the sender nor the name into account, so any trigger that reaches this script
  // wakes the boss. The flag is not set back in this class: a second trigger shows the objective
  // again but changes nothing else.
  void OnTrigger(SceneEntity&, std::string_view) override {
    ShowObjective(self, 70132);
    m_fActivation = true;
  }

  // Static, because a leaf is a plain function of a Monster. The cast holds only for a
  // SleepingBoss, so this leaf belongs in settings made for that class and nowhere else.
  static std::optional<NodeStatus> IsActivation(Monster& monster) {
    return static_cast<SleepingBoss&>(monster).m_fActivation ? NodeStatus::SUCCESS : NodeStatus::FAILURE;
  }
};

// Each entry names its settings type because one of them needs a script class other than the
// common one.
const MixedScripts monkeyStaff = {
    {"Scripts/Monster/BOSS_QQDS_000",
     MonsterSettings{
         .skills = mainStory,
         .death = {2},
         .intro = Intro::Shared,
         .armour = true,
         .leaves = {{"Transmit", TeleportTo(0, 0, 0)}, {"ShadowActivation", FireTriggers({"FSTrigger1"})}}}},
    {"Scripts/Monster/JQFB/BOSS_QQDS_000",
     MonsterSettings{.skills = withoutStaffs, .death = {2}, .intro = slowStop}},
    {"Scripts/Monster/JYFB/JYBOSS_QQDS_000", MonsterSettings{.skills = eliteDungeon,
                                                             .death = {2},
                                                             .intro = Intro::Shared,
                                                             .phases = Waves(0.7f, 0.4f),
                                                             .armour = true}},
    {"Scripts/Monster/XiuLuoTingYuan/HD_XLTY_QQDS_000",
     SettingsOf<SleepingBoss>{{.skills = withoutStaffs,
                               .death = {2},
                               .intro = slowStop,
                               .leaves = {{"IsActivation", SleepingBoss::IsActivation}}}}},
};

}  // namespace
