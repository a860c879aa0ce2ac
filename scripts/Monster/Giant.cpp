// The giants (WXJG, KWXJG, TLW, TMW and one that bears another name, SYFT): blows of great reach that throw
// far. Bosses shoot as well.
#include "framework/monster/Monster.h"

namespace {

// Builds its skill tables by derivation: small functions turn times and distances into one action
// each, elite gathers five skills, and the other tables are changed copies of elite or of a table
// that came from it. The map at the end joins a table to a script path, with its anger, death and
// intro. A change to elite therefore reaches every table that doesn't replace the skill in
// question. The constants also have to stay in this order, as each is built from those above it.
enum SkillIndex { PuGong, SanLianZhan, ShuPiZhan, WuJinZhanYi, HengPiZhan, FuKongZhan };

// The action time is fixed at 2.5 while the hit time is free; callers pass 1.1 or 1.2, so the blow
// lands before the action is over. Only SYFT gives a distance, 50 instead of 150.
ActionsInfo Blow(float hit, float knockTime, float distance = 150) {
  return {.m_damageActions = {At(hit).Cone(250, 120).KnockBack(knockTime, distance, KnockBack_Center)},
          .m_fActionTime = 2.5f};
}

// The circle takes in targets on every side, so the direction of the throw is left to the caller:
// elite passes Attacker_Dir, most bosses AttackerToTarget_Dir.
ActionsInfo Stamp(float hit, float range, gKnockBackDirType direction, float end) {
  return {.m_damageActions = {At(hit).Circle(range).KnockBack(1.2f, 400, KnockBack_UpLow, direction)},
          .m_fActionTime = end};
}

// Throws 650 whatever the caller passes; only the two times differ, 0.8 and 3.2 for elite, 1.5 and
// 3.8 for TLW.
ActionsInfo WideSweep(float hit, float end) {
  return {.m_damageActions = {At(hit).Cone(300, 120).KnockBack(1.5f, 650, KnockBack_UpHigh)},
          .m_fActionTime = end};
}

// Has the times that TLW uses for its WideSweep, but a rectangle for its area. Only the distance
// varies: 650 in mainBoss, 500 in narrow.
ActionsInfo LongSweep(float distance) {
  return {.m_damageActions = {At(1.5f).Rect(300, 100).KnockBack(1.5f, distance, KnockBack_UpHigh)},
          .m_fActionTime = 3.8f};
}

// Goes into mainBoss, and from there into narrow, which doesn't replace it.
const ActionsInfo turnedShot = {
    .m_damageActions = {At(1).Projectile(9)}, .m_fActionTime = 1.7f, .m_fTurnToTarget = true};
const ActionsInfo heavyShot = {.m_damageActions = {At(1.4f).Projectile(37)}, .m_fActionTime = 2.4f};

// Holds no FuKongZhan, so a table made from it has that skill only if it adds one. In ShuPiZhan
// the rectangles grow from 200 to 400 to 600: a target 500 ahead is met by the third alone, at
// 1.56, while one close by is struck three times.
const SkillSet elite = {
    {PuGong, Blow(1.1f, 0.1f)},
    {SanLianZhan,
     {.m_damageActions = {At(1.1f).Rect(500, 100).KnockBack(1.2f, 200, KnockBack_UpLow),
                          At(2.4f).Cone(250, 100).KnockDown(KnockDown_Down),
                          At(3.6f).Cone(250, 100).KnockBack(1.2f, 300, KnockBack_UpLow)},
      .m_fActionTime = 4.7f}},
    {ShuPiZhan,
     {.m_damageActions = {At(1.1f).Rect(200, 150).KnockDown(KnockDown_Down),
                          At(1.35f).Rect(400, 150).KnockDown(KnockDown_Down),
                          At(1.56f).Rect(600, 150).KnockDown(KnockDown_Down)},
      .m_fActionTime = 2}},
    {WuJinZhanYi, Stamp(1.5f, 300, Attacker_Dir, 2.5f)},
    {HengPiZhan, WideSweep(0.8f, 3.2f)},
};

// Changes times only; areas and distances stay those of elite. Each With works on a copy, so elite
// itself is untouched.
const SkillSet ordinary = elite.With(SanLianZhan, [](ActionsInfo& blows) { blows.m_fActionTime = 4.9f; })
                              .With(ShuPiZhan, [](ActionsInfo& blows) { blows.m_fActionTime = 2.5f; })
                              .With(WuJinZhanYi,
                                    [](ActionsInfo& stamp) {
                                      // Index 0 is the whole stamp, since Stamp makes a single
                                      // damage action.
                                      stamp.m_damageActions[0].m_fKnockBackTime = 0.8f;
                                      stamp.m_fActionTime = 2.6f;
                                    })
                              .With(HengPiZhan, [](ActionsInfo& sweep) { sweep.m_fActionTime = 3.3f; });

// SanLianZhan and ShuPiZhan come over from elite as they are.
const SkillSet mainBoss = elite.With({{PuGong, Blow(1.1f, 0.5f)},
                                      {WuJinZhanYi, Stamp(2.5f, 300, AttackerToTarget_Dir, 3)},
                                      {HengPiZhan, LongSweep(650)},
                                      {FuKongZhan, turnedShot}});

// The stamp is the one of mainBoss except for its direction, which stays Attacker_Dir.
const SkillSet towerFloor5 =
    elite.With({{WuJinZhanYi, Stamp(2.5f, 300, Attacker_Dir, 3)}}).With(SanLianZhan, [](ActionsInfo& blows) {
      // Has to be a reference: changes to a copy would be lost when the function returns.
      DamageAction& thrust = blows.m_damageActions[0];
      thrust.m_fDamageTime = 1.2f;
      // Turns the long, narrow first thrust of 500 by 100 into a short, broad one of 200 by 150.
      // The two blows after it keep their cones of 250.
      thrust.m_fRectLength = 200;
      thrust.m_fRectWidth = 150;
      blows.m_fActionDistance = 400;
    });

// TLW, which reaches further than the others
const SkillSet wide =
    elite
        .With({{PuGong, Blow(1.2f, 0.5f)},
               {WuJinZhanYi, Stamp(2.4f, 400, AttackerToTarget_Dir, 3)},
               {HengPiZhan, WideSweep(1.5f, 3.8f)},
               {FuKongZhan, heavyShot}})
        .With(SanLianZhan, [](ActionsInfo& blows) { blows.m_damageActions[2].m_fKnockBackTime = 0.8f; })
        .With(ShuPiZhan, [](ActionsInfo& blows) { blows.m_damageActions[0].m_fRectLength = 300; });

// TMW, which throws less far
const SkillSet narrow = mainBoss.With({{PuGong, Blow(1.2f, 0.5f)}, {HengPiZhan, LongSweep(500)}})
                            .WithKnockBackTimes(SanLianZhan, {0.5f});

// Differs from elite in the direction of the stamp alone; its times and range are the same.
const SkillSet eliteDungeonBoss = elite.With({{WuJinZhanYi, Stamp(1.5f, 300, AttackerToTarget_Dir, 2.5f)}});
// Here FuKongZhan is a blow to the front, not a shot as in mainBoss and wide.
const SkillSet secondEliteDungeonBoss = eliteDungeonBoss.With(
    {{FuKongZhan,
      {.m_damageActions = {At(0.95f).Cone(250, 120).KnockBack(0.8f, 300, KnockBack_UpLow)},
       .m_fActionTime = 1.8f,
       .m_fActionDistance = 300}}});

// Covers the bosses that differ in skills and anger only. Those with armour, phases, leaves or
// another death write their settings out in full below.
MonsterSettings Boss(const SkillSet& skills, const Anger& anger = Unshaken) {
  return {.skills = skills, .anger = anger, .death = ofBoss, .intro = Intro::Shared};
}

const MonsterScripts giant = {
    {"Scripts/Monster/JQFB/JY_WXJG_000", {.skills = elite, .intro = Intro::Plain}},
    {"Scripts/Monster/JY_WXJG_000", {.skills = elite, .intro = Intro::Map}},
    {"Scripts/Monster/JYFB/JYJY_WXJG_000", {.skills = elite, .intro = Intro::Plain, .pauses = true}},
    {"Scripts/Monster/JYFB/JYJY_KWXJG_000", {.skills = elite, .death = ofBoss, .intro = Intro::Plain}},
    {"Scripts/Monster/JQFB/PT_WXJG_000", {.skills = ordinary, .anger = Grudging}},
    {"Scripts/Monster/PT_WXJG_000",
     {.skills = ordinary.With({{PuGong, Blow(1.1f, 0.5f)}}), .anger = Grudging}},

    {"Scripts/Monster/BOSS_KWXJG_000", Boss(mainBoss)},
    {"Scripts/Monster/BOSS_TLW_000",
     {.skills = wide,
      .anger = Unshaken,
      .death = {0.2f, arenaBlockers},
      .intro = Intro::Shared,
      .armour = true,
      .leaves = {{"IsAttackOver", IsAttackOver}}}},
    {"Scripts/Monster/BOSS_TMW_000", Boss(narrow)},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_TMW_000",
     Boss(narrow.With({{PuGong, Blow(1.2f, 0.1f)}}))},
    {"Scripts/Monster/CangBaoTu/BOSS_KWXJG_000", {.skills = elite, .death = ofBoss, .intro = Intro::Map}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/Level5_WXJG_000", {.skills = towerFloor5, .death = {2}}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/Level8_SYFT_000",
     {.skills = elite.With({{PuGong, Blow(1.1f, 0.1f, 50)}})}},

    {"Scripts/Monster/JYFB/JYBOSS_KWXJG_000", Boss(eliteDungeonBoss, Unforgiving)},
    {"Scripts/Monster/JYFB/JYBOSS_KWXJG2_000", Boss(secondEliteDungeonBoss, Unforgiving)},
    {"Scripts/Monster/JYFB/JYBOSS_TLW_000",
     {.skills = wide,
      .anger = Unshaken,
      .death = {2},
      .intro = Intro::Shared,
      .armour = true,
      .leaves = {{"IsAttackOver", IsAttackOver}, Shadows(1), Shadows(2)}}},
    {"Scripts/Monster/JYFB/JYBOSS_TMW_000",
     {.skills = narrow,
      .anger = Unshaken,
      .death = ofBoss,
      .intro = Intro::Shared,
      .phases = {{0.9f, {"MonsterTrigger1"}}, {0.6f, {"MonsterTrigger3"}}}}},
};

}  // namespace
