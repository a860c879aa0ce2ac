// TieDan with the broadsword.
#include "framework/player/Combo.h"

namespace {

const Combo stateTieDanMeleeAttacking = {
    .stages = {{{At(0.2f).Cone(350, 120).KnockBack(0.1f, 150, KnockBack_Left).Stop(0)}, 0.55f, 1.28f},
               {{At(0.28f).Cone(350, 120).KnockBack(0.1f, 120, KnockBack_Right).Stop(0).From(1)},
                0.61f,
                1.53f},
               {{At(0.13f).Cone(350, 120).KnockBack(0.1f, 60, KnockBack_Left).Stop(0),
                 At(0.53f).Cone(350, 120).KnockBack(0.1f, 100, KnockBack_Left).Stop(0)},
                0.88f,
                1.53f},
               {{At(0.4f).Cone(350, 120).KnockBack(0.1f, 200, KnockBack_Center).Stop(0)}, 1.35f, 1.38f}},
    .damageFirst = true};

const DashStrike stateTieDanDashing = {
    .fDashTime = 0.75f, .range = 200, .angle = 90, .distance = 300, .kind = KnockBack_Left};

const PlayerScripts broadSword = {
    {"Scripts/Player/PlayerTieDan_BroadSword",
     {.states = {{Vornesk::kMeleeAttacking, stateTieDanMeleeAttacking},
                 {Vornesk::kDashing, stateTieDanDashing}},
      .soundGroup = "ZhuJue_TieDan",
      .ownArmourBroken = "Sound_TieDan_Break_01",
      .targetArmourBroken = "Sound_TieDan_Break_02",
      .poSuiZhanAttackTime = 0.61f,
      .huiXinYiYueAttackTime = 0.8f}},
};

}  // namespace
