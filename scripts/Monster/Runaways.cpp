// Runners and money monsters, which the player has to catch.
#include "client/Client.h"
#include "framework/monster/Monster.h"

namespace {

// Supplies the leaves by which fleeing monsters choose where to run, and one that takes a monster
// away. A goal is a fixed point, one of a list or a random point in a rectangle; in each case it
// ends in SetPointWithoutTarget, whose result answers for the leaf. Vanishing first moves the
// monster far below the scene and then has it die for the local player; without a player it just
// stays down there, and the answer is SUCCESS either way.
std::optional<NodeStatus> Vanish(Monster& runner) {
  runner.self.Teleport({0, 0, -10000});
  if (PlayerCharacter* player = runner.self.client.vornesk.GetLocalPlayer())
    runner.self.BeKilledForDalo(*player, true);
  return NodeStatus::SUCCESS;
}
// The goal is the same on each call, despite the leaf's name.
MonsterSettings Runner(Vector3 goal) {
  return {.skills = {},
          .anger = Unshaken,
          .leaves = {{"RandomMoveTarget", SetPointWithoutTarget(goal)}, {"KillSelfByScript", Vanish}}};
}

struct Spot {
  float x;
  float y;
};
// The leaf outlives this call, so it owns the list. The list must not be empty: the draw runs from
// 0 to size - 1, which is 0 to 7 for eight spots.
Leaf RunToOneOf(std::vector<Spot> spots) {
  return {"RandomMoveTarget", [spots = std::move(spots)](Monster& monster) {
            const Spot& spot = spots[monster.self.client.random.Whole(0, static_cast<int>(spots.size()) - 1)];
            // SetPointWithoutTarget only makes an answer; the second pair of brackets runs it for
            // this monster.
            return SetPointWithoutTarget({spot.x, spot.y, 5})(monster);
          }};
}
struct Range {
  int least;
  int greatest;
};
// Both ranges are copied into the leaf, since the parameters are gone when it runs.
Leaf RunWithin(Range x, Range y) {
  return {"RandomMoveTarget", [=](Monster& monster) {
            const auto draw = [&](Range range) {
              return static_cast<float>(monster.self.client.random.Whole(range.least, range.greatest));
            };
            // Drawn into a name first, so x plainly takes its random number before y.
            const float goalX = draw(x);
            return SetPointWithoutTarget({goalX, draw(y), 5})(monster);
          }};
}
MonsterSettings Money(std::vector<Leaf> leaves) {
  return {.skills = {}, .anger = Unshaken, .leaves = std::move(leaves)};
}

enum SkillIndex { PuGong, KuGuYongShi_GuRouXiangLian, KuGuYongShi_ShouDaoQinLai, KuGuYongShi_KuGuTieQuan };
// In KuGuYongShi_ShouDaoQinLai the second hit reverses direction: the first throws the target 350
// away, the second 450 towards the attacker.
const SkillSet moneySkills = {
    {PuGong,
     {.m_damageActions = {At(0.3f).Cone(200, 60).KnockBack(0.1f, 50, KnockBack_Center),
                          At(0.7f).Cone(200, 60).KnockBack(0.8f, 150, KnockBack_UpLow)},
      .m_fActionTime = 1.3f}},
    {KuGuYongShi_GuRouXiangLian,
     {.m_damageActions = {At(1.8f).Cone(250, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 4.6f,
      .m_fActionDistance = 120,
      .during = Unbreakable}},
    {KuGuYongShi_ShouDaoQinLai,
     {.m_damageActions = {At(1.7f).Rect(600, 120).KnockBack(0.7f, 350, KnockBack_UpLow),
                          At(2.9f).Rect(600, 120).KnockBack(0.8f, 450, KnockBack_UpLow,
                                                            TargetToAttacker_Dir)},
      .m_fActionTime = 3.6f}},
    {KuGuYongShi_KuGuTieQuan,
     {.m_damageActions = {At(0.7f).Cone(200, 60).KnockBack(0.1f, 50, KnockBack_Center),
                          At(1.2f).Cone(200, 60).KnockBack(0.1f, 80, KnockBack_Center),
                          At(2).Cone(250, 60).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 3.4f}},
};

// PT_Money_000 is the one entry with skills. PT_Money_Yellow gets an empty list, so it has no
// RandomMoveTarget leaf from here.
const MonsterScripts runaways = {
    {"Scripts/Monster/HuoDongMonster/HD_WuJiBaoKu_01", Runner({-106, 161, -1165.5f})},
    {"Scripts/Monster/HuoDongMonster/HD_WuJiBaoKu_B_01", Runner({404, -350, -1165.5f})},
    {"Scripts/Monster/JQFB/PT_Money_000",
     {.skills = moneySkills,
      .anger = Grudging,
      .leaves = {RunToOneOf({{250, 750},
                             {-300, -500},
                             {-600, -100},
                             {-320, -650},
                             {250, -900},
                             {800, -650},
                             {1000, -50},
                             {600, 300}})}}},
    {"Scripts/Monster/JQFB/PT_Money_Red",
     Money({RunToOneOf({{200, 700}, {-300, 450}, {-550, -100}, {-300, -600}, {0, -850}, {590, -60}})})},
    {"Scripts/Monster/JQFB/PT_Money_Green", Money({RunWithin({-200, 600}, {-400, 300})})},
    {"Scripts/Monster/JQFB/PT_Money_Purple", Money({RunWithin({-300, 700}, {-500, 400})})},
    {"Scripts/Monster/JQFB/PT_Money_Yellow", Money({})},
};

}  // namespace
