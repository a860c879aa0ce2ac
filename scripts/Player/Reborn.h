// The revival, which every profession has: whoever is near is knocked down, and nothing touches the player
// meanwhile.
#pragma once
#include "framework/player/Skills.h"

struct Revival {
  using State = class RebornSkill;
  DamageAction strike = At(0.8f);  // with what it shows on those whom it knocks down
};

class RebornSkill : public innerStateJuFengZhanStyle {
 public:
  RebornSkill(Player& owner, int skill, const Revival& revival = {});
  void OnEnter() override;
  void OnPreTick(float dt) override;
  void OnExit() override;

 private:
  void Shield(bool on);
  void ShowEffect(bool on);  // another player's leaves the screen alone
  float m_fElsTime = 0;      // left of the screen effect
};
