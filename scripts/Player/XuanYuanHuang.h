// What XuanYuanHuang does with either weapon.
#pragma once
#include "framework/player/Combo.h"

constexpr DashStrike stateXuanYuanHuangDashing = {
    .fDashTime = 0.55f, .range = 110, .angle = 90, .distance = 100, .kind = KnockBack_Center};

constexpr ArmourSounds xuanYuanHuangSounds = {"ZhuJue_XuanYuanHuang", "Sound_XYH_Break_01",
                                              "Sound_XYH_Break_02"};
