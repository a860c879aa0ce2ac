// The fire caster (WXZY, WXZL and others): volleys, a rain and a breath of fire, a step through the air, and
// a magic shield, which the client raises. One boss of the main story chooses its attacks itself; another one
// leaves a decoy behind and steps out at the player's back.
#include <cmath>
#include <glm/trigonometric.hpp>

#include "client/Client.h"
#include "framework/monster/Monster.h"
#include "framework/monster/ScriptDriven.h"

namespace {

// The client itself plays FaLiHuDun, the magic shield.
enum SkillIndex { PuGong, YanBaoShu, HuoYanZhiYu, ShanXian, FaLiHuDun, LongZhiTuXi, HuoQiuShu };

// The 3.3 equals the action time of LongZhiTuXi in ofItsOwnMind, which shows this from entry, so
// the two belong together.
constexpr Particle breath = {"Particles\\TX_NPC_HuoShe_001.xml", 3.3f};
// Only the path is shared, as each user pairs it with its own time: end - 1 in FireRain, 3.2 in
// ofItsOwnMind.
constexpr std::string_view rain = "Particles\\TX_NPC_HuoYu_ST_001.xml";

void SoundBreath(SkillRun& run) {
  run.owner.PlaySoundOfEvent("Enemy_ZhongQing_Zhang", "Battle_ZhongQing_Zhang_LongZhiTuXi_01");
}

ActionsInfo Shots(int projectile, bool turns = true) {
  return {.m_damageActions = {At(1.4f).Projectile(projectile), At(2.7f).Projectile(projectile)},
          .m_fActionTime = 3.2f,
          .m_fTurnToTarget = turns};
}

// The hit has to come before the end, or the projectiles would be due after the action is over.
// The tower floors leave the least room, with 1.4 and 1.6.
ActionsInfo Volley(float hit, float end, bool turns, int projectile = 2, int count = 4) {
  return {.m_damageActions = {At(hit).Projectile(projectile).Arc(35, count)},
          .m_fActionTime = end,
          .m_fTurnToTarget = turns};
}

// A warning, and fire around the caster until a second before the end
ActionsInfo FireRain(Particle warning, const std::vector<float>& hits, float end) {
  // The caster's place is taken twice, so the rain falls where it stands at 1.2 and not where the
  // warning was shown. Hits count from the start of the action: in shortRain the first comes at
  // 1.5, 0.3 after the rain appears, and the rain's particle gets 3.6 - 1 = 2.6.
  return {.m_damageActions = {Aim(0.1f, AtSelf), Show(0.1f, warning), Aim(1.2f, AtSelf),
                              Show(1.2f, {rain, end - 1}), Each(hits, {At(0).Circle(400)})},
          .m_fActionTime = end,
          .during = Unbreakable};
}
constexpr Particle ring = {R"(Particles\TX_TongYong_YuJing_YuanXing_2_004.xml)", 1};
constexpr Particle fireRing = {R"(Particles\TX_TY_YuJing_Huo_001.xml)", 1};
const ActionsInfo shortRain = FireRain(fireRing, {1.5f, 1.8f, 2.1f, 2.4f, 2.7f, 3}, 3.6f);

// What all copies with a behaviour tree share
const SkillSet mainBoss = {
    {PuGong, Shots(2)},
    {YanBaoShu, Volley(1.3f, 1.9f, false)},
    {HuoYanZhiYu, FireRain(ring, {1.5f, 1.8f, 2.3f, 2.8f, 3.3f, 3.8f, 4.3f, 4.8f}, 6.6f)},
    {ShanXian, {.m_fActionTime = 1.9f}},
    {LongZhiTuXi,
     {.m_damageActions = {Each(Every(0.5f, 0.5f, 6), {At(0).Cone(500, 60)})}, .m_fActionTime = 3.3f}},
    {HuoQiuShu, {.m_damageActions = {At(0.8f)}, .m_fActionTime = 2, .m_fTurnToTarget = true}},
};

// Entries not named here are kept, so a change to ShanXian in mainBoss reaches the sets derived
// from it. Objects at this level are initialised from top to bottom, so a set must stand above
// those built from it and above the tables.
const SkillSet dungeonBoss = mainBoss.With({{YanBaoShu, Volley(1.1f, 1.6f, true)}, {HuoYanZhiYu, shortRain}});
const SkillSet dungeonElite = dungeonBoss.With(
    {{PuGong, Shots(16)},
     {YanBaoShu, Volley(1.1f, 1.6f, true, 16, 2)},
     {LongZhiTuXi,
      {.m_damageActions = {Each({0.5f, 1.5f, 2.5f}, {At(0).Cone(500, 10)})}, .m_fActionTime = 3.3f}}});
const SkillSet towerFloor9 = dungeonBoss.With({{YanBaoShu, Volley(1.4f, 1.6f, true)}});
const SkillSet towerFloor27 =
    dungeonBoss.With({{PuGong, Shots(2, false)}, {YanBaoShu, Volley(1.4f, 1.6f, false)}});

// The number goes into the shots alone, and the volley keeps Volley's default. Ordinary(17) shoots
// 17 twice but still spreads four of projectile 2.
SkillSet Ordinary(int projectile) {
  return dungeonBoss.With({{PuGong, Shots(projectile)}, {YanBaoShu, Volley(1.1f, 1.6f, false)}});
}

// What the client asks of a caster whose shield it raises.
template <class Caster>
struct Shielded : Caster {
  using Caster::Caster;
  float CPP_GetFleeRange() override { return 300; }  // the caster keeps that far away meanwhile
  float CPP_GetStateExistTim() override { return 8; }
  float CPP_GetWithstandDamage() override { return 2000; }
  std::string_view CPP_GetEffectFile() override { return "Particles\\TX_NPC_FaLiHuDun_ST_001.xml"; }
};
using CasterSettings = SettingsOf<Shielded<Monster>>;

// The bosses of scenes with an arena hold still for so long instead of breathing fire.
SkillSet Holding(float seconds) { return mainBoss.With({{LongZhiTuXi, {.m_fActionTime = seconds}}}); }

const Death ofArenaBoss = {0.2f, arenaBlockers};

// The inner braces fill the base part of CasterSettings, because designated initialisers cannot
// name members of a base.
CasterSettings Boss(const SkillSet& skills, const Death& death, const Intro& intro) {
  return {{.skills = skills, .death = death, .intro = intro}};
}
CasterSettings OrdinaryCaster(int projectile, bool pauses = false) {
  return {{.skills = Ordinary(projectile), .anger = Resentful, .pauses = pauses}};
}

CasterSettings StoryBoss() {
  CasterSettings boss = Boss(mainBoss, ofBoss, Intro::Shared);
  boss.phases = {{0.5f, {"MonsterTrigger3"}}};
  return boss;
}
// Holding(14) leaves LongZhiTuXi without damage actions, so the skill is nothing but 14 seconds of
// action time.
CasterSettings ArenaBoss(float holds, std::vector<Leaf> leaves) {
  CasterSettings boss = Boss(Holding(holds), ofArenaBoss, Intro::Shared);
  boss.leaves = std::move(leaves);
  return boss;
}

const Scripts<CasterSettings> fireCaster = {
    {"Scripts/Monster/BOSS_WXZY_200", StoryBoss()},
    {"Scripts/Monster/JQFB/BOSS_WXZY_200", Boss(dungeonBoss, ofBoss, Intro::Plain)},
    {"Scripts/Monster/JYFB/JYBOSS_WXZY_200", Boss(dungeonBoss, ofBoss, Intro::Shared)},
    {"Scripts/Monster/JYFB/JYJY_WXZY_200", Boss(dungeonElite, ofBoss, Intro::Plain)},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/Level27_WXZY_000", Boss(towerFloor27, {2}, Intro::Shared)},

    {"Scripts/Monster/PT_WXZL_200", OrdinaryCaster(1, true)},
    {"Scripts/Monster/PT_CYSS_200", OrdinaryCaster(2, true)},
    {"Scripts/Monster/JQFB/PT_WXZL_200", OrdinaryCaster(1)},
    {"Scripts/Monster/JYFB/JYPT_WXZL_200", OrdinaryCaster(17)},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/PT_WXZL_000", OrdinaryCaster(26)},

    {"Scripts/Monster/BOSS_HCW_200",
     ArenaBoss(14, {{"Transmit", TeleportTo(10872, 5709, -156)},
                    {"Transmit1", TeleportTo(10612, 3569, -275)},
                    {"ShadowActivation", FireTriggers({"FHZTrigger1", "FHZTrigger2"})}})},
    {"Scripts/Monster/BOSS_HCW_545", ArenaBoss(10, {{"Transmit", TeleportTo(2705, -3131, -86)},
                                                    {"Transmit1", TeleportTo(6138, -2161, 251)},
                                                    {"ShadowActivation", FireTriggers({"FHZTrigger1"})}})},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_HCW_200", Boss(mainBoss, ofBoss, Intro::Shared)},
};

// Twice in its life it steps out behind the player, for 3.5 seconds; a decoy holds its place meanwhile.
struct DecoyCaster : Shielded<Monster> {
  using Shielded::Shielded;

  // The count is tested before it serves as an index, which keeps it inside the two thresholds.
  // One call makes at most one step: a fall from 0.8 to 0.3 passes both thresholds, but the second
  // step waits for the next call. Zero never starts a step.
  void NofityCurHpPercent(float fraction) override {
    constexpr float thresholds[] = {0.67f, 0.33f};
    const bool lives = fraction > 0;
    if (lives && m_nTimesToSwift < 2 && fraction <= thresholds[m_nTimesToSwift]) SwiftAction();
  }
  // Death may come within the 3.5 seconds of a step, while the decoy still stands.
  void OnDie() override {
    Monster::OnDie();
    if (TiShenShu) TiShenShu->Remove();
  }

  bool bIsCanSwift = false;  // a step that the behaviour tree has not heard of yet

 private:
  void SwiftAction();
  Routine SwiftBackAction();

  // Steps made so far, and also the index of the threshold that is due next.
  int m_nTimesToSwift = 0;
  // True while a SwiftBackAction is waiting, so that a second one isn't started beside it.
  bool m_away = false;
  Ref<SceneEntity> TiShenShu;  // the decoy
  Vector3 m_left = {};         // where it stands
};

// Without a local player nothing is changed, not even the count, so the next call of
// NofityCurHpPercent below the threshold tries again.
void DecoyCaster::SwiftAction() {
  const PlayerCharacter* player = client.vornesk.GetLocalPlayer();
  if (!player) return;
  bIsCanSwift = true;
  self.GetController()->SetState(Vornesk::kBehaviorTree);
  const float yaw = glm::radians(player->GetOrientation().x);
  // The player's yaw gives the direction it faces, and the step goes 350 against it. With yaw 0
  // and the player at (100, 0) the caster lands at (-250, 0), at the player's height.
  Vector3 behind = player->GetPosition() - Vector3(std::cos(yaw), std::sin(yaw), 0) * 350.f;
  // Both points share the same z, so only the distance in the plane counts. If it is too far, x
  // and y are drawn anew around the origin and z stays.
  if (glm::distance(behind, Vector3(0, 20, behind.z)) > 900) {  // outside the arena
    behind.x = client.random.Real(1000) - 500;
    behind.y = client.random.Real(1000) - 500;
  }
  if (TiShenShu) TiShenShu->Remove();
  // This must be read before the teleport below, or the decoy would appear at the player's back
  // and the caster would have no place to return to.
  m_left = self.GetPosition();
  const auto decoy = client.scene.InstantiatePrefab(m_left, "Prefabs/Monster/TiShenShu_MuRen_001.vprefab");
  // Only the first entity of the prefab is kept. An empty result gives null, and SwiftBackAction
  // then leaves the caster where it is.
  TiShenShu = decoy.empty() ? nullptr : decoy.front();
  self.Teleport(behind);
  ++m_nTimesToSwift;
  if (!std::exchange(m_away, true)) self.Run(SwiftBackAction());
}

Routine DecoyCaster::SwiftBackAction() {
  co_await WaitForSecond(3.5f);
  // Cleared before the early return, so that a later step can start its own way back even when no
  // decoy was there.
  m_away = false;
  if (!TiShenShu) co_return;
  TiShenShu->Remove();
  self.Teleport(m_left);
}

// The cast holds because this leaf is registered only in withDecoy, whose monsters are
// DecoyCasters. Reading the flag also clears it, so one step answers SUCCESS once and FAILURE
// after that.
NodeStatus IsTimettoSwift(Monster& monster) {
  auto& caster = static_cast<DecoyCaster&>(monster);
  return std::exchange(caster.bIsCanSwift, false) ? NodeStatus::SUCCESS : NodeStatus::FAILURE;
}

const Scripts<SettingsOf<DecoyCaster>> withDecoy = {
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/Level9_WXZL_000",
     {{.skills = towerFloor9,
       .death = {2},
       .intro = Intro::Shared,
       .leaves = {{"IsTimettoSwift", IsTimettoSwift}}}}},
};

// Written out in full and not derived from mainBoss, so changes there don't reach this boss. In
// HuoYanZhiYu the last two hits reach only 250, after four that reach 400.
const SkillSet ofItsOwnMind = {
    {PuGong, {.m_damageActions = {At(1.4f), At(2.7f)}, .m_fActionTime = 3.3f}},
    {YanBaoShu,
     {.m_damageActions = {Each({0.4f, 1.4f}, {At(0).Projectile(1).Arc(35, 4)})},
      .m_fActionTime = 3.3f,
      .OnActionEnd = GoToShowTime}},
    {HuoYanZhiYu,
     {.m_damageActions = {Aim(AtEntry, AtSelf), Show(AtEntry, {rain, 3.2f}),
                          Each({0.5f, 1, 1.5f, 2}, {At(0).Cone(400, 360)}),
                          Each({2.5f, 3}, {At(0).Cone(250, 360)})},
      .m_fActionTime = 3.2f,
      .during = Unbreakable}},
    {ShanXian, {.m_fActionTime = 2, .OnActionEnd = GoToShowTime}},
    {LongZhiTuXi,
     {.m_damageActions = {Do(AtEntry, SoundBreath), Aim(AtEntry, AtSelf), Show(AtEntry, breath),
                          Each(Every(0.5f, 0.5f, 6), {At(0).Cone(500, 60)})},
      .m_fActionTime = 3.3f,
      .during = Unbreakable}},
    {HuoQiuShu, {.m_damageActions = {At(0.5f), At(1)}, .m_fActionTime = 2}},
};

// FaLiHuDun has a gate but no entry among the skills, as the client plays it. Its 600 is the
// widest gate and equals the reach, while the 500 of LongZhiTuXi matches the length of its cone.
const Scripts<SettingsOf<Shielded<ScriptDrivenMonster>, ScriptDriven>> scriptDriven = {
    {"Scripts/Monster/BOSS_WXZL_202",
     {{.skills = ofItsOwnMind,
       .gates = {{HuoYanZhiYu, UpTo(300)},
                 {ShanXian, UpTo(400)},
                 {FaLiHuDun, UpTo(600)},
                 {LongZhiTuXi, UpTo(500)}},
       .reach = 600,
       .offers = {{HuoQiuShu, 4.5f}},
       .dissolve = 2,
       .attackSounds = true}}},
};

}  // namespace
