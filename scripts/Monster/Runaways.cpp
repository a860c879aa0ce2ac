// Monsters that hardly fight: things to be picked up, runners and money monsters to be caught, a dummy to be
// struck, an actor that shows its moves.
#include <cmath>

#include "client/Client.h"
#include "framework/monster/Monster.h"

namespace {

// Gone once the player is about as high as it lies.
LeafAnswer PickUp(std::string_view effect) {
  return [effect](Monster& monster) {
    AiCharacter& self = monster.self;
    PlayerCharacter* player = self.client.vornesk.GetLocalPlayer();
    if (player && std::abs(self.GetPosition().z - player->GetPosition().z) < 120) {
      const Vector3 place = self.GetPosition() + Vector3(0, 0, 40);
      self.BeKilledForDalo(*player, false);
      self.client.scene.CreateEffect(place, effect, "Dead");
    }
    return NodeStatus::SUCCESS;
  };
}
MonsterSettings Pickup(std::string_view effect) {
  return {.skills = {}, .anger = Unshaken, .death = {0.2f}, .leaves = {{"KillSelfByScript", PickUp(effect)}}};
}

class SpecialPickup : public Script {
 public:
  using Script::Script;
  std::optional<int> OnAiSPSpawn() override { return -1; }
};

std::optional<NodeStatus> Vanish(Monster& runner) {
  runner.self.Teleport({0, 0, -10000});
  if (PlayerCharacter* player = runner.self.client.vornesk.GetLocalPlayer())
    runner.self.BeKilledForDalo(*player, true);
  return NodeStatus::SUCCESS;
}
MonsterSettings Runner(Vector3 goal) {
  return {.skills = {},
          .anger = Unshaken,
          .leaves = {{"RandomMoveTarget", SetPointWithoutTarget(goal)}, {"KillSelfByScript", Vanish}}};
}

struct Spot {
  float x;
  float y;
};
Leaf RunToOneOf(std::vector<Spot> spots) {
  return {"RandomMoveTarget", [spots = std::move(spots)](Monster& monster) {
            const Spot& spot = spots[monster.self.client.random.Whole(0, static_cast<int>(spots.size()) - 1)];
            return SetPointWithoutTarget({spot.x, spot.y, 5})(monster);
          }};
}
struct Range {
  int least;
  int greatest;
};
Leaf RunWithin(Range x, Range y) {
  return {"RandomMoveTarget", [=](Monster& monster) {
            const auto draw = [&](Range range) {
              return static_cast<float>(monster.self.client.random.Whole(range.least, range.greatest));
            };
            const float goalX = draw(x);
            return SetPointWithoutTarget({goalX, draw(y), 5})(monster);
          }};
}
MonsterSettings Money(std::vector<Leaf> leaves) {
  return {.skills = {}, .anger = Unshaken, .leaves = std::move(leaves)};
}

enum SkillIndex { PuGong, KuGuYongShi_GuRouXiangLian, KuGuYongShi_ShouDaoQinLai, KuGuYongShi_KuGuTieQuan };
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

enum DummySkillIndex { MuRen_DiDongShanYao = 1 };
const SkillSet dummySkills = {
    {PuGong,
     {.m_damageActions = {At(0.8f).Cone(200, 120).KnockBack(0.1f, 50, KnockBack_Center)},
      .m_fActionTime = 1.6f}},
    {MuRen_DiDongShanYao,
     {.m_damageActions = {Each({0.7f, 1.4f}, {At(0).Cone(200, 120).KnockBack(0.5f, 20, KnockBack_UpLow)}),
                          Each({3.3f, 3.3f}, {At(0).Cone(2000, 360).KnockBack(0.8f, 10, KnockBack_UpLow)})},
      .m_fActionTime = 4.7f}},
};

// Complains when it is hurt, but not more than once in 3 s.
class Dummy : public Monster {
 public:
  using Monster::Monster;
  void NofityCurHpPercent(float) override {
    const double now = self.client.clock.now;
    GamePlayingModule* module = self.client.game.GetGamePlayingModule();
    if (!module || now < m_silentUntil) return;
    module->ShowSceneDlg(81186, 81187, -1);
    m_silentUntil = now + 3;
  }

 private:
  double m_silentUntil = 0;
};
struct DummySettings : MonsterSettings {
  using Script = Dummy;
};

const SkillSet moves = {{0, {.m_fActionTime = 6.43f}}, {1, {.m_fActionTime = 6.23f}},
                        {2, {.m_fActionTime = 4.23f}}, {3, {.m_fActionTime = 6.33f}},
                        {4, {.m_fActionTime = 5}},     {5, {.m_fActionTime = 5}}};

const MixedScripts runaways = {
    "Scripts/Monster/",
    {
        {"HuoDongMonster/HD_DXX_01", Pickup(R"(Particles\TX_CJ_DaXingXing_01)")},
        {"HuoDongMonster/MoNeng", Pickup(R"(Particles\TX_TY_MoNeng_002.xml)")},
        {"HuoDongMonster/MoNengSP", Alone<SpecialPickup>{}},
        {"HuoDongMonster/HD_WuJiBaoKu_01", Runner({-106, 161, -1165.5f})},
        {"HuoDongMonster/HD_WuJiBaoKu_B_01", Runner({404, -350, -1165.5f})},
        {"JQFB/PT_Money_000", MonsterSettings{.skills = moneySkills,
                                              .anger = Grudging,
                                              .leaves = {RunToOneOf({{250, 750},
                                                                     {-300, -500},
                                                                     {-600, -100},
                                                                     {-320, -650},
                                                                     {250, -900},
                                                                     {800, -650},
                                                                     {1000, -50},
                                                                     {600, 300}})}}},
        {"JQFB/PT_Money_Red",
         Money({RunToOneOf({{200, 700}, {-300, 450}, {-550, -100}, {-300, -600}, {0, -850}, {590, -60}})})},
        {"JQFB/PT_Money_Green", Money({RunWithin({-200, 600}, {-400, 300})})},
        {"JQFB/PT_Money_Purple", Money({RunWithin({-300, 700}, {-500, 400})})},
        {"JQFB/PT_Money_Yellow", Money({})},
        {"HuoDongMonster/HD_MuRen_000", DummySettings{{.skills = dummySkills,
                                                       .anger = {.m_fSmileSpeed = 0.01f,
                                                                 .grace = 0,
                                                                 .m_fTimeToAngry = 0.3f,
                                                                 .reroll = 0.1f,
                                                                 .spread = 0}}}},
        {"dongzuoshow_TieDan",
         MonsterSettings{
             .skills = moves, .anger = Unshaken, .death = {2, arenaBlockers}, .intro = Intro::Shared}},
    }};

}  // namespace
