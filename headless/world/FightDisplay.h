// What the movies of a fight answer: the player's display tells where its elements are, and films end. It
// also remembers what a guide's hand points at.
#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "client/ScreenArea.h"

class World;

class FightDisplay {
 public:
  enum Element { ButtonA, ButtonB, ButtonC, ButtonD, Armour, BossArmour, AutoFight, ThumbStick };

  explicit FightDisplay(World& world) : m_world(world) {}
  void Open();  // the scene may set it up from now on
  void Hear(std::string_view movie, std::string_view function, const std::string& arguments);
  void Update(float dt);

  void PointAt(ScreenArea place, int text);
  void Tap();  // where the hand points
  static ScreenArea PlaceOf(Element element);

  std::optional<Element> pointedAt;  // until the screen is unlocked
  double pointedSince = 0;           // or tapped there

 private:
  World& m_world;
  std::vector<Element> m_asked;
  float m_film = 0;  // seconds that it still plays
};
