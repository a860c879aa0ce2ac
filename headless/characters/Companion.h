// Somebody who walks through a scene beside the player, and waits wherever its script has it wait.
#pragma once
#include "headless/characters/Mob.h"

class Companion : public Mob {
 public:
  Companion(World& world, std::string_view script, Vector3 position);
  bool IsOnPlayersSide() const override { return true; }

 protected:
  void Act(float dt) override;

 private:
  bool m_walks = false;
};
