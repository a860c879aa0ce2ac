// Monsters without a behaviour tree. Some choose each attack in their script: at every logic step of their
// controller they weigh the skills that the client offers against the distance to their target. Others leave
// that to the controller, and their script only times a blow and a pace.
#pragma once
#include <functional>
#include <optional>
#include <string_view>
#include <vector>

#include "client/Character.h"
#include "client/Script.h"
#include "framework/FSM.h"
#include "framework/Registry.h"
#include "framework/monster/Skills.h"

// One of two speeds is drawn when the monster sets out, and again every 2 seconds.
struct Pace {
  float slow;
  float fast;
  bool changes = true;  // false: it keeps the first until it stops
};

// Whether a skill is chosen at that distance to the target.
using DistanceGate = std::function<bool(float distance)>;
DistanceGate Beyond(float bound);
DistanceGate Below(float bound);
DistanceGate UpTo(float bound);  // the bound included

// A monster that chooses its attacks itself:
//   {.skills = {{PuGong, …}, {FeiRen, …}}, .gates = {{FeiRen, Beyond(500)}}, .reach = 200}
struct ScriptDriven {
  using Script = class ScriptDrivenMonster;
  struct Gate {
    int skill;
    DistanceGate opens;
  };
  struct Offer {
    int skill;
    float cooldown;  // seconds
  };

  SkillSet skills;               // 0 is its blow, which the client never offers as a skill
  std::vector<Gate> gates = {};  // a skill without one is chosen at any distance
  float reach = 250;             // without a skill to choose it strikes up to here, and else comes closer
  bool looksAhead = false;       // it strikes only when it sees somebody in front of it within that reach
  bool attacksFromStuns = false;
  bool skipsZeros = false;  // a 0 among the client's skills: goes on to the next, where others choose none

  std::vector<Offer> offers = {};             // what it tells the client of its skills
  std::optional<Pace> pace = {};              // none: as the client moves it
  float dissolve = 2;                         // seconds that its body stays
  bool attackSounds = false;                  // plays those that the client asks for
  bool rootMotionWhileNotControlled = false;  // while the client has taken it out of its controller's hands
  std::string_view log = {};                  // written with the number of each skill that begins

  void Describe(Surroundings& surroundings) const;
};

class ScriptDrivenMonster : public Script {
 public:
  ScriptDrivenMonster(SceneEntity& self, const ScriptDriven& settings);

  void OnThink() override;
  void OnFSMStateChange(Vornesk::ControllerState state) override { playerFSM.SetState(state); }
  void OnFSMStateLogic(int argument) override { playerFSM.OnLogic(argument); }
  void OnSetCurSkillID(int skill) override { m_nCurSkillID = skill; }
  void OnDie() override { self.SetDeathDissolveDelay(settings.dissolve); }
  void PlaySoundForAttack(int sound) override;

  int CPP_GetSkillsCount() override { return static_cast<int>(settings.offers.size()); }
  int CPP_GetSkillInfo_ID(int entry) override;    // entries count from 1; -1 for any other
  float CPP_GetSkillInfo_CD(int entry) override;  // the same

  // Tries a skill, or else a blow, or else what the caller does about a target out of reach. Without that it
  // is stunned, and only skills break out.
  void Boss_CheckAndAttack(const std::function<void()>& comeCloser);

  AiCharacter& self;
  const ScriptDriven& settings;
  FiniteStateMachine playerFSM;
  std::optional<int> m_nCurSkillID;  // that the client has chosen and not begun yet

 private:
  int ChooseSkill(float distance);  // 0: none
};

// The end of skills after which the client waits for its script; it leaves the others by itself.
void GoToShowTime(AiCharacter& owner);

// A monster whose controller alone decides when it walks and strikes.
struct ControllerDriven {
  using Script = class ControllerDrivenMonster;

  // Seconds from the start of an attack
  float hits;
  float ends;
  float range = 200;  // the blow lands on its target alone, within 120 degrees ahead
  bool damages = true;
  bool rootMotion = true;
  Pace pace;
  float dissolve;  // seconds that its body stays

  void Describe(Surroundings& surroundings) const;
};

class ControllerDrivenMonster : public Script {
 public:
  ControllerDrivenMonster(SceneEntity& self, const ControllerDriven& settings);

  void OnThink() override;
  void OnFSMStateChange(Vornesk::ControllerState state) override { playerFSM.SetState(state); }
  void OnDie() override { self.SetDeathDissolveDelay(settings.dissolve); }
  void DoMeleeAttack(Character& target);

  AiCharacter& self;
  const ControllerDriven& settings;
  FiniteStateMachine playerFSM;
};
