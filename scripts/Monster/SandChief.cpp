// The sand chief (SX): blows to the front, a wide sweep, and an ambush that nothing breaks off. It strikes
// the ground where his target stood.
#include "framework/monster/Monster.h"

namespace {

// Builds timed attacks for one kind of monster and binds sets of them to script paths. The four
// helper functions fix the form of an attack and take the numbers that differ from one rank or
// dungeon to another. mainBoss and storyBoss are written out in full, and the other sets derive
// from them with With, naming just the skills that change. The constants are initialized from top
// to bottom, so a set must stand below the one it starts from, and a change to a base set reaches
// all that derive from it.
enum SkillIndex { PuGong, ShaXi_AnDuChenCang, ShaXi_RouDanZhanChe, ShaXi_ShenLongBaiWei };

constexpr Particle largeMark = {R"(Particles\TX_TongYong_YuJing_YuanXing_1_002.xml)", 2};
constexpr Particle smallMark = {R"(Particles\TX_TongYong_YuJing_YuanXing_0.5_001.xml)", 2};
constexpr Particle sandMark = {R"(Particles\TX_Boss_ShaXi_AnDuChenCang_004.xml)", 2};
constexpr Particle shellMark = {R"(Particles\TX_YuJing_PaoDan_001.xml)", 2};

ActionsInfo Blow(float hit, float range, float angle, float distance, float end) {
  return {.m_damageActions = {At(hit).Cone(range, angle).KnockBack(0.1f, distance, KnockBack_Center)},
          .m_fActionTime = end};
}

// Aim at 0 comes first, so that the spot is settled before the mark shows at 0.1 and the blow
// lands. With hit at 2.5 a player has 2.4 seconds from the mark to leave. The struck area is
// Spot(200) whichever mark is passed: a smaller mark does not make a smaller blow.
ActionsInfo Ambush(Particle mark, float hit, float end) {
  return {.m_damageActions = {Aim(0), Show(0.1f, mark), At(hit).Spot(200).KnockDown(KnockDown_Blowup_High)},
          .m_fActionTime = end,
          .m_fActionDistance = 250,
          .during = Unbreakable};
}

// One blow serves as the pattern and is repeated at each time in hits; its own At(0) is a
// placeholder. A push of just 10 leaves the target in reach of the next blow.
ActionsInfo Flurry(const std::vector<float>& hits, float end) {
  return {.m_damageActions = Each(hits, At(0).Cone(300, 120).KnockBack(0.1f, 10, KnockBack_Center)),
          .m_fActionTime = end};
}

ActionsInfo Sweep(float hit, float range, float end, float reach) {
  return {.m_damageActions = {At(hit).Cone(range, 180).KnockBack(1, 250, KnockBack_UpLow)},
          .m_fActionTime = end,
          .m_fActionDistance = reach};
}

const SkillSet mainBoss = {
    {PuGong, Blow(1.6f, 250, 120, 50, 2)},
    {ShaXi_AnDuChenCang, Ambush(largeMark, 2.5f, 3.3f)},
    {ShaXi_RouDanZhanChe, Flurry({2, 2.3f, 2.6f, 2.9f}, 3.3f)},
    {ShaXi_ShenLongBaiWei, Sweep(1.7f, 270, 2.4f, 0)},
};

const SkillSet towerAndMainElite = mainBoss.With({{ShaXi_AnDuChenCang, Ambush(smallMark, 2.4f, 3.3f)}});

// The flurry closes up from 0.3 to 0.2 between blows, so the last lands at 2.6 instead of 2.9. The
// sweep is still that of mainBoss.
const SkillSet mainOrdinary = mainBoss.With({
    {PuGong, Blow(1.6f, 200, 120, 50, 2)},
    {ShaXi_AnDuChenCang, Ambush(shellMark, 2.4f, 3.34f)},
    {ShaXi_RouDanZhanChe, Flurry({2, 2.2f, 2.4f, 2.6f}, 3.4f)},
});

// Shares no entry with mainBoss, as even the flurry ends at 3.4 instead of 3.3. A change meant for
// both families has to be made in both.
const SkillSet storyBoss = {
    {PuGong, Blow(0.6f, 200, 60, 150, 0.9f)},
    {ShaXi_AnDuChenCang, Ambush(sandMark, 2.4f, 3.34f)},
    {ShaXi_RouDanZhanChe, Flurry({2, 2.3f, 2.6f, 2.9f}, 3.4f)},
    {ShaXi_ShenLongBaiWei, Sweep(0.8f, 270, 1.67f, 250)},
};

const SkillSet storyElite = storyBoss.With({{PuGong, Blow(0.6f, 200, 60, 50, 0.9f)}});

const SkillSet storyOrdinary = storyElite.With({
    {ShaXi_AnDuChenCang, Ambush(shellMark, 2.4f, 3.34f)},
    {ShaXi_RouDanZhanChe, Flurry({2, 2.2f, 2.4f, 2.6f}, 3.4f)},
});

// Starts from storyBoss and not from storyElite, so it keeps the ambush with sandMark.
const SkillSet eliteDungeon = storyBoss.With({
    {PuGong, Blow(0.6f, 300, 60, 150, 0.9f)},
    {ShaXi_RouDanZhanChe, Flurry({1.5f, 2, 2.6f, 3.2f}, 3.4f)},
    {ShaXi_ShenLongBaiWei, Sweep(0.8f, 300, 1.67f, 250)},
});

const MonsterScripts sandChief = {
    {"Scripts/Monster/BOSS_SX_000", {.skills = mainBoss, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JY_SX_000", {.skills = towerAndMainElite, .intro = Intro::Map}},
    {"Scripts/Monster/PT_SX_000", {.skills = mainOrdinary, .anger = Grudging}},
    {"Scripts/Monster/JQFB/BOSS_SX_000", {.skills = storyBoss, .death = ofBoss, .intro = Intro::Plain}},
    {"Scripts/Monster/JQFB/JY_SX_000", {.skills = storyElite, .intro = Intro::Plain}},
    {"Scripts/Monster/JQFB/PT_SX_000", {.skills = storyOrdinary, .anger = Grudging}},
    {"Scripts/Monster/JYFB/JYBOSS_SX_000", {.skills = eliteDungeon, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/Level22_SX_000",
     {.skills = towerAndMainElite, .death = ofBoss, .intro = Intro::Shared}},
};

}  // namespace
