// The spear prince (NZSTZ): quick thrusts and kicks, and shadows that he calls into his arena.
#include "framework/monster/Monster.h"

namespace {

// Gives the prince a set for each arena of the main story and a reduced one for the other
// dungeons. firstArena is complete, secondArena changes two of its skills, and dungeons derives
// from secondArena and drops the shadow attack. OfMainStory joins a set with what the two main
// bosses have in common, so that they differ only in skills and teleport targets.
enum SkillIndex { PuGong, QianKunQuan, HuiXuanTi, QianLongQiang, XuanFengQiang, FeiLongZaiTian, FenShen };

// Several attacks lead with light pushes and finish with a throw: QianLongQiang pushes 100 at 1
// and at 1.2, then throws 400 at 1.4. The finish has a range of 300 instead of 250, which helps it
// reach a target that has just been pushed.
const SkillSet firstArena = {
    {PuGong,
     {.m_damageActions = {At(0.9f).Rect(300, 50).KnockBack(0.2f, 150, KnockBack_Center)},
      .m_fActionTime = 1.7f}},
    {QianKunQuan,
     {.m_damageActions = {At(1.3f).Rect(350, 150).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.6f}},
    {HuiXuanTi,
     {.m_damageActions = {At(1.3f).Cone(200, 120).KnockBack(0.1f, 100, KnockBack_Center),
                          At(1.6f).Cone(200, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.6f,
      .m_fActionDistance = 100}},
    {QianLongQiang,
     {.m_damageActions = {Each({1, 1.2f}, At(0).Cone(250, 100).KnockBack(0.1f, 100, KnockBack_Center)),
                          At(1.4f).Cone(300, 100).KnockBack(1.2f, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.1f}},
    {XuanFengQiang,
     {.m_damageActions = {At(1.1f).Circle(200).KnockBack(0.1f, 50, KnockBack_Center),
                          At(1.2f).Circle(250).KnockBack(0.1f, 100, KnockBack_Center),
                          At(1.4f).Circle(200).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.5f,
      .m_fActionDistance = 150}},
    {FeiLongZaiTian,
     {.m_damageActions = {At(1.6f).Projectile(13)}, .m_fActionTime = 3.1f, .m_fTurnToTarget = true}},
    {FenShen,
     {.m_damageActions =
          Each({1.1f, 1.5f, 2, 2.5f, 3, 3.5f, 4}, At(0).Circle(200).KnockBack(0.8f, 350, KnockBack_UpLow)),
      .m_fActionTime = 4}},
};

// PuGong changes from a narrow strip, 300 long, to a cone of 120 degrees with a range of 250, at
// the same time of 0.9.
const SkillSet secondArena =
    firstArena
        .With({{PuGong,
                {.m_damageActions = {At(0.9f).Cone(250, 120).KnockBack(0.1f, 150, KnockBack_Center)},
                 .m_fActionTime = 1.7f}}})
        .With(HuiXuanTi, [](ActionsInfo& kicks) { kicks.m_fActionDistance = 0; });

// Without takes FenShen out, which leaves six of the seven skills. Their indices do not shift,
// because they come from the enum and not from the place in the set.
const SkillSet dungeons =
    secondArena.Without({FenShen})
        .With(QianLongQiang,
              [](ActionsInfo& thrusts) {
                // Replaces the whole list, so the final throw has to be repeated. Four pushes of
                // 50 take the place of two of 100: the total is 200 as before, and the last, at
                // 1.3, still comes ahead of the throw at 1.4.
                thrusts.m_damageActions = {
                    Each({1, 1.1f, 1.2f, 1.3f}, At(0).Cone(250, 100).KnockBack(0.1f, 50, KnockBack_Center)),
                    At(1.4f).Cone(300, 100).KnockBack(1.2f, 400, KnockBack_UpLow)};
              })
        .With(XuanFengQiang, [](ActionsInfo& whirl) { whirl.m_fActionDistance = 0; });

// The two answers go under fixed names, Transmit1 and Transmit2, so their order in the call
// matters. ShadowActivation fires the same trigger in both arenas.
MonsterSettings OfMainStory(const SkillSet& skills, const LeafAnswer& transmit1,
                            const LeafAnswer& transmit2) {
  return {.skills = skills,
          .anger = QuickTempered,
          .death = ofBoss,
          .intro = Intro::Shared,
          .leaves = {{"Transmit1", transmit1},
                     {"Transmit2", transmit2},
                     {"ShadowActivation", FireTriggers({"NZFSTrigger1"})}}};
}

// The elite has a single teleport, under the name Transmit without a number, and so does not go
// through OfMainStory. The last two entries use dungeons, which has no FenShen, and set no leaves.
const MonsterScripts spearPrince = {
    {"Scripts/Monster/BOSS_NZSTZ_000",
     OfMainStory(firstArena, TeleportTo(-17, -101), TeleportTo(-19, -1261, 4787))},
    {"Scripts/Monster/BOSS_NZSTZ_001",
     OfMainStory(secondArena, TeleportTo(3000, -2200), TeleportTo(0, 0, 0))},
    {"Scripts/Monster/JY_NZSTZ_000",
     {.skills = secondArena,
      .anger = QuickTempered,
      .death = {0.1f, arenaBlockers},
      .intro = Intro::BannerAndMap,
      .leaves = {{"Transmit", TeleportTo(0, 0, 8850)}}}},
    {"Scripts/Monster/JQFB/BOSS_NZSTZ_000", {.skills = dungeons, .death = ofBoss, .intro = Intro::Banner}},
    {"Scripts/Monster/JYFB/JYBOSS_NZSTZ_000", {.skills = dungeons, .death = ofBoss, .intro = Intro::Shared}},
};

}  // namespace
