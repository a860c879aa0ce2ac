// A monster's skills: the records that say what a skill does, the styles that play them, and the runner that
// a skill node of the behaviour tree drives.
#pragma once
#include <functional>
#include <initializer_list>
#include <memory>
#include <optional>
#include <stdexcept>
#include <string>
#include <type_traits>
#include <utility>
#include <vector>

#include "framework/FSM.h"
#include "framework/Hits.h"

class AiCharacter;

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

// What a skill does: hits at their times, and hooks.
struct ActionsInfo {
  using Style = class CommonUseSkillAttackStyle;
  using Hook = void (*)(AiCharacter& owner);

  std::vector<DamageAction> m_damageActions;  // one with a DoAttack resolves itself
  // In place of the hits in their order: a strike of another kind, made when the skill begins.
  std::function<Routine(AiCharacter& owner, const ActionsInfo& info, int skill)> strike = nullptr;
  float m_fActionTime = 0;  // the skill ends here
  float m_fBreakTime = 0;
  float m_fActionDistance = 0;   // above 0: its motion is stretched to reach that far towards the target
  bool m_fTurnToTarget = false;  // before each hit
  bool m_nIsRangeAttack = false;

  Hook OnEnter = nullptr;
  void (*OnPreTick)(float dt, AiCharacter& owner) = nullptr;
  Hook OnBreakTime = nullptr;
  Hook OnActionEnd = nullptr;
  Hook OnExit = nullptr;
};

class CommonUseSkillAttackStyle : public SkillStyle {
 public:
  explicit CommonUseSkillAttackStyle(ActionsInfo record) : m_actionsInfo(std::move(record)) {}
  void OnEnter(AiCharacter& owner) const override;
  void OnPreTick(float dt, AiCharacter& owner, int skill) const override;
  Routine OnTick(AiCharacter& owner, int skill) const override;
  void OnExit(AiCharacter& owner) const override;

  const ActionsInfo m_actionsInfo;

 private:
  Routine Play(AiCharacter& owner, int skill, Routine strike) const;
  virtual void Hit(AiCharacter& owner, const DamageAction& hit, int skill, int number) const;
};

// One skill of a set: its slot and its record, which names the style that plays it.
struct SkillEntry {
  template <class Record>
  SkillEntry(int slot, Record record)
      : slot(slot), style(std::make_shared<const typename Record::Style>(std::move(record))) {}

  int slot;
  std::shared_ptr<const SkillStyle> style;
};

// The skills of one kind of monster. Copies of a species take a set and change what differs.
class SkillSet {
 public:
  SkillSet() = default;
  SkillSet(std::initializer_list<SkillEntry> skills) : m_skills(skills) {}

  const SkillStyle* Find(int slot) const;
  std::vector<int> Slots() const;

  // The set with these skills in place of its own, or added to them.
  SkillSet With(std::initializer_list<SkillEntry> changed) const;
  // The set with single fields of one record changed.
  template <class Record = ActionsInfo>
  SkillSet With(int slot, std::type_identity_t<void (*)(Record& record)> change) const {
    const auto* style = dynamic_cast<const typename Record::Style*>(Find(slot));
    if (!style) throw std::logic_error("no such skill to change in slot " + std::to_string(slot));
    Record record = style->m_actionsInfo;
    change(record);
    return With({{slot, std::move(record)}});
  }

 private:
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
  AiCharacter& m_owner;
  const SkillSet& m_skills;
  DiagnosticLog& m_log;
  const SkillStyle* m_style = nullptr;
  CurrentRoutine m_routine;
};
