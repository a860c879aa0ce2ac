// TieDan with the broadsword. Two chains lie on the A button, each with a finisher on D:
//   JuQiZhan, JuFengZhan_1, JuFengZhan_2; PoShuiZhan
//   FengLunZhan, TieQuan_1, TieQuan_2, TieQuan_3; XuLiZhan
#include "scripts/Player/TieDan_BroadSword.h"

#include "framework/player/Skills.h"
#include "scripts/ImmortalSkill/Immortals.h"
#include "scripts/Player/Reborn.h"
#include "scripts/Player/TieDan.h"
#include "scripts/WeaponSkill/WeaponSkills.h"

namespace {

using namespace gSkillID;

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
    .damageFirst = true,
    .effectsOutlast = true};

// Chains are linked by id: FengLunZhan puts TieQuan_1 on A, whose next is TieQuan_2, whose next is
// TieQuan_3, which closes the chain. TieQuan_1 also puts XuLiZhan on D. Later links carry the
// guide id of an earlier skill, so JuFengZhan_2 names JuFengZhan_1. In the records with damage
// actions the last hit comes before m_fBreakTime, and that before m_fActionTime, as with 1.27,
// 1.52 and 2.3 in JuFengZhan_1. Designated fields have to keep the order of their declaration, and
// those left out take their defaults.
const std::vector<PlayerSkillEntry> skills = {
    {ShuangXuanZhan, DoubleSpin{.m_fDodgeTime = 0}},
    {JuFengZhan_1,
     PlayerActionsInfo{
         .m_damageActions = {At(0.23f).Cone(300, 180).KnockBack(0.3f, 100, KnockBack_Left).Stop(0.5f),
                             At(0.63f).Cone(300, 180).KnockBack(0.3f, 60, KnockBack_Right).Stop(0.5f),
                             At(0.92f).Cone(300, 180).KnockBack(0.3f, 50, KnockBack_Left).Stop(0.5f),
                             At(1.27f).Cone(300, 180).KnockBack(0.3f, 100, KnockBack_Right).Stop(0.5f)},
         .m_fBreakTime = 1.52f,
         .m_fActionTime = 2.3f,
         .m_fDodgeTime = 0.23f,
         .chain = {.D = PoShuiZhan, .guide = JuFengZhan_1, .next = JuFengZhan_2, .closes = Chain::AtEnd}}},
    {JuFengZhan_2,
     PlayerActionsInfo{
         .m_damageActions = {At(0.32f).Cone(300, 120).KnockBack(0.3f, 50, KnockBack_Left).Stop(0.5f),
                             At(0.7f).Cone(300, 120).KnockBack(0.3f, 50, KnockBack_Left).Stop(0)},
         .m_fBreakTime = 1,
         .m_fActionTime = 1.2f,
         .m_fDodgeTime = 0.32f,
         .chain = {.guide = JuFengZhan_1, .closes = Chain::AtBreak}}},
    {FengLunZhan,
     PlayerActionsInfo{
         .m_damageActions = {At(0.05f).Cone(150, 120).KnockBack(0.3f, 100, KnockBack_Center).Stop(0.7f),
                             At(0.3f).Cone(150, 120).KnockBack(0.3f, 100, KnockBack_Center).Stop(0.7f),
                             At(0.4f).Cone(150, 120).KnockBack(0.3f, 170, KnockBack_Center).Stop(0.7f),
                             At(0.65f).Cone(250, 120).KnockBack(0.5f, 5, KnockBack_UpLow).Stop(0.7f)},
         .m_fBreakTime = 1.2f,
         .m_fActionTime = 1.33f,
         .m_fDodgeTime = 0.1f,
         .chain = {.A = TieQuan_1, .resets = Chain::Open, .guide = FengLunZhan}}},
    {TieQuan_1,
     PlayerActionsInfo{
         .m_damageActions = {At(0.3f).Cone(200, 120).KnockBack(0.3f, 50, KnockBack_Center).Stop(0)},
         .m_fBreakTime = 0.6f,
         .m_fActionTime = 1.15f,
         .m_fDodgeTime = 0.3f,
         .chain = {.D = XuLiZhan,
                   .resets = Chain::Open,
                   .guide = TieQuan_1,
                   .next = TieQuan_2,
                   .closes = Chain::AtEnd}}},
    {TieQuan_2,
     PlayerActionsInfo{
         .m_damageActions = {At(0.3f).Cone(200, 120).KnockBack(0.3f, 50, KnockBack_Center).Stop(0)},
         .m_fBreakTime = 0.6f,
         .m_fActionTime = 1.15f,
         .m_fDodgeTime = 0.3f,
         .chain = {.resets = Chain::Open, .guide = TieQuan_1, .next = TieQuan_3, .closes = Chain::AtEnd}}},
    {TieQuan_3,
     PlayerActionsInfo{
         .m_damageActions = {At(0.6f).Cone(200, 120).KnockBack(0.3f, 50, KnockBack_UpHigh).Stop(0),
                             At(1.2f).Cone(250, 360).KnockBack(1, 10, KnockBack_UpLow).Stop(0)},
         .m_fBreakTime = 2.2f,
         .m_fActionTime = 2.5f,
         .m_fDodgeTime = 0.6f,
         .chain = {.resets = Chain::Closed, .guide = TieQuan_1}}},
    {XuLiZhan,
     PlayerActionsInfo{.m_damageActions = {At(1.1f).Cone(350, 240).KnockBack(1, 600, KnockBack_Roll).Stop(0)},
                       .m_fBreakTime = 1.8f,
                       .m_fActionTime = 2.1f,
                       .m_fDodgeTime = 0.3f,
                       .chain = {.D = -1, .guide = XuLiZhan}}},
    {Reborn, Revival{At(0.8f).Effect(0)}},
};

// Brings the pieces above together under one script path. The first two buttons start the two
// chains; JuQiZhan runs as a state of its own, while FengLunZhan and ShuangXuanZhan are looked up
// by their entries in skills. The Plain states take no settings here, so two attack times are
// given beside them. This table has to stay below the combo and the skills: objects in one source
// file are initialised from top to bottom, and placed higher it would read them before they are
// filled.
const PlayerScripts broadSword = {
    {"Scripts/Player/PlayerTieDan_BroadSword",
     {.states = {{Vornesk::kMeleeAttacking, stateTieDanMeleeAttacking},
                 {Vornesk::kDashing, stateTieDanDashing},
                 {Vornesk::kPoSuiZhan, Plain<stateTieDanPoSuiZhan>{}},
                 {Vornesk::kJuQiZhan, Plain<stateTieDanJuQiZhan>{}},
                 {Vornesk::kHuiXinYiYue, Plain<stateTieDanHuiXinYiYue>{}}},
      .skills = skills,
      .buttons = {JuQiZhan, FengLunZhan, ShuangXuanZhan, HuiXinYiYue},
      .immortals = AllImmortals,
      .weaponSkills = AllWeaponSkills,
      .armourSounds = tieDanSounds,
      .attackSounds = true,
      .poSuiZhanAttackTime = 0.61f,
      .huiXinYiYueAttackTime = 0.8f}},
};

}  // namespace
