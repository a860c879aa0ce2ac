// The three-eyed deity (ELS): a boss with blows to all sides, and a beam that follows the turns of its head.
#include "framework/monster/Monster.h"

namespace {

// One full table of skills is written out, and the tables of the second boss and the story dungeon
// are derived from it by replacing, dropping or adjusting single skills. Small makers build the
// skills that recur with other numbers. Boss then joins a table with the settings shared by three
// of the four scripts, and the story dungeon has its own.
enum SkillIndex {
  PuGong,
  QianKunYiZhi,
  ZaiJieNanTao,
  SanWeiZhenHuo,
  XingMangJi,
  HengSaoQianJun,
  SanZhiYan,
};

// The variants differ in the moment of the hit, 1.1 or 1.2, while the length of the action stays
// at 3.2.
ActionsInfo Thrust(float hit) {
  return {.m_damageActions = {At(hit).Rect(600, 50).KnockBack(1, 350, KnockBack_UpLow)},
          .m_fActionTime = 3.2f};
}

// The caller gives the moment and the shape, and the same push is added to whichever comes in.
ActionsInfo Fire(DamageAction flame) {
  return {.m_damageActions = {flame.KnockBack(1, 350, KnockBack_UpLow)}, .m_fActionTime = 1.9f};
}

// Four sweeps all around, and one that ends them
ActionsInfo Sweeps(float distance, DamageAction last) {
  // The sweeps land at 0.9, 1.1, 1.4 and 1.6, so the last blow, which brings its own time, belongs
  // after 1.6 and before 2.7.
  return {.m_damageActions = {Each({0.9f, 1.1f, 1.4f, 1.6f},
                                   {At(0).Circle(300).KnockBack(0.1f, distance, KnockBack_Center)}),
                              last},
          .m_fActionTime = 2.7f};
}

// Spread over 5 s from 2.5 to 7.5. Sixty hits have 59 gaps, hence the division by beamHits - 1,
// about 0.085 s each; the number must stay above 1.
constexpr int beamHits = 60;

const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {At(1.2f).Cone(250, 120).KnockBack(0.3f, 300, KnockBack_Center)},
      .m_fActionTime = 2.5f}},
    {QianKunYiZhi, Thrust(1.1f)},
    {ZaiJieNanTao,
     {.m_damageActions = {At(0.8f).Cone(250, 100).KnockBack(1, 350, KnockBack_Center),
                          At(1.5f).Cone(250, 100).KnockBack(0.8f, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.8f}},
    {SanWeiZhenHuo, Fire(At(1).Rect(350, 50))},
    {XingMangJi,
     {.m_damageActions = {At(1).Circle(200).KnockBack(0.1f, 250, KnockBack_Center),
                          At(1.5f).Circle(250).KnockBack(0.3f, 350, KnockBack_Center),
                          At(2.1f).Circle(300).KnockBack(0.8f, 450, KnockBack_UpLow)},
      .m_fActionTime = 2.8f}},
    {HengSaoQianJun, Sweeps(150, At(1.9f).Circle(300).KnockBack(0.8f, 350, KnockBack_UpLow))},
    {SanZhiYan,
     {.m_damageActions = {At(2.5f)
                              .Rect(600, 120)
                              .KnockBack(0.1f, 5, KnockBack_Center, AttackerToTarget_Dir)
                              .By(HeadBeam)
                              .Repeat(beamHits, 5.f / (beamHits - 1))},
      .m_fActionTime = 9}},
};

// Stands below skills because objects of one file are initialised in the order of their
// definition.
const SkillSet secondBoss =
    skills.With({{QianKunYiZhi, Thrust(1.2f)}, {SanWeiZhenHuo, Fire(At(1).Cone(350, 120))}});

const SkillSet storyDungeon =
    skills.Without({SanZhiYan})
        .With({{QianKunYiZhi, Thrust(1.2f)},
               {SanWeiZhenHuo, Fire(At(1).Cone(400, 120))},
               {HengSaoQianJun, Sweeps(100, At(1.9f).Circle(300).KnockBack(0.1f, 100, KnockBack_Center))}})
        .With(XingMangJi, [](ActionsInfo& blasts) {
          // The blasts are addressed by their place in the list of XingMangJi: 0 is the one at
          // 1.0, whose push shrinks from 250 to 200, and 2 is the one at 2.1. If the list above is
          // reordered, these indices must change too.
          blasts.m_damageActions[0].m_fKnockBackDist = 200;
          blasts.m_damageActions[2].m_fKnockBackTime = 1.2f;
        });

MonsterSettings Boss(const SkillSet& skills, float x, float y) {
  return {.skills = skills,
          .anger = QuickTempered,
          .death = ofBoss,
          .intro = Intro::Shared,
          .leaves = {{"Transmit1", TeleportTo(x, y)}}};
}

// Takes the first boss's skills unchanged and adds the phases afterwards, since Boss has no
// parameter for them.
MonsterSettings EliteDungeonBoss() {
  MonsterSettings boss = Boss(skills, 2971, -2124);
  boss.phases = Waves(0.7f, 0.4f);
  return boss;
}

const MonsterScripts threeEyedDeity = {
    {"Scripts/Monster/BOSS_ELS_000", Boss(skills, -17, -86)},
    {"Scripts/Monster/BOSS_ELS_001", Boss(secondBoss, 3000, -2000)},
    {"Scripts/Monster/JQFB/BOSS_ELS_000",
     {.skills = storyDungeon, .death = ofBoss, .intro = Intro::BannerAndMap}},
    {"Scripts/Monster/JYFB/JYBOSS_ELS_000", EliteDungeonBoss()},
};

}  // namespace
