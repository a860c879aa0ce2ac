/*
 * Turns the client's callbacks into state that the behaviour tree collects later. Stuns and armour
 * reports fill a counter and latches, which the tree reads through OnLeaf; a successful answer
 * uses them up. Hit-point reports and the intro camera act at once instead. The settings are held
 * by reference, by the monster and its states, so they must outlive it; the functions at the end
 * build phases and leaves for them.
 */
#include "framework/monster/Monster.h"

#include <fmt/format.h>

#include <algorithm>

#include "client/Character.h"
#include "client/Client.h"
#include "client/Surroundings.h"
#include "framework/PauseMe.h"
#include "framework/scene/Steps.h"

template class Scripts<MonsterSettings>;

namespace {

// One object for all three stuns: going from one straight into another counts as a new stun after no calm at
// all.
class stateAngry : public FSMState {
 public:
  stateAngry(Monster& owner, const Anger& anger) : m_owner(owner), m_anger(anger) {}

  void OnEnter() override {
    if (m_fLastKonockBackTime) {
      // The whole calm counts once it exceeds the grace, not just the part beyond it. With a grace
      // of 2 and a speed of 0.03, anger of 0.25 falls by 0.15 to 0.1 after 5 seconds, while after
      // 2 seconds it stays.
      const auto calm = static_cast<float>(m_owner.self.client.clock.now - *m_fLastKonockBackTime);
      if (calm > m_anger.grace) {
        m_owner.m_fAngryTime = std::max(0.f, m_owner.m_fAngryTime - calm * m_anger.m_fSmileSpeed);
      }
    }
    m_owner.m_skillActions.OnExit();
  }

  Routine OnTick() override {  // no wait: anger grows once a stun, however long that lasts
    m_owner.m_fAngryTime += m_owner.self.client.clock.step;
    // With a step of 0.03 and a threshold of 0.4, anger that doesn't fade in between passes it at
    // the 14th stun, at 0.42.
    if (m_owner.m_fAngryTime > m_owner.m_fTimeToAngry)
      m_owner.self.GetController()->SetState(Vornesk::kBehaviorTree);
    co_return;
  }

  void OnExit() override { m_fLastKonockBackTime = m_owner.self.client.clock.now; }

 private:
  Monster& m_owner;
  const Anger& m_anger;
  std::optional<double> m_fLastKonockBackTime;  // when the last stun ended
};

// Asking clears the latch, so one report answers SUCCESS once, however often the tree asks.
NodeStatus Once(bool& latch) {
  return std::exchange(latch, false) ? NodeStatus::SUCCESS : NodeStatus::FAILURE;
}

}  // namespace

// Lists by hand what OnLeaf answers, so a leaf built into one must be added to the other.
void MonsterSettings::Describe(Surroundings& surroundings) const {
  surroundings.skills = skills.Slots();
  surroundings.leaves = {"IsAngryingAction"};
  if (armour) surroundings.leaves.insert(surroundings.leaves.end(), {"IsArmourBroken", "IsArmourRenew"});
  for (const Leaf& leaf : leaves) surroundings.leaves.emplace_back(leaf.name);
  for (const Phase& phase : phases)
    surroundings.passages.push_back({&phase, fmt::format("hit points below {}", phase.below)});
}

// The parameter self hides the member, hence this->self for the cast one, which is declared before
// m_skillActions and so is ready for it. An entity that is no AiCharacter makes the cast throw
// std::bad_cast.
Monster::Monster(SceneEntity& self, const MonsterSettings& settings)
    : Script(self),
      self(dynamic_cast<AiCharacter&>(self)),
      m_skillActions(this->self, settings.skills, client.log),
      playerFSM(client.log),
      m_fTimeToAngry(settings.anger.m_fTimeToAngry),
      m_settings(settings) {
  if (settings.anger.shaken) {
    playerFSM.Register({Vornesk::kKnockBacking, Vornesk::kKnockDown, Vornesk::kPushBack},
                       std::make_shared<stateAngry>(*this, settings.anger));
  }
  if (settings.pauses) {
    m_pause = std::make_shared<statePauseMe>(this->self);
    playerFSM.Register({Vornesk::kPauseMe}, m_pause);
  }
}

void Monster::OnThink() {
  if (!controllerComponent) controllerComponent = self.GetController();
  playerFSM.OnTick(client.clock.step);
}

std::optional<NodeStatus> Monster::OnLeaf(std::string_view name) {
  if (name == "IsAngryingAction") return IsAngryingAction();
  if (m_settings.armour && name == "IsArmourBroken") return Once(m_armourBroken);
  if (m_settings.armour && name == "IsArmourRenew") return Once(m_armourRenewed);
  // A row can't replace the names handled above. Among its own leaves the first with the name
  // wins, and its answer is final even when empty.
  for (const Leaf& leaf : m_settings.leaves) {
    if (leaf.name == name) return leaf.answer(*this);
  }
  return Script::OnLeaf(name);
}

NodeStatus Monster::IsAngryingAction() {
  if (m_fAngryTime <= m_fTimeToAngry) return NodeStatus::FAILURE;
  m_fAngryTime = 0;
  m_fTimeToAngry = m_settings.anger.reroll + client.random.Real(m_settings.anger.spread);
  return NodeStatus::SUCCESS;
}

// Succeeds three times, fails at the fourth call and starts over.
NodeStatus Monster::IsAttackOver() {
  if (m_attacks < 3) {
    ++m_attacks;
    return NodeStatus::SUCCESS;
  }
  m_attacks = 0;
  return NodeStatus::FAILURE;
}

void Monster::NofityCurHpPercent(float fraction) {
  if (m_phase == m_settings.phases.size()) return;
  const Phase& next = m_settings.phases[m_phase];
  // With phases below 0.7 and 0.4, a report of 0.3 fires the first alone; the second waits for
  // another report. Exactly 0.7 fires nothing.
  if (fraction >= next.below) return;
  client.log.Reached(&next);
  ++m_phase;  // used up even when the scene lacks the trigger
  if (next.also) next.also(*this);
  for (std::string_view key : next.fires) FireTrigger(client, key);
}

void Monster::OnEventCameraStart() {
  m_introduced = true;
  StartBossIntro(m_settings.intro, self);
}

void Monster::OnEventCameraEnd() {
  if (std::exchange(m_introduced, false)) EndBossIntro(m_settings.intro, self);  // he may have fallen since
}

void Monster::DealPauseMe(float seconds) {
  if (!m_pause || !controllerComponent) return;
  m_pause->m_fPauseTime = seconds;
  controllerComponent->SetState(Vornesk::kPauseMe);
}

void Monster::OnArmourBroken() {
  m_armourBroken = true;
  m_armourRenewed = false;
}

void Monster::OnArmourRenew() {
  m_armourRenewed = true;
  m_armourBroken = false;
}

void Monster::OnDie() {
  const Death& death = m_settings.death;
  self.SetDeathDissolveDelay(death.dissolve ? *death.dissolve : 0.1f * client.random.Whole(6, 15));
  for (std::string_view key : death.removes) {
    if (SceneEntity* blocker = client.scene.GetEntity(key)) blocker->Remove();
  }
  LeaveStage();
}

// Death and destruction both come here. The exchange lets the first of them give back what the
// intro took, and leaves nothing for the second or for a late camera end.
void Monster::LeaveStage() {
  if (std::exchange(m_introduced, false)) BreakOffBossIntro(m_settings.intro, self);
}

std::vector<Phase> Waves(float first, float second) {
  return {{first, {"MonsterTrigger1"}}, {second, {"MonsterTrigger2"}}};
}

LeafAnswer FireTriggers(std::vector<std::string_view> keys) {
  // Owns the list but not the characters behind the views, so the keys must be literals or live as
  // long as the leaf.
  return [keys = std::move(keys)](Monster& monster) {
    for (std::string_view key : keys) FireTrigger(monster.self.client, key);
    return NodeStatus::SUCCESS;
  };
}

// wave runs from 1 to 4 and indexes both tables at wave - 1.
Leaf Shadows(int wave) {
  static constexpr std::string_view leaves[] = {"ShadowActivation1", "ShadowActivation2", "ShadowActivation3",
                                                "ShadowActivation4"};
  static constexpr std::string_view triggers[] = {"MonsterTrigger1", "MonsterTrigger2", "MonsterTrigger3",
                                                  "MonsterTrigger4"};
  return {leaves[wave - 1], FireTriggers({triggers[wave - 1]})};
}

LeafAnswer PauseOthers(float seconds) {
  return [seconds](Monster& monster) {
    const std::vector<AiCharacter*> all = monster.self.client.game.GetAiMonsterList();
    for (AiCharacter* other : all) {
      if (other != &monster.self) other->PauseMeForDalo(seconds);
    }
    // The monster itself counts here: alone in the list, it pauses nobody and still succeeds.
    return all.empty() ? NodeStatus::FAILURE : NodeStatus::SUCCESS;
  };
}

LeafAnswer TeleportTo(std::optional<float> x, std::optional<float> y, std::optional<float> z) {
  return [=](Monster& monster) {
    const Vector3 here = monster.self.GetPosition();
    monster.self.Teleport({x.value_or(here.x), y.value_or(here.y), z.value_or(here.z)});
    return NodeStatus::SUCCESS;
  };
}

LeafAnswer SetPointWithoutTarget(Vector3 point) {
  return [point](Monster& monster) {
    monster.self.GetController()->SetPointWithoutTarget(point);
    return std::nullopt;
  };
}

std::optional<NodeStatus> KillSelfByScript(Monster& monster) {
  monster.self.Remove();
  return NodeStatus::SUCCESS;
}
