/*
 * Builds a player's states and skills from the settings of its profession and passes the client's
 * calls on to them. The constructor registers what the settings list; PostInitProperties adds the
 * immortals and weapon skills that the character owns to the same skill registry. From then on
 * OnThink drives the state machine, and a skill number left by OnSetCurSkillID waits for the skill
 * state to be entered. HitStop, at the end, is ticked by the states that own one.
 */
#include "framework/player/Player.h"

#include <algorithm>

#include "client/Client.h"
#include "client/Surroundings.h"
#include "framework/player/SkillAttacking.h"
#include "framework/player/Summoning.h"

void PlayerSettings::Describe(Surroundings& surroundings) const {
  for (const PlayerSkillEntry& entry : skills) surroundings.skills.push_back(entry.skill);
  surroundings.buttons = buttons;
}

// The settings are kept by reference and must outlive the player. m_skills is shared with the
// state machine, so skills registered later reach the running state.
Player::Player(SceneEntity& self, const PlayerSettings& settings)
    : Script(self),
      self(dynamic_cast<PlayerCharacter&>(self)),
      playerFSM(client.log),
      m_settings(settings),
      m_skills(std::make_shared<stateSkillAttacking>(*this)) {
  for (const PlayerState& entry : settings.states) playerFSM.Register({entry.state}, entry.make(*this));
  for (const PlayerSkillEntry& entry : settings.skills) m_skills->Register(entry.skill, entry.make(*this));
  playerFSM.Register({Vornesk::kSkillAttacking}, m_skills);
}

void Player::OnInitProperties() {
  if (m_settings.OnInitProperties) m_settings.OnInitProperties(*this);
}

void Player::PostInitProperties() {
  InitImmortalSkill();
  InitWeaponSkill();
}

void Player::InitImmortalSkill() {
  for (int id : self.GetOwnedImmortal()) {
    const Immortal* immortal = FindImmortal(id);
    if (!immortal) continue;
    SpawnerOf(self, immortal->source);
    m_skills->Register(id, std::make_shared<SummoningSkill>(*this, *immortal));
  }
}

void Player::InitWeaponSkill() {
  if (!m_settings.weaponSkills) return;
  for (int id : self.GetOwnerWeaponSkills()) {
    for (const PlayerSkillEntry& entry : m_settings.weaponSkills()) {
      // Registering replaces, so a weapon skill takes the place of an earlier skill with the same
      // number.
      if (entry.skill == id) m_skills->Register(id, entry.make(*this));
    }
  }
}

void Player::SummonImmortal(int id) {
  const std::vector<int> owned = self.GetOwnedImmortal();
  const Immortal* immortal = FindImmortal(id);
  if (immortal && std::find(owned.begin(), owned.end(), id) != owned.end()) PromptSkill(self, *immortal);
}

// The result points into the settings' own list and holds only as long as that list is unchanged.
const Immortal* Player::FindImmortal(int id) const {
  if (!m_settings.immortals) return nullptr;
  for (const Immortal& immortal : m_settings.immortals()) {
    if (immortal.id == id) return &immortal;
  }
  return nullptr;
}

void Player::OnThink() { playerFSM.OnTick(client.clock.step); }

void Player::OnSetCurSkillID(int skill) { m_skills->m_nToFireSkillID = skill; }

void Player::OnArmourBroken() {
  if (const auto& sounds = m_settings.armourSounds) self.PlaySoundOfEvent(sounds->group, sounds->own);
}

void Player::OnTargetArmourBroken() {
  if (const auto& sounds = m_settings.armourSounds) self.PlaySoundOfEvent(sounds->group, sounds->target);
}

void Player::PlaySoundForAttack(int sound) {
  if (m_settings.attackSounds) self.PlaySoundEffect(sound);
}

void Player::SetParticleSpeed(float factor) {
  if (auto* effects = self.GetComponent<AnimationEventEffectTrigger>()) effects->SetParticleSpeed(factor);
}

// The end is measured on the caller's clock, not from this call; if it has passed already, idling
// follows without a wait.
Routine Player::IdleOnInput(Clock clock, float end) {
  while (!clock.Reached(end) && !Controller().IsAnyKeyPressed()) co_await NextFrame();
  Controller().SetState(Vornesk::kIdling);
}

void HitStop::OnPreTick(float dt, Player& owner) {
  if (m_fActionPlaySpeed >= 1) return;
  m_fElsTime += dt;
  // The speed holds for m_seconds, then jumps to 1 or climbs. From 0 with a recovery of 0.2 s,
  // frames of 0.05 s add 0.25 each; from 0.5 the climb takes half as long.
  if (m_fElsTime > m_seconds)
    m_fActionPlaySpeed = m_recovery > 0 ? std::min(1.f, m_fActionPlaySpeed + dt / m_recovery) : 1;
  if (!m_effectsOnly) owner.self.GetBehaviourGraph().SetFloatVar("AttackAniPlaySpeed", m_fActionPlaySpeed);
  owner.SetParticleSpeed(m_fActionPlaySpeed);
}

// Writes the speeds itself, because OnPreTick does nothing once the speed is 1.
void HitStop::End(Player& owner) {
  m_fActionPlaySpeed = 1;
  owner.self.GetBehaviourGraph().SetFloatVar("AttackAniPlaySpeed", 1);
  owner.SetParticleSpeed(1);
}
