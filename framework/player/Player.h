// The script that every player character runs: its states, and one registry of skills in which profession
// skills, immortals and weapon skills stand side by side. A profession is a file of settings.
#pragma once
#include <functional>
#include <memory>
#include <string_view>
#include <type_traits>
#include <utility>
#include <vector>

#include "client/Character.h"
#include "client/Script.h"
#include "framework/FSM.h"
#include "framework/Registry.h"

class Player;
class stateSkillAttacking;
struct Immortal;

// In place of settings, for a state or a skill that has none.
template <class StateClass>
struct Plain {
  using State = StateClass;
};

// Makes what the settings name from the owner and, where it takes them, the settings.
template <class Settings, class... Owner>
auto MakeFrom(const Settings& settings, Owner&... owner) {
  using State = typename Settings::State;
  if constexpr (std::is_constructible_v<State, Owner&..., const Settings&>) {
    return std::make_shared<State>(owner..., settings);
  } else {
    return std::make_shared<State>(owner...);
  }
}

// One state of a player, made for each character from its settings.
struct PlayerState {
  template <class Settings>
  PlayerState(Vornesk::ControllerState state, Settings settings)
      : state(state), make([settings](Player& owner) { return MakeFrom(settings, owner); }) {}
  Vornesk::ControllerState state;
  std::function<std::shared_ptr<FSMState>(Player& owner)> make;
};

// A skill as the skill-attacking state runs it: the protocol of a state, entered and left within that state.
class PlayerSkill : public FSMState {
 public:
  std::optional<float> m_fDodgeTime;  // seconds for which the dodge is locked once the skill has begun
};

struct PlayerSkillEntry {
  template <class Settings>
  PlayerSkillEntry(int skill, Settings settings)
      : skill(skill), make([skill, settings](Player& owner) { return MakeFrom(settings, owner, skill); }) {}
  int skill;
  std::function<std::shared_ptr<PlayerSkill>(Player& owner)> make;
};

// Played when armour breaks: the player's own, or that of an enemy the player has hit.
struct ArmourSounds {
  std::string_view group;
  std::string_view own;
  std::string_view target;
};

struct PlayerSettings {
  using Script = Player;

  std::vector<PlayerState> states;  // beside the one that runs skills
  std::vector<PlayerSkillEntry> skills = {};
  std::vector<int> buttons = {};  // the skills that the client's data put on the player's own buttons
  // All that there are for such a character; each player owns some of them.
  const std::vector<Immortal>& (*immortals)() = nullptr;
  const std::vector<PlayerSkillEntry>& (*weaponSkills)() = nullptr;
  std::optional<ArmourSounds> armourSounds = {};
  bool attackSounds = false;      // plays those that the client asks for
  float poSuiZhanAttackTime = 0;  // as the client asks for it
  float huiXinYiYueAttackTime = 0;
  void (*OnInitProperties)(Player& owner) = nullptr;

  void Describe(Surroundings& surroundings) const;
};

// Slows or freezes the attack animation and its effects for a moment after a hit.
class HitStop {
 public:
  explicit HitStop(float seconds = 0.1f, bool effectsOnly = false, float recovery = 0)
      : m_seconds(seconds), m_effectsOnly(effectsOnly), m_recovery(recovery) {}
  void Begin(float speed) {  // 0 freezes; it takes effect in the next frame
    m_fActionPlaySpeed = speed;
    m_fElsTime = 0;
  }
  void OnPreTick(float dt, Player& owner);
  void End(Player& owner);

 private:
  const float m_seconds;
  const bool m_effectsOnly;  // leaves the attack animation alone
  const float m_recovery;    // seconds from a standstill to full speed
  float m_fActionPlaySpeed = 1;
  float m_fElsTime = 0;
};

class Player : public Script {
 public:
  Player(SceneEntity& self, const PlayerSettings& settings);

  void OnInitProperties() override;
  void PostInitProperties() override;
  void OnThink() override;
  void OnFSMStateChange(Vornesk::ControllerState state) override { playerFSM.SetState(state); }
  void OnFSMStateLogic(int argument) override { playerFSM.OnLogic(argument); }
  void OnSetCurSkillID(int skill) override;
  void FirePromptSkill(int immortal) override { SummonImmortal(immortal); }
  void OnArmourBroken() override;
  void OnTargetArmourBroken() override;
  void PlaySoundForAttack(int sound) override;
  float GetPoSuiZhanAttackTime() override { return m_settings.poSuiZhanAttackTime; }
  float GetHuiXinYiYueAttackTime() override { return m_settings.huiXinYiYueAttackTime; }

  RPG_PlayerControllerComponent& Controller() { return *self.GetController(); }
  void SetParticleSpeed(float factor);
  // Goes back to idling on any input, or when the clock reaches the end.
  Routine IdleOnInput(Clock clock, float end);

  PlayerCharacter& self;
  FiniteStateMachine playerFSM;

 private:
  void InitImmortalSkill();
  void InitWeaponSkill();
  void SummonImmortal(int id);
  const Immortal* FindImmortal(int id) const;  // null for an id that nobody knows here

  const PlayerSettings& m_settings;
  std::shared_ptr<stateSkillAttacking> m_skills;
};

using PlayerScripts = Scripts<PlayerSettings>;
