/*
 * Runs SuRuoQin's dash and chain openers as coroutines that wait on a clock for the moment of a
 * hit and look for targets at that moment. A skill's OnEnter puts the next skill on the A button
 * and switches on what the move needs, OnTick strikes and ends by setting another state, and
 * OnExit, where there is one, takes back what was switched on. Times in OnTick are seconds on its
 * clock, which some routines restart halfway.
 */
#include <algorithm>

#include "client/Client.h"
#include "framework/player/SkillAttacking.h"
#include "scripts/Player/SuRuoQin.h"

static float Distance(const Character& a, const Character& b) {
  return glm::distance(a.GetPosition(), b.GetPosition());
}

// The A button gets the next skill of the chain for that time.
static void OpenChain(Player& owner, int next, float seconds) {
  owner.Controller().SetButtonSkillIndex(Vornesk::SKILL_BUTTON_TYPE_A, next);
  owner.Controller().SetASkillIDResetTime(seconds);
}

Routine stateSuRuoQinDashing::OnTick() {
  PlayerCharacter& self = m_owner.self;
  RPG_PlayerControllerComponent& controller = m_owner.Controller();
  if (m_dash.resetsMotionScale) controller.ResetSkllMotionScale(5);
  Clock clock;
  while (!clock.Reached(0.4f)) {
    co_await NextFrame();
    // An enemy within 200 sets off the shot, but the shot then hits everyone in the cone up to
    // 350.
    if (self.FindAttackableEntities(200, 60).empty()) continue;
    self.GetBehaviourGraph().TriggerEvent("Skill_SecondAttack");
    SkillDefine::DelayAttackTarget(self.FindAttackableEntities(350, 60), self, gSkillID::Dash, 0, 10,
                                   KnockBack_Center);
    // The restarted clock stands at 0.5 after the wait, past the loop's limit of 0.4, which is
    // what keeps the dash to one shot. The wait for input below then lasts up to 0.3 seconds more.
    clock = Clock();
    co_await clock.Until(0.5f);
  }
  while (!clock.Reached(0.8f) && !controller.IsPrimaryPressed() && !controller.IsMovePressed() &&
         !controller.IsAnyKeyPressed()) {
    co_await NextFrame();
  }
  // The attack wins when both are held; any other key leads to idling.
  controller.SetState(controller.IsPrimaryPressed() ? Vornesk::kMeleeAttacking
                      : controller.IsMovePressed()  ? Vornesk::kMoving
                                                    : Vornesk::kIdling);
}

innerStateLongPoDan::innerStateLongPoDan(Player& owner, int skill, const PointBlankShot& shot)
    : m_owner(owner), m_skill(skill), m_shot(shot) {
  m_fDodgeTime = 0.1f;
}

void innerStateLongPoDan::OnEnter() {
  constexpr float open = 1.267f + gAButtonSkillResetTime;
  m_owner.Controller().EnableUpdateMotionDeltaFromHBT(true);
  m_owner.Controller().UpdateTargetPointFromMoveDirAndFindNPC();
  OpenChain(m_owner, gSkillID::LongJuanLanDan_1, open);
  if (m_shot.tellsGuide) OnFiredSkill(m_owner.self, m_skill, open);
}

Routine innerStateLongPoDan::OnTick() {
  PlayerCharacter& self = m_owner.self;
  RPG_PlayerControllerComponent& controller = m_owner.Controller();
  Clock clock;
  co_await clock.Until(0.033f);
  const Characters targets = self.FindAttackableEntities(400, 60);
  const Vector3 facing = self.GetDirection();
  for (Character* target : targets) {
    // Closer enemies fly further: 400 from a distance of 100, 100 from 400. The floor of 10 keeps
    // the throw from turning negative beyond 500.
    const float thrown = std::max(500 - Distance(self, *target), 10.f);
    self.DelayAttackTargetWithSkillIndex(m_skill, 0, *target);
    DoKnockBack(*target, facing, 1, thrown, KnockBack_UpLow);
  }
  const bool bursts = !targets.empty();
  if (bursts) {
    co_await clock.Until(0.433f);
    TriggerHATSkillAttack_Second(self, m_skill);
    clock = Clock();
    for (int hitIndex = 0; hitIndex < 3; ++hitIndex) {
      co_await clock.Until(0.033f + 0.067f * static_cast<float>(hitIndex));
      SkillDefine::DelayCircleAttackTarget_Rand(self.FindAttackableEntitiesByCircle(250), self, m_skill,
                                                hitIndex, {.radialPush = 10});
    }
  }
  co_await clock.Until(bursts ? 0.833f : 0.6f);
  while (!clock.Reached(bursts ? 1.267f : 1.333f) && !controller.IsMovePressed() &&
         !controller.IsAnyKeyPressed()) {
    co_await NextFrame();
  }
  controller.SetState(controller.IsMovePressed() ? Vornesk::kMoving : Vornesk::kIdling);
}

void innerStateLongPoDan::OnExit() { m_owner.Controller().EnableUpdateMotionDeltaFromHBT(false); }

void innerStateLanDun::OnEnter() {
  // Outlasts the skill itself, which OnTick ends at 1.56, so the next one can still be pressed
  // from idling.
  constexpr float open = 1.86f + gAButtonSkillResetTime;
  OpenChain(m_owner, gSkillID::JiQiangSiChongZou, open);
  OnFiredSkill(m_owner.self, m_skill, open);
}

Routine innerStateLanDun::OnTick() {
  PlayerCharacter& self = m_owner.self;
  Clock clock;
  co_await clock.Until(0.7f);
  for (Character* target : self.FindAttackableEntities(500, 180)) {
    // From 300 outwards the throw is 0, though the damage still reaches 500.
    const float thrown = std::max(300 - Distance(self, *target), 0.f);
    self.DelayAttackTargetWithSkillIndex(m_skill, 0, *target);
    DoKnockBack(*target, DirectionTo(self.GetPosition(), target->GetPosition()), 0.2f, thrown,
                KnockBack_Center);
  }
  co_await clock.Until(1.56f);
  m_owner.Controller().SetState(Vornesk::kIdling);
}

// The search, the motion scale, the flight time and the test in Catch share this value and have to
// agree on it.
constexpr float reach = 570;  // of the hook

innerStateXingSuo::innerStateXingSuo(Player& owner, int skill) : m_owner(owner), m_skill(skill) {
  m_fDodgeTime = 0.3f;
}

void innerStateXingSuo::OnEnter() {
  constexpr float open = 2 + gAButtonSkillResetTime;
  PlayerCharacter& self = m_owner.self;
  RPG_PlayerControllerComponent& controller = m_owner.Controller();
  m_vStartPos = self.GetPosition();
  m_vEndPos = m_vStartPos + self.GetDirection() * 200.f;
  self.SetPlayerIsFireWeaponSkill(true);
  self.DisableCollideWithCharacter(true);
  controller.EnableUpdateMotionDeltaFromHBT(true);

  enemy = controller.FindAndSetAttackableTarget(90, reach, true);
  // Stands in for the distance when nobody is found, so OnTick times the throw for the full
  // length.
  enemyDis = reach;
  if (enemy) {
    const Vector3 way = enemy->GetPosition() - m_vStartPos;
    enemyDis = glm::length(Vector3(way.x, way.y, 0));
    self.TurnToTarget();
    // The scale grows with the distance up to 300 and then stays full: 285 for an enemy at 150,
    // 570 from 300 on.
    if (enemyDis <= reach) controller.UpdateSkillMotionScaleToTarget(reach * std::min(enemyDis / 300, 1.f));
  }

  OpenChain(m_owner, gSkillID::ReQingGuanZhao, open);
  OnFiredSkill(self, m_skill, open);
  if (auto* hook = SpawnDummy<Dumy_SRQ_XingSuo>(self)) {
    hook->Fire_XingSuo_First();
    m_hook = &hook->self;
  }
}

Routine innerStateXingSuo::OnTick() {
  PlayerCharacter& self = m_owner.self;
  // A nearer catch comes sooner: about 0.19 seconds up to a distance of 300, 0.27 at full reach.
  const float caught = 0.1f + 0.17f * std::clamp(enemyDis, 300.f, reach) / reach;
  Clock clock;
  co_await clock.Until(caught);
  Catch();
  TriggerHATSkillAttack_Second(self, m_skill);
  if (m_hook) m_hook->GetScript<Dumy_SRQ_XingSuo>()->Fire_XingSuo_Second(0.47f);

  Vector3 last = self.GetPosition();
  while (!clock.Reached(caught + 0.67f)) {
    co_await NextFrame();
    // The exchange stores the new position and returns the old one, which leaves the player's
    // movement since the last frame. Whoever is in the strip gets the same push. The strip stays
    // where the skill began, so those carried out of it are let go.
    const Vector3 step = self.GetPosition() - std::exchange(last, self.GetPosition());
    for (Character* dragged : self.FindEntitiesByRect(m_vStartPos, m_vEndPos, 100))
      dragged->ApplyPushBack(step);
  }
  m_owner.Controller().SetState(Vornesk::kIdling);
}

// A chosen enemy beyond reach still starts the hit stop but takes neither damage nor pull. The
// distance is the one measured in OnEnter, not the present one.
void innerStateXingSuo::Catch() {
  if (!enemy) return;
  m_hitStop.Begin(0.01f);
  if (enemyDis > reach) return;
  m_owner.self.DelayAttackTargetWithSkillIndex(m_skill, 0, *enemy);
  if (m_hook) enemy->ApplyPushBack(m_hook->GetPosition() - enemy->GetPosition());
}

void innerStateXingSuo::OnExit() {
  if (m_hook) m_hook->Remove();
  m_owner.Controller().EnableUpdateMotionDeltaFromHBT(false);
  m_owner.Controller().ResetSkllMotionScale(1);
  m_hitStop.End(m_owner);
  m_owner.self.DisableCollideWithCharacter(false);
  m_owner.self.SetPlayerIsFireWeaponSkill(false);
}

// The dummy comes after the base class has entered and goes before it exits. When none could be
// placed, the skill runs without it.
void AccompaniedSkill::OnEnter() {
  innerStateJuFengZhanStyle::OnEnter();
  if (SkillDummy* dummy = m_place(m_owner.self)) m_dummy = &dummy->self;
}

void AccompaniedSkill::OnExit() {
  if (m_dummy) m_dummy->Remove();
  innerStateJuFengZhanStyle::OnExit();
}
