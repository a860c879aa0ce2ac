// The heavenly king with the four-point strike (GMTW): a boss that marks the ground around its target and
// strikes there, and sends a bomb after it.
#include "client/Client.h"
#include "framework/monster/Monster.h"

namespace {

// Builds the attacks of one boss in two looks, one for the main story and one for the story
// dungeon. Functions hold the course of the marked attacks (aim, warning, effect, hits) and take
// the particles, ranges and some times as arguments, so both sets share the same rhythm. The aim
// always comes first, because the marks and the hits after it use the spots it has fixed. The two
// sets are written out separately, and only mainStory has JuDuXinXing with its bomb.
enum SkillIndex { PuGong, DaLangTaoSha, TianWangShenGong, FuKongSiLianJi, QinNaShou, DuHaiWuYa, JuDuXinXing };

constexpr Particle tuskMark = {R"(Particles\TX_TongYong_YuJing_YuanXing_2_004.xml)", 2.5f};
constexpr Particle tusks = {R"(Particles\TX_Boss_GuangMuTianWang_LiaoYaXuanFeng_003.xml)", 1};
constexpr Particle pointMark = {R"(Particles\TX_TongYong_YuJing_YuanXing_1_002.xml)", 0.6f};
constexpr Particle pointBlast = {R"(Particles\TX_Boss_GuangMuTianWang_ShuangGuanQiXia_002.xml)", 1};
constexpr Particle stepMark = {R"(Particles\TX_TongYong_YuJing_YuanXing_1.5_003.xml)", 1.2f};
constexpr Particle steps = {R"(Particles\TX_Boss_GuangMuTianWang_XianTingXinBu_003.xml)", 1};
constexpr Particle bomb = {R"(Particles\TX_Boss_GuangMuTianWang_ZhaDan_003.xml)", 2};

// The story dungeon shows fire and shells in their place.
constexpr Particle fireMark = {R"(Particles\TX_TY_YuJing_Huo_001.xml)", 2};
// The same effect as shortFire, but with 2.1 for the single long blow where the four quick blasts
// get 1.
constexpr Particle longFire = {R"(Particles\TX_Boss_HongLianChanMu_BaoLieHuoYan_001.xml)", 2.1f};
constexpr Particle shellMark = {R"(Particles\TX_YuJing_PaoDan_001.xml)", 0.6f};
constexpr Particle shortFire = {R"(Particles\TX_Boss_HongLianChanMu_BaoLieHuoYan_001.xml)", 1};
constexpr Particle witherMark = {R"(Particles\TX_YuJing_SiWangDiaoLing_001.xml)", 1};
constexpr Particle wither = {R"(Particles\TX_Boss_LCX_SWDL_001.xml)", 2.7f};

// The effect starts at 2.4 in any case, so the hit should come shortly after it; the callers pass
// 2.6 and 2.7.
ActionsInfo MarkedBlow(const Particle& mark, const Particle& strike, float hit, gKnockDownActionType fall) {
  return {.m_damageActions = {Aim(AtEntry), Show(0.1f, mark), Show(2.4f, strike),
                              At(hit).Spot(400).KnockDown(fall)},
          .m_fActionTime = 3.6f};
}

// The target's own spot, and one on each of three sides of it
std::vector<Vector3> FourPoints(AiCharacter& owner, Vector3 centre) {
  struct Way {
    float x, y;
    // The shortest distance along an axis; one way in the last row lowers it to 100.
    int least = 200;
  };
  // Each row is one side, and one of its three ways is drawn. The numbers are signs, and a 0 drops
  // that axis.
  constexpr Way sides[][3] = {
      {{-1, 0}, {1, 0}, {0, -1}}, {{0, 1}, {-1, -1}, {1, 1}}, {{-1, 1}, {1, -1}, {1, -1, 100}}};
  RandomSource& random = owner.client.random;
  std::vector<Vector3> points = {centre};
  for (const auto& side : sides) {
    const Way& way = side[random.Whole(0, 2)];
    // Both distances are drawn even if the way uses only one. With the way (-1, 0), x = 250 and y
    // = 220, the point lies 250 to one side and the 220 has no effect.
    const auto x = static_cast<float>(random.Whole(way.least, 300));
    const auto y = static_cast<float>(random.Whole(way.least, 300));
    points.push_back(centre + Vector3(way.x * x, way.y * y, 0));
  }
  return points;
}

// The spots are drawn once, at the aim, so the blasts come down where the marks were. FourPoints
// gives four spots and there are four times, one for each; with 0.3 added the hits fall at 1.7,
// 1.9, 2.1 and 2.3. Another spot would need another time.
ActionsInfo FourPointStrike(const Particle& mark, const Particle& blast, float range) {
  return {.m_damageActions = {Aim(0, AtTarget, FourPoints), Show(0.7f, mark),
                              InTurn({1.4f, 1.6f, 1.8f, 2},
                                     {Show(0, blast), At(0.3f).Spot(range).KnockDown(KnockDown_Down)})},
          .m_fActionTime = 3.2f,
          .during = Unbreakable};
}

// The aim is taken only at entry, so the six hits from 1.5 to 3 fall on the same spot and a target
// that walks out escapes the rest.
ActionsInfo SixStrikes(const Particle& mark, const Particle& strike, float range) {
  return {.m_damageActions = {Aim(AtEntry), Show(0.1f, mark), Show(1, strike),
                              Each({1.5f, 1.8f, 2.1f, 2.4f, 2.7f, 3}, {At(0).Spot(range)})},
          .m_fActionTime = 4.5f};
}

// The caller gives time and shape, and the push is added here. The hit must come before the end at
// 3.
ActionsInfo Throw(DamageAction hit) {
  return {.m_damageActions = {hit.KnockBack(0.8f, 350, KnockBack_UpLow)}, .m_fActionTime = 3};
}

// The fewer the bomb catches, the harder it hits each; a crowd goes unharmed.
int BombHit(int caught) { return caught <= 3 ? 5 - caught : 0; }

// JuDuXinXing aims again at 6.1, so the hit follows a target that moved after the bomb was shown
// at 6. By BombHit one victim gets 4, three get 2 each, and four or more get 0.
const SkillSet mainStory = {
    {PuGong,
     {.m_damageActions = {At(1.1f).Rect(500, 50).KnockBack(0.2f, 150, KnockBack_Center)},
      .m_fActionTime = 2.5f}},
    {DaLangTaoSha,
     {.m_damageActions = {At(2.2f).Cone(500, 60).KnockBack(0.2f, 150, KnockBack_Center)},
      .m_fActionTime = 3.3f}},
    {TianWangShenGong, MarkedBlow(tuskMark, tusks, 2.6f, KnockDown_Blowup_High)},
    {FuKongSiLianJi, FourPointStrike(pointMark, pointBlast, 200)},
    {QinNaShou, Throw(At(2).Rect(500, 50))},
    {DuHaiWuYa, SixStrikes(stepMark, steps, 300)},
    {JuDuXinXing,
     {.m_damageActions = {At(1).Projectile(23), Aim(6), Show(6, bomb), Aim(6.1f),
                          At(6.1f).Spot(300).As(BombHit)},
      .m_fActionTime = 7}},
};

const SkillSet storyDungeon = {
    {PuGong, {.m_damageActions = {At(1.1f).Projectile(8)}, .m_fActionTime = 2.5f, .m_fTurnToTarget = true}},
    {DaLangTaoSha,
     {.m_damageActions = {At(2.2f).Projectile(8).Arc(15, 10)},
      .m_fActionTime = 3.3f,
      .m_fTurnToTarget = true}},
    {TianWangShenGong, MarkedBlow(fireMark, longFire, 2.7f, KnockDown_Down)},
    {FuKongSiLianJi, FourPointStrike(shellMark, shortFire, 150)},
    {QinNaShou, Throw(At(1.9f).Circle(200))},
    {DuHaiWuYa, SixStrikes(witherMark, wither, 400)},
};

const MonsterScripts fourPointKing = {
    {"Scripts/Monster/BOSS_GMTW_200",
     {.skills = mainStory, .anger = QuickTempered, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JQFB/BOSS_GMTW_200",
     {.skills = storyDungeon, .death = ofBoss, .intro = Intro::BannerAndMap}},
};

}  // namespace
