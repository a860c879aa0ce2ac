// Plays the hero: fights whoever is near, and else walks on to the next trigger volume.
#pragma once
#include <cstddef>
#include <vector>

class Hero;
class Volume;
class World;

class Pilot {
 public:
  Pilot(World& world, std::vector<Volume*> route) : m_world(world), m_route(std::move(route)) {}
  void Frame(float dt);
  bool Arrived() const { return m_next == m_route.size(); }

 private:
  void Fight(Hero& hero, float distance);

  World& m_world;
  std::vector<Volume*> m_route;
  std::size_t m_next = 0;
  float m_dashIn = 0;
  float m_skillIn = 2;
  int m_frame = 0;
};
