// The war machine (JYG): a boss of small arenas that bombs the ground where its target stands, and fills the
// air with projectiles.
#include "framework/monster/Monster.h"

namespace {

// The base table of skills serves two arenas, and two others get copies without QiangLinDanYu and
// with a walk of their own. That walk takes the freed index, so dropping the skill and adding the
// walk belong together. Boss joins a table with the answers to the leaves of the behaviour tree,
// which hold coordinates of the arena and so must fit the script they are registered for.
enum SkillIndex {
  PuGong,
  JiGuangPao = 2,
  JiZhongHuoLi,
  JiJiaChongJi,
  GaoYaDianJi,
  ZiLv,
  QiangLinDanYu,
  Move,
  MoveWithoutQiangLinDanYu = 7,  // where a copy lacks that skill
};

constexpr Particle largeMark = {R"(Particles\TX_TongYong_YuJing_YuanXing_1_002.xml)", 0.6f};
constexpr Particle smallMark = {R"(Particles\TX_TongYong_YuJing_YuanXing_0.5_001.xml)", 0.6f};
constexpr Particle markAround = {R"(Particles\TX_TongYong_YuJing_YuanXing_002.xml)", 1};
constexpr Particle shelter = {R"(Particles\TX_TongYong_ZhiShi_001.xml)", 8};
constexpr Particle impact = {R"(Particles\TX_Boss_JinYunGe_PuGong_01.xml)", 1};

// In JiZhongHuoLi every round aims anew. The round of 1.5 strikes at 1.9, before the next aim at
// 2.0; a delay of 0.5 or more would run into the next round's spot.
const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {Aim(1), Show(1, largeMark), Show(1.7f, impact),
                          At(1.9f).Spot(200).KnockDown(KnockDown_Down)},
      .m_fActionTime = 1.8f}},
    {JiGuangPao,
     {.m_damageActions = {Each({1.6f, 1.7f, 1.8f, 1.9f},
                               {At(0).Rect(800, 100).KnockBack(0.1f, 1, KnockBack_Center)}),
                          At(2).Rect(800, 100).KnockBack(1.5f, 200, KnockBack_UpLow)},
      .m_fActionTime = 2.9f}},
    {JiZhongHuoLi,
     {.m_damageActions = {Each({1.5f, 2, 2.5f, 3, 3.5f},
                               {Aim(0), Show(0, smallMark), Show(0.2f, impact),
                                At(0.4f).Spot(100).KnockBack(0.1f, 10, KnockBack_Center)})},
      .m_fActionTime = 4}},
    {JiJiaChongJi,
     {.m_damageActions = {At(1.56f).Cone(250, 120).KnockBack(1.2f, 450, KnockBack_UpHigh)},
      .m_fActionTime = 2.6f,
      .m_fActionDistance = 550}},
    {GaoYaDianJi,
     {.m_damageActions = {At(3.6f).Projectile(32).Arc(36, 10),
                          Each({4.6f, 5.6f, 6.6f, 7.6f}, {At(0).Projectile(32).Scatter(30, -180, 180)})},
      .m_fActionTime = 9.3f}},
    {ZiLv,
     {.m_damageActions = {Aim(0.1f, AtSelf), Show(0.1f, markAround),
                          At(1.6f).Circle(400).KnockBack(1, 400, KnockBack_UpLow, AttackerToTarget_Dir)},
      .m_fActionTime = 2.8f}},
    {QiangLinDanYu,
     {.m_damageActions = {Each(Every(1.1f, 0.3f, 10), {At(0).Projectile(79).Arc(25, 6)})},
      .m_fActionTime = 4.6f}},
    {Move, {.m_fActionTime = 6}},
};

// A walk that ends at a point of the arena, unless it has led along one of the two lines through it.
ActionsInfo MoveTo(float x, float y, std::optional<float> height = {}) {
  // Checked once, at 6 s. He is moved only if both x and y differ, compared exactly: for (8000, 0)
  // he may stay at (8000, 40), but from (7990, 40) he is put on the point. Without a height he
  // keeps his own.
  return {.m_damageActions = {Do(6, [=](SkillRun& run) {
            const Vector3 here = run.owner.GetPosition();
            if (here.x != x && here.y != y) run.owner.Teleport({x, y, height.value_or(here.z)});
          })}};
}

// Without comes first because QiangLinDanYu and the new walk have the same index, 7.
const SkillSet arena447 =
    skills.Without({QiangLinDanYu, Move})
        .With({{MoveWithoutQiangLinDanYu, MoveTo(8000, 0, 1543)}})
        .With(JiJiaChongJi,
              [](ActionsInfo& charge) {
                // Replaces the hits alone; the length of 2.6 and the distance of 550 remain.
                charge.m_damageActions = {At(1.56f).Cone(250, 120).KnockBack(1.5f, 400, KnockBack_UpHigh)};
              })
        .With(GaoYaDianJi, [](ActionsInfo& barrage) {
          // Puts the aim and the shelter in front of the old barrage. The right side is built from
          // the old list before the assignment overwrites it.
          barrage.m_damageActions = {Aim(0.1f, InArena, {{850, 0, 2123}, {-850, 0, 2123}}),
                                     Show(0.1f, shelter), barrage.m_damageActions};
        });

const SkillSet eventArena =
    skills.Without({QiangLinDanYu, Move}).With({{MoveWithoutQiangLinDanYu, MoveTo(-140, -269)}});

// Out of the two ends of the arena, where nobody can reach it
std::optional<NodeStatus> LeaveTheEnds(Monster& boss) {
  // Two strips count as ends, both with y strictly between -135 and 135. From (-800, 0) he goes to
  // (-463, 0, 2123) and from (800, 0) to (388, 0, 2123). Elsewhere, and on the borders themselves,
  // the result is empty and he is not moved.
  const Vector3 here = boss.self.GetPosition();
  if (here.y <= -135 || here.y >= 135) return {};
  if (here.x > -895 && here.x < -739) return TeleportTo(-463, 0, 2123)(boss);
  if (here.x > 730 && here.x < 906) return TeleportTo(388, 0, 2123)(boss);
  return {};
}

MonsterSettings Boss(const SkillSet& skills, float dissolve, std::vector<Leaf> leaves) {
  return {.skills = skills,
          .anger = Unshaken,
          .death = {dissolve, arenaBlockers},
          .intro = Intro::Shared,
          .armour = true,
          .leaves = std::move(leaves)};
}

// Shared by the three scripts whose arena lies around (0, 0, 2123).
const Leaf toTheMiddle = {"SetMoveToTargetPos", SetPointWithoutTarget({0, 0, 2123})};
const Leaf leaveTheEnds = {"Transmit1", LeaveTheEnds};

// BOSS_JYG_447 fights around x = 8000, far from the strips of LeaveTheEnds, so its Transmit1
// merely reports success.
const MonsterScripts warMachine = {
    {"Scripts/Monster/BOSS_JYG_200", Boss(skills, 0.1f, {toTheMiddle, leaveTheEnds})},
    {"Scripts/Monster/BOSS_JYG_447", Boss(arena447, 2,
                                          {{"SetMoveToTargetPos", SetPointWithoutTarget({8000, 0, 1543})},
                                           {"Transmit1", [](Monster&) { return NodeStatus::SUCCESS; }}})},
    {"Scripts/Monster/JYFB/JYBOSS_JYG_200",
     Boss(skills, 2, {toTheMiddle, leaveTheEnds, Shadows(1), Shadows(2)})},
    {"Scripts/Monster/XiuLuoTingYuan/HD_XLTY_JYG_000", Boss(eventArena, 2, {toTheMiddle, leaveTheEnds})},
};

}  // namespace
