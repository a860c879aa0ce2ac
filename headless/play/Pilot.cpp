#include "headless/play/Pilot.h"

#include <algorithm>

#include "headless/characters/Hero.h"
#include "headless/world/Volume.h"
#include "headless/world/World.h"

static Vector3 Before(const Volume& volume) { return volume.position - Vector3(Volume::Radius / 2, 0, 0); }

static bool IsOpen(const Thing* portal) { return portal->shared.bIsOpenTelePort.value_or(false); }

void Pilot::Frame(float dt) {
  Hero& hero = *m_world.hero;
  // A script has put him somewhere in the level. His way has none of its places, and goes on where he was.
  if (!Arrived() && hero.position.x < m_left.x - 1000)
    hero.position = Vector3(m_left.x, m_left.y, hero.position.z);
  Lead(hero, dt);
  m_left = hero.position;
}

void Pilot::Lead(Hero& hero, float dt) {
  hero.input = {};
  m_dashIn -= dt;
  ++m_frame;
  std::erase_if(m_known, [](const Thing* portal) { return !IsOpen(portal); });
  if (!m_world.game.playing.input || m_world.game.dialogues.Open()) return;
  if (hero.state == Vornesk::kIdling || hero.state == Vornesk::kMoving) hero.Aim();
  const std::optional<FightDisplay::Element> hint = m_world.display.pointedAt;
  if (hint && hint != FightDisplay::ThumbStick) return Follow(hero, *hint);
  if (m_portal && glm::distance(m_portal->position, hero.position) < 1) return;  // until it takes him
  Character* enemy = hero.Target();
  if (enemy && !hint) {
    Fight(hero, glm::distance(hero.position, enemy->GetPosition()));
    return;
  }
  hero.Recover(100 * dt);
  if (Rides(hero, dt) || Arrived()) return;
  if (!m_way.volumes[m_next]) return WalkOn(hero);
  const Volume& next = *m_way.volumes[m_next];
  if (next.IsRiding()) return;  // with him
  const Volume* last = m_next > 0 ? m_way.volumes[m_next - 1].get() : nullptr;
  const bool nextLap = last && next.position.x < last->position.x;
  if (nextLap && hero.position.x > next.position.x + Volume::Radius) hero.position = Before(next);
  hero.goal = {next.position.x, next.position.y, hero.position.z};  // a script may have put him up or down
  const bool drivenPast = hero.position.x > next.position.x;        // a gate may have shut behind him
  hero.input.move = !drivenPast && glm::distance(hero.position, hero.goal) > 100;
  if (hero.input.move || next.alive > 0) return;
  if (!m_way.portals.empty() && !m_world.game.GetAiMonsterList().empty()) return;  // one may open yet
  WalkOn(hero);
}

void Pilot::WalkOn(Hero& hero) {
  ++m_next;
  LookForLifts();
  TakePortal(hero);
}

// One that has opened since he last looked leads him to the next volume.
void Pilot::TakePortal(Hero& hero) {
  if (m_next == m_way.volumes.size() || !m_way.volumes[m_next]) return;
  for (const auto& [portal, exit] : m_way.portals) {
    if (!IsOpen(portal) || !m_known.insert(portal).second) continue;
    m_world.journal.Tell(hero.GetKey(), "takes the portal {}", portal->GetKey());
    exit->position = Before(*m_way.volumes[m_next]);
    hero.position = portal->position;
    m_portal = portal;
    return;
  }
}

void Pilot::LookForLifts() {
  m_boards = !m_way.lifts.empty();
  m_lift = 0;
  m_reachedBefore = m_world.reached.size();
}

// One lift after the other, and all of them again for as long as that leads to something new.
bool Pilot::Rides(Hero& hero, float dt) {
  const auto rides = [](const Volume* lift) { return lift->IsRiding(); };
  if (std::any_of(m_way.lifts.begin(), m_way.lifts.end(), rides)) return true;  // wherever he boarded it
  if (!m_boards) return false;
  m_boarded += dt;
  if (m_boarded < 2) return true;
  if (m_lift == m_way.lifts.size()) {
    const bool somethingNew = m_world.reached.size() > m_reachedBefore;
    LookForLifts();
    m_boards = somethingNew;
    return somethingNew;
  }
  m_boarded = 0;
  m_way.lifts[m_lift++]->Enter(hero);
  return true;
}

// The screen is locked but for what a hand points at. A player takes a second to see what is meant.
void Pilot::Follow(Hero& hero, FightDisplay::Element hint) {
  FightDisplay& display = m_world.display;
  if (m_world.clock.now - display.pointedSince < 1) return;
  const bool presses = m_frame % 8 == 0;
  const auto press = [&](int button) {
    if (presses) hero.input.button = button;
  };
  switch (hint) {
    case FightDisplay::ButtonA:
      if (hero.IsLent(Vornesk::SKILL_BUTTON_TYPE_A)) return press(0);
      hero.input.attack = true;
      hero.input.attackPressed = presses;
      return;
    case FightDisplay::ButtonB:  // his own skills begin there
      return press(0);
    case FightDisplay::ButtonC:
      return press(1);
    case FightDisplay::ButtonD:
      return press(3);
    case FightDisplay::AutoFight:
    case FightDisplay::Armour:
    case FightDisplay::BossArmour:
      return display.Tap();
    case FightDisplay::ThumbStick:
      return;  // he walks on
  }
}

void Pilot::Fight(Hero& hero, float distance) {
  hero.goal = hero.Target()->GetPosition();
  m_skillIn -= World::FrameTime;
  m_ownedIn -= World::FrameTime;
  const bool free = hero.state == Vornesk::kIdling || hero.state == Vornesk::kMoving;
  const bool strikes = m_world.clock.now - hero.lastHit < 3;
  if (hero.state == Vornesk::kMeleeAttacking) {  // he strikes on for a while, and then to the end of the blow
    hero.input.attack = hero.stateSeconds < 3;
    hero.input.attackPressed = hero.input.attack && m_frame % 8 == 0;
  } else if (hero.state == Vornesk::kSkillAttacking ||
             (free && strikes && hero.IsLent(Vornesk::SKILL_BUTTON_TYPE_A))) {
    if (strikes && distance < 300 && m_frame % 8 == 0) FollowUp(hero);
  } else if (!free) {
    return;
  } else if (distance < 250 && m_ownedIn <= 0 && UsesOwned(hero)) {
    m_ownedIn = 6;  // more than a weapon skill takes, or he would do nothing else
  } else if (distance < hero.skillReach && m_skillIn <= 0) {
    hero.input.button = m_world.dice.Whole(0, 3);
    if (hero.OnButton(*hero.input.button) >= 0) m_skillIn = 4;
  } else if (distance < hero.reach) {
    hero.input.attack = hero.input.attackPressed = true;
  } else if (distance > 450 && m_dashIn <= 0 && hero.CanDash()) {
    m_dashIn = 6;
    hero.Dash();
  } else {
    hero.input.move = true;
  }
}

// His immortals and weapon skills, one after the other. The client prompts him for an immortal; the next time
// he calls it as a skill of his own.
bool Pilot::UsesOwned(Hero& hero) {
  std::vector<int> owned = hero.GetOwnedImmortal();
  const size_t immortals = owned.size();
  for (int skill : hero.GetOwnerWeaponSkills()) owned.push_back(skill);
  if (owned.empty()) return false;
  const size_t round = m_ownedUsed / owned.size();
  const size_t turn = m_ownedUsed++ % owned.size();
  if (turn >= immortals || round % 2 == 1) {
    hero.Use(owned[turn]);
  } else {
    m_world.journal.Tell("client", "prompts the player to summon immortal {}", owned[turn]);
    hero.Call([&](Script& script) { script.FirePromptSkill(owned[turn]); });
  }
  return true;
}

// Whatever a skill may offer to go on with.
void Pilot::FollowUp(Hero& hero) {
  switch (m_world.dice.Whole(0, 5)) {
    case 0:
      hero.input.q = true;
      break;
    case 1:
      hero.input.e = true;
      break;
    case 2:
      if (hero.IsLent(Vornesk::SKILL_BUTTON_TYPE_D)) hero.input.button = Vornesk::SKILL_BUTTON_TYPE_D;
      break;
    default:
      hero.input.button = Vornesk::SKILL_BUTTON_TYPE_A;
  }
}
