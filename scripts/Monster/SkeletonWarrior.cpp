// The skeleton warrior (KGYS): blows to the front, a charge that nothing breaks off, and a long strike that
// pulls back whom it has thrown away.
#include "framework/monster/Monster.h"

namespace {

// Defines blows that come in twos and threes and spreads them over sets for several dungeons and
// ranks. eliteDungeon is the root of all sets; mainDungeon and quick derive from it and are
// themselves bases for others. ShouDaoQinLai is never overridden, so all sets share the one
// written in eliteDungeon. Each set must be defined after its base, since the constants are
// initialized in order.
enum SkillIndex { PuGong, GuRouXiangLian, ShouDaoQinLai, KuGuTieQuan };

// The second blow follows the first by 0.5: first at 1.8 gives 2.3. The end does not move along
// with first and has to be passed to fit.
ActionsInfo TwoBlows(float first, float angle, float end) {
  return {.m_damageActions = {At(first).Cone(200, angle).KnockBack(0.1f, 50, KnockBack_Center),
                              At(first + 0.5f).Cone(200, angle).KnockBack(0.8f, 150, KnockBack_UpLow)},
          .m_fActionTime = end};
}

// The blows land at first, first + 0.5 and first + 1.3, so 1.5 gives 1.5, 2 and 2.8. knockTime
// applies to the first two; the third, which throws the target away, has a fixed 0.8.
ActionsInfo ThreeBlows(float first, float angle, float end, float knockTime = 0.1f) {
  return {.m_damageActions = {At(first).Cone(200, angle).KnockBack(knockTime, 50, KnockBack_Center),
                              At(first + 0.5f).Cone(200, angle).KnockBack(knockTime, 80, KnockBack_Center),
                              At(first + 1.3f).Cone(250, angle).KnockBack(0.8f, 350, KnockBack_UpLow)},
          .m_fActionTime = end};
}

// ShouDaoQinLai throws its target 350 away from 1.7 to 2.4, then pulls it back at 2.9. Both areas
// are 600 long, so a target hit near the warrior is still in reach of the second after its flight.
const SkillSet eliteDungeon = {
    {PuGong, TwoBlows(1.8f, 120, 2.9f)},
    {GuRouXiangLian,
     {.m_damageActions = {At(1.8f).Cone(250, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 4.5f,
      .m_fActionDistance = 120,
      .during = Unbreakable}},
    {ShouDaoQinLai,
     {.m_damageActions = {At(1.7f).Rect(600, 120).KnockBack(0.7f, 350, KnockBack_UpLow),
                          At(2.9f).Rect(600, 120).KnockBack(0.8f, 450, KnockBack_UpLow,
                                                            TargetToAttacker_Dir)},
      .m_fActionTime = 3.6f}},
    {KuGuTieQuan, ThreeBlows(1.5f, 120, 4.1f)},
};

// Index 1 is the second blow of TwoBlows. Calling KnockBack on it again changes only the
// knock-back, from a throw of 150 to a push of 100; its time of 2.3 and its cone remain.
const SkillSet mainDungeon = eliteDungeon.With(
    PuGong, [](ActionsInfo& blows) { blows.m_damageActions[1].KnockBack(0.1f, 100, KnockBack_Center); });

// Keeps the times of TwoBlows(1.8f, 120, 2.9f) but is written out, since that function has no
// parameter for the knock-back.
const SkillSet mainDungeonElite = eliteDungeon.With({
    {PuGong,
     {.m_damageActions = {At(1.8f).Cone(200, 120).KnockBack(0.3f, 50, KnockBack_Center),
                          At(2.3f).Cone(200, 120).KnockBack(0.4f, 100, KnockBack_Center)},
      .m_fActionTime = 2.9f}},
    {KuGuTieQuan, ThreeBlows(1.5f, 120, 4.1f, 0.3f)},
});

const SkillSet quick =
    eliteDungeon.With({{PuGong, TwoBlows(0.9f, 60, 2)}, {KuGuTieQuan, ThreeBlows(0.7f, 60, 3.3f)}});

// Shared by the two sets for ordinary warriors. Only the end moves, from 4.5 to 4.6; the hit stays
// at 1.8.
void LongerCharge(ActionsInfo& charge) { charge.m_fActionTime = 4.6f; }

const SkillSet quickOrdinary =
    quick.With({{KuGuTieQuan, ThreeBlows(0.7f, 60, 3.4f)}}).With(GuRouXiangLian, LongerCharge);

// Mixes two speeds: PuGong keeps the slow start at 1.8 from mainDungeon, while KuGuTieQuan starts
// at 0.7 with the narrow angle of 60.
const SkillSet mainDungeonOrdinary =
    mainDungeon.With({{KuGuTieQuan, ThreeBlows(0.7f, 60, 3.4f)}}).With(GuRouXiangLian, LongerCharge);

const SkillSet eliteDungeonElite =
    quick.With({{PuGong, TwoBlows(1.8f, 120, 2)}});  // ends with its last blow, at 2.3

const MonsterScripts skeletonWarrior = {
    {"Scripts/Monster/BOSS_KGYS_000",
     {.skills = mainDungeon, .anger = Unshaken, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JY_KGYS_000", {.skills = mainDungeonElite, .intro = Intro::BannerAndMap}},
    {"Scripts/Monster/PT_KGYS_000", {.skills = mainDungeonOrdinary, .anger = Grudging, .pauses = true}},
    {"Scripts/Monster/JQFB/BOSS_KGYS_000", {.skills = quick, .death = ofBoss, .intro = Intro::BannerAndMap}},
    {"Scripts/Monster/JQFB/JY_KGYS_000", {.skills = quick, .intro = Intro::Banner}},
    {"Scripts/Monster/JQFB/PT_KGYS_000", {.skills = quickOrdinary, .anger = Grudging}},
    {"Scripts/Monster/JYFB/JYBOSS_KGYS_000",
     {.skills = eliteDungeon, .death = ofBoss, .intro = Intro::Shared, .leaves = {Shadows(1), Shadows(2)}}},
    {"Scripts/Monster/JYFB/JYBOSS_WLW_000", {.skills = quick, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JYFB/JYJY_KGYS_000", {.skills = eliteDungeonElite, .intro = Intro::Banner}},
};

}  // namespace
