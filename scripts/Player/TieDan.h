// What TieDan does with either weapon.
#pragma once
#include "framework/player/Combo.h"

constexpr DashStrike stateTieDanDashing = {
    .fDashTime = 0.75f, .range = 200, .angle = 90, .distance = 300, .kind = KnockBack_Left};

constexpr ArmourSounds tieDanSounds = {"ZhuJue_TieDan", "Sound_TieDan_Break_01", "Sound_TieDan_Break_02"};
