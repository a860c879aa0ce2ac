// The masters of flying blades (QH and YLDX): quick cuts, and blades that come down where the target stood as
// they were thrown. The second one looses volleys of them as well.
#include "framework/monster/Monster.h"

namespace {

// Builds the skills of two blade masters from one base set and assigns them to scripts. mainStory
// is the root: dungeons replaces most of it with quicker attacks, withVolleys reshapes it for the
// second master and adds BaRenQiFei, and tower adjusts withVolleys again. Small functions make the
// attacks that differ between sets only in a few numbers. In the falling blade attacks the aim is
// taken at entry and the later mark and hits use that spot, so the aim has to come first.
enum SkillIndex { PuGong, ShuangFeiDao, KuaiDaoGongJi, BoYunJianRi, YuDaoShu, LunHuiYiJi, BaRenQiFei };

constexpr Particle mark = {R"(Particles\TX_TongYong_YuJing_YuanXing_1_002.xml)", 1};
constexpr Particle dungeonMark = {R"(Particles\TX_Boss_WXJL_YuJing_001.xml)", 1};
constexpr Particle fallingBlades = {R"(Particles\TX_Boss_YangLiDaXian_ShuangFeiDao_01.xml)", 1};

// For skills with a single hit. The time inside the cut must lie before the end.
ActionsInfo OneCut(DamageAction cut, float end) { return {.m_damageActions = cut, .m_fActionTime = end}; }

// ShuangFeiDao marks its spot at 0.1 and strikes at 1.5, which gives a target 1.4 seconds to leave
// the circle.
const SkillSet mainStory = {
    {PuGong, OneCut(At(1.4f).Cone(250, 120).KnockBack(0.1f, 100, KnockBack_Center), 2)},
    {ShuangFeiDao,
     {.m_damageActions = {Aim(AtEntry), Show(0.1f, mark),
                          At(1.5f).Spot(400).KnockBack(1, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.4f}},
    {KuaiDaoGongJi,
     {.m_damageActions = {At(1.4f).Cone(250, 120).KnockBack(0.1f, 100, KnockBack_Center),
                          At(1.7f).Cone(250, 120).KnockBack(0.1f, 50, KnockBack_Center),
                          At(1.9f).Cone(250, 120).KnockBack(0.1f, 150, KnockBack_Center),
                          At(2.4f).Cone(250, 120).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 3}},
    {BoYunJianRi, OneCut(At(1.4f).Rect(500, 100).KnockBack(0.8f, 400, KnockBack_UpLow), 2.2f)},
    {YuDaoShu, OneCut(At(1.7f).Rect(400, 150).KnockBack(0.8f, 350, KnockBack_UpLow), 2.5f)},
    {LunHuiYiJi,
     {.m_damageActions = {At(1.3f).Circle(200).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2,
      .m_fActionDistance = 200}},
};

// YuDaoShu is not listed and stays as in mainStory. ShuangFeiDao strikes twice, at 0.6 and 0.7, so
// the warning is down to half a second, and neither hit pushes the target.
const SkillSet dungeons = mainStory.With({
    {PuGong, OneCut(At(0.4f).Cone(250, 120).KnockBack(0.1f, 150, KnockBack_Center), 0.9f)},
    {ShuangFeiDao,
     {.m_damageActions = {Aim(AtEntry), Show(0.1f, dungeonMark), At(0.6f).Spot(400), At(0.7f).Spot(400)},
      .m_fActionTime = 1.5f}},
    {KuaiDaoGongJi,
     {.m_damageActions = {Each({0.4f, 0.6f, 0.8f},
                               At(0).Cone(200, 120).KnockBack(0.1f, 100, KnockBack_Center)),
                          At(1.4f).Cone(200, 120).KnockBack(0.8f, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.2f}},
    {BoYunJianRi, OneCut(At(0.8f).Cone(200, 120).KnockBack(0.8f, 350, KnockBack_UpLow), 1.6f)},
    {LunHuiYiJi,
     {.m_damageActions = {At(1.2f).Circle(200).KnockBack(0.1f, 100, KnockBack_Center),
                          At(1.3f).Circle(200).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2,
      .m_fActionDistance = 200}},
});

// The second master
ActionsInfo FallingBlades(float range, gKnockBackDirType away) {
  // The blades are shown 0.1 before the hit, so that they are seen coming down as it lands. Range
  // and direction of the push are left to the caller, because withVolleys and tower differ in
  // both.
  return {.m_damageActions = {Aim(AtEntry), Show(0.1f, mark), Show(1.4f, fallingBlades),
                              At(1.5f).Spot(range).KnockBack(1, 350, KnockBack_UpLow, away)},
          .m_fActionTime = 2.4f};
}

// The arguments are the knock back times of the first three cuts. The fourth is the same for both
// callers: 1 second and 400, the strongest push of the run.
ActionsInfo FourCuts(float first, float second, float third) {
  return {.m_damageActions = {At(1.4f).Cone(200, 120).KnockBack(first, 100, KnockBack_Center),
                              At(1.7f).Cone(200, 120).KnockBack(second, 50, KnockBack_Center),
                              At(1.9f).Cone(200, 120).KnockBack(third, 150, KnockBack_Center),
                              At(2.4f).Cone(200, 120).KnockBack(1, 400, KnockBack_UpLow)},
          .m_fActionTime = 3};
}

// LunHuiYiJi comes unchanged from mainStory, while BaRenQiFei is new here. Its volleys grow from 2
// to 4 to 7 projectiles, each with its own number, and the last one at 6.56 leaves about a second
// and a half before the end.
const SkillSet withVolleys = mainStory.With({
    {PuGong, OneCut(At(1.5f).Cone(300, 120).KnockBack(1, 200, KnockBack_UpLow), 2)},
    {ShuangFeiDao, FallingBlades(200, AttackerToTarget_Dir)},
    {KuaiDaoGongJi, FourCuts(0.3f, 0.2f, 0.5f)},
    {BoYunJianRi, OneCut(At(1.4f).Rect(500, 100).KnockBack(1, 400, KnockBack_UpLow), 2.2f)},
    {YuDaoShu, OneCut(At(1.7f).Rect(600, 150).KnockBack(0.8f, 350, KnockBack_UpLow), 2.5f)},
    {BaRenQiFei,
     {.m_damageActions = {At(2).Projectile(40).Arc(30, 2), At(4).Projectile(41).Arc(30, 4),
                          At(6.56f).Projectile(42).Arc(45, 7)},
      .m_fActionTime = 8.1f}},
});

// BoYunJianRi and YuDaoShu repeat the values of mainStory, undoing what withVolleys changed. They
// are copies, so a later change in mainStory has to be made here too.
const SkillSet tower = withVolleys.With({
    {ShuangFeiDao, FallingBlades(400, Attacker_Dir)},
    {KuaiDaoGongJi, FourCuts(0.2f, 0.1f, 0.2f)},
    {BoYunJianRi, OneCut(At(1.4f).Rect(500, 100).KnockBack(0.8f, 400, KnockBack_UpLow), 2.2f)},
    {YuDaoShu, OneCut(At(1.7f).Rect(400, 150).KnockBack(0.8f, 350, KnockBack_UpLow), 2.5f)},
});

// Shared by every row of the table below.
const Death falls = {3, arenaBlockers};

const MonsterScripts flyingBlades = {
    {"Scripts/Monster/BOSS_QH_100", {.skills = mainStory, .death = falls, .intro = Intro::Shared}},
    {"Scripts/Monster/JQFB/BOSS_QH_100", {.skills = dungeons, .death = falls, .intro = Intro::Banner}},
    {"Scripts/Monster/JYFB/JYBOSS_QH_100", {.skills = dungeons, .death = falls, .intro = Intro::Shared}},
    {"Scripts/Monster/BOSS_YLDX_100", {.skills = withVolleys, .death = falls, .intro = Intro::Shared}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_YLDX_100", {.skills = tower, .death = falls}},
};

}  // namespace
