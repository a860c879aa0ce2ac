// The monkey king (SWK): a boss with a staff, blasts that stray from his target, and phantoms and a tiger
// that the scene sends for him.
#include "client/Client.h"
#include "client/SharedTable.h"
#include "framework/monster/Monster.h"

namespace {

// Describes a staff fighter whose skills mix plain blows with attacks on spots drawn at random.
// For those, a pattern function turns a position into one or more spots, and the marks, effects
// and hits that follow in the list happen there. Phantoms and tiger are not part of the skills:
// leaves of the behaviour tree fire scene triggers for them, and another leaf reads from the
// shared table whether the phantoms are over. A second monster uses an edited copy of the skills
// and has none of these leaves.
enum SkillIndex {
  PuGong,
  QingTianZhu,
  HuoYanJinJing,
  HaoMaoHuanXiang,
  RuYiShenTie,
  BaiHuTuXi,
  ZhuQueGanLu,
  TaSuiLingXiao,
  FangSiJieAo,
  JinGangBuHuai
};

constexpr Particle smallMark = {R"(Particles\TX_TongYong_YuJing_YuanXing_0.5_001.xml)", 1};
constexpr Particle blast = {R"(Particles\TX_BOSS_SWK_HuoYanJinJing_02.xml)", 0.5f};
constexpr Particle largeMark = {R"(Particles\TX_TongYong_YuJing_YuanXing_1_002.xml)", 0.6f};
constexpr Particle stamp = {R"(Particles\TX_BOSS_SWK_TaSuiLingXiao_01.xml)", 0.5f};
constexpr Particle dust = {R"(Particles\TX_BOSS_SWK_TaSuiLingXiao_02.xml)", 1};

// The range is a template argument so that Stray<120> is a plain function that fits Pattern*, with
// no state to carry. It returns one spot: x strays by up to greatestX and y by up to 100 either
// way, while the height stays.
template <int greatestX>
std::vector<Vector3> Stray(AiCharacter& boss, Vector3 from) {
  const auto by = [&](int greatest) {
    return static_cast<float>(boss.client.random.Whole(-greatest, greatest));
  };
  return {from + Vector3{by(greatestX), by(100), 0}};
}

// Each mark strays from the one before it, the first from where the target stood. Then they blow up in turn,
// as hits 4 to 6: the marks count.
ActionsInfo StrayingBlasts(Pattern* stray) {
  // Mark 1 appears at 0.8, its blast at 1.4 + 0.2 = 1.6, and the hit 0.2 later at 1.8. Marks 2 and
  // 3 run 0.2 and 0.4 behind, so each mark gives a warning of one second.
  const auto blowUp = [](int mark) {
    const auto hit = At(0.2f).Spot(100).KnockDown(KnockDown_Blowup_High).As(mark + 3);
    // mark + 1 gives 2, 3 and 4, because the aim at entry comes before the three marks.
    return InTurn({1.4f + 0.2f * static_cast<float>(mark)}, {Show(0, blast), hit}, mark + 1);
  };
  return {.m_damageActions = {Aim(AtEntry),
                              Each({0.8f, 1, 1.2f}, {Aim(0, AtLatestSpot, stray), Show(0, smallMark)}),
                              blowUp(1), blowUp(2), blowUp(3)},
          .m_fActionTime = 2.9f};
}

// The target's place and eight around it, each at a distance of its own
std::vector<Vector3> DrawStamps(AiCharacter& boss, Vector3 target) {
  // Drawn anew for x and for y, so the corners are not on true diagonals: draws of 300 and 450 put
  // one at (-300, 450) from the target.
  const auto far = [&] { return static_cast<float>(boss.client.random.Whole(250, 500)); };
  std::vector<Vector3> spots;
  // Zero comes first, so the first spot is the target's own place, whatever far() draws.
  for (float x : {0.f, -1.f, 1.f}) {
    for (float y : {0.f, -1.f, 1.f}) spots.push_back(target + Vector3{x * far(), y * far(), 0});
  }
  return spots;
}

// HaoMaoHuanXiang and BaiHuTuXi have a length but no hits. In FangSiJieAo he turns before each of
// the six blows, and the six repeated hits from 3 to 3.9 all count as hit 1.
const SkillSet boss = {
    {PuGong,
     {.m_damageActions = {At(0.8f).Cone(300, 120).KnockBack(0.2f, 100, KnockBack_Center),
                          At(1.1f).Cone(300, 120).KnockBack(0.2f, 100, KnockBack_Center),
                          At(1.7f).Rect(400, 50).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.4f}},
    {QingTianZhu,
     {.m_damageActions = {At(1.5f).Rect(500, 100).KnockDown(KnockDown_Blowup_High)}, .m_fActionTime = 3.2f}},
    {HuoYanJinJing, StrayingBlasts(Stray<120>)},
    {HaoMaoHuanXiang, {.m_fActionTime = 3.4f}},
    {RuYiShenTie,
     {.m_damageActions = {At(1.1f).Rect(900, 100).KnockBack(1.2f, 450, KnockBack_UpLow)},
      .m_fActionTime = 2.6f}},
    {BaiHuTuXi, {.m_fActionTime = 4.4f}},
    {ZhuQueGanLu, {.m_damageActions = {At(1.9f).Projectile(98)}, .m_fActionTime = 2.8f}},
    {TaSuiLingXiao,
     {.m_damageActions = {Aim(0, AtTarget, DrawStamps), Show(0.7f, largeMark), Show(1.6f, stamp),
                          Show(1.6f, dust), At(1.7f).Spot(200).KnockDown(KnockDown_Blowup_High)},
      .m_fActionTime = 2.5f}},
    {FangSiJieAo,
     {.m_damageActions = {Each({1.5f, 1.8f, 2, 2.3f, 2.5f, 2.7f},
                               {Turn(0), At(0).Cone(300, 120).KnockBack(0.2f, 100, KnockBack_Center)}),
                          SwitchOn(2.7f, MovesToTarget),
                          At(3)
                              .Circle(200)
                              .KnockBack(0.1f, 20, KnockBack_Center, AttackerToTarget_Dir)
                              .Repeat(6, 0.18f)
                              .As(1),
                          Turn(4.7f), At(4.7f).Cone(200, 120).KnockBack(1, 350, KnockBack_UpLow)},
      .m_fActionTime = 5.8f}},
    {JinGangBuHuai, Rage(2.5f)},
};

// Indices count every entry of a skill, not just hits: in TaSuiLingXiao the aim and three effects
// take 0 to 3, so the hit is entry 4.
const SkillSet ordinary =
    boss.With({{HuoYanJinJing, StrayingBlasts(Stray<100>)}})
        .With(PuGong,
              [](ActionsInfo& blows) {
                blows.m_damageActions[0].m_fCheckRange = 200;
                blows.m_damageActions[1].m_fCheckRange = 200;
                // The third blow is a rectangle, so its reach is its length and not the check
                // range.
                blows.m_damageActions[2].m_fRectLength = 300;
              })
        .With(TaSuiLingXiao, [](ActionsInfo& stamps) { stamps.m_damageActions[4].m_fCheckRange = 150; });

// Gives a definite answer on each call and changes nothing; the flag belongs to the client's
// shared table, not to this monster.
std::optional<NodeStatus> IfSWKHuanYing(Monster& monster) {
  return monster.self.client.shared.IfHuanYingOver ? NodeStatus::SUCCESS : NodeStatus::FAILURE;
}

const MonsterScripts monkeyKing = {
    {"Scripts/Monster/BOSS_SWK_000",
     {.skills = boss,
      .anger = QuickTempered,
      .death = ofBoss,
      .intro = Intro::Shared,
      .leaves = {{"Transmit1", TeleportTo(134, -11618, -105)},
                 {"Transmit2", TeleportTo(-383, -18110, -215)},
                 {"HuanYingTrigger", FireTriggers({"HuanXiangTrigger"})},
                 {"BaiHuTrigger", FireTriggers({"BaiHuTrigger"})},
                 {"IfSWKHuanYing", IfSWKHuanYing}}}},
    {"Scripts/Monster/PT_SWK_000",
     {.skills = ordinary, .anger = QuickTempered, .death = ofBoss, .intro = Intro::Shared}},
};

}  // namespace
