// The fan lady (TSGZ): a boss who draws everybody towards her, throws them back, and lets fire rain on ground
// that she has marked.
#include "client/Client.h"
#include "framework/monster/Monster.h"
#include "framework/scene/Steps.h"

namespace {

// Defines two variants of the boss, the elite one a copy of the main one in which only the rain of
// fire differs. FireRain takes the aiming step from its caller: the main table picks one of four
// fixed patterns in the arena, the elite table lays a cross around the target. FengJuanCanYun and
// the elite phases act by firing triggers instead of dealing hits themselves.
enum SkillIndex { PuGong, TieShanPaiDa, TianXuanDiZhuan, ShanFengDianHuo, FengJuanCanYun, ZiLv };

constexpr Particle mark = {R"(Particles\TX_TongYong_YuJing_YuanXing_1_002.xml)", 1.5f};
constexpr Particle fire = {R"(Particles\TX_BOSS_TSGZ_ShanFengDianHuo_01.xml)", 2.6f};

// Four ways for the fire to cross her arena
struct Rain {
  float x[10], y[10];
};
// x and y are read in pairs, so the first drop of the first row falls at (2200, 1500). Each row
// needs ten of both, as missing numbers would become 0.
constexpr Rain rains[] = {
    {{2200, 1200, 1400, 1800, 1800, 1500, 2100, 2500, 2300, 2400},
     {1500, 1200, 900, 1000, 400, 1400, 400, 650, 1000, 300}},
    {{2100, 1300, 2700, 2200, 1600, 1800, 1800, 2400, 2400, 2600},
     {500, 1500, 800, 1500, 1000, 1600, 1000, 1300, 600, 500}},
    {{1500, 2200, 2200, 1700, 1300, 1800, 1000, 2000, 2300, 2200},
     {1600, 1200, 1600, 1400, 1000, 500, 1500, 700, 800, 500}},
    {{1300, 1600, 1700, 2300, 2000, 1800, 2300, 2500, 2400, 2700},
     {1600, 1000, 1700, 1700, 600, 1300, 1300, 600, 700, 900}},
};

std::vector<Vector3> DrawRain(AiCharacter& boss, Vector3) {
  // Both bounds can be drawn and match the four rows of rains; a fifth row needs a 4 here.
  const Rain& rain = rains[boss.client.random.Whole(0, 3)];
  std::vector<Vector3> spots;
  // These are places in the arena itself, all at one height, so the centre passed as second
  // parameter plays no part.
  for (int i = 0; i < 10; ++i) spots.emplace_back(rain.x[i], rain.y[i], -470);
  return spots;
}

const std::vector<Vector3> crossOfFire = {{0, 0, 0},       {200, 200, 0},  {-200, -200, 0},
                                          {200, -200, 0},  {-200, 200, 0}, {400, 400, 0},
                                          {-400, -400, 0}, {400, -400, 0}, {-400, 400, 0}};

// strikes has to match the number of aimed spots, ten or nine. Strikes begin at 1.7 s, 0.1 s
// apart, and each hits 0.2 s after its fire shows, so the tenth lands at 1.7 + 0.9 + 0.2 = 2.8 s,
// right at the end of the action.
ActionsInfo FireRain(SkillStep aim, int strikes) {
  return {.m_damageActions = {aim, Show(0.1f, mark),
                              InTurn(Every(1.7f, 0.1f, strikes),
                                     {Show(0, fire), At(0.2f).Spot(200).KnockDown(KnockDown_Blowup_High)})},
          .m_fActionTime = 2.8f};
}

// Twenty pulls have nineteen gaps, hence the pulls - 1 below: 5.6 / 19 is about 0.29 s, and they
// run from 3.7 to 9.3 s, within the 10 s of the skill.
constexpr int pulls = 20;

const SkillSet mainStory = {
    {PuGong,
     {.m_damageActions = {At(1.7f).Cone(300, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 3.8f}},
    {TieShanPaiDa,
     {.m_damageActions = {At(1.5f).Rect(400, 100).KnockDown(KnockDown_Blowup_High),
                          Each({2.4f, 2.9f, 3.3f}, At(0).Rect(400, 100).KnockDown(KnockDown_Down))},
      .m_fActionTime = 4.9f}},
    {TianXuanDiZhuan,
     {.m_damageActions = {At(3.7f)
                              .Circle(600)
                              .KnockBack(0.1f, 10, KnockBack_Center, TargetToAttacker_Dir)
                              .Repeat(pulls, 5.6f / (pulls - 1))},
      .m_fActionTime = 10,
      .during = MovesToTarget}},
    {ShanFengDianHuo, FireRain(Aim(0, InArena, DrawRain), 10)},
    {FengJuanCanYun,
     {.m_damageActions = {Do(2, [](SkillRun& run) { FireTrigger(run.owner.client, "YinShenTrigger1"); })},
      .m_fActionTime = 8}},
    {ZiLv,
     {.m_damageActions = {At(2.4f).Circle(400).KnockBack(1, 400, KnockBack_UpLow, AttackerToTarget_Dir)},
      .m_fActionTime = 3.2f}},
};

const SkillSet eliteDungeon = mainStory.With({{ShanFengDianHuo, FireRain(Aim(0, AtTarget, crossOfFire), 9)}});

// From either end of the arena
void SendFireWave(Monster& boss) {
  Client& client = boss.self.client;
  FireTrigger(client, client.random.Whole(0, 1) == 0 ? "HuoLangTrigger1" : "HuoLangTrigger2");
}

const MonsterScripts fanLady = {
    {"Scripts/Monster/BOSS_TSGZ_200",
     {.skills = mainStory, .anger = QuickTempered, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JYFB/JYBOSS_TSGZ_200",
     {.skills = eliteDungeon,
      .anger = QuickTempered,
      .death = {2},
      .intro = Intro::Shared,
      .phases = {{0.9f, {}, SendFireWave},
                 {0.8f, {}, SendFireWave},
                 {0.7f, {"MonsterTrigger1"}, SendFireWave},
                 {0.6f, {}, SendFireWave},
                 {0.5f, {}, SendFireWave},
                 {0.4f, {"MonsterTrigger2"}, SendFireWave},
                 {0.3f, {}, SendFireWave},
                 {0.2f, {}, SendFireWave}}}},
};

}  // namespace
