// Plays the hero: fights whoever is near, boards the lifts that are ready, takes portals that have opened,
// and else walks on to the next trigger volume.
#pragma once
#include <cstddef>
#include <set>

#include "client/Vector3.h"
#include "headless/play/Stage.h"
#include "headless/world/FightDisplay.h"

class Hero;

class Pilot {
 public:
  Pilot(World& world, Way way) : m_world(world), m_way(std::move(way)) { LookForLifts(); }
  void Frame(float dt);
  bool Arrived() const { return m_next == m_way.volumes.size() && !m_boards; }

 private:
  void Lead(Hero& hero, float dt);
  void LookForLifts();
  bool Rides(Hero& hero, float dt);
  void WalkOn(Hero& hero);
  void TakePortal(Hero& hero);
  void Fight(Hero& hero, float distance);
  void FollowUp(Hero& hero);
  bool UsesOwned(Hero& hero);
  void Follow(Hero& hero, FightDisplay::Element hint);

  World& m_world;
  const Way m_way;
  std::size_t m_next = 0;
  bool m_boards = false;            // looks, after each volume, whether a lift is ready
  std::size_t m_lift = 0;           // that he boards next
  float m_boarded = 0;              // seconds since the last one
  std::size_t m_reachedBefore;      // passages, when he began to look
  const Thing* m_portal = nullptr;  // the last one that he took
  std::set<const Thing*> m_known;   // those that he has taken since they opened
  Vector3 m_left = {};              // the hero's place after the last frame
  float m_dashIn = 0;
  float m_skillIn = 2;
  float m_ownedIn = 1;
  std::size_t m_ownedUsed = 0;
  int m_frame = 0;
};
