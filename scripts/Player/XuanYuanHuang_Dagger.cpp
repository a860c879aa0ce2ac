// XuanYuanHuang with the dagger. Two chains lie on the A button, each with a finisher on D:
//   MiaoMiaoXuanFeng, LiuXingSanChongTi_1, LiuXingSanChongTi_2, LiuXingSanChongTi_3; FengWuHuiTan
//   LueKongTui, MiaoMiaoZhua_1, MiaoMiaoZhua_2, MiaoMiaoZhua_3; WuMiaoSha
#include "client/Client.h"
#include "framework/Cameras.h"
#include "framework/player/SkillAttacking.h"
#include "framework/player/Skills.h"
#include "scripts/ImmortalSkill/Immortals.h"
#include "scripts/Player/Reborn.h"
#include "scripts/Player/XuanYuanHuang.h"
#include "scripts/WeaponSkill/WeaponSkills.h"

namespace {

using namespace gSkillID;

// Spins forward, draws everyone around along, then throws them up.
class stateXuanYuanHuangMiaoMiaoXuanFeng : public FSMState {
 public:
  explicit stateXuanYuanHuangMiaoMiaoXuanFeng(Player& owner) : m_owner(owner) {}

  void OnEnter() override {
    // Longer than the action itself by gAButtonSkillResetTime, so the next step stays on the A
    // button for a while after the spin has ended.
    constexpr float open = m_fActionTime + gAButtonSkillResetTime;
    RPG_PlayerControllerComponent& controller = m_owner.Controller();
    controller.UpdateTargetPointFromMoveDirAndFindNPC(0);
    // The property is found by its name in a string, so a misspelling or a renamed field is not
    // caught when compiling.
    controller.GetState(Vornesk::kMiaoMiaoXuanFeng).SetProperty("m_fMoveSpeed", 200);
    TriggerHATSkillAttack_First(m_owner.self, MiaoMiaoXuanFeng);
    // This opener is a state and has no entry in the skills table, so it does by hand what the
    // chain fields do for the others: it puts the next step on A and says how long it stays there.
    controller.SetButtonSkillIndex(Vornesk::SKILL_BUTTON_TYPE_A, LiuXingSanChongTi_1);
    controller.SetASkillIDResetTime(open);
    controller.SetDodgeLockTime(0.1f);
    OnFiredSkill(m_owner.self, MiaoMiaoXuanFeng, open);
  }

  Routine OnTick() override {
    static constexpr float pulls[] = {0.1f, 0.22f, 0.33f, 0.45f, 0.56f, 0.68f};
    PlayerCharacter& self = m_owner.self;
    Clock clock;
    // Counts moments, not enemies: the six pulls use 0 to 5 and the closing blow uses 6. It goes
    // up even when nobody was in the circle, so a given index always belongs to the same moment.
    int hitIndex = 0;
    for (float time : pulls) {
      co_await clock.Until(time);
      // Searched anew at each pull, so whoever is drawn in late joins the remaining ones. Someone
      // in the circle throughout takes seven hits.
      for (Character* target : self.FindAttackableEntitiesByCircle(150)) {
        // The negative push draws the target towards the player, which keeps it within the circle
        // for the next pull.
        target->ApplyRadialPush(self, -40);
        self.DelayAttackTargetWithSkillIndex(MiaoMiaoXuanFeng, hitIndex, *target);
      }
      ++hitIndex;
    }
    co_await clock.Until(0.8f);
    for (Character* target : self.FindAttackableEntitiesByCircle(150)) {
      // Knocked along the player's facing and not away from the player, so the gathered enemies
      // all fly the same way.
      DoKnockBack(*target, self.GetDirection(), 0.5f, 100, KnockBack_UpLow);
      self.DelayAttackTargetWithSkillIndex(MiaoMiaoXuanFeng, hitIndex, *target);
    }
    co_await clock.Until(1.1f);
    // From here to the end of the action input may end the spin, and its effects are no longer
    // stopped by that.
    m_owner.Controller().SetNeedStopEffectWhenBreaked(false);
    co_await m_owner.IdleOnInput(clock, m_fActionTime);
  }

  void OnExit() override { OnCameraActionExit_Skeleton(m_owner.self); }

 private:
  // Used by OnEnter for the A button and by OnTick for the end of the spin, which keeps the two in
  // step.
  static constexpr float m_fActionTime = 2.3f;
  Player& m_owner;
};

// Reaches for someone ahead for a second, and only when it has caught one goes on to its hits.
class innerStateFengWuHuiTan : public innerStateJuFengZhanStyle {
 public:
  // The base class plays these five hits, but only after OnTick below has caught someone. Three
  // quick ones come by 0.4 s, then a pause until the two that throw the enemy at 1.5 and 1.7 s.
  // The chain sets D to -1, which takes the finisher off its button.
  innerStateFengWuHuiTan(Player& owner, int skill)
      : innerStateJuFengZhanStyle(
            owner, skill,
            {.m_damageActions = {At(0.1f).Cone(200, 180).KnockBack(1, 1, KnockBack_Left),
                                 At(0.26f).Cone(200, 180).KnockBack(1, 1, KnockBack_Right).From(1),
                                 At(0.4f).Cone(200, 180).KnockBack(1, 1, KnockBack_Left),
                                 At(1.5f).Cone(200, 180).KnockBack(1, 1, KnockBack_BlowRoll),
                                 At(1.7f).Cone(200, 180).KnockBack(1, 100, KnockBack_UpHigh)},
             .m_fBreakTime = 2.9f,
             .m_fActionTime = 3.1f,
             .m_fDodgeTime = 0.1f,
             .aims = false,
             .chain = {.D = -1, .guide = FengWuHuiTan}}) {}

  void OnEnter() override {
    // aims is off in the data above, so the target point is brought up to date here, before the
    // base class enters.
    m_owner.Controller().UpdateTargetPointFromMoveDirAndFindNPC(0);
    innerStateJuFengZhanStyle::OnEnter();
  }

  Routine OnTick() override {
    Clock clock;
    // Asks once per frame. With someone already in reach the loop is skipped and the hits begin at
    // once. The search is narrower than the hits, 150 and 120 degrees against 200 and 180, so
    // whoever is caught also stands within reach of the blows.
    while (m_owner.self.FindAttackableEntities(150, 120).empty()) {
      co_await NextFrame();
      if (!clock.Reached(1)) continue;
      m_owner.Controller().SetState(Vornesk::kIdling);
      // Asking for idle does not leave this routine. Without the return the loop would go on
      // searching and could still start the hits.
      co_return;
    }
    // Fired only on a catch, so a reach into empty air never gets to the second part of the skill.
    TriggerHATSkillAttack_Second(m_owner.self, m_skill);
    co_await innerStateJuFengZhanStyle::OnTick();
  }
};

// Ends what carries the player up to its target, and strikes.
bool LandingAttack(const DamageAction& hit, Character& owner, int skill, int number) {
  // Set back whether or not the strike finds anyone, and before it does, so the player's motion is
  // no longer stretched from the moment of the hit. The result of the strike is passed on
  // unchanged.
  owner.GetController()->ResetSkllMotionScale(1);
  return JuFengZhanStyleAttack(hit, owner, skill, number);
}

// A kick that carries the player up to its target, with the camera in tow.
struct FlyingKick {
  using State = class innerStateLiuXingSanChongTi;
  // Given without an attack function; the constructor of the skill adds LandingAttack, so the
  // table need not name it and no kick can forget it.
  DamageAction hit;
  float m_fActionTime;
  Chain chain;
};

class innerStateLiuXingSanChongTi : public innerStateJuFengZhanStyle {
 public:
  // The three kicks share a break time of 0.6 and a dodge time of 0.2, and only the hit, the
  // length and the chain come from the table. The hit time has to stay below 0.6, as 0.43 does
  // now.
  innerStateLiuXingSanChongTi(Player& owner, int skill, FlyingKick kick)
      : innerStateJuFengZhanStyle(owner, skill,
                                  {.m_damageActions = {kick.hit.By(LandingAttack)},
                                   .m_fBreakTime = 0.6f,
                                   .m_fActionTime = kick.m_fActionTime,
                                   .m_fDodgeTime = 0.2f,
                                   .chain = kick.chain}) {}

  void OnEnter() override {
    innerStateJuFengZhanStyle::OnEnter();
    m_owner.Controller().UpdateSkillMotionScaleToTarget(300);
    // The former stiffness is kept, since OnExit needs it to put the camera back.
    m_fOldStiffness = SetSkillCameraStiffness(m_owner.self);
  }

  void OnExit() override {
    // Runs for a finished kick and for one broken off alike, so the camera never stays on the
    // skill's stiffness.
    ResetSkillCameraStiffness(m_owner.self, m_fOldStiffness);
    m_owner.Controller().ResetSkllMotionScale(1);  // it may have been broken off before its hit
    innerStateJuFengZhanStyle::OnExit();
  }

 private:
  // Filled on entry and handed back as it is on exit; it may be empty, so don't read it without
  // checking.
  std::optional<float> m_fOldStiffness;
};

// Pulls everyone in reach a little towards the player instead of knocking them back. Of the hit it
// uses just the range and the angle, and it reads both without a check, so an entry that names
// this function has to set a Cone.
bool WuMiaoShaStyleAttack(const DamageAction& hit, Character& owner, int skill, int number) {
  const Characters targets = owner.FindAttackableEntities(*hit.m_fCheckRange, *hit.m_fCheckAngle);
  for (Character* target : targets) {
    target->ApplyRadialPush(owner, -10);
    // Attack numbers start at 1 and damage indexes at 0, so the first hit of a skill uses index 0
    // and the fourth index 3.
    owner.DelayAttackTargetWithSkillIndex(skill, number - 1, *target);
  }
  // The targets were kept in a variable so that the caller can be told whether anyone was hit.
  return !targets.empty();
}

// Four stages with two, three, three and one hits, each stage timed from its own start: the third
// strikes at 0.1, 0.25 and 0.4 s, followed by 0.55 and 1.3. The small pushes of 10 in the third
// stage keep an enemy within the reach of 100 for the next hit, and only the last stage uses Stop.
const Combo stateXuanYuanHuangMeleeAttacking = {
    .stages = {{{At(0.15f).Cone(100, 120).KnockBack(0.3f, 80, KnockBack_Right),
                 At(0.35f).Cone(100, 120).KnockBack(0.3f, 40, KnockBack_Left).From(1)},
                0.5f,
                1.5f},
               {{At(0.1f).Cone(100, 120).KnockBack(0.2f, 40, KnockBack_Left),
                 At(0.25f).Cone(100, 120).KnockBack(0.3f, 40, KnockBack_Right).From(1),
                 At(0.45f).Cone(100, 120).KnockBack(0.4f, 80, KnockBack_UpLow)},
                0.65f,
                1.4f},
               {{At(0.1f).Cone(100, 120).KnockBack(0.2f, 10, KnockBack_Center),
                 At(0.25f).Cone(100, 120).KnockBack(0.2f, 10, KnockBack_Center).From(1),
                 At(0.4f).Cone(100, 120).KnockBack(0.5f, 10, KnockBack_Center)},
                0.55f,
                1.3f},
               {{At(0.3f).Cone(100, 120).KnockBack(0.5f, 50, KnockBack_UpLow).Stop(0)}, 1, 1.6f}},
    .stopsEffectsOnly = true};

// The later steps of both chains hang on next, and the last one names none and is marked Closed.
// The finisher is put on D by LiuXingSanChongTi_1 and by MiaoMiaoZhua_1. Entries with Plain bring
// a class that holds its own data; the others are described right here. Hits are listed in order
// of time and end before the break time: MiaoMiaoZhua_3 strikes six times from 0.2 to 0.8 s,
// breaks at 0.9, and pushes five times 10 and once 50, so 100 in all.
const std::vector<PlayerSkillEntry> skills = {
    {LiuXingSanChongTi_1, FlyingKick{At(0.43f).Cone(180, 360).KnockBack(0.8f, 3, KnockBack_Center),
                                     1.4f,
                                     {.D = FengWuHuiTan,
                                      .resets = Chain::Open,
                                      .guide = LiuXingSanChongTi_1,
                                      .next = LiuXingSanChongTi_2,
                                      .closes = Chain::AtEnd}}},
    {LiuXingSanChongTi_2, FlyingKick{At(0.43f).Cone(180, 360).KnockBack(0.8f, 3, KnockBack_Center),
                                     1.4f,
                                     {.resets = Chain::Open,
                                      .guide = LiuXingSanChongTi_1,
                                      .next = LiuXingSanChongTi_3,
                                      .closes = Chain::AtExit}}},
    {LiuXingSanChongTi_3, FlyingKick{At(0.43f).Cone(180, 360).KnockBack(1, 100, KnockBack_BlowRoll),
                                     1.37f,
                                     {.resets = Chain::Closed, .guide = LiuXingSanChongTi_1}}},
    {FengWuHuiTan, Plain<innerStateFengWuHuiTan>{}},
    {LueKongTui,
     PlayerActionsInfo{
         .m_damageActions = {At(0.25f).Cone(200, 120).KnockBack(1, 3, KnockBack_UpLow).By(LandingAttack)},
         .m_fBreakTime = 0.5f,
         .m_fActionTime = 1.2f,
         .m_fDodgeTime = 0.25f,
         .chain = {.A = MiaoMiaoZhua_1, .resets = Chain::Open, .guide = LueKongTui}}},
    {MiaoMiaoZhua_1,
     PlayerActionsInfo{.m_damageActions = {At(0.2f).Cone(180, 120).KnockBack(0.2f, 10, KnockBack_Left),
                                           At(0.32f).Cone(180, 120).KnockBack(0.2f, 10, KnockBack_Left),
                                           At(0.44f).Cone(180, 120).KnockBack(0.5f, 70, KnockBack_Left)},
                       .m_fBreakTime = 0.5f,
                       .m_fActionTime = 0.93f,
                       .m_fDodgeTime = 0.1f,
                       .chain = {.D = WuMiaoSha,
                                 .resets = Chain::Open,
                                 .guide = MiaoMiaoZhua_1,
                                 .next = MiaoMiaoZhua_2,
                                 .closes = Chain::AtEnd}}},
    {MiaoMiaoZhua_2,
     PlayerActionsInfo{.m_damageActions = {At(0.21f).Cone(180, 120).KnockBack(0.2f, 10, KnockBack_Right),
                                           At(0.33f).Cone(180, 120).KnockBack(0.2f, 10, KnockBack_Right),
                                           At(0.45f).Cone(180, 120).KnockBack(0.5f, 70, KnockBack_Right)},
                       .m_fBreakTime = 0.51f,
                       .m_fActionTime = 1.1f,
                       .m_fDodgeTime = 0.1f,
                       .chain = {.resets = Chain::Open,
                                 .guide = MiaoMiaoZhua_1,
                                 .next = MiaoMiaoZhua_3,
                                 .closes = Chain::AtEnd}}},
    {MiaoMiaoZhua_3,
     PlayerActionsInfo{.m_damageActions = {At(0.2f).Cone(250, 120).KnockBack(0.2f, 10, KnockBack_Center),
                                           At(0.32f).Cone(250, 120).KnockBack(0.2f, 10, KnockBack_Center),
                                           At(0.44f).Cone(250, 120).KnockBack(0.2f, 10, KnockBack_Center),
                                           At(0.56f).Cone(250, 120).KnockBack(0.2f, 10, KnockBack_Center),
                                           At(0.68f).Cone(250, 120).KnockBack(0.2f, 10, KnockBack_Center),
                                           At(0.8f).Cone(250, 120).KnockBack(1, 50, KnockBack_Center)},
                       .m_fBreakTime = 0.9f,
                       .m_fActionTime = 1.3f,
                       .m_fDodgeTime = 0.16f,
                       .chain = {.resets = Chain::Closed, .guide = MiaoMiaoZhua_1}}},
    {WuMiaoSha,
     PlayerActionsInfo{.m_damageActions = {At(0.2f).Cone(250, 330).By(WuMiaoShaStyleAttack),
                                           At(0.32f).Cone(250, 330).By(WuMiaoShaStyleAttack),
                                           At(0.57f).Cone(250, 330).By(WuMiaoShaStyleAttack),
                                           At(0.72f).Cone(250, 330).By(WuMiaoShaStyleAttack),
                                           At(1).Cone(250, 120).KnockBack(0.5f, 400, KnockBack_Flying)},
                       .m_fBreakTime = 1.5f,
                       .m_fActionTime = 1.77f,
                       .m_fDodgeTime = 0.2f,
                       .chain = {.D = -1, .guide = WuMiaoSha}}},
    {Reborn, Plain<RebornSkill>{}},
};

// The first button, MiaoMiaoXuanFeng, is not in the skills table: it is served by the state listed
// under kMiaoMiaoXuanFeng, so the button and that state have to be kept together. The second
// button starts its chain from the table. Objects in one file are built in order of definition, so
// the tables have to stay above this one.
const PlayerScripts dagger = {
    {"Scripts/Player/PlayerXuanYuanHuang_Dagger",
     {.states = {{Vornesk::kMeleeAttacking, stateXuanYuanHuangMeleeAttacking},
                 {Vornesk::kDashing, stateXuanYuanHuangDashing},
                 {Vornesk::kMiaoMiaoXuanFeng, Plain<stateXuanYuanHuangMiaoMiaoXuanFeng>{}}},
      .skills = skills,
      .buttons = {MiaoMiaoXuanFeng, LueKongTui},
      .immortals = AllImmortals,
      .weaponSkills = AllWeaponSkills,
      .armourSounds = xuanYuanHuangSounds,
      .attackSounds = true}},
};

}  // namespace
