/*
 * Turns the buttons and goal held in input into state requests, once a frame in Act, and lets the
 * script answer them. Attack and move are obeyed only while idle or moving; a dash or skill runs
 * on until another state takes over. Fire and Dash are called from outside Act and also only
 * request a state.
 */
#include "headless/Hero.h"

#include "headless/World.h"

Hero::Hero(World& world, std::string_view script, Vector3 position)
    : SceneEntity(world.client), Fighter(world, "player", position, 1500, 400), m_control(*this) {
  speed = 350;
  Attach(script);
  Call([](Script& script) { script.OnInitProperties(); });
  Call([](Script& script) { script.PostInitProperties(); });
}

void Hero::OnSkillStart(int skill) {
  world.journal.Record(GetKey(), "OnSkillStart", skill);
  world.journal.Tell(GetKey(), "begins skill {}", skill);
}

void Hero::OnSkillFinish(int skill) {
  world.journal.Record(GetKey(), "OnSkillFinish", skill);
  world.journal.Tell(GetKey(), "ends skill {}", skill);
}

void Hero::Fire(int skill) {
  // The script learns the skill's number before the state is requested, so that it knows which one
  // to begin.
  Call([&](Script& script) { script.OnSetCurSkillID(skill); });
  Request(Vornesk::kSkillAttacking);
}

// With nobody within 600 the target is cleared and the old direction stays. The direction also
// stays when the nearest enemy stands on the very same spot.
void Hero::Aim() {
  const Characters near = FindAttackableEntitiesByCircle(600);
  Character* nearest = nullptr;
  for (Character* enemy : near) {
    if (!nearest ||
        glm::distance(enemy->GetPosition(), position) < glm::distance(nearest->GetPosition(), position)) {
      nearest = enemy;
    }
  }
  target = nearest;
  if (nearest && nearest->GetPosition() != position)
    direction = DirectionTo(position, nearest->GetPosition());
}

void Hero::Dash() {
  world.journal.Tell(GetKey(), "dashes");
  Request(Vornesk::kDashing);
}

void Hero::Act(float dt) {
  const bool free = state == Vornesk::kIdling || state == Vornesk::kMoving;
  if (free && input.attack) {
    Aim();
    Request(Vornesk::kMeleeAttacking);
  } else if (free && input.move) {
    if (state == Vornesk::kIdling) Request(Vornesk::kMoving);
    WalkTo(goal, dt);
  } else if (state == Vornesk::kMoving) {
    Request(Vornesk::kIdling);
  } else if (state == Vornesk::kDashing) {
    position = world.Walk(position, position + direction * (700 * dt));
  } else if (state == Vornesk::kSkillAttacking && stateSeconds > 10) {
    Request(Vornesk::kIdling);  // the skill's animation is over, whatever its script waits for
  }
}

float Hero::Damage(int skill) { return skill == 12 || skill == 28 ? 30 : 60; }
