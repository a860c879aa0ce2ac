/*
 * Takes a summoned fighter through its skills in order, with m_played as the place in the list,
 * and marks it removed once it has idled too long.
 */
#include "headless/characters/Ally.h"

#include "headless/world/World.h"

Ally::Ally(World& world, std::string key, std::string_view script, Vector3 position, Character& caster)
    : SceneEntity(world.client), Mob(world, std::move(key), script, position), m_caster(&caster) {
  direction = caster.GetDirection();
  traces.unharmable = traces.unbreakable = true;
}

void Ally::Act(float dt) {
  if (!hasWill) return Mob::Act(dt);
  m_idle = InSkill() ? 0 : m_idle + dt;
  const bool hasPlayed = m_played == skills.size();
  // Two seconds of idling end it after the last skill has begun, five before that; time in a skill
  // does not count.
  if (m_idle > (hasPlayed ? 2 : 5)) {
    Tell("is sent away");
    removed = true;
  } else if (m_played == 0) {
    ChooseSkill();  // it arrives with that
  } else if (!hasPlayed || InSkill()) {
    Mob::Act(dt);
  }
}

void Ally::ChooseSkill() {
  if (m_played == skills.size()) return;
  const int skill = skills[m_played++];
  Tell("begins skill {}", skill);
  StartSkill(skill);
}
