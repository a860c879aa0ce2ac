/*
 * Runs the revival as a timed skill with a single strike, whose effect KnockDownAround replaces
 * with a knock-down of all attackable characters within 300. RebornSkill wraps the base skill:
 * entering raises the shield and the screen effect, ticking ends the effect after 1.8 seconds, and
 * leaving lowers the shield and whatever is still shown.
 */
#include "scripts/Player/Reborn.h"

#include "client/Client.h"

static bool KnockDownAround(const DamageAction& hit, Character& owner, int, int) {
  for (Character* target : owner.FindAttackableEntities(300, 360)) {
    DoKnockDown(*target, KnockDown_Blowup_Low);
    if (hit.m_fEffectType)
      target->PlayEffectForBeAttack(Vornesk::ENUM_MYEFFECT_BEATTACK_COMMON, *hit.m_fEffectType);
  }
  return false;
}

// The strike is copied before By is applied, so the caller's revival stays as it was.
RebornSkill::RebornSkill(Player& owner, int skill, const Revival& revival)
    : innerStateJuFengZhanStyle(owner, skill,
                                {.m_damageActions = {DamageAction(revival.strike).By(KnockDownAround)},
                                 .m_fBreakTime = 2.1f,
                                 .m_fActionTime = 2.3f}) {}

void RebornSkill::OnEnter() {
  innerStateJuFengZhanStyle::OnEnter();
  Shield(true);
  ShowEffect(true);
  m_fElsTime = 1.8f;
}

void RebornSkill::OnPreTick(float dt) {
  innerStateJuFengZhanStyle::OnPreTick(dt);
  // The timer is counted down only while above zero, so the effect is switched off once and not on
  // each later tick.
  if (m_fElsTime > 0 && (m_fElsTime -= dt) <= 0) ShowEffect(false);
}

void RebornSkill::OnExit() {
  // Covers a skill that is left before the 1.8 seconds are over.
  if (m_fElsTime > 0) ShowEffect(false);
  Shield(false);
  innerStateJuFengZhanStyle::OnExit();
}

void RebornSkill::Shield(bool on) {
  m_owner.self.SetTemporaryState_OwingToSkill(Vornesk::ENUM_CANNOT_BE_HIRM, on);
  m_owner.self.SetTemporaryState_OwingToSkill(Vornesk::ENUM_CANNOT_BE_BREAK, on);
}

void RebornSkill::ShowEffect(bool on) {
  Client& client = m_owner.self.client;
  GamePlayingModule* module = client.game.GetGamePlayingModule();
  if (module && &m_owner.self == client.vornesk.GetLocalPlayer()) module->EnablePlayerRebornEffect(on);
}
