// The skills that come with special weapons. A player of any profession may own them.
#pragma once
#include <vector>

#include "framework/player/Player.h"

const std::vector<PlayerSkillEntry>& AllWeaponSkills();
