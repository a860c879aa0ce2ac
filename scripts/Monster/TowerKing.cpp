// The tower king (GML): a boss whose cracks close in on the spot where its target stood, before the ground
// there breaks. It keeps its arena: who has got above or below that is put back into it.
#include "client/Client.h"
#include "framework/monster/Monster.h"

namespace {

// The strike with the cracks works on three points in run.aimed: where the target stood, and one
// for either crack of a pair. Aim fills them, CloseIn moves the cracks twice and then checks the
// arena, and SinkCracks takes the cracks away again. The arena is asked for through a function at
// each check, so fixed arenas and the birthplace in the endless tower share one path. The other
// skills are plain tables, with shorter pushes in some copies.
enum SkillIndex {
  PuGong,
  ChongTianZhan,
  HuaDiWeiLao,
  DaoGuangJianYing,
  ShiZiZhan,
  ZiLv,
  ChaChiNanFei,
  KuangBao
};

// ChaChiNanFei is missing on purpose of the layout: it needs an arena, so Boss adds it.
const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {At(1.3f).Cone(300, 120).KnockBack(0.3f, 10, KnockBack_Center),
                          At(1.7f).Cone(300, 120).KnockBack(0.4f, 100, KnockBack_Center)},
      .m_fActionTime = 2.5f}},
    {ChongTianZhan,
     {.m_damageActions = {At(1.5f).Rect(500, 100).KnockBack(0.3f, 10, KnockBack_Center),
                          At(2).Cone(250, 120).KnockBack(0.3f, 10, KnockBack_Center),
                          At(2.3f).Cone(250, 120).KnockDown(KnockDown_Blowup_High),
                          At(3.3f).Cone(250, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 4.3f,
      .m_fActionDistance = 200}},
    {HuaDiWeiLao,
     {.m_damageActions = {Each({4, 4.5f, 5, 5.5f}, {At(0).Circle(250).KnockDown(KnockDown_Down)})},
      .m_fActionTime = 6.6f}},
    {DaoGuangJianYing,
     {.m_damageActions = {At(1.6f).Cone(250, 270).KnockBack(0.2f, 100, KnockBack_Center),
                          At(1.8f).Cone(300, 270).KnockBack(0.5f, 150, KnockBack_Center),
                          At(2.6f).Cone(400, 360).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 4.3f}},
    {ShiZiZhan, {.m_damageActions = {At(1.4f).Projectile(31)}, .m_fActionTime = 3, .m_fTurnToTarget = true}},
    {ZiLv,
     {.m_damageActions = {Each({1.7f, 2.2f, 2.7f, 3.2f},
                               {At(0).Circle(400).KnockBack(0.3f, 10, KnockBack_Center,
                                                            AttackerToTarget_Dir)}),
                          At(3.7f).Circle(400).KnockBack(1, 400, KnockBack_UpLow, AttackerToTarget_Dir)},
      .m_fActionTime = 6}},
    {KuangBao, Rage(3)},
};

// The times are given in the order of the hits. For DaoGuangJianYing 0.2, 0.5 and 1 become 0.1,
// 0.1 and 0.8, so a hit inserted above shifts which time belongs to which.
const SkillSet shortPokes = skills.WithKnockBackTimes(PuGong, {0.1f, 0.1f})
                                .WithKnockBackTimes(ChongTianZhan, {0.1f, 0.1f})
                                .WithKnockBackTimes(DaoGuangJianYing, {0.1f, 0.1f, 0.8f})
                                .WithKnockBackTimes(ZiLv, {0.1f, 0.1f, 0.1f, 0.1f});
const SkillSet shortPokesUnturned =
    shortPokes.With(ShiZiZhan, [](ActionsInfo& shot) { shot.m_fTurnToTarget = false; });

struct Arena {
  // Heights, and both limits still count as inside.
  float bottom;
  float top;
  Vector3 point;              // where those who have left come back to
  bool strikeFollows = true;  // to that point
};
using ArenaOf = std::function<Arena(AiCharacter& boss)>;

constexpr Particle mark = {R"(Particles\TX_TongYong_YuJing_YuanXing_1.5_003.xml)", 1};
constexpr Particle brokenGround = {R"(Particles\TX_BOSS_GuangMuLou_HuaDiWeiLao_003.xml)", 0.8f};
constexpr Particle eruption = {R"(Particles\TX_BOSS_GuangMuLou_ChaChiNanFei_02.xml)", 4};

// The spots of the strike: its own, then those of the latest two cracks, which stay at the boss's height.
enum CrackSpot { Strike, OneCrack, OtherCrack };
// The order must be that of CrackSpot. The cracks begin at the boss's position because CloseIn
// replaces x and y but keeps z.
std::vector<Vector3> StrikeAndCracks(AiCharacter& boss, Vector3 target) {
  return {target, boss.GetPosition(), boss.GetPosition()};
}

// A crack that the scene does not have under this name is passed over silently.
void Place(const SkillRun& run, std::string_view crack, Vector3 spot) {
  if (SceneEntity* entity = run.owner.client.scene.GetEntity(crack)) entity->SetPosition(spot);
}

// By the heights at which the target and the boss stood when the strike began.
void KeepInArena(SkillRun& run, const Arena& arena) {
  // Judges by the recorded spot and not by where somebody is now. The spot is corrected even if
  // nobody is left to be moved.
  const auto keep = [&](Character* who, Vector3& spot) {
    if (spot.z >= arena.bottom && spot.z <= arena.top) return;
    // The corrected spot has a height within the arena, so the second check of the same strike
    // leaves it alone. That holds as long as point lies between bottom and top. Where
    // strikeFollows is false the spot stays outside, and the second check teleports again.
    if (arena.strikeFollows) spot = arena.point;
    if (who) who->Teleport(arena.point);
  };
  keep(run.target.get(), run.aimed[Strike]);
  // The boss's own height is read from OneCrack, which began as his position and keeps that height
  // until it is corrected here.
  keep(&run.owner, run.aimed[OneCrack]);
}

SkillStep CloseIn(float seconds, std::string_view one, std::string_view other, Vector3 aside,
                  const ArenaOf& arenaOf) {
  // Runs long after CloseIn has returned, so everything is captured by copy, the arena function
  // too. The crack names are copied as views, and the text behind them must live on, as literals
  // do.
  return Do(seconds, [=](SkillRun& run) {
    if (run.aimed.empty()) return;  // no target
    // A copy, for KeepInArena below may move the strike itself.
    const Vector3 centre = run.aimed[Strike];
    const auto place = [&](std::string_view crack, Vector3& spot, Vector3 way) {
      spot = {centre.x + way.x, centre.y + way.y, spot.z};
      Place(run, crack, spot);
    };
    // The two cracks stand opposite each other. With the centre at (100, 50) and aside {0, -300,
    // 0} they come to (100, -250) and (100, 350).
    place(one, run.aimed[OneCrack], aside);
    place(other, run.aimed[OtherCrack], -aside);
    // Comes after the placing: if the target was outside, this pair stands around the old spot,
    // and the next pair around the corrected one.
    KeepInArena(run, arenaOf(run.owner));
  });
}

// All four go to one point at height -200, below the bottom of every fixed arena in this file.
void SinkCracks(SkillRun& run) {
  if (run.aimed.empty()) return;
  Vector3 depth = run.aimed[OneCrack];
  depth.z = -200;
  for (std::string_view crack : {"crack1", "crack2", "crack3", "crack4"}) Place(run, crack, depth);
}

// On counts the aimed spots from 1, while Strike is an index from 0, hence the + 1. The ground
// breaks at 2.5, after the second check at 2.4, so the strike's spot is settled by then. The
// cracks sink at 5.9 with the last hit.
ActionsInfo CrackStrike(const ArenaOf& arenaOf) {
  constexpr int strike = Strike + 1;
  return {.m_damageActions = {Aim(AtEntry, AtTarget, StrikeAndCracks), Show(0.1f, mark).On(strike),
                              CloseIn(1, "crack1", "crack2", {0, -300, 0}, arenaOf),
                              CloseIn(2.4f, "crack3", "crack4", {300, 0, 0}, arenaOf),
                              Show(2.5f, brokenGround).On(strike), Show(2.5f, eruption).On(strike),
                              Each({5.6f, 5.7f, 5.8f, 5.9f},
                                   {At(0).Spot(260).KnockDown(KnockDown_Down).On(strike)}),
                              Do(5.9f, SinkCracks)},
          .m_fActionTime = 6.3f};
}

MonsterSettings Boss(const SkillSet& skills, const ArenaOf& arenaOf, float dissolve) {
  return {.skills = skills.With({{ChaChiNanFei, CrackStrike(arenaOf)}}),
          .anger = Unshaken,
          .death = {dissolve, {"MTT1", "MTT2", "crack1", "crack2", "crack3", "crack4"}},
          .intro = Intro::Shared,
          .armour = true};
}

// For an arena that does not depend on the boss. The lambda keeps a copy, since the argument may
// be a temporary.
MonsterSettings Boss(const SkillSet& skills, const Arena& arena, float dissolve) {
  return Boss(
      skills, [=](AiCharacter&) { return arena; }, dissolve);
}

MonsterSettings EliteDungeonBoss() {
  MonsterSettings boss = Boss(shortPokesUnturned, Arena{80, 120, {4157, 1035, 100}}, 3);
  boss.phases = Waves(0.7f, 0.4f);
  return boss;
}

const MonsterScripts towerKing = {
    {"Scripts/Monster/BOSS_GML_000", Boss(skills, Arena{-80, 120, {-5367, 1530, 100}}, 0.2f)},
    {"Scripts/Monster/BOSS_GML_445", Boss(shortPokes, Arena{510, 710, {30, 100, 610}}, 3)},
    {"Scripts/Monster/BOSS_GML_516", Boss(skills, Arena{8430, 8630, {0, 0, 8530}}, 0.2f)},
    {"Scripts/Monster/BOSS_GML_518", Boss(skills, Arena{940, 1140, {6127, -6150, 1040}}, 0.2f)},
    {"Scripts/Monster/JYFB/JYBOSS_GML_000", EliteDungeonBoss()},
};

// In the endless tower its arena is wherever it was born.
struct TowerBoss : Monster {
  using Monster::Monster;
  // Birthplace reads this position during the fight; before this call it is zero.
  void OnInitProperties() override { PositionOfBorn = self.GetPosition(); }
  Vector3 PositionOfBorn{0};
};

// The script is used without a check, so this function fits only bosses registered with TowerBoss.
// Born at height 500, the arena reaches from 480 to 520. The final false leaves the strike where
// the target stood, while whoever is outside still goes back to the birthplace.
Arena Birthplace(AiCharacter& boss) {
  const Vector3 born = boss.GetScript<TowerBoss>()->PositionOfBorn;
  return {born.z - 20, born.z + 20, born, false};
}

// Wraps the common settings in those for TowerBoss, so that the monster is created with the class
// that remembers its birthplace, and then switches off the intro that Boss has set.
SettingsOf<TowerBoss> EndlessTowerBoss() {
  SettingsOf<TowerBoss> boss = {Boss(shortPokesUnturned, Birthplace, 3)};
  boss.intro = Intro::None;
  return boss;
}

const Scripts<SettingsOf<TowerBoss>> inTheEndlessTower = {
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_GML_000", EndlessTowerBoss()},
};

}  // namespace
