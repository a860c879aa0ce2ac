/*
 * Runs a monster by the states of its controller. Update gives the script a logic step at
 * intervals; what the script then asks comes back through AskedControl to Try, which checks the
 * waiting time and calls StartSkill. That requests an attacking state, and Act requests rest once
 * the animation's time is up. m_attack stays set from the request until Entered sees the attacking
 * state left again.
 */
#include "headless/characters/TreelessMob.h"

#include "client/Surroundings.h"
#include "headless/world/World.h"

TreelessMob::TreelessMob(World& world, std::string key, std::string_view script, Vector3 position)
    : SceneEntity(world.client),
      Mob(world, std::move(key), script, position),
      m_control(*this),
      m_nature(world.library.Find(script)->surroundings()) {
  // The constructor of Mob has left it in kBehaviorTree, which isn't this monster's state of rest.
  Enter(Vornesk::kIdling);
}

void TreelessMob::AskedControl::TrySkillAttack(int skill) {
  m_mob.Record("TrySkillAttack", skill);
  m_mob.Try(skill);
}

void TreelessMob::AskedControl::TryMeleeAttack() {
  m_mob.Record("TryMeleeAttack");
  m_mob.Try(0);
}

// None while its target is out of sight, so that it walks there.
std::vector<int> TreelessMob::GetCanPerFormSkillList() {
  if (!Target() || glm::distance(Target()->GetPosition(), position) > Sight) return {};
  std::vector<int> ready = Mob::GetCanPerFormSkillList();
  // The blow isn't offered among the skills; it comes through TryMeleeAttack or GoForTarget.
  std::erase(ready, 0);
  return ready;
}

float TreelessMob::Cooldown(int skill) {
  float seconds = skill == 0 ? 3 : 8;
  Call([&](Script& script) {
    // The script counts its entries from 1. When no entry has this skill, the 3 or 8 seconds stay.
    for (int entry = 1; entry <= script.CPP_GetSkillsCount(); ++entry) {
      if (script.CPP_GetSkillInfo_ID(entry) == skill) seconds = script.CPP_GetSkillInfo_CD(entry);
    }
  });
  return seconds;
}

void TreelessMob::Try(int skill) {
  goal = position;  // close enough: it stands, also while it isn't ready
  if (m_readyAt[skill] > world.clock.now) return;
  if (Target() && Target()->GetPosition() != position) {
    direction = DirectionTo(position, Target()->GetPosition());
  }
  Tell("begins skill {}", skill);
  StartSkill(skill);
  // StartSkill must come first, as it sets m_skillSeconds. A skill of 2 seconds with a cooldown of
  // 8, begun at 10, is ready at 20.
  m_readyAt[skill] = world.clock.now + m_skillSeconds + Cooldown(skill);
}

void TreelessMob::StartSkill(int skill) {
  for (size_t i = 0; i < skills.size(); ++i) {
    // skillSeconds runs parallel to skills, so both must keep their order.
    if (skills[i] == skill) m_skillSeconds = m_nature.skillSeconds[i];
  }
  if (skill != 0) Call([&](Script& script) { script.OnSetCurSkillID(skill); });
  Request(skill == 0 ? Vornesk::kMeleeAttacking : Vornesk::kSkillAttacking);
  m_attack = skill;
  // Until Entered has seen the attacking state, another state in between doesn't count as the
  // skill's end.
  m_attackEntered = false;
}

// Taken while state and stateSeconds still belong to the old state. With 2 seconds of animation, a
// stun at 1.9 breaks the skill off; at 2 the skill has ended.
void TreelessMob::Leaving() { m_attackOver = Attacks() && stateSeconds >= m_skillSeconds; }

void TreelessMob::Entered() {
  if (Attacks()) {
    m_attackEntered = true;
  } else if (m_attack && m_attackEntered) {
    Tell("{} skill {}", Stunned() && !m_attackOver ? BreaksOff() : "ends", *m_attack);
    m_attack.reset();
  }
}

void TreelessMob::StopSkill(std::string_view) {
  // Asks for rest and no more: m_attack is cleared in Entered, once the state has changed.
  if (InSkill()) Request(Rest());
}

bool TreelessMob::Attacks() const {
  return state == Vornesk::kMeleeAttacking || state == Vornesk::kSkillAttacking;
}

void TreelessMob::Act(float dt) {
  const bool controlled = state != Vornesk::kNotBeingControlled;
  if (controlled && m_onStage && hasWill) Request(Vornesk::kNotBeingControlled);
  if (!controlled && !m_onStage) Request(Rest());
  if (state == Vornesk::kMoving) WalkTo(goal, dt);
  if (!Attacks()) return;
  Approach(dt);
  // A script that ends its skill itself does so before that.
  if (stateSeconds > m_skillSeconds + 0.1f) Request(Rest());
}

void TreelessMob::Update(float dt) {
  Mob::Update(dt);
  // The timer runs down just while the monster can act, as the earlier conditions cut the
  // countdown off. With frames of 0.1 seconds a step comes at every third, since what goes below 0
  // is dropped.
  if (!Alive() || !hasWill || m_onStage || (m_nextLogic -= dt) > 0) return;
  m_nextLogic = 0.25f;
  Call([](Script& script) { script.OnFSMStateLogic(0); });
  if (m_nature.choice == Surroundings::Choice::Controller) GoForTarget();
}

void TreelessMob::GoForTarget() {
  if (state != Vornesk::kIdling && state != Vornesk::kMoving) return;
  if (!Target()) m_control.AcquireTarget();
  const Character* enemy = Target();
  if (!enemy) return;
  if (glm::distance(position, enemy->GetPosition()) <= 150) return Try(0);
  // Set again at each logic step, so that it follows a target that moves.
  goal = enemy->GetPosition();
  if (state == Vornesk::kIdling) Request(Vornesk::kMoving);
}
