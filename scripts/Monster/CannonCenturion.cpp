// The cannon centurion (LDBFZ): shots, three widening blasts around itself, and a barrage on and around the
// place where its target stood.
#include "client/Client.h"
#include "framework/monster/Monster.h"

namespace {

// Builds the skills of a gunner from small functions, so that the sets mostly hold times and
// directions. Shot and Blasts make simple skills; Barrage joins DrawBarrage, which picks nine
// places when the skill aims, with Shells, which drops three salvos on them in turn. mainDungeon
// feeds only its elite set, while the other sets, mainDungeonOrdinary among them, come from
// storyDungeon. The table then gives each path a set, a temper and an intro where it has one.
enum SkillIndex { PuGong, HongTianPao, SanXiangPao, TianLeiGunGun };

constexpr Particle mark = {R"(Particles\TX_TongYong_YuJing_YuanXing_1_002.xml)", 1};
constexpr Particle shellMark = {R"(Particles\TX_YuJing_PaoDan_001.xml)", 1};
constexpr Particle shell = {R"(Particles\TX_Boss_BaiFuZhang_TianLeiGunGun_004.xml)", 1.2f};

ActionsInfo Shot(float hit, float end) {
  return {.m_damageActions = {At(hit).Projectile(11)}, .m_fActionTime = end};
}

// The circle widens from 250 to 300 and 400 in steps of 0.3 s, so a first blast at 1.4 s puts the
// last at 2 s. lastKnockTime touches only that last one, and end has to leave room for it.
ActionsInfo Blasts(float first, float lastKnockTime, gKnockBackDirType direction, float end) {
  return {.m_damageActions =
              {At(first).Circle(250).KnockBack(0.2f, 100, KnockBack_Center, direction),
               At(first + 0.3f).Circle(300).KnockBack(0.2f, 100, KnockBack_Center, direction),
               At(first + 0.6f).Circle(400).KnockBack(lastKnockTime, 400, KnockBack_UpLow, direction)},
          .m_fActionTime = end};
}

// Three times three places: the first is the target's own, the others lie around it, each at a distance of
// its own.
std::vector<Vector3> DrawBarrage(AiCharacter& owner, Vector3 target) {
  // Each call draws anew, so the two parts of a diagonal offset differ, and such a place lies
  // about 354 to 707 from the target. The list is evaluated from left to right, which fixes the
  // order of the draws.
  const auto far = [&] { return static_cast<float>(owner.client.random.Whole(250, 500)); };
  return {
      target,
      target + Vector3{far(), -far(), 0},
      target + Vector3{-far(), -far(), 0},

      target + Vector3{0, -far(), 0},
      target + Vector3{0, far(), 0},
      target + Vector3{far(), 0, 0},

      target + Vector3{far(), far(), 0},
      target + Vector3{-far(), far(), 0},
      target + Vector3{-far(), 0, 0},
  };
}

// Three shells fall together, as one hit.
SkillSteps Shells(int salvo, float seen, float land) {
  // Points are counted from 1 and salvos too: salvo 1 starts at point 1, salvo 2 at 4 and salvo 3
  // at 7.
  const int first = 3 * salvo - 2;
  // A step of 0 repeats one time three times, so the shells of a salvo appear together and land
  // together.
  return {InTurn(Every(seen, 0, 3), Show(0, shell), first),
          InTurn(Every(land, 0, 3), At(0).Spot(180).KnockDown(KnockDown_Down).As(salvo), first)};
}

// Aim gets the function and not a list, because the places depend on the target and on chance. The
// warning at 1 s comes 1.3 s before the first salvo lands; the last lands at 2.7 s, so end must be
// later.
ActionsInfo Barrage(Particle warning, float end) {
  return {.m_damageActions = {Aim(0, AtTarget, DrawBarrage), Show(1, warning), Shells(1, 2, 2.3f),
                              Shells(2, 2.2f, 2.5f), Shells(3, 2.4f, 2.7f)},
          .m_fActionTime = end,
          .during = Unbreakable};
}

const SkillSet mainDungeon = {
    {PuGong, Shot(1.1f, 1.9f)},
    {HongTianPao, Blasts(1.4f, 1, AttackerToTarget_Dir, 2.9f)},
    {SanXiangPao, {.m_damageActions = Each({1.3f, 2.2f, 3.4f}, At(0).Projectile(11)), .m_fActionTime = 4.1f}},
    {TianLeiGunGun, Barrage(mark, 3.8f)},
};

// Turning to the target is all that sets the elite apart in its skills.
const SkillSet mainDungeonElite =
    mainDungeon.With(SanXiangPao, [](ActionsInfo& shots) { shots.m_fTurnToTarget = true; });

const SkillSet storyDungeon = {
    {PuGong, Shot(0.6f, 1.4f)},
    {HongTianPao, Blasts(1.2f, 0.8f, Attacker_Dir, 2.4f)},
    {SanXiangPao,
     {.m_damageActions = Each({0.7f, 1.6f, 2.7f}, At(0).Projectile(11)),
      .m_fActionTime = 3.3f,
      .m_fTurnToTarget = true}},
    {TianLeiGunGun, Barrage(shellMark, 3.5f)},
};

// The blasts keep their times and only the end comes 0.1 s sooner.
const SkillSet storyDungeonOrdinary =
    storyDungeon.With({{HongTianPao, Blasts(1.2f, 0.8f, Attacker_Dir, 2.3f)}});
// Built on the story set, so it has that set's quicker SanXiangPao and its shellMark warning. Only
// the plain shot returns to the slow times of mainDungeon.
const SkillSet mainDungeonOrdinary = storyDungeonOrdinary.With({{PuGong, Shot(1.1f, 1.9f)}});
// Differs in the direction of the blasts' push alone.
const SkillSet eliteDungeon =
    storyDungeon.With({{HongTianPao, Blasts(1.2f, 0.8f, AttackerToTarget_Dir, 2.4f)}});

const MonsterScripts cannonCenturion = {
    {"Scripts/Monster/BOSS_LDBFZ_000",
     {.skills = mainDungeon, .anger = EvenTempered, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JY_LDBFZ_000",
     {.skills = mainDungeonElite, .anger = EvenTempered, .intro = Intro::BannerAndMap}},
    {"Scripts/Monster/PT_LDBFZ_000", {.skills = mainDungeonOrdinary, .anger = Resentful, .pauses = true}},
    {"Scripts/Monster/JQFB/BOSS_LDBFZ_000",
     {.skills = storyDungeon, .anger = EvenTempered, .death = ofBoss, .intro = Intro::Banner}},
    {"Scripts/Monster/JQFB/JY_LDBFZ_000",
     {.skills = storyDungeon, .anger = EvenTempered, .intro = Intro::Banner}},
    {"Scripts/Monster/JQFB/PT_LDBFZ_000", {.skills = storyDungeonOrdinary, .anger = Resentful}},
    {"Scripts/Monster/JYFB/JYBOSS_LDBFZ_000",
     {.skills = eliteDungeon, .anger = EvenTempered, .death = ofBoss, .intro = Intro::Shared}},
};

}  // namespace
