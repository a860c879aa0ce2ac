// An actor of a cut-scene. "ShowTime" starts its next staged action; the marks in it come back to the actor's
// scripts as animation events.
#pragma once
#include <deque>

#include "headless/characters/Figure.h"

class Actor : public Figure {
 public:
  // One a second, but none while a dialogue is open. Whoever has raised one that opened it waits on until
  // scripts call him or another actor.
  using Marks = std::deque<std::string>;

  Actor(World& world, std::string key);
  void Update(float dt) override;
  void OnGraphEvent(std::string_view name) override;

  std::deque<Marks> actions;

 private:
  Marks m_marks;  // that are still to come in the actions that have started
  float m_nextMark = 0;
  bool m_waits = false;
};
