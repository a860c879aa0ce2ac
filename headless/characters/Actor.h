// An actor of a cut-scene. "ShowTime" starts its next staged action; the marks in it come back to the actor's
// scripts as animation events.
#pragma once
#include <deque>

#include "headless/characters/Figure.h"

class Actor : public Figure {
 public:
  using Marks = std::deque<std::string>;  // one a second, but none while a dialogue is open

  Actor(World& world, std::string key);
  void Update(float dt) override;
  void OnGraphEvent(std::string_view name) override;

  std::deque<Marks> actions;

 private:
  Marks m_marks;  // that are still to come in the actions that have started
  float m_nextMark = 0;
};
