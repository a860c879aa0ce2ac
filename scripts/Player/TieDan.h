// What TieDan does with either weapon.
#pragma once
#include "framework/player/Combo.h"

const DashStrike stateTieDanDashing = {0.75f, At(0).Cone(200, 90).KnockBack(0.5f, 300, KnockBack_Left)};

constexpr ArmourSounds tieDanSounds = {"ZhuJue_TieDan", "Sound_TieDan_Break_01", "Sound_TieDan_Break_02"};
