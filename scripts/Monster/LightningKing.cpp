// The heavenly king with lightning patterns (DWTW): its storm strikes ten points of the arena one after
// another and spares one side, which it shows beforehand. In dungeons it strikes where its target stood
// instead.
#include "client/Client.h"
#include "framework/monster/Monster.h"

namespace {

// Gives the king five skills of plain timed blows and one, BaoYuLiHua, whose form depends on the
// place. In the main story DrawStorm picks a prepared storm and returns a list of spots, and the
// steps of the skill refer to that list by position. The dungeon table swaps this for hits on a
// single spot and needs no points of the arena.
enum SkillIndex { PuGong, DouZhuanQianKun, BaoYuLiHua, ShenBingTianJiang, FanYunFuYu, TianWaiFeiXian };

constexpr Particle shelter = {R"(Particles\TX_TongYong_ZhiShi_001.xml)", 7.7f};
constexpr Particle lightning = {R"(Particles\TX_BOSS_DuoWenTianWang_LeiDian_001.xml)", 2.6f};
constexpr Particle burst = {R"(Particles\TX_Boss_DuoWenTianWang_BaoYuLiHua_001.xml)", 2.6f};

// Twelve points of the arena: four around its middle, eight further out.
constexpr float points[][2] = {{127, 185},   {170, -120}, {-181, 132}, {-120, -170},
                               {379, 270},   {446, -133}, {269, -380}, {-146, -440},
                               {-383, -266}, {-454, 135}, {-275, 381}, {143, 451}};
// The strikes are indices into points and have to lie between 0 and 11.
struct Storm {
  float shelter[2];  // near the two points that it spares
  int strikes[10];   // the points in their turn
};
// Each row leaves out two neighbouring outer points, and its shelter lies by them: the first lacks
// 10 and 11, at (-275, 381) and (143, 451), and shows (-75, 545). Nothing checks this, so a
// changed row must keep shelter and gap together.
constexpr Storm storms[] = {
    {{-75, 545}, {0, 1, 2, 9, 3, 8, 4, 7, 6, 5}},
    {{452, 60}, {6, 3, 9, 8, 2, 1, 7, 0, 11, 10}},
    {{-526, -76}, {1, 2, 11, 10, 6, 3, 5, 4, 7, 0}},
    {{80, -512}, {3, 9, 8, 2, 11, 10, 0, 5, 1, 4}},
};

// The shelter, then the strikes.
std::vector<Vector3> DrawStorm(AiCharacter& boss, Vector3) {
  // Both ends count, so 3 is the last row; another storm needs a higher bound here.
  const Storm& storm = storms[boss.client.random.Whole(0, 3)];
  const auto inArena = [](const float(&point)[2]) { return Vector3(point[0], point[1], 8826); };
  // The shelter must come first: the skill shows spot 1 as the shelter and starts its strikes at
  // spot 2.
  std::vector<Vector3> spots = {inArena(storm.shelter)};
  for (int strike : storm.strikes) spots.push_back(inArena(points[strike]));
  return spots;
}

// The ten times of BaoYuLiHua match the ten strikes of a storm. The bolts are shown from 3 to 7.5,
// and each hits 0.2 later, so the last lands at 7.7. The shelter appears at 0.1, which leaves
// about three seconds to reach it.
const SkillSet mainStory = {
    {PuGong,
     {.m_damageActions = {At(1.2f).Rect(600, 100).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.2f}},
    {DouZhuanQianKun,
     {.m_damageActions = {At(1.1f).Rect(500, 150).KnockBack(1.2f, 400, KnockBack_UpLow)},
      .m_fActionTime = 3.8f}},
    {BaoYuLiHua,
     {.m_damageActions = {Aim(0, InArena, DrawStorm), Show(0.1f, shelter).On(1),
                          InTurn(Every(3, 0.5f, 10),
                                 {Show(0, lightning), At(0.2f).Spot(200).KnockDown(KnockDown_Down)}, 2)},
      .m_fActionTime = 9.3f}},
    {ShenBingTianJiang,
     {.m_damageActions = {At(1.7f).Cone(250, 160).KnockBack(0.2f, 150, KnockBack_Center),
                          At(2.2f).Cone(250, 160).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 3.2f,
      .m_fActionDistance = 50}},
    {FanYunFuYu,
     {.m_damageActions = {At(0.6f).Cone(500, 120).KnockBack(0.2f, 200, KnockBack_Center),
                          At(1).Cone(400, 120).KnockBack(0.2f, 200, KnockBack_Center),
                          At(1.4f).Cone(350, 120).KnockBack(1.2f, 450, KnockBack_UpLow)},
      .m_fActionTime = 3.3f}},
    {TianWaiFeiXian,
     {.m_damageActions = {At(1.5f).Cone(300, 150).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.5f,
      .m_fActionDistance = 100}},
};

// BaoYuLiHua aims once and hits that same spot five times between 1.7 and 2.6, within 400.
// TianWaiFeiXian is replaced as a whole, so it also loses the action distance of 100 that it had
// in the main story.
const SkillSet dungeons =
    mainStory
        .With({{PuGong,
                {.m_damageActions = {At(1.2f).Cone(400, 120).KnockBack(1, 400, KnockBack_UpLow)},
                 .m_fActionTime = 2.2f}},
               {BaoYuLiHua,
                {.m_damageActions = {Aim(AtEntry), Show(0.1f, burst),
                                     Each({1.7f, 1.9f, 2.1f, 2.3f, 2.6f}, {At(0).Spot(400)})},
                 .m_fActionTime = 3.8f}},
               {TianWaiFeiXian,
                {.m_damageActions = {At(1.5f).Circle(200).KnockBack(0.8f, 350, KnockBack_UpLow)},
                 .m_fActionTime = 2.5f}}})
        .With(ShenBingTianJiang, [](ActionsInfo& blows) { blows.m_fActionDistance = 0; });

// Only the king of the main story has an anger of its own; both dungeon entries leave it at the
// default.
const MonsterScripts lightningKing = {
    {"Scripts/Monster/BOSS_DWTW_100",
     {.skills = mainStory, .anger = QuickTempered, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JQFB/BOSS_DWTW_100",
     {.skills = dungeons, .death = ofBoss, .intro = Intro::BannerAndMap}},
    {"Scripts/Monster/JYFB/JYBOSS_DWTW_100", {.skills = dungeons, .death = ofBoss, .intro = Intro::Shared}},
};

}  // namespace
