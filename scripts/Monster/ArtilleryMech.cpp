// The artillery mech (NFT): shots that follow their target, shots all around, and shells on the ground where
// the target stands.
#include "framework/monster/Monster.h"

namespace {

// Builds the skills of one mech for eight scripts by deriving the sets from one another.
// mainStoryBoss is the root; storyDungeon changes two of its skills and is in turn the base for
// the elite dungeon, the tower and mainStoryElite. With replaces the skills it names, or adds
// them, and keeps the rest, so a change to a base also reaches the sets below it. The sets are
// initialized in the order they are written, so a base has to stand above whatever derives from
// it.
enum SkillIndex { PuGong, TianJiBian, QuanMianDaJi, JiQingKuangBiao, JingZhunDaJi = 5, ChongTianPao = 7 };

constexpr Particle mark = {R"(Particles\TX_TongYong_YuJing_YuanXing_0.5_001.xml)", 0.6f};
constexpr Particle shellMark = {R"(Particles\TX_YuJing_PaoDan_001.xml)", 0.6f};
constexpr Particle shell = {R"(Particles\TX_Monster_NaoFanTian_Tianjiabian02.xml)", 1};
constexpr Particle skyShell = {R"(Particles\TX_BOSS_NaoFanTian_ChongTianPao_01.xml)", 1};

// The end is fixed at 1.9, so hit has to come earlier; the callers use 1.2 and 1.3.
ActionsInfo Shot(int projectile, float hit) {
  return {
      .m_damageActions = {At(hit).Projectile(projectile)}, .m_fActionTime = 1.9f, .m_fTurnToTarget = true};
}

// The spot is fixed at 0, marked at 0.9 and struck at 1.8, so the mark gives 0.9 seconds of
// warning.
const ActionsInfo oneShell = {.m_damageActions = {Aim(0), Show(0.9f, mark), Show(1.5f, shell),
                                                  At(1.8f).Spot(100).KnockBack(0.1f, 10, KnockBack_Center)},
                              .m_fActionTime = 5.3f,
                              .during = Unbreakable};

// Each shell is aimed as the one before it lands.
ActionsInfo FiveShells(float marked, DamageAction hit, float end) {
  // The times inside the braces count from the aiming of each shell, which happens at 0, 0.6, 1.2,
  // 1.8 and 2.4. So hit lands 2.4 later for the fifth shell than for the first, and end must allow
  // for that.
  return {.m_damageActions =
              Each(Every(0, 0.6f, 5), {Aim(0), Show(marked, shellMark), Show(marked + 0.6f, shell), hit}),
          .m_fActionTime = end,
          .during = Unbreakable};
}

// One shot after another, each an eighth of a turn further
ActionsInfo ShotsAround(int projectile) {
  SkillSteps shots;
  float seconds = 1.5f;
  // Ten shots, from 1.5 to 1.5 + 9 * 0.3 = 4.2, before the end at 5.1. 180 points the same way as
  // -180, and the closing -135 carries the turn one step further.
  for (float angle : {-180, -135, -90, -45, 0, 45, 90, 135, 180, -135}) {
    shots.Add(At(seconds).Projectile(projectile).Scatter(1, angle, angle));
    seconds += 0.3f;
  }
  return {.m_damageActions = shots, .m_fActionTime = 5.1f};
}

// Takes the whole list of shots and its end from the caller, who must keep the last shot before
// the end.
ActionsInfo Volley(SkillSteps shots, float end) {
  return {.m_damageActions = std::move(shots), .m_fActionTime = end, .m_fTurnToTarget = true};
}

const SkillSet mainStoryBoss = {
    {PuGong, Shot(6, 1.2f)},
    {TianJiBian, oneShell},
    {QuanMianDaJi,
     {.m_damageActions = Each(Every(2.8f, 0.2f, 8), At(0).Projectile(6)), .m_fActionTime = 5.1f}},
    {JiQingKuangBiao, {.m_fActionTime = 3.4f, .during = Unbreakable}},
    {JingZhunDaJi, oneShell},
};

// Five shells take the same 5.3 seconds as the single one did: the last is aimed at 2.4 and lands
// at 2.4 + 1.8 = 4.2.
const SkillSet storyDungeon = mainStoryBoss.With({
    {TianJiBian, FiveShells(0.9f, At(1.8f).Spot(100).KnockBack(0.1f, 10, KnockBack_Center), 5.3f)},
    {JingZhunDaJi, Volley(Each({0.4f, 0.8f, 1.2f, 1.6f}, At(0).Projectile(5, true)), 1.8f)},
});

const SkillSet eliteDungeon = storyDungeon.With({
    {PuGong, Shot(76, 1.3f)},
    {QuanMianDaJi, ShotsAround(76)},
    {JingZhunDaJi, Volley({At(0.4f).Projectile(77, true), At(0.8f).Projectile(78, true),
                           At(1.2f).Projectile(77, true), At(1.6f).Projectile(78, true)},
                          1.8f)},
});

// Keeps only the first and the last of the four shots' times.
const SkillSet tower = storyDungeon.With(
    {{JingZhunDaJi, Volley({At(0.4f).Projectile(25, true), At(1.6f).Projectile(25, true)}, 1.8f)}});

const SkillSet mainStoryElite = storyDungeon.With({{QuanMianDaJi, ShotsAround(6)}});

// The only set with ChongTianPao. Its strike at 1.4 follows the shell's appearance by 0.2 seconds.
const SkillSet mainStoryOrdinary = mainStoryElite.With({
    {JingZhunDaJi, Volley(At(1.2f).Projectile(5, true), 1.8f)},
    {ChongTianPao,
     {.m_damageActions = {Aim(0), Show(0.4f, mark), Show(1.2f, skyShell),
                          At(1.4f).Spot(100).KnockDown(KnockDown_Down)},
      .m_fActionTime = 1.6f,
      .during = Unbreakable}},
});

// Starts again from mainStoryBoss, so changes made in storyDungeon do not reach it. Its shells
// land 1 second after aiming, the last at 2.4 + 1 = 3.4, which leaves room before the end at 4.
const SkillSet storyDungeonOrdinary = mainStoryBoss.With({
    {TianJiBian, FiveShells(0.1f, At(1).Spot(100), 4)},
    {QuanMianDaJi, {.m_damageActions = {At(1.2f).Projectile(6).Arc(35, 4)}, .m_fActionTime = 2.3f}},
    {JingZhunDaJi, Volley(Each({0.6f, 1.2f, 1.8f, 2.4f}, At(0).Projectile(5, true)), 3)},
});

const MonsterScripts artilleryMech = {
    {"Scripts/Monster/BOSS_NFT_200", {.skills = mainStoryBoss, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JY_NFT_200", {.skills = mainStoryElite, .intro = Intro::Shared}},
    {"Scripts/Monster/PT_NFT_200", {.skills = mainStoryOrdinary, .intro = Intro::Shared}},
    {"Scripts/Monster/JQFB/BOSS_NFT_200", {.skills = storyDungeon, .death = ofBoss, .intro = Intro::Plain}},
    {"Scripts/Monster/JQFB/JY_NFT_200", {.skills = storyDungeon, .intro = Intro::Banner}},
    {"Scripts/Monster/JQFB/PT_NFT_200", {.skills = storyDungeonOrdinary, .anger = Resentful}},
    {"Scripts/Monster/JYFB/JYBOSS_NFT_200",
     {.skills = eliteDungeon,
      .death = ofBoss,
      .intro = Intro::Shared,
      .leaves = {{"ShadowActivation", FireTriggers({"MonsterTrigger2"})}}}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/Level17_NFT_000",
     {.skills = tower, .anger = {.reroll = 0.4f}, .death = ofBoss, .intro = Intro::Shared}},
};

}  // namespace
