// The blade bandit (SDDS): cuts to the front, two blows along a line, and a spin that follows its target.
#include "framework/monster/Monster.h"

namespace {

// Builds the skills of one fighter for many script paths by deriving sets from each other.
// mainBoss is written in full; fastPokes, mainElite and mainOrdinary change it directly, and from
// fastPokes come longCleaver, eliteDungeon and tower, which in turn feeds the two story sets. A
// change to mainBoss therefore flows down until a set replaces that value. The small functions
// reach hits by position, so adding, removing or reordering hits in a base set shifts what they
// alter further down.
enum SkillIndex { PuGong, YingYongDaJi, PoKongYiJi, KaiTianPiDi, DaoXiaLiuRen, RenWuWuZong };

// One light blow of RenWuWuZong, which uses it at 1.3, 1.6 and 1.9 s. The heavier fourth blow is
// written out in the skill itself.
DamageAction SpinHit(float seconds) {
  return At(seconds).Circle(200).KnockBack(0.1f, 30, KnockBack_Center, AttackerToTarget_Dir);
}

// Hits stand in order of time, which is what lets the derived sets address them by index: in
// PoKongYiJi, 0 is the hit at 1.9 s and 2 the one at 3.5 s.
const SkillSet mainBoss = {
    {PuGong,
     {.m_damageActions = {At(1.1f).Cone(220, 90).KnockBack(0.3f, 10, KnockBack_Center),
                          At(1.9f).Cone(220, 90).KnockBack(0.3f, 150, KnockBack_Center)},
      .m_fActionTime = 2.2f}},
    {YingYongDaJi,
     {.m_damageActions = {At(1.3f).Cone(250, 120).KnockBack(0.1f, 50, KnockBack_Center),
                          At(1.6f).Cone(250, 100).KnockBack(0.1f, 100, KnockBack_Center),
                          At(2.3f).Cone(300, 90).KnockBack(1.2f, 400, KnockBack_UpLow)},
      .m_fActionTime = 3}},
    {PoKongYiJi,
     {.m_damageActions = {At(1.9f).Cone(250, 120).KnockBack(0.3f, 50, KnockBack_Center),
                          At(2.4f).Cone(250, 100).KnockBack(0.3f, 100, KnockBack_Center),
                          At(3.5f).Cone(300, 90).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 4.1f}},
    {KaiTianPiDi,
     {.m_damageActions = {At(1.7f).Rect(200, 100).KnockDown(KnockDown_Blowup_High),
                          At(2.3f).Rect(200, 100).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 3.1f}},
    {DaoXiaLiuRen,
     {.m_damageActions = {At(1).Cone(270, 60).KnockBack(0.8f, 300, KnockBack_UpLow)},
      .m_fActionTime = 2,
      .m_fActionDistance = 250}},
    {RenWuWuZong,
     {.m_damageActions = {SpinHit(1.3f), SpinHit(1.6f), SpinHit(1.9f),
                          At(2.2f).Circle(200).KnockBack(0.8f, 350, KnockBack_UpLow, AttackerToTarget_Dir)},
      .m_fActionTime = 3.2f,
      .m_fActionDistance = 200,
      .during = MovesToTarget}},
};

// What several copies share
const SkillSet fastPokes =
    mainBoss.WithKnockBackTimes(PuGong, {0.1f, 0.1f}).WithKnockBackTimes(PoKongYiJi, {0.1f, 0.1f});
// Needs a skill with at least three hits. It moves times only, so shapes and knock-backs stay as
// the set had them. PoKongYiJi's hits all come 1.3 s earlier (1.9 to 0.6, 2.4 to 1.1, 3.5 to 2.2),
// but its end only 1 s, so the rest after the last blow grows from 0.6 to 0.9 s.
void EarlyCuts(ActionsInfo& cuts) {
  cuts.m_damageActions[0].m_fDamageTime = 0.6f;
  cuts.m_damageActions[1].m_fDamageTime = 1.1f;
  cuts.m_damageActions[2].m_fDamageTime = 2.2f;
  cuts.m_fActionTime = 3.1f;
}
// Replaces the whole list of hits, so nothing of the earlier cleave survives but the settings not
// named here. Hits and end all come 1.2 s sooner than in mainBoss, and the rectangles grow from
// 200 to 400 and then 600.
void LongCleave(ActionsInfo& cleave) {
  cleave.m_damageActions = {At(0.5f).Rect(400, 100).KnockDown(KnockDown_Blowup_High),
                            At(1.1f).Rect(600, 100).KnockBack(0.8f, 350, KnockBack_UpLow)};
  cleave.m_fActionTime = 1.9f;
}

// The second poke moves from 1.9 to 2.1 s, just 0.1 s before the skill ends at 2.2 s. Its short
// knock-back from fastPokes stays.
const SkillSet longCleaver =
    fastPokes.With(PuGong, [](ActionsInfo& cuts) { cuts.m_damageActions[1].m_fDamageTime = 2.1f; })
        .With(KaiTianPiDi, LongCleave);

// Starts from mainBoss and not from fastPokes, so both pokes keep their knock-back time of 0.3.
const SkillSet mainElite =
    mainBoss.With(PuGong, [](ActionsInfo& cuts) { cuts.m_damageActions[1].m_fDamageTime = 2.1f; })
        .With(PoKongYiJi, [](ActionsInfo& cuts) { cuts.m_damageActions[1].m_fKnockBackTime = 0.4f; });

// Shortens the knock-backs of PoKongYiJi as fastPokes does, but PuGong must keep its 0.3, so it
// can't build on that set. The second poke pushes 50 instead of 150.
const SkillSet mainOrdinary =
    mainBoss.With(PuGong, [](ActionsInfo& cuts) { cuts.m_damageActions[1].m_fKnockBackDist = 50; })
        .WithKnockBackTimes(PoKongYiJi, {0.1f, 0.1f});

// Also the base of both story sets, so a change made for this one reaches them too.
const SkillSet tower =
    fastPokes.With(PuGong, [](ActionsInfo& cuts) { cuts.m_damageActions[1].m_fDamageTime = 2; })
        .With(PoKongYiJi, EarlyCuts)
        .With(KaiTianPiDi, LongCleave);

// With takes either whole entries, which replace a skill, or a function, which edits the skill
// already there. The source set is const and stays as it was; the result is a new set.
const SkillSet storyDungeon =
    tower
        .With({{YingYongDaJi,  // three blows that nobody can step out of: they have no shape
                {.m_damageActions = {At(0.8f), At(1.5f), At(2.5f)}, .m_fActionTime = 3}}})
        .With(RenWuWuZong, [](ActionsInfo& spin) {
          // The 4 is the number of hits in RenWuWuZong, three from SpinHit and the final one. It
          // has to follow that list if the list changes.
          for (size_t hit = 0; hit < 4; ++hit) spin.m_damageActions[hit].m_nKnockDirType = Attacker_Dir;
        });

const SkillSet storyDungeonOrdinary =
    storyDungeon
        .With(PuGong,
              [](ActionsInfo& cuts) {
                // Comes from 2 s, the time that tower set, and not from mainBoss's 1.9 s.
                cuts.m_damageActions[1].m_fDamageTime = 1.8f;
                cuts.m_damageActions[1].m_fKnockBackDist = 50;
              })
        .With(PoKongYiJi, [](ActionsInfo& cuts) { cuts.m_fActionTime = 2.6f; })
        .With(KaiTianPiDi,
              [](ActionsInfo& cleave) {
                // LongCleave had put this hit at 1.1 s and the end at 1.9 s, so the rest after the
                // blow shrinks from 0.8 to 0.6 s.
                cleave.m_damageActions[1].m_fDamageTime = 1;
                cleave.m_fActionTime = 1.6f;
              })
        .With(RenWuWuZong, [](ActionsInfo& spin) { spin.m_fActionTime = 3; });

const SkillSet eliteDungeon =
    fastPokes
        .With({{PuGong,
                {.m_damageActions = {At(1.1f).Cone(250, 120).KnockBack(0.1f, 10, KnockBack_Center),
                                     At(2).Cone(250, 135).KnockBack(0.1f, 150, KnockBack_Center)},
                 .m_fActionTime = 2.2f}},
               {DaoXiaLiuRen,
                {.m_damageActions = {At(1.1f).Cone(250, 120).KnockBack(0.8f, 300, KnockBack_UpLow)},
                 .m_fActionTime = 2,
                 .m_fActionDistance = 300}}})
        .With(YingYongDaJi, [](ActionsInfo& cuts) { cuts.m_fTurnToTarget = true; })
        .With(PoKongYiJi,
              [](ActionsInfo& cuts) {
                // Moves the three hits first; the next line then widens only the last cone, from
                // 90 to 135, and leaves its range at 300.
                EarlyCuts(cuts);
                cuts.m_damageActions[2].m_fCheckAngle = 135;
              })
        .With(KaiTianPiDi,
              [](ActionsInfo& cleave) { cleave.m_fActionTime = 1.9f; })  // ends with its last hit
        .With(RenWuWuZong, [](ActionsInfo& spin) { spin.m_fActionDistance = 150; });

// The story boss and story elite share one set and differ only in how they die. BOSS_XB_ spells
// out its intro flag by flag, where the others that have one name a preset.
const MonsterScripts bladeBandit = {
    {"Scripts/Monster/BOSS_SDDS_000", {.skills = mainBoss, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/BOSS_XB_",
     {.skills = longCleaver, .intro = {.plays = true, .map = true, .names = true, .banner = true}}},
    {"Scripts/Monster/JY_SDDS_000", {.skills = mainElite, .intro = Intro::Shared}},
    {"Scripts/Monster/PT_SDDS_000", {.skills = mainOrdinary, .anger = Grudging, .pauses = true}},
    {"Scripts/Monster/JQFB/BOSS_SDDS_000", {.skills = storyDungeon, .death = ofBoss, .intro = Intro::Banner}},
    {"Scripts/Monster/JQFB/JY_SDDS_000", {.skills = storyDungeon, .intro = Intro::Banner}},
    {"Scripts/Monster/JQFB/PT_SDDS_000", {.skills = storyDungeonOrdinary, .anger = Grudging}},
    {"Scripts/Monster/JYFB/JYBOSS_SDDS_000",
     {.skills = eliteDungeon, .anger = Unforgiving, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/Level28_SDDS_000",
     {.skills = tower, .death = ofBoss, .intro = Intro::Shared}},
};

}  // namespace
