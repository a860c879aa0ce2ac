// XuanYuanHuang with the loop. Two chains lie on the A button, each with a finisher on D:
//   XYH_Skill01_1 to XYH_Skill01_4; XYH_ZhoneJie01
//   XYH_Skill02_1 to XYH_Skill02_5; XYH_ZhoneJie02
#include "framework/player/Skills.h"
#include "scripts/ImmortalSkill/Immortals.h"
#include "scripts/Player/Reborn.h"
#include "scripts/Player/XuanYuanHuang.h"
#include "scripts/WeaponSkill/WeaponSkills.h"

namespace {

using namespace gSkillID;

// Drives everyone ahead into a vortex, which holds them until it bursts.
class innerStateXYHZhoneJie02Style : public PlayerSkill {
 public:
  // This skill has no PlayerActionsInfo to bring a dodge time, so it sets the one of its base
  // class itself.
  innerStateXYHZhoneJie02Style(Player& owner, int skill) : m_owner(owner), m_skill(skill) {
    m_fDodgeTime = 0.3f;
  }

  void OnEnter() override {
    // Switched off again in OnExit, which also runs when the skill is broken off early.
    m_owner.Controller().EnableUpdateMotionDeltaFromHBT(true);
    m_owner.Controller().UpdateTargetPointFromMoveDirAndFindNPC(0);
    // Takes the finisher off the D button as soon as it starts, as the value -1 for D does in the
    // table entries.
    m_owner.Controller().SetButtonSkillIndex(Vornesk::SKILL_BUTTON_TYPE_D, -1);
  }

  Routine OnTick() override {
    RPG_PlayerControllerComponent& controller = m_owner.Controller();
    Clock clock;
    co_await clock.Until(0.3f);
    // The push lasts 0.1 s, so enemies driven off at 0.3 s arrive at 0.4 s, just when the vortex
    // strikes for the first time.
    DriveIn();
    for (int i = 0; i < 19; ++i) {
      // Nineteen beats, the first at 0.4 s and the last, with i at 18, at 2.2 s, which is 0.1 s
      // before the burst. A change to the count or the spacing has to keep the last beat ahead of
      // 2.3 s.
      co_await clock.Until(0.4f + 0.1f * i);
      // A knock of 2 s over a distance of 1 hardly moves anyone. Each beat comes long before the
      // last knock has run out and renews it, which is what holds the enemies.
      StrikeVortex(200, 2, 1, KnockBack_Center);
    }
    co_await clock.Until(2.3f);
    // The burst reaches 300 instead of 200, so it also takes in enemies at the rim whom the beats
    // did not touch.
    StrikeVortex(300, 1, 5, KnockBack_UpLow);
    co_await clock.Until(2.5f);
    controller.SetNeedStopEffectWhenBreaked(false);
    // Between 2.5 and 3.5 s a move or any key ends the skill; with neither it runs its full
    // length.
    while (!controller.IsMovePressed() && !controller.IsAnyKeyPressed() && !clock.Reached(3.5f))
      co_await NextFrame();
    // Asked again after the loop, so a held move goes straight on into moving, even if another key
    // was pressed in the same frame.
    controller.SetState(controller.IsMovePressed() ? Vornesk::kMoving : Vornesk::kIdling);
  }

  void OnExit() override { m_owner.Controller().EnableUpdateMotionDeltaFromHBT(false); }

 private:
  // The facing is flattened, so the point lies at the player's own height. From (0,0) with facing
  // (1,0,0) a distance of 300 gives (300,0). The flat vector is not made unit length again, so a
  // tilted facing would give a nearer point.
  Vector3 Ahead(float distance) const {
    const Vector3 facing = m_owner.self.GetDirection();
    return m_owner.self.GetPosition() + Vector3(facing.x, facing.y, 0) * distance;
  }

  void DriveIn() {
    PlayerCharacter& self = m_owner.self;
    const Vector3 facing = self.GetDirection();
    // The search starts 10 ahead of the player and covers the half circle in front of that point.
    const Vector3 apex = Ahead(10);
    for (Character* target : self.FindAttackableEntities(280, 180, facing, apex)) {
      self.DelayAttackTargetWithSkillIndex(m_skill, 0, *target);
      // The nearer an enemy, the further it is pushed, so that all end up around the vortex. One
      // straight ahead at 100 from the apex goes 200 and stops 310 from the player, 10 past the
      // centre of the vortex. One at 100 to the side also goes 200 forward and ends about 135 from
      // that centre, still within the beats' 200. The search radius of 280 stays below 300, which
      // keeps the push pointing forward.
      const float distance = 300 - glm::distance(apex, target->GetPosition());
      DoKnockBack(*target, facing, 0.1f, distance, KnockBack_UpLow);
    }
  }

  // Serves the beats and the burst, both with damage index 1, while DriveIn uses 0. An enemy held
  // from start to finish takes 21 hits: one from the drive, 19 beats and the burst.
  void StrikeVortex(float radius, float seconds, float distance, gKnockBackActionType kind) {
    PlayerCharacter& self = m_owner.self;
    const Vector3 facing = self.GetDirection();
    // The centre is worked out at each call from where the player stands and looks now, so the
    // vortex moves if the player does. With 360 degrees the facing does not limit who is found,
    // yet the knock still goes along it.
    for (Character* target : self.FindAttackableEntities(radius, 360, facing, Ahead(300))) {
      self.DelayAttackTargetWithSkillIndex(m_skill, 1, *target);
      DoKnockBack(*target, facing, seconds, distance, kind);
    }
  }

  Player& m_owner;
  const int m_skill;
};

// Five stages, each timed from its own start, with the hits ahead of the two closing numbers: the
// third strikes at 0.33 and 0.534 s, followed by 0.66 and 1.5. The reach is 200 until the last
// stage, which widens to 300 and 300 degrees and pushes over 200, so it clears the space around
// the player.
const Combo stateXuanYuanHuangMeleeAttacking = {
    .stages = {{{At(0.034f).Cone(200, 120).KnockBack(0.5f, 20, KnockBack_Left)}, 0.26f, 1},
               {{At(0.17f).Cone(200, 120).KnockBack(0.5f, 20, KnockBack_Right)}, 0.3f, 1},
               {{At(0.33f).Cone(200, 120).KnockBack(0.2f, 20, KnockBack_Left),
                 At(0.534f).Cone(200, 120).KnockBack(0.5f, 50, KnockBack_Left)},
                0.66f,
                1.5f},
               {{At(0.202f).Cone(200, 90).KnockBack(0.8f, 100, KnockBack_Center)}, 0.33f, 1.16f},
               {{At(0.202f).Cone(300, 300).KnockBack(0.8f, 200, KnockBack_Flying).Stop(0)}, 1, 1.46f}},
    .stopsEffectsOnly = true};

const std::vector<PlayerSkillEntry> skills = {
    {XYH_Skill01_1,
     PlayerActionsInfo{
         .m_damageActions = {At(0.2f).Cone(100, 360).KnockBack(0.3f, 50, KnockBack_Left).Stop(0),
                             At(0.3f).Cone(100, 360).KnockBack(0.3f, 50, KnockBack_Left).Stop(0),
                             At(0.4f).Cone(100, 360).KnockBack(0.7f, 50, KnockBack_Left).Stop(0)},
         .m_fBreakTime = 0.47f,
         .m_fActionTime = 1.5f,
         .m_fDodgeTime = 0.2f,
         .chain = {.A = XYH_Skill01_2, .resets = Chain::Open, .guide = XYH_Skill01_1}}},
    {XYH_Skill01_2,
     PlayerActionsInfo{
         .m_damageActions = {At(0.2f).Cone(100, 360).KnockBack(0.3f, 10, KnockBack_Right).Stop(0),
                             At(0.3f).Cone(100, 360).KnockBack(0.3f, 10, KnockBack_Right).Stop(0),
                             At(0.46f).Cone(100, 360).KnockBack(0.3f, 10, KnockBack_Right).Stop(0),
                             At(0.56f).Cone(100, 360).KnockBack(0.5f, 10, KnockBack_Right).Stop(0)},
         .m_fBreakTime = 0.67f,
         .m_fActionTime = 1.53f,
         .m_fDodgeTime = 0.2f,
         .chain =
             {.D = XYH_ZhoneJie01, .guide = XYH_Skill01_2, .next = XYH_Skill01_3, .closes = Chain::AtEnd}}},
    {XYH_Skill01_3,
     PlayerActionsInfo{
         .m_damageActions = {At(0.1f).Cone(100, 360).KnockBack(0.5f, 10, KnockBack_UpHigh).Stop(0),
                             At(0.2f).Cone(100, 360).KnockBack(0.5f, 10, KnockBack_UpHigh).Stop(0),
                             At(0.4f).Cone(100, 360).KnockBack(0.5f, 10, KnockBack_UpHigh).Stop(0)},
         .m_fBreakTime = 0.66f,
         .m_fActionTime = 1.83f,
         .m_fDodgeTime = 0.1f,
         .chain =
             {.resets = Chain::Open, .guide = XYH_Skill01_3, .next = XYH_Skill01_4, .closes = Chain::AtEnd}}},
    {XYH_Skill01_4,
     PlayerActionsInfo{
         .m_damageActions = {At(0.23f).Cone(200, 180).KnockBack(1.2f, 200, KnockBack_UpLow).Stop(0)},
         .m_fBreakTime = 0.54f,
         .m_fActionTime = 1.2f,
         .m_fDodgeTime = 0.3f,
         .chain = {.resets = Chain::Open, .guide = XYH_Skill01_4, .closes = Chain::AtBreak}}},
    {XYH_ZhoneJie01,
     PlayerActionsInfo{
         .m_damageActions = {At(0.198f).Cone(100, 360).KnockBack(0.3f, 10, KnockBack_Left).Stop(0),
                             At(0.33f).Cone(100, 360).KnockBack(0.3f, 10, KnockBack_Left).Stop(0),
                             At(1.198f).Cone(300, 360).KnockBack(1.2f, 200, KnockBack_UpLow).Stop(0)},
         .m_fBreakTime = 1.93f,
         .m_fActionTime = 2.5f,
         .m_fDodgeTime = 0.1f,
         .chain = {.D = -1}}},
    {XYH_Skill02_1,
     PlayerActionsInfo{
         .m_damageActions = {At(0.17f).Cone(100, 360).KnockBack(0.3f, 50, KnockBack_Center).Stop(0),
                             At(0.33f).Cone(100, 360).KnockBack(0.3f, 50, KnockBack_Center).Stop(0),
                             At(0.57f).Cone(100, 360).KnockBack(0.8f, 100, KnockBack_Center).Stop(0)},
         .m_fBreakTime = 1.23f,
         .m_fActionTime = 1.6f,
         .m_fDodgeTime = 0.2f,
         .chain = {.A = XYH_Skill02_2, .resets = Chain::Open, .guide = XYH_Skill02_1}}},
    {XYH_Skill02_2,
     PlayerActionsInfo{
         .m_damageActions = {At(0.17f).Cone(200, 90).KnockBack(0.8f, 50, KnockBack_Left).Stop(0)},
         .m_fBreakTime = 0.33f,
         .m_fActionTime = 0.83f,
         .m_fDodgeTime = 0.2f,
         .chain =
             {.D = XYH_ZhoneJie02, .guide = XYH_Skill02_2, .next = XYH_Skill02_3, .closes = Chain::AtEnd}}},
    {XYH_Skill02_3,
     PlayerActionsInfo{
         .m_damageActions = {At(0.17f).Cone(200, 90).KnockBack(0.8f, 50, KnockBack_Right).Stop(0)},
         .m_fBreakTime = 0.4f,
         .m_fActionTime = 0.86f,
         .m_fDodgeTime = 0.2f,
         .chain =
             {.resets = Chain::Open, .guide = XYH_Skill02_3, .next = XYH_Skill02_4, .closes = Chain::AtEnd}}},
    {XYH_Skill02_4,
     PlayerActionsInfo{
         .m_damageActions = {At(0.23f).Cone(200, 360).KnockBack(0.3f, 10, KnockBack_Right).Stop(0),
                             At(0.4f).Cone(200, 360).KnockBack(0.3f, 10, KnockBack_Right).Stop(0),
                             At(0.67f).Cone(200, 360).KnockBack(0.5f, 10, KnockBack_Right).Stop(0)},
         .m_fBreakTime = 0.83f,
         .m_fActionTime = 1.36f,
         .m_fDodgeTime = 0.2f,
         .chain =
             {.resets = Chain::Open, .guide = XYH_Skill02_4, .next = XYH_Skill02_5, .closes = Chain::AtEnd}}},
    {XYH_Skill02_5,
     PlayerActionsInfo{
         .m_damageActions = {At(0.33f).Cone(300, 180).KnockBack(1.2f, 5, KnockBack_UpLow).Stop(0)},
         .m_fBreakTime = 0.66f,
         .m_fActionTime = 1.6f,
         .m_fDodgeTime = 0.1f,
         .chain = {.resets = Chain::Open, .guide = XYH_Skill02_5, .closes = Chain::AtBreak}}},
    {XYH_ZhoneJie02, Plain<innerStateXYHZhoneJie02Style>{}},
    {Reborn, Plain<RebornSkill>{}},
};

// Both buttons start in the skills table, so melee and dashing are the only states this weapon has
// to bring. The string is the name of the script these tables stand in for and has to match it
// exactly.
const PlayerScripts loop = {
    {"Scripts/Player/PlayerXuanYuanHuang_Loop",
     {.states = {{Vornesk::kMeleeAttacking, stateXuanYuanHuangMeleeAttacking},
                 {Vornesk::kDashing, stateXuanYuanHuangDashing}},
      .skills = skills,
      .buttons = {XYH_Skill01_1, XYH_Skill02_1},
      .immortals = AllImmortals,
      .weaponSkills = AllWeaponSkills,
      .armourSounds = xuanYuanHuangSounds,
      .attackSounds = true}},
};

}  // namespace
