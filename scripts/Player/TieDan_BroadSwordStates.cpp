/*
 * Plays the broadsword's skills as timed routines: each OnTick waits on a Clock for the moment of
 * a blow, searches for enemies only then, strikes them and later lets input end the skill. The
 * clock runs from the start of the routine, so the times within one OnTick are points on one scale
 * and have to rise. OnExit runs however a skill ends, so it undoes what OnEnter switched on. The
 * charge keeps per-run state in its members, and a routine it leaves behind wakes its effects
 * again after it was broken off.
 */
#include "client/Client.h"
#include "framework/Cameras.h"
#include "framework/player/SkillAttacking.h"
#include "scripts/Player/TieDan_BroadSword.h"

void stateTieDanPoSuiZhan::OnEnter() {
  m_owner.Controller().SetDodgeLockTime(0.5f);
  // The 1.8 is the length OnTick hands to IdleOnInput, so the two have to change together.
  OnFiredSkill(m_owner.self, gSkillID::PoShuiZhan, 1.8f + gAButtonSkillResetTime);
}

Routine stateTieDanPoSuiZhan::OnTick() {
  PlayerCharacter& self = m_owner.self;
  Clock clock;
  co_await clock.Until(0.57f);
  for (Character* target : self.FindAttackableEntities(350, 360)) {
    self.DelayAttackTargetWithSkillIndex(gSkillID::PoShuiZhan, 0, *target);
    // The direction runs from the player to each target, so everyone flies straight away from the
    // middle.
    DoKnockBack(*target, DirectionTo(self.GetPosition(), target->GetPosition()), 0.5f, 100, KnockBack_UpLow);
  }
  co_await clock.Until(1.3f);
  m_owner.Controller().SetNeedStopEffectWhenBreaked(false);
  co_await m_owner.IdleOnInput(clock, 1.8f);
}

void stateTieDanPoSuiZhan::OnExit() { OnCameraActionExit_Skeleton(m_owner.self); }

void stateTieDanJuQiZhan::OnEnter() {
  // One value serves both the A button's reset time and OnFiredSkill, so the two run out together;
  // 1.83 is again the length used in OnTick.
  constexpr float open = 1.83f + gAButtonSkillResetTime;
  RPG_PlayerControllerComponent& controller = m_owner.Controller();
  controller.UpdateTargetPointFromMoveDirAndFindNPC(0);
  controller.SetButtonSkillIndex(Vornesk::SKILL_BUTTON_TYPE_A, gSkillID::JuFengZhan_1);
  controller.SetASkillIDResetTime(open);
  controller.SetDodgeLockTime(0.5f);
  OnFiredSkill(m_owner.self, gSkillID::JuQiZhan, open);
  // Counts as broken off from the first moment; OnTick clears this at 1.3 s, so an earlier exit
  // finds it still set.
  m_broken = true;
}

Routine stateTieDanJuQiZhan::OnTick() {
  PlayerCharacter& self = m_owner.self;
  Clock clock;
  co_await clock.Until(0.5f);
  // Starting at the present position makes the first step zero. A position left from an earlier
  // charge would shove enemies by the whole distance walked since.
  m_vPrePos = self.GetPosition();
  m_arrayPushDamaged.clear();
  m_arrayRectDamaged.clear();
  while (!clock.Reached(0.8f)) {
    Sweep();
    co_await NextFrame();
  }
  // Neither set is asked here, so an enemy already pushed (index 1) and caught by a step (index 2)
  // can still take index 0: up to three hits in one charge.
  for (Character* target : self.FindAttackableEntities(200, 180)) {
    DoKnockDown(*target, KnockDown_Blowup_Low);
    self.DelayAttackTargetWithSkillIndex(gSkillID::JuQiZhan, 0, *target);
  }
  co_await clock.Until(1.3f);
  m_broken = false;
  m_owner.Controller().SetNeedStopEffectWhenBreaked(false);
  co_await m_owner.IdleOnInput(clock, 1.83f);
}

void stateTieDanJuQiZhan::Sweep() {
  PlayerCharacter& self = m_owner.self;
  // How far the player moved since the last call: from x 100 to x 112 gives 12, and those ahead
  // are shifted by the same 12.
  const Vector3 step = self.GetPosition() - m_vPrePos;
  m_vPrePos = self.GetPosition();
  for (Character* target : self.FindAttackableEntities(150, 180)) {
    // insert reports true only for a newcomer, so the knock and the hit come once per charge,
    // while ApplyPushBack below runs on every frame the enemy is still ahead.
    if (m_arrayPushDamaged.insert(target->GetCRID()).second) {
      if (target->IsCanPushBack()) PlayKnockBackAction(*target, KnockBack_Center);
      self.DelayAttackTargetWithSkillIndex(gSkillID::JuQiZhan, 1, *target);
    }
    target->ApplyPushBack(step);
  }
  const Vector3 facing = self.GetDirection();
  for (Character* target : self.client.vornesk.StepJuQiZhanAttack(m_owner.Controller(), 300, 200)) {
    if (!m_arrayRectDamaged.insert(target->GetCRID()).second) continue;
    if (target->IsCanPushBack()) {
      // The sign of z tells to which side of the player's facing the target's own facing is
      // turned. With facing (1,0,0) and a target facing (0,1,0) z is 1, so left; with (0,-1,0) it
      // is -1, so right. Zero, the same or the opposite facing, falls to right.
      const bool turnedLeft = glm::cross(facing, target->GetDirection() - facing).z > 0;
      PlayKnockBackAction(*target, turnedLeft ? KnockBack_Left : KnockBack_Right);
    }
    self.DelayAttackTargetWithSkillIndex(gSkillID::JuQiZhan, 2, *target);
  }
}

// The effects of a charge that was broken off stand still for as long as what broke it lasts. Who stands idle
// may do so for long: while a boss is introduced.
static Routine RunEffectsAgain(Player& owner) {
  // This is started from within OnExit, so a frame is let pass to read the state that follows the
  // charge and not the charge itself.
  co_await NextFrame();
  const auto state = owner.playerFSM.m_eCurState;
  while (state != Vornesk::kIdling && owner.playerFSM.m_eCurState == state) co_await NextFrame();
  // Looked up afresh after the wait, as the component may be gone by now.
  if (auto* effects = owner.self.GetComponent<AnimationEventEffectTrigger>()) effects->PauseAllEffect(false);
}

void stateTieDanJuQiZhan::OnExit() {
  OnCameraActionExit_Skeleton(m_owner.self);
  if (!m_broken) return;
  if (auto* effects = m_owner.self.GetComponent<AnimationEventEffectTrigger>()) effects->PauseAllEffect(true);
  // Run on the character, because the wait has to outlive this state, which is just ending.
  m_owner.self.Run(RunEffectsAgain(m_owner));
}

void stateTieDanHuiXinYiYue::OnEnter() { TriggerHATSkillAttack_First(m_owner.self, gSkillID::HuiXinYiYue); }

Routine stateTieDanHuiXinYiYue::OnTick() {
  PlayerCharacter& self = m_owner.self;
  Clock clock;
  co_await clock.Until(0.71f);
  // One search at 0.71 s decides who is hit; from 1.6 s input can end the state, which otherwise
  // lasts to 2.7 s.
  for (Character* target : self.FindAttackableEntities(200, 360)) {
    DoKnockDown(*target, KnockDown_Blowup_Low);
    self.DelayAttackTargetWithSkillIndex(gSkillID::HuiXinYiYue, 0, *target);
  }
  co_await clock.Until(1.6f);
  co_await m_owner.IdleOnInput(clock, 2.7f);
}

void stateTieDanHuiXinYiYue::OnExit() { OnCameraActionExit_Skeleton(m_owner.self); }

void innerStateShuangXuanZhan::OnEnter() {
  m_owner.Controller().FindAndSetFocusAttackTarget();
  m_owner.Controller().EnableUpdateMotionDeltaFromHBT(true);
  // Zero means nothing chosen yet. A choice left from an earlier use would set off a follow-up
  // without a key press.
  m_nSecondAttackSkillID = 0;
}

void innerStateShuangXuanZhan::OnPreTick(float dt) {
  m_hitStop.OnPreTick(dt, m_owner);
  // The first choice stands. The hit stop is ticked above this return, or a freeze would no longer
  // advance once a key was chosen. Keys count from the start of the skill, and Q wins when both
  // are down.
  if (m_nSecondAttackSkillID) return;
  if (m_owner.Controller().IsQPressed()) {
    m_nSecondAttackSkillID = gSkillID::ShuangXuanZhan_Ti;
  } else if (m_owner.Controller().IsEPressed()) {
    m_nSecondAttackSkillID = gSkillID::ShuangXuanZhan_Ta;
  }
}

Routine innerStateShuangXuanZhan::OnTick() {
  Clock clock;
  co_await clock.Until(0.5f);
  bool landed = Strike(At(0.5f).Cone(150, 120).KnockBack(0.5f, 250, KnockBack_Flying).Damage(100), true);
  co_await clock.Until(m_spin.second.m_fDamageTime);
  // Strike has to stand left of the ||: the other way round, a first spin that hit would skip the
  // second blow altogether.
  landed = Strike(m_spin.second, true) || landed;
  co_await clock.Until(1.5f);
  m_owner.Controller().SetNeedStopEffectWhenBreaked(false);
  while (!clock.Reached(2)) {
    // Tested ahead of the key check below, so that a held Q or E leads to the follow-up instead of
    // ending the skill. Without a hit the choice is ignored and a key merely ends it.
    if (landed && m_nSecondAttackSkillID) {
      co_await SecondAttack();
      break;
    }
    if (m_owner.Controller().IsAnyKeyPressed()) break;
    co_await NextFrame();
  }
  m_owner.Controller().SetState(Vornesk::kIdling);
}

// Uses a clock of its own, so its times count from the follow-up: begun at 1.5 s, the kick lands
// at about 1.7 s of the skill. Keys may end the kick between 0.65 and 0.9 s and the throw between
// 0.85 and 1.4 s; OnTick then goes to idle.
Routine innerStateShuangXuanZhan::SecondAttack() {
  const bool kick = m_nSecondAttackSkillID == gSkillID::ShuangXuanZhan_Ti;
  const DamageAction hit = kick ? At(0.2f).Cone(150, 120).KnockBack(0.6f, 500, KnockBack_Roll).Damage(100)
                                : At(0.52f).Cone(150, 120).KnockDown(KnockDown_Blowup_High).Damage(1000, 200);
  TriggerHATSkillAttack_Second(m_owner.self, m_nSecondAttackSkillID);
  Clock clock;
  co_await clock.Until(hit.m_fDamageTime);
  Strike(hit, m_spin.followUpStops);
  co_await clock.Until(kick ? 0.65f : 0.85f);
  while (!clock.Reached(kick ? 0.9f : 1.4f) && !m_owner.Controller().IsAnyKeyPressed()) co_await NextFrame();
}

bool innerStateShuangXuanZhan::Strike(const DamageAction& hit, bool stops) {
  const bool landed = DoCommonUseSkillAttack(hit, m_owner.self, m_skill, 1);
  // A miss never freezes the animation, even where stops is set.
  if (landed && stops) m_hitStop.Begin(0.01f);
  return landed;
}

void innerStateShuangXuanZhan::OnExit() {
  m_owner.Controller().EnableUpdateMotionDeltaFromHBT(false);
  // The skill may be left in the middle of a freeze, which would have no one to end it once
  // OnPreTick stops running.
  m_hitStop.End(m_owner);
  OnCameraActionExit_Skeleton(m_owner.self);
}
