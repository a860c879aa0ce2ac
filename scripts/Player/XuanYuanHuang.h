// What XuanYuanHuang does with either weapon.
#pragma once
#include "framework/player/Combo.h"

// Dagger and loop both list this strike, so a change here alters the dash with either weapon.
const DashStrike stateXuanYuanHuangDashing = {0.55f,
                                              At(0).Cone(110, 90).KnockBack(0.5f, 100, KnockBack_Center)};

constexpr ArmourSounds xuanYuanHuangSounds = {"ZhuJue_XuanYuanHuang", "Sound_XYH_Break_01",
                                              "Sound_XYH_Break_02"};
