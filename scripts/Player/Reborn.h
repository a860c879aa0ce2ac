// The revival, which every profession has: whoever is near is knocked down, and nothing touches the player
// meanwhile.
#pragma once
#include "framework/player/Skills.h"

class RebornSkill : public innerStateJuFengZhanStyle {
 public:
  RebornSkill(Player& owner, int skill);
  void OnEnter() override;
  void OnPreTick(float dt) override;
  void OnExit() override;

 private:
  void Shield(bool on);
  void ShowEffect(bool on);
  float m_fElsTime = 0;  // left of the screen effect
};
