// The axe hands, two species with the same skills (SDFS and MNZ): a blow to the ground, a spin that follows
// its target, a thrown axe, and three heavy blows. Some copies strike later than others.
#include "framework/monster/Monster.h"

namespace {

// Puts together the skill sets of both species from two builders, Spin and HeavyBlows, which fix
// the shape of a combo and leave its times to the caller. slow and fast are the bases:
// slowOrdinary and Twin derive from slow, fastOrdinary from fast. With replaces whole skills when
// it gets a list, and edits a single skill of the new set when it gets an index and a function, so
// fields that the function leaves alone keep the base's values.
enum SkillIndex { PuGong, XuanFengFu, KaiShanFu, YaoJinFu };

// Seven blows all around, in a burst of four and one of three; the last one lifts.
ActionsInfo Spin(float first, float second, float range, float knockTime, float approach, float end) {
  // With first = 1.5 and second = 3.1 the blows fall at 1.5, 1.6, 1.7 and 1.8, then at 3.1, 3.2
  // and 3.3. knockTime holds for the first six; the lifting blow has its own 0.8.
  return {.m_damageActions = {Each(Every(first, 0.1f, 4),
                                   At(0).Circle(range).KnockBack(knockTime, 60, KnockBack_Center)),
                              Each(Every(second, 0.1f, 2),
                                   At(0).Circle(range).KnockBack(knockTime, 60, KnockBack_Center)),
                              At(second + 0.2f).Circle(range).KnockBack(0.8f, 350, KnockBack_UpLow)},
          .m_fActionTime = end,
          .m_fActionDistance = approach,
          .during = MovesToTarget};
}

ActionsInfo HeavyBlows(float first, float second, float third, float end) {
  // The times must rise and stay before end. The third blow reaches further than the others, 450
  // instead of 300, but in a narrow strip.
  return {.m_damageActions = {At(first).Cone(300, 180).KnockDown(KnockDown_Down),
                              At(second).Cone(300, 180).KnockBack(0.8f, 350, KnockBack_UpLow),
                              At(third).Rect(450, 100).KnockDown(KnockDown_Down)},
          .m_fActionTime = end};
}

const SkillSet slow = {
    {PuGong, {.m_damageActions = {At(1.9f).Rect(350, 50).KnockDown(KnockDown_Down)}, .m_fActionTime = 2.9f}},
    {XuanFengFu, Spin(1.5f, 3.1f, 350, 0.2f, 350, 4.5f)},
    {KaiShanFu, {.m_damageActions = {At(1.4f).Projectile(9)}, .m_fActionTime = 2.2f}},
    {YaoJinFu, HeavyBlows(1.6f, 2.6f, 3.8f, 7)}};

// Index 0 relies on slow's PuGong having a damage action; it has one, a Rect whose length drops
// from 350 to 300. The spin's action distance drops from 350 to 200.
const SkillSet slowOrdinary =
    slow.With(PuGong, [](ActionsInfo& blow) { blow.m_damageActions[0].m_fRectLength = 300; })
        .With(XuanFengFu, [](ActionsInfo& spin) { spin.m_fActionDistance = 200; });

const SkillSet fast = {
    {PuGong, {.m_damageActions = {At(0.9f).Cone(300, 60).KnockDown(KnockDown_Down)}, .m_fActionTime = 1.9f}},
    {XuanFengFu, Spin(0.8f, 2.3f, 350, 0.2f, 200, 3.8f)},
    {KaiShanFu, {.m_damageActions = {At(1.1f).Projectile(9)}, .m_fActionTime = 2, .m_fTurnToTarget = true}},
    {YaoJinFu, HeavyBlows(0.8f, 1.8f, 3.1f, 6.4f)}};

// The spin is written out because Spin cannot express it: the fifth and sixth blows push by 100
// instead of 80, and the last comes 0.3 after the fifth, not 0.2.
const SkillSet fastOrdinary = fast.With({
    {PuGong,
     {.m_damageActions =
          {At(0.9f).Cone(300, 60).KnockBack(0.1f, 30, KnockBack_Center).KnockDown(KnockDown_Down)},
      .m_fActionTime = 1.9f}},
    {XuanFengFu,
     {.m_damageActions = {Each(Every(0.7f, 0.1f, 4), At(0).Circle(350).KnockBack(0.2f, 80, KnockBack_Center)),
                          Each({2.3f, 2.4f}, At(0).Circle(350).KnockBack(0.2f, 100, KnockBack_Center)),
                          At(2.6f).Circle(350).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 3.8f,
      .m_fActionDistance = 200,
      .during = MovesToTarget}},
});

// spinRange sets only the reach of the spin. The second With works on the result of the first, so
// the axe throw keeps slow's timing and just gains the turn to the target.
SkillSet Twin(float spinRange) {
  return slow
      .With({{PuGong,
              {.m_damageActions = {At(1.9f).Rect(300, 50).KnockDown(KnockDown_Down)}, .m_fActionTime = 2.8f}},
             {XuanFengFu, Spin(1.5f, 3.1f, spinRange, 0.1f, 200, 4.5f)}})
      .With(KaiShanFu, [](ActionsInfo& axe) { axe.m_fTurnToTarget = true; });
}

// fast serves four of these scripts directly, so an edit to it changes them all, and through
// fastOrdinary the skills that set does not replace.
const MonsterScripts axeHand = {
    {"Scripts/Monster/BOSS_SDFS_000", {.skills = slow, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JY_SDFS_000", {.skills = fast, .intro = Intro::BannerAndMap}},
    {"Scripts/Monster/PT_SDFS_000", {.skills = slowOrdinary, .intro = Intro::Shared}},
    {"Scripts/Monster/JQFB/BOSS_SDFS_000", {.skills = fast, .death = ofBoss, .intro = Intro::Banner}},
    {"Scripts/Monster/JQFB/JY_SDFS_000", {.skills = fast, .intro = Intro::Banner}},
    {"Scripts/Monster/JQFB/PT_SDFS_000", {.skills = fastOrdinary, .anger = Resentful}},
    {"Scripts/Monster/JYFB/JYBOSS_SDFS_000", {.skills = fast, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/BOSS_MNZ_000", {.skills = Twin(300), .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JY_MNZ_000", {.skills = Twin(350), .intro = Intro::Shared}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_MNZ_000", {.skills = Twin(350), .death = ofBoss}}};

}  // namespace
