// A monster's skills: the records that say what a skill does, the styles that play them, and the runner that
// a skill node of the behaviour tree drives.
#pragma once
#include <functional>
#include <initializer_list>
#include <memory>
#include <optional>
#include <utility>
#include <vector>

#include "framework/FSM.h"
#include "framework/monster/SkillSteps.h"

// Plays one skill of a monster. A style is shared by all monsters that have the skill, so what belongs to one
// use of it lives in the routine.
class SkillStyle {
 public:
  virtual ~SkillStyle() = default;
  virtual void OnEnter(AiCharacter&) const {}
  virtual void OnPreTick(float /*dt*/, AiCharacter&, int /*skill*/) const {}
  virtual Routine OnTick(AiCharacter&, int /*skill*/) const { return {}; }  // made right after OnEnter
  virtual void OnLogic(int /*argument*/, AiCharacter&) const {}
  virtual void OnExit(AiCharacter&) const {}  // finished or interrupted
};

// A skill: what it does, and what its owner is meanwhile.
//   {PuGong, {.m_damageActions = {At(0.6f).Cone(250, 120)}, .m_fActionTime = 1.2f}}
struct ActionsInfo {
  using Style = class CommonUseSkillAttackStyle;
  using Hook = void (*)(AiCharacter& owner);

  SkillSteps m_damageActions;
  // In place of the steps, for the few that no list of them can say: a routine made when the skill begins.
  std::function<Routine(AiCharacter& owner, const ActionsInfo& info, int skill)> strike = nullptr;
  float m_fActionTime = 0;  // the skill ends here, or with its last step when that is later
  float m_fBreakTime = 0;
  float m_fActionDistance = 0;   // above 0: its motion is stretched to reach that far towards the target
  bool m_fTurnToTarget = false;  // before each hit
  bool rootMotion = true;        // its animation moves the owner
  int during = 0;                // what the owner is until it ends, such as Unbreakable | MovesToTarget

  Hook OnEnter = nullptr;
  void (*OnPreTick)(float dt, AiCharacter& owner) = nullptr;
  Hook OnBreakTime = nullptr;
  Hook OnActionEnd = nullptr;  // only when nothing has broken it off
  Hook OnExit = nullptr;       // always
};

class CommonUseSkillAttackStyle : public SkillStyle {
 public:
  explicit CommonUseSkillAttackStyle(ActionsInfo record);
  void OnEnter(AiCharacter& owner) const override;
  void OnPreTick(float dt, AiCharacter& owner, int skill) const override;
  Routine OnTick(AiCharacter& owner, int skill) const override;
  void OnExit(AiCharacter& owner) const override;

  const ActionsInfo m_actionsInfo;

 private:
  Routine Play(SkillRun run, Routine strike) const;
  void Strike(SkillRun& run, const DamageAction& hit, int number) const;
  virtual void Hit(AiCharacter& owner, const DamageAction& hit, int skill, int number) const;

  int m_ends = 0;  // what the exit switches off
};

// A rage without a hit, which a camera of its own shows: {KuangBao, Rage(2.7f)}
ActionsInfo Rage(float seconds);
void GiveCameraBack(AiCharacter& owner);  // its end, and a hook for other skills that are shown

// For a hit that follows the turns of the owner's head: At(2).Rect(600, 120).By(HeadBeam)
bool HeadBeam(const DamageAction& hit, Character& owner, int skill, int number);

// One skill of a set: its slot and its record, which names the style that plays it.
struct SkillEntry {
  SkillEntry(int slot, ActionsInfo record);
  template <class Record>
  SkillEntry(int slot, Record record)
      : slot(slot), style(std::make_shared<const typename Record::Style>(std::move(record))) {}

  int slot;
  std::shared_ptr<const SkillStyle> style;
};

// The skills of one kind of monster. Copies of a species take a set and change what differs.
class SkillSet {
 public:
  SkillSet();
  SkillSet(std::initializer_list<SkillEntry> skills);
  SkillSet(const SkillSet&);
  SkillSet(SkillSet&&) noexcept;
  SkillSet& operator=(SkillSet) noexcept;
  ~SkillSet();

  const SkillStyle* Find(int slot) const;
  std::vector<int> Slots() const;

  // The set with these skills in place of its own, or added to them.
  SkillSet With(std::initializer_list<SkillEntry> changed) const;
  // The set with single fields of one record changed.
  SkillSet With(int slot, void (*change)(ActionsInfo& record)) const;
  SkillSet WithKnockBackTimes(int slot, std::initializer_list<float> seconds) const;  // of its first steps
  SkillSet Without(std::initializer_list<int> slots) const;

 private:
  ActionsInfo RecordOf(int slot) const;  // to be changed
  std::vector<SkillEntry> m_skills;
};

// Runs one skill at a time for one monster.
class SkillActions {
 public:
  SkillActions(AiCharacter& owner, const SkillSet& skills, DiagnosticLog& log)
      : m_owner(owner), m_skills(skills), m_log(log) {}
  void OnEnter(int skill);
  bool OnTick(float dt);  // true once the skill has finished, or when none runs
  void OnLogic(int argument);
  void OnExit();

  std::optional<int> m_eCurSkillIndex;

 private:
  const SkillStyle* m_style = nullptr;  // of the skill that runs
  CurrentRoutine m_routine;
  AiCharacter& m_owner;
  const SkillSet& m_skills;
  DiagnosticLog& m_log;
};
