// The script that every monster runs. Its behaviour tree, which the client owns, decides what the monster
// does; the script plays its skills, keeps its anger while it is stunned, answers the tree's leaves, and
// reacts to its death. A family of monsters is a file of settings: one row a script.
#pragma once
#include <functional>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "client/Character.h"
#include "client/Script.h"
#include "framework/FSM.h"
#include "framework/Registry.h"
#include "framework/monster/BossIntro.h"
#include "framework/monster/Skills.h"

class Monster;
class statePauseMe;

// Hits stun a monster; each stun makes it angrier by one frame step, and past its threshold it breaks out.
struct Anger {
  bool shaken = true;           // false: hits neither abort its skills nor anger it
  float m_fSmileSpeed = 0.2f;   // anger lost for each second since the last stun
  float grace = 3;              // seconds without a stun before any is lost
  float m_fTimeToAngry = 0.4f;  // the first threshold
  float reroll = 0.3f;          // each later threshold is this
  float spread = 0.2f;          // and up to that much more
};
// The usual tempers, beside Anger{}
inline constexpr Anger Unshaken = {.shaken = false};
inline constexpr Anger QuickTempered = {.m_fTimeToAngry = 0.3f, .reroll = 0.2f, .spread = 0.1f};
inline constexpr Anger Resentful = {
    .m_fSmileSpeed = 0.03f, .grace = 2, .m_fTimeToAngry = 0.3f, .spread = 0.1f};
inline constexpr Anger Grudging = {.m_fSmileSpeed = 0.03f, .grace = 0, .m_fTimeToAngry = 0.3f};
inline constexpr Anger Unforgiving = {.m_fSmileSpeed = 0, .m_fTimeToAngry = 0.3f, .spread = 0};
inline constexpr Anger EvenTempered = {.spread = 0.1f};
inline constexpr Anger Touchy = {.m_fTimeToAngry = 0.3f, .spread = 0};
inline constexpr Anger Stolid = {.grace = 1.2f, .reroll = 0.4f, .spread = 0.1f};

struct Death {
  std::optional<float> dissolve;          // seconds; 0.6 to 1.5 at random when not set
  std::vector<std::string_view> removes;  // scene entities that blocked the arena
};
inline const std::vector<std::string_view> arenaBlockers = {"MTT1", "MTT2"};
inline const Death ofBoss = {2, arenaBlockers};

// What happens once the monster's hit points fall below a fraction; one phase a report, in this order.
struct Phase {
  float below;
  std::vector<std::string_view> fires = {};      // scene triggers
  std::function<void(Monster&)> also = nullptr;  // before them
};

std::vector<Phase> Waves(float first, float second);  // fire "MonsterTrigger1", then "MonsterTrigger2"

// A behaviour-tree leaf, asked by its name.
struct Leaf {
  std::string_view name;
  std::function<std::optional<NodeStatus>(Monster&)> answer;
};

struct MonsterSettings {
  using Script = Monster;

  SkillSet skills;
  Anger anger = {};
  Death death = {};
  Intro intro = Intro::None;
  bool pauses = false;  // freezes when another monster asks for it
  std::vector<Phase> phases = {};
  bool armour = false;  // answers IsArmourBroken and IsArmourRenew
  std::vector<Leaf> leaves = {};

  void Describe(Surroundings& surroundings) const;
};

// For a species with a class of its own:
//   {"Scripts/Monster/JuQingGuai_Tong", SettingsOf<Keg>{{.skills = none}}}
template <class ScriptClass, class Settings = MonsterSettings>
struct SettingsOf : Settings {
  using Script = ScriptClass;
};

class Monster : public Script {
 public:
  Monster(SceneEntity& self, const MonsterSettings& settings);

  void OnThink() override;
  void OnFSMStateChange(Vornesk::ControllerState state) override { playerFSM.SetState(state); }
  void OnFSMStateLogic(int argument) override { playerFSM.OnLogic(argument); }

  void OnSkillActionEnter(int skill) override { m_skillActions.OnEnter(skill); }
  bool OnSkillActionTick(float dt) override { return m_skillActions.OnTick(dt); }
  void OnSkillActionLogic(int argument) override { m_skillActions.OnLogic(argument); }
  void OnSkillActionExit() override { m_skillActions.OnExit(); }

  std::optional<NodeStatus> OnLeaf(std::string_view name) override;
  void NofityCurHpPercent(float fraction) override;
  void DealPauseMe(float seconds) override;
  void OnArmourBroken() override;
  void OnArmourRenew() override;
  void OnDie() override;
  void OnDestroy() override { LeaveStage(); }

  void OnEventCameraStart() override;
  void OnEventCameraEnd() override;
  void OnAnimationEvent(std::string_view event, int) override {
    OnBossIntroEvent(m_settings.intro, self, event);
  }

  NodeStatus IsAngryingAction();
  NodeStatus IsAttackOver();

  // What each frame looks at stands together.
  AiCharacter& self;
  RPG_AiControllerComponent* controllerComponent = nullptr;  // from the first frame on
  SkillActions m_skillActions;
  FiniteStateMachine playerFSM;

  float m_fAngryTime = 0;
  float m_fTimeToAngry;
  const MonsterSettings& m_settings;

 private:
  void LeaveStage();  // in the middle of its intro

  std::shared_ptr<statePauseMe> m_pause;
  size_t m_phase = 0;  // steps of settings.phases that have fired
  bool m_armourBroken = false;
  bool m_armourRenewed = false;
  int m_attacks = 0;
  bool m_introduced = false;  // its intro camera runs
};

using MonsterScripts = Scripts<MonsterSettings>;
extern template class Scripts<MonsterSettings>;  // made once, not in each family's file

// Answers that the leaves of several families give
using LeafAnswer = std::function<std::optional<NodeStatus>(Monster&)>;
LeafAnswer FireTriggers(std::vector<std::string_view> keys);
Leaf Shadows(int wave);                 // "ShadowActivation1" fires "MonsterTrigger1", and so on
LeafAnswer PauseOthers(float seconds);  // fails when the scene has no monster
LeafAnswer TeleportTo(std::optional<float> x, std::optional<float> y,
                      std::optional<float> z = {});  // unset: stays
LeafAnswer SetPointWithoutTarget(Vector3 point);     // answers nothing
std::optional<NodeStatus> KillSelfByScript(Monster& monster);
inline std::optional<NodeStatus> IsAttackOver(Monster& monster) { return monster.IsAttackOver(); }
