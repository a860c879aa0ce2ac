// The crazed bull (GMNS): a boss that charges, straight or in a zig-zag, and throws back whomever it runs
// into.
#include "client/Client.h"
#include "framework/monster/Monster.h"

namespace {

// Defines a charging boss in three variants, each a table from skill number to timed hits that a
// script at the end picks up. The zig-zag charge keeps state between calls: StartCharge stores the
// heading on the Bull, Swerve steers relative to it, and EndCharge takes it away again. The two
// dungeon tables copy the main one and change a single skill each.
enum SkillIndex {
  CrazedCowRandomHit = 1,
  CrazedCowDashHit1,
  JiaoCi,
  CrazedCowDashHit2,
  CrazedCowDashHit3,
  NiuShenPaoXiao,
  NiuQiChongTian,
  KuangBao,
};

struct Bull : Monster {
  using Monster::Monster;
  std::optional<Vector3> charge;         // the heading that its zig-zag began with, until that ends
  std::optional<double> lastDamageTime;  // of any charge so far
};

constexpr float turn = 0.1f;

void Steer(AiCharacter& owner, Vector3 heading, bool on) {
  owner.CrazedCowRandomHitParam(turn, 600, heading, on);
}

void StartCharge(AiCharacter& owner) {
  // Stored on entry, ahead of the first swerve at 1 s, because Swerve dereferences it without a
  // check.
  owner.GetScript<Bull>()->charge = owner.GetDirection();
  TriggerHATSkillAttack_First(owner, CrazedCowRandomHit);
  Steer(owner, owner.GetDirection(), true);
}

// To one side of where the charge began, or to the other
void Swerve(AiCharacter& owner) {
  const Vector3 ahead = *owner.GetScript<Bull>()->charge;
  const bool left = owner.client.random.Whole(0, 1) == 0;
  owner.GetBehaviourGraph().SetFloatVar("vChangeDir", left ? -turn : turn);
  owner.GetBehaviourGraph().TriggerEvent("vChangeDir");
  // Both sides are taken from the first heading, not the present one, so swerves do not add up:
  // from (1, 0) left is (0, 1) and right is (0, -1), however often the same side is drawn.
  Steer(owner, left ? Vector3(-ahead.y, ahead.x, ahead.z) : Vector3(ahead.y, -ahead.x, ahead.z), true);
}

void EndCharge(AiCharacter& owner) {
  // Called at the end of the action and again on exit. The exchange empties the heading, so the
  // steering is switched off once and the second call does nothing.
  if (const auto ahead = std::exchange(owner.GetScript<Bull>()->charge, {})) Steer(owner, *ahead, false);
}

// All that stand in its way, in every frame
bool Ram(AiCharacter& owner) {
  static const DamageAction horns = At(0).Cone(200, 90).KnockBack(1.2f, 400, KnockBack_UpHigh);
  return DoCommonUseSkillAttack(horns, owner, CrazedCowRandomHit, 1);
}

// The same with a breath between two hits
void RamNowAndThen(float, AiCharacter& owner) {
  constexpr double breath = 0.5;
  std::optional<double>& last = owner.GetScript<Bull>()->lastDamageTime;
  const double now = owner.client.clock.now;
  // Only a hit starts the pause: after one at 10.0 the next try comes at 10.5, while a miss is
  // tried again in the next frame.
  if (last && now - *last < breath) return;
  if (Ram(owner)) last = now;
}

ActionsInfo Dash(float hit, float width, float end) {
  return {.m_damageActions = {At(hit).Rect(500, width).KnockBack(1, 350, KnockBack_UpHigh)},
          .m_fActionTime = end};
}

ActionsInfo Quakes(float range) {
  return {.m_damageActions = {Each({0.7f, 1.7f, 2.9f, 3.9f},
                                   {At(0).Circle(range).KnockBack(0.6f, 10, KnockBack_UpLow)})},
          .m_fActionTime = 5};
}

const SkillSet mainStory = {
    {CrazedCowRandomHit,
     {.m_damageActions = {Each({1, 1.5f, 2, 2.5f}, {Do(0, Swerve)})},
      .m_fActionTime = 3,
      .during = Unbreakable,
      .OnEnter = StartCharge,
      .OnPreTick = RamNowAndThen,
      .OnActionEnd = EndCharge,
      .OnExit = EndCharge}},
    {CrazedCowDashHit1, Dash(1.3f, 150, 1.8f)},
    {JiaoCi,
     {.m_damageActions = {At(1.2f).Rect(300, 150).KnockBack(0.6f, 300, KnockBack_UpLow)},
      .m_fActionTime = 2.7f}},
    {CrazedCowDashHit2, Dash(1.3f, 200, 1.8f)},
    {CrazedCowDashHit3, Dash(1.1f, 150, 2.5f)},
    {NiuShenPaoXiao, {.m_damageActions = {At(1.5f).Projectile(10).Arc(40, 8)}, .m_fActionTime = 3}},
    {NiuQiChongTian, Quakes(300)},
    {KuangBao, Rage(8.2f)},
};

// Only the tick is swapped, so here Ram runs in every frame without a pause, and lastDamageTime
// stays unset.
const SkillSet storyDungeon = mainStory.With(CrazedCowRandomHit, [](ActionsInfo& charge) {
  charge.OnPreTick = [](float, AiCharacter& owner) { Ram(owner); };
});

const SkillSet eliteDungeon = mainStory.With({{NiuQiChongTian, Quakes(400)}});

// The charge functions fetch their state with GetScript<Bull>, so a script that uses these tables
// needs SettingsOf<Bull>.
const Scripts<SettingsOf<Bull>> crazedBull = {
    {"Scripts/Monster/BOSS_GMNS_000", {{.skills = mainStory, .death = {2}, .intro = Intro::Shared}}},
    {"Scripts/Monster/JQFB/BOSS_GMNS_000",
     {{.skills = storyDungeon, .death = {2}, .intro = Intro::BannerAndMap}}},
    {"Scripts/Monster/JYFB/JYBOSS_GMNS_000",
     {{.skills = eliteDungeon, .death = {2}, .intro = Intro::Shared, .leaves = {Shadows(1), Shadows(2)}}}},
};

}  // namespace
