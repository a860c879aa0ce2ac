// TieDan with the hammer. Two chains lie on the A button, each with a finisher on D:
//   Skill01_1, Skill01_2, Skill01_3; ZhoneJie01
//   Skill02_1, Skill02_2, Skill02_3, Skill02_4, Skill02_5; ZhoneJie02
#include "framework/player/Skills.h"
#include "scripts/ImmortalSkill/Immortals.h"
#include "scripts/Player/Reborn.h"
#include "scripts/Player/TieDan.h"
#include "scripts/WeaponSkill/WeaponSkills.h"

namespace {

using namespace gSkillID;

// Three swings, pushing left, right and then to the centre. The times of a swing start from zero
// again and rise from the hit through the two numbers behind it: 0.4, 0.6 and 2.4 in the first.
// The last swing pushes for 1.5 s over 200 instead of 0.5 s over 100, so it is the one that drives
// enemies off.
const Combo stateTieDanHammerMeleeAttacking = {
    .stages = {{{At(0.4f).Cone(350, 120).KnockBack(0.5f, 100, KnockBack_Left).Stop(0)}, 0.6f, 2.4f},
               {{At(0.27f).Cone(350, 120).KnockBack(0.5f, 100, KnockBack_Right).Stop(0).From(1)},
                0.6f,
                1.93f},
               {{At(0.43f).Cone(350, 120).KnockBack(1.5f, 200, KnockBack_Center).Stop(0)}, 1, 2.7f}},
    .effectsOutlast = true};

// The two middle steps of the second chain strike alike.
PlayerActionsInfo Whirl(int skill, int next) {
  // Only the ids differ between the two uses: Whirl(Skill02_3, Skill02_4) guides as Skill02_3 and
  // leads on to Skill02_4. A time changed here changes both steps. Both blows go all the way round
  // and search anew, so an enemy who stays in reach is pushed twice, 50 each time. The break time
  // of 0.53 has to stay behind the second blow at 0.4, or input could cut that blow off.
  return {.m_damageActions = {At(0.13f).Cone(350, 360).KnockBack(0.3f, 50, KnockBack_Left).Stop(0),
                              At(0.4f).Cone(350, 360).KnockBack(0.3f, 50, KnockBack_Left).Stop(0)},
          .m_fBreakTime = 0.53f,
          .m_fActionTime = 2.56f,
          .m_fDodgeTime = 0.1f,
          .chain = {.guide = skill, .next = next, .closes = Chain::AtEnd}};
}

// Each chain is strung together by ids. Its first step names the second as A, and later steps name
// their follower as next: Skill01_1 gives A to Skill01_2, which names Skill01_3, where the chain
// ends. The second step of a chain also puts the finisher on D, and the finisher sets D to -1 so
// that it is not offered again. In each entry the hits stand in order of time, the last one before
// m_fBreakTime, and that before m_fActionTime. A new step needs its own entry as well as a link
// from the step before it.
const std::vector<PlayerSkillEntry> skills = {
    {Skill01_1,
     PlayerActionsInfo{
         .m_damageActions = {At(0.53f).Cone(300, 360).KnockBack(0.3f, 50, KnockBack_Left).Stop(0),
                             At(0.87f).Cone(300, 360).KnockBack(0.3f, 50, KnockBack_Left).Stop(0),
                             At(1.16f).Cone(300, 360).KnockBack(0.3f, 50, KnockBack_Left).Stop(0)},
         .m_fBreakTime = 1.46f,
         .m_fActionTime = 2.97f,
         .m_fDodgeTime = 0.3f,
         .chain = {.A = Skill01_2, .resets = Chain::Open, .guide = Skill01_1}}},
    {Skill01_2,
     PlayerActionsInfo{
         .m_damageActions = {At(0.27f).Cone(300, 360).KnockBack(0.3f, 50, KnockBack_Right).Stop(0),
                             At(0.7f).Cone(300, 360).KnockBack(0.3f, 50, KnockBack_Right).Stop(0),
                             At(1.25f).Rect(600, 120).KnockBack(0.3f, 200, KnockBack_Flying).Stop(0)},
         .m_fBreakTime = 1.46f,
         .m_fActionTime = 2.53f,
         .m_fDodgeTime = 0.3f,
         .chain = {.D = ZhoneJie01, .guide = Skill01_2, .next = Skill01_3, .closes = Chain::AtEnd}}},
    {Skill01_3,
     PlayerActionsInfo{
         .m_damageActions = {At(0.93f).Cone(200, 360).Ahead(100).KnockBack(2, 200, KnockBack_UpLow).Stop(0)},
         .m_fBreakTime = 1.36f,
         .m_fActionTime = 2.56f,
         .m_fDodgeTime = 0.5f,
         .chain = {.resets = Chain::Open, .guide = Skill01_3, .closes = Chain::AtBreak}}},
    {ZhoneJie01,
     PlayerActionsInfo{
         .m_damageActions = {At(2.46f).Cone(300, 360).Ahead(300).KnockBack(2, 200, KnockBack_UpLow).Stop(0)},
         .m_fBreakTime = 3.3f,
         .m_fActionTime = 4.26f,
         .m_fDodgeTime = 0.3f,
         .chain = {.D = -1}}},
    {Skill02_1,
     PlayerActionsInfo{
         .m_damageActions = {At(0.73f).Cone(200, 360).KnockBack(1, 10, KnockBack_UpLow).Stop(0)},
         .m_fBreakTime = 1.33f,
         .m_fActionTime = 2.66f,
         .m_fDodgeTime = 0.3f,
         .chain = {.A = Skill02_2, .resets = Chain::Open, .guide = Skill02_1}}},
    {Skill02_2,
     PlayerActionsInfo{
         .m_damageActions = {At(0.86f).Cone(350, 360).KnockBack(0.3f, 50, KnockBack_Left).Stop(0)},
         .m_fBreakTime = 1.06f,
         .m_fActionTime = 3.16f,
         .m_fDodgeTime = 0.5f,
         .chain = {.D = ZhoneJie02, .guide = Skill02_2, .next = Skill02_3, .closes = Chain::AtEnd}}},
    {Skill02_3, Whirl(Skill02_3, Skill02_4)},
    {Skill02_4, Whirl(Skill02_4, Skill02_5)},
    {Skill02_5,
     PlayerActionsInfo{
         .m_damageActions = {At(0.13f).Cone(350, 360).KnockBack(0.1f, 200, KnockBack_Center).Stop(0),
                             At(0.4f).Cone(350, 360).KnockBack(1.5f, 50, KnockBack_UpLow).Stop(0)},
         .m_fBreakTime = 1.36f,
         .m_fActionTime = 2.9f,
         .m_fDodgeTime = 0.13f,
         .chain = {.resets = Chain::Open, .guide = Skill02_4, .closes = Chain::AtEnd}}},
    {ZhoneJie02,
     PlayerActionsInfo{
         .m_damageActions = {At(1.1f).Cone(350, 360).KnockBack(0.3f, 200, KnockBack_Left).Stop(0),
                             At(1.9f).Cone(350, 360).KnockBack(1.5f, 300, KnockBack_UpLow).Stop(0)},
         .m_fBreakTime = 2.66f,
         .m_fActionTime = 4.8f,
         .m_fDodgeTime = 0.5f,
         .chain = {.D = -1}}},
    {Reborn, Revival{At(0.8f).Effect(0)}},
};

// Ties the tables above to the script named by the string, so that name has to match exactly. The
// buttons list only the first step of each chain; the later steps and the finishers are reached
// through the links in the skills table. The combo and the skills have to stay above this object,
// since objects in one file are built in the order they are defined.
const PlayerScripts hammer = {
    {"Scripts/Player/PlayerTieDan_Hammer",
     {.states = {{Vornesk::kMeleeAttacking, stateTieDanHammerMeleeAttacking},
                 {Vornesk::kDashing, stateTieDanDashing}},
      .skills = skills,
      .buttons = {Skill01_1, Skill02_1},
      .immortals = AllImmortals,
      .weaponSkills = AllWeaponSkills,
      .armourSounds = tieDanSounds,
      .attackSounds = true}},
};

}  // namespace
