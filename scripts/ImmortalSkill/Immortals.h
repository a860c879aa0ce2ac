// The immortals that players can own.
#pragma once
#include <vector>

#include "framework/player/Summoning.h"

const std::vector<Immortal>& AllImmortals();

// Plays the animation of a skill and goes after some seconds.
class ImmortalDummy : public SkillDummy {
 public:
  using SkillDummy::SkillDummy;
  void Fire_ShenLiKuangSha(float seconds);
  void Fire_ImmortalSkill_DaSheng(float seconds);
};
