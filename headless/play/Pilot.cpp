#include "headless/play/Pilot.h"

#include "headless/characters/Hero.h"
#include "headless/world/Volume.h"
#include "headless/world/World.h"

// Near enough for every weapon
static constexpr float Reach = 100;

void Pilot::Frame(float dt) {
  Hero& hero = *m_world.hero;
  hero.input = {};
  m_dashIn -= dt;
  ++m_frame;
  if (!m_world.game.playing.input || m_world.game.dialogues.Open()) return;
  if (hero.state == Vornesk::kIdling || hero.state == Vornesk::kMoving) hero.Aim();
  if (Character* enemy = hero.Target()) {
    Fight(hero, glm::distance(hero.position, enemy->GetPosition()));
    return;
  }
  hero.Recover(100 * dt);
  if (Arrived()) return;
  Volume& next = *m_route[m_next];
  hero.goal = next.position;
  const bool drivenPast = hero.position.x > next.position.x;  // a gate may have shut behind him
  hero.input.move = !drivenPast && glm::distance(hero.position, next.position) > 100;
  if (!hero.input.move && next.alive == 0) ++m_next;
}

void Pilot::Fight(Hero& hero, float distance) {
  hero.goal = hero.Target()->GetPosition();
  m_skillIn -= World::FrameTime;
  const bool inChain = hero.state == Vornesk::kSkillAttacking || hero.IsLent(Vornesk::SKILL_BUTTON_TYPE_A);
  if (distance < 300 && inChain && m_frame % 8 == 0) {
    const bool finish = hero.IsLent(Vornesk::SKILL_BUTTON_TYPE_D) && m_world.dice.Whole(0, 3) == 0;
    hero.input.button = finish ? Vornesk::SKILL_BUTTON_TYPE_D : Vornesk::SKILL_BUTTON_TYPE_A;
  } else if (distance < Reach && !inChain && m_skillIn <= 0) {
    m_skillIn = 4;
    hero.input.button = m_world.dice.Whole(0, 3);
  } else if (distance < Reach) {
    hero.input.attack = true;
    hero.input.attackPressed = m_frame % 8 == 0;
  } else if (distance > 450 && m_dashIn <= 0) {
    m_dashIn = 6;
    hero.Dash();
  } else {
    hero.input.move = true;
  }
}
