/*
 * Drives two kinds of monster from states of their own. In a ScriptDrivenMonster the idling,
 * moving and stunned states ask Boss_CheckAndAttack what to do; it tries a skill, then a blow,
 * then coming closer, and the attack states play the outcome. A ControllerDrivenMonster has just a
 * timed strike and a walking speed, and leaves the choice to the controller. The states keep
 * references to their monster or its settings, so both must outlive them.
 */
#include "framework/monster/ScriptDriven.h"

#include <fmt/format.h>

#include <algorithm>

#include "client/Client.h"
#include "client/Surroundings.h"
#include "framework/monster/Monster.h"
#include "framework/player/Player.h"

namespace {

// The number of the blow among a monster's skills
constexpr int blow = 0;

class stateMoving : public FSMState {
 public:
  stateMoving(AiCharacter& owner, std::optional<Pace> pace) : m_owner(owner), m_pace(pace) {}
  void OnEnter() override { DrawSpeed(); }
  void OnPreTick(float dt) override {
    m_fRandomMoveSpeedTime -= dt;
    // The timer runs down for a fixed pace too, but only a changing one is drawn again, 2 seconds
    // or more after the last draw.
    if (m_fRandomMoveSpeedTime <= 0 && m_pace && m_pace->changes) DrawSpeed();
  }

 private:
  void DrawSpeed() {
    m_fRandomMoveSpeedTime = 2;
    if (!m_pace) return;
    const bool fast = m_owner.client.random.Whole(0, 1) == 1;
    m_owner.GetController()->SetDesiredSpeed(fast ? m_pace->fast : m_pace->slow);
  }

  AiCharacter& m_owner;
  const std::optional<Pace> m_pace;
  float m_fRandomMoveSpeedTime = 0;
};

// Script-driven

class stateBossIdling : public FSMState {
 public:
  explicit stateBossIdling(ScriptDrivenMonster& owner) : m_owner(owner) {}
  void OnLogic(int) override {
    RPG_AiControllerComponent& controller = *m_owner.self.GetController();
    if (!controller.HasValidTarget()) return controller.AcquireTarget();
    m_owner.Boss_CheckAndAttack([&] { controller.SetState(Vornesk::kMoving); });
  }

 private:
  ScriptDrivenMonster& m_owner;
};

class stateBossMoving : public stateMoving {
 public:
  explicit stateBossMoving(ScriptDrivenMonster& owner)
      : stateMoving(owner.self, owner.settings.pace), m_owner(owner) {}
  void OnLogic(int) override {
    RPG_AiControllerComponent& controller = *m_owner.self.GetController();
    // Idling is the state that looks for a new target, so a lost one leads back there.
    if (!controller.HasValidTarget()) return controller.SetState(Vornesk::kIdling);
    // Asked again whenever a logic step finds the target still out of reach, so the path follows
    // one that moves.
    m_owner.Boss_CheckAndAttack([&] { controller.RequestPath(controller.GetTarget()->GetPosition()); });
  }

 private:
  ScriptDrivenMonster& m_owner;
};

class stateBossMeleeAttacking : public FSMState {
 public:
  // The blow is looked up once, here. A monster without a skill 0 has none, and the tests for null
  // below allow for that.
  explicit stateBossMeleeAttacking(ScriptDrivenMonster& owner)
      : m_owner(owner.self), m_blow(owner.settings.skills.Find(blow)) {}
  void OnEnter() override {
    if (m_blow) m_blow->OnEnter(m_owner);
  }
  Routine OnTick() override { return Strike(m_blow ? m_blow->OnTick(m_owner, blow) : Routine()); }
  void OnExit() override {
    if (m_blow) m_blow->OnExit(m_owner);
  }

 private:
  Routine Strike(Routine hits) {
    co_await std::move(hits);
    m_owner.GetController()->SetState(Vornesk::kShowTime);
  }

  AiCharacter& m_owner;
  const SkillStyle* const m_blow;
};

// Runs the skill that the client has chosen last.
class stateBossSkillAttacking : public FSMState {
 public:
  explicit stateBossSkillAttacking(ScriptDrivenMonster& owner) : m_owner(owner) {}

  void OnEnter() override {
    if (!m_owner.m_nCurSkillID) return;
    // Takes the choice out, so entering again without a new one finds nothing and runs no old
    // skill.
    m_skill = *std::exchange(m_owner.m_nCurSkillID, std::nullopt);
    const ScriptDriven& settings = m_owner.settings;
    if (!settings.log.empty()) m_owner.self.client.log.Print(fmt::format("{}{}", settings.log, m_skill));
    // The blow has a state of its own; here number 0 counts as no skill, and Run leaves for
    // kShowTime.
    m_curSkillInterState = m_skill == blow ? nullptr : settings.skills.Find(m_skill);
    if (!m_curSkillInterState) return;
    TriggerHATSkillAttack_First(m_owner.self, m_skill);
    m_curSkillInterState->OnEnter(m_owner.self);
  }

  void OnPreTick(float dt) override {
    if (m_curSkillInterState) m_curSkillInterState->OnPreTick(dt, m_owner.self, m_skill);
  }

  Routine OnTick() override {
    return Run(m_curSkillInterState ? m_curSkillInterState->OnTick(m_owner.self, m_skill) : Routine());
  }

  void OnExit() override {
    // Cleared as it is left, so that an entry without a skill can't tick the last one.
    if (const SkillStyle* left = std::exchange(m_curSkillInterState, nullptr)) left->OnExit(m_owner.self);
  }

 private:
  Routine Run(Routine skill) {
    // Leaves the state only when there is nothing to run. A skill that has a routine must bring
    // about the end itself, since nothing is set after the wait.
    if (!skill) m_owner.self.GetController()->SetState(Vornesk::kShowTime);
    co_await std::move(skill);
  }

  ScriptDrivenMonster& m_owner;
  const SkillStyle* m_curSkillInterState = nullptr;
  int m_skill = blow;  // its number
};

// Any stun, for the monsters that attack out of it: they look for a skill at once, and at each logic step.
class stateKnock : public FSMState {
 public:
  explicit stateKnock(ScriptDrivenMonster& owner) : m_owner(owner) {}
  Routine OnTick() override {
    Choose();
    co_return;
  }
  void OnLogic(int) override { Choose(); }

 private:
  void Choose() {
    RPG_AiControllerComponent& controller = *m_owner.self.GetController();
    if (!controller.HasValidTarget()) return controller.AcquireTarget();
    // No way to come closer is passed, so a stunned monster uses a skill or does nothing: the blow
    // is left out too.
    m_owner.Boss_CheckAndAttack(nullptr);
  }

  ScriptDrivenMonster& m_owner;
};

class stateNotBeingControlled : public FSMState {
 public:
  explicit stateNotBeingControlled(AiCharacter& owner) : m_owner(owner) {}
  void OnEnter() override { m_owner.GetController()->EnableUpdateMotionDeltaFromHBT(true); }
  void OnExit() override { m_owner.GetController()->EnableUpdateMotionDeltaFromHBT(false); }

 private:
  AiCharacter& m_owner;
};

// Controller-driven

class stateMeleeStrike : public FSMState {
 public:
  explicit stateMeleeStrike(ControllerDrivenMonster& owner) : m_owner(owner), m_settings(owner.settings) {}
  void OnEnter() override {
    if (m_settings.rootMotion) m_owner.self.GetController()->EnableUpdateMotionDeltaFromHBT(true);
  }
  Routine OnTick() override {
    RPG_AiControllerComponent& controller = *m_owner.self.GetController();
    const Clock clock;
    const float counted = m_owner.self.client.clock.step;  // unlike a skill's, its first frame counts
    // With hits at 0.5 and a step of 0.03, this waits until 0.47 on the clock.
    co_await clock.Until(m_settings.hits - counted);
    // The range is tested when the blow lands, so a target that has stepped out of it since the
    // start is spared.
    if (controller.IsTargetInThisRange(m_settings.range, 120)) {
      if (Character* target = controller.GetTarget()) m_owner.DoMeleeAttack(*target);
    }
    // Counted from the start as well, not from the hit, so a miss takes as long.
    co_await clock.Until(m_settings.ends - counted);
    controller.SetState(Vornesk::kShowTime);
  }
  // Done here, not at the end of OnTick, so that a strike cut short also gives the motion back.
  void OnExit() override {
    if (m_settings.rootMotion) m_owner.self.GetController()->EnableUpdateMotionDeltaFromHBT(false);
  }

 private:
  ControllerDrivenMonster& m_owner;
  const ControllerDriven& m_settings;
};

// A player, or an immortal of his
bool IsIdle(Character& target) {
  const auto idles = [](const auto* script) {
    return script && script->playerFSM.m_eCurState == Vornesk::kIdling;
  };
  return idles(target.GetScript<Player>()) || idles(target.GetScript<Monster>());
}

}  // namespace

// At the bound itself Beyond and Below stay shut and UpTo opens. Beyond(300) and UpTo(300)
// therefore split the distances with no gap or overlap.
DistanceGate Beyond(float bound) {
  return [=](float distance) { return distance > bound; };
}
DistanceGate Below(float bound) {
  return [=](float distance) { return distance < bound; };
}
DistanceGate UpTo(float bound) {
  return [=](float distance) { return distance <= bound; };
}

void ScriptDriven::Describe(Surroundings& surroundings) const {
  surroundings.choice = Surroundings::Choice::Script;
  surroundings.skills = skills.Slots();
  for (int skill : surroundings.skills) {
    const auto* style = dynamic_cast<const CommonUseSkillAttackStyle*>(skills.Find(skill));
    // Adds 0 for another kind of style, to keep the seconds at the same index as their skill.
    surroundings.skillSeconds.push_back(style ? style->m_actionsInfo.m_fActionTime : 0);
  }
}

ScriptDrivenMonster::ScriptDrivenMonster(SceneEntity& self, const ScriptDriven& settings)
    : Script(self), self(dynamic_cast<AiCharacter&>(self)), settings(settings), playerFSM(client.log) {
  // Some of the states read the settings in their constructors, so they are made here, after the
  // members have been set.
  playerFSM.Register({Vornesk::kIdling}, std::make_shared<stateBossIdling>(*this));
  playerFSM.Register({Vornesk::kMoving}, std::make_shared<stateBossMoving>(*this));
  playerFSM.Register({Vornesk::kMeleeAttacking}, std::make_shared<stateBossMeleeAttacking>(*this));
  playerFSM.Register({Vornesk::kSkillAttacking}, std::make_shared<stateBossSkillAttacking>(*this));
  if (settings.attacksFromStuns) {
    playerFSM.Register({Vornesk::kKnockBacking, Vornesk::kKnockDown, Vornesk::kPushBack},
                       std::make_shared<stateKnock>(*this));
  }
  if (settings.rootMotionWhileNotControlled) {
    playerFSM.Register({Vornesk::kNotBeingControlled}, std::make_shared<stateNotBeingControlled>(this->self));
  }
}

void ScriptDrivenMonster::OnThink() { playerFSM.OnTick(client.clock.step); }

void ScriptDrivenMonster::PlaySoundForAttack(int sound) {
  if (settings.attackSounds) self.PlaySoundEffect(sound);
}

int ScriptDrivenMonster::CPP_GetSkillInfo_ID(int entry) {
  // Entries count from 1: entry 1 is offers[0], and 0 or one past the count gives -1.
  return entry >= 1 && entry <= CPP_GetSkillsCount() ? settings.offers[entry - 1].skill : -1;
}

float ScriptDrivenMonster::CPP_GetSkillInfo_CD(int entry) {
  return entry >= 1 && entry <= CPP_GetSkillsCount() ? settings.offers[entry - 1].cooldown : -1;
}

// The first skill in the client's order whose gate opens wins, and one without a gate passes at
// any distance. With skills 3 and 5 and Beyond(300) for 3, a distance of 200 skips 3 and gives 5.
// The result 0 means none.
int ScriptDrivenMonster::ChooseSkill(float distance) {
  for (int skill : self.GetCanPerFormSkillList()) {
    // Without skipsZeros an ungated 0 ends the search as "none", and the skills after it aren't
    // considered.
    if (skill == 0 && settings.skipsZeros) continue;
    const auto gate = std::find_if(settings.gates.begin(), settings.gates.end(),
                                   [&](const ScriptDriven::Gate& each) { return each.skill == skill; });
    if (gate == settings.gates.end() || gate->opens(distance)) return skill;
  }
  return 0;
}

void ScriptDrivenMonster::Boss_CheckAndAttack(const std::function<void()>& comeCloser) {
  RPG_AiControllerComponent& controller = *self.GetController();
  Vector3 direction{0};
  const float distance = controller.GetProjectedDirAndDistanceFromTarget(direction);
  if (const int skill = ChooseSkill(distance)) return controller.TrySkillAttack(skill);
  if (!comeCloser) return;
  // looksAhead asks for anyone attackable within reach and angle, so someone other than the target
  // can also set off the blow; otherwise the distance to the target decides.
  const bool inReach = settings.looksAhead ? !self.FindAttackableEntities(settings.reach, 120).empty()
                                           : distance <= settings.reach;
  if (inReach) {
    controller.TryMeleeAttack();
  } else {
    comeCloser();
  }
}

void GoToShowTime(AiCharacter& owner) { owner.GetController()->SetState(Vornesk::kShowTime); }

void ControllerDriven::Describe(Surroundings& surroundings) const {
  surroundings.choice = Surroundings::Choice::Controller;
  surroundings.skills = {blow};
  surroundings.skillSeconds = {ends};
}

ControllerDrivenMonster::ControllerDrivenMonster(SceneEntity& self, const ControllerDriven& settings)
    : Script(self), self(dynamic_cast<AiCharacter&>(self)), settings(settings), playerFSM(client.log) {
  playerFSM.Register({Vornesk::kMeleeAttacking}, std::make_shared<stateMeleeStrike>(*this));
  playerFSM.Register({Vornesk::kMoving}, std::make_shared<stateMoving>(this->self, settings.pace));
}

void ControllerDrivenMonster::OnThink() { playerFSM.OnTick(client.clock.step); }

void ControllerDrivenMonster::DoMeleeAttack(Character& target) {
  target.GetBehaviourGraph().SetWordVar("SelectKnockBack", KnockBack_Left);
  // A target in another state still gets the effect, and the damage if it is on, but no push.
  if (IsIdle(target)) target.DelayKnockBack(self.GetDirection(), 0.13f, 50);
  target.PlayEffectForBeAttack(Vornesk::ENUM_MYEFFECT_BEATTACK_COMMON, 0);
  if (settings.damages) self.DelayAttackTargetWithSkillIndex(blow, 0, target);
}
