// The first player there was: a single combo, which a dash opens with a stage of its own.
#include "framework/player/Combo.h"

namespace {

// Describes a melee combo of four stages and builds the settings of two player scripts from it.
// The scripts differ only in the traces of their combo, which FirstPlayer takes as its argument.
// Both set the same dash values when the player's properties are initialised.
const Combo statePlayerMeleeAttacking = {
    .stages = {{{At(0.1f).Cone(200, 90).KnockBack(0.1f, 60, KnockBack_Center).Effect(0).Damage(20).Stop(0)},
                0.4f,
                1},
               {{At(0.2f).Cone(200, 90).KnockBack(0.1f, 110, KnockBack_Left).Effect(1).Damage(20).Stop(0)},
                0.5f,
                1.37f},
               {{At(0.2f).Cone(200, 90).KnockBack(0.1f, 80, KnockBack_Right).Effect(0).Damage(20).Stop(0)},
                0.55f,
                1.17f},
               {{At(0.2f).Cone(200, 90).KnockBack(0.1f, 120, KnockBack_Center).Damage(20).Stop(0)},
                1,
                1.34f}},
    .aimsByInput = true,
    .opensAfterDash = true,
    .grace = 0,
    .press = 0.2f,
    .recovery = 0.1f};

PlayerSettings FirstPlayer(Combo::Traces traces) {
  // Works on a copy, as the shared combo is constant and each script needs traces of its own. The
  // copy is then stored in the settings under the melee state.
  Combo combo = statePlayerMeleeAttacking;
  combo.traces = traces;
  return {.states = {{Vornesk::kMeleeAttacking, combo}},
          .OnInitProperties = [](Player& owner) { owner.Controller().SetDashInfo(2000, 3000, 500); }};
}

const PlayerScripts players = {
    {"Scripts/Player", FirstPlayer(Combo::Nothing)},
    {"Scripts/TestsForEveryone/Tavrin_Test/Skill_Test", FirstPlayer(Combo::Hits)},
};

}  // namespace
