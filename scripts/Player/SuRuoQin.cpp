// SuRuoQin, who fights with guns. Most of her hits arrive later than she fires them. Three chains lie on the
// A button, each with a finisher on D:
//   LongPoDan, LongJuanLanDan_1, LongJuanLanDan_2, LongJuanLanDan_3; BaoYuLongYanDan
//   LanDun, JiQiangSiChongZou; DiTuPao
//   XingSuo, ReQingGuanZhao; DianGun
// A second script, which no character carries now, has the first of them and another one:
//   GeLinQiangJi, GeLinHuoShe_1 to GeLinHuoShe_6; PaoHuoZhiYuan
#include "scripts/Player/SuRuoQin.h"

#include "framework/player/Combo.h"
#include "framework/player/SkillAttacking.h"
#include "scripts/ImmortalSkill/Immortals.h"
#include "scripts/Player/Reborn.h"
#include "scripts/WeaponSkill/WeaponSkills.h"

namespace {

using namespace gSkillID;

// How the hits reach their targets. All of them throw the target away from the shooter.

SkillDefine::Reaction Away(const DamageAction& hit) {
  // A hit without a knock-back time gets 0; distance and type are passed on as they are.
  return {.m_fKnockBackTime = hit.m_fKnockBackTime.value_or(0),
          .m_fKnockBackDist = hit.m_fKnockBackDist,
          .m_nKnockBackType = hit.m_nKnockBackType};
}

// The hits of a skill are counted from 1, but the functions that deal the damage count from 0,
// hence number - 1 here and in the functions below.
bool Blast(const DamageAction& hit, Character& owner, int skill, int number) {
  SkillDefine::DelayCircleAttackTarget(TargetsOf(owner, hit), owner, skill, number - 1, Away(hit));
  return false;
}

// Differs from Blast only in the function that spreads the attacks over the targets.
bool Hail(const DamageAction& hit, Character& owner, int skill, int number) {
  SkillDefine::DelayCircleAttackTarget_Rand(TargetsOf(owner, hit), owner, skill, number - 1, Away(hit));
  return false;
}

// Brings everyone to the same distance from the shooter.
bool Gather(const DamageAction& hit, Character& owner, int skill, int number) {
  // Time and distance are read without a check, so a hit that uses Gather needs a KnockBack. Its
  // distance means where the targets end up, not how far they move.
  for (Character* target : TargetsOf(owner, hit)) {
    const float distance = glm::distance(owner.GetPosition(), target->GetPosition());
    owner.DelayAttackTargetWithSkillIndex(skill, number - 1, *target);
    // The push goes from the target towards the shooter. With a distance of 50 in the hit, a
    // target 350 away is moved by 300, while one only 30 away gets -20 along the same line.
    DoKnockBack(*target, DirectionTo(target->GetPosition(), owner.GetPosition()), *hit.m_fKnockBackTime,
                distance - *hit.m_fKnockBackDist, hit.m_nKnockBackType);
  }
  return false;
}

// Strikes ahead, the width of its rectangle to either side.
bool DiTuPaoStyleAttack(const DamageAction& hit, Character& owner, int skill, int number) {
  // The rectangle starts at the shooter and runs along its direction for the full length. Length
  // and width are both read without a check, so the hit needs a Rect.
  const Vector3 start = owner.GetPosition();
  const Vector3 end = start + owner.GetDirection() * *hit.m_fRectLength;
  SkillDefine::DelayCircleAttackTarget(owner.FindEntitiesByRect(start, end, *hit.m_fRectWidth), owner, skill,
                                       number - 1, Away(hit));
  return false;
}

// The basic attack

Combo Gun(float range, float angle) {
  // All shots share the reach, the angle and a light knock-back of 0.1 seconds and 20; only the
  // time and the kind differ.
  const auto shot = [=](float seconds, gKnockBackActionType kind) {
    return At(seconds).Cone(range, angle).KnockBack(0.1f, 20, kind);
  };
  // Three stages with five shots in all: one, then a burst of three at 0.17, 0.3 and 0.43 seconds,
  // then a single late one at 0.73 that sends its targets flying. The caller trades reach against
  // angle, as with 500 and 20 or 350 and 60.
  return {.stages = {{{shot(0.3f, KnockBack_Center)}, 0.47f, 1},
                     {{shot(0.17f, KnockBack_Center), shot(0.3f, KnockBack_Center),
                       shot(0.43f, KnockBack_Center)},
                      0.53f,
                      0.97f},
                     {{shot(0.73f, KnockBack_Flying)}, 1.4f, 2.47f}},
          .shoots = true,
          .aimsByInput = true};
}

// The chain of both scripts

void Focus(Player& owner) { owner.Controller().FindAndSetFocusAttackTarget(); }

// The D finisher is named in this link alone; the two links after it don't repeat it. Only the
// last of the three hits uses KnockBack_UpLow.
const PlayerActionsInfo longJuanLanDan_1 = {
    .m_damageActions = {At(0.1f).Circle(300).KnockBack(0.5f, 10, KnockBack_Center).By(Hail),
                        At(0.2f).Circle(300).KnockBack(0.5f, 10, KnockBack_Center).By(Hail),
                        At(0.3f).Circle(300).KnockBack(0.5f, 10, KnockBack_UpLow).By(Hail)},
    .m_fBreakTime = 0.83f,
    .m_fActionTime = 1.66f,
    .m_fDodgeTime = 0.1f,
    .chain = {.D = BaoYuLongYanDan,
              .resets = Chain::Open,
              .guide = LongJuanLanDan_1,
              .next = LongJuanLanDan_2,
              .closes = Chain::AtEnd}};
// Has the timing of the first link. The last hit pushes by 20 instead of 10, and entering looks
// for a target to focus on, which the first link doesn't do.
const PlayerActionsInfo longJuanLanDan_2 = {
    .m_damageActions = {At(0.1f).Circle(300).KnockBack(0.5f, 10, KnockBack_Center).By(Hail),
                        At(0.2f).Circle(300).KnockBack(0.5f, 10, KnockBack_Center).By(Hail),
                        At(0.3f).Circle(300).KnockBack(0.5f, 20, KnockBack_UpLow).By(Hail)},
    .m_fBreakTime = 0.83f,
    .m_fActionTime = 1.66f,
    .m_fDodgeTime = 0.1f,
    .chain = {.resets = Chain::Open,
              .guide = LongJuanLanDan_2,
              .next = LongJuanLanDan_3,
              .closes = Chain::AtEnd},
    .OnEnter = Focus};
// The last link: it names no next skill and resets the chain to Closed instead of Open. It has
// five hits instead of three, 0.1 seconds apart, and the last lasts twice as long as the others
// and pushes furthest.
const PlayerActionsInfo longJuanLanDan_3 = {
    .m_damageActions = {At(0.1f).Circle(300).KnockBack(0.5f, 15, KnockBack_Center).By(Hail),
                        At(0.2f).Circle(300).KnockBack(0.5f, 15, KnockBack_Center).By(Hail),
                        At(0.3f).Circle(300).KnockBack(0.5f, 20, KnockBack_Center).By(Hail),
                        At(0.4f).Circle(300).KnockBack(0.5f, 20, KnockBack_Center).By(Hail),
                        At(0.5f).Circle(300).KnockBack(1, 50, KnockBack_UpLow).By(Hail)},
    .m_fBreakTime = 0.93f,
    .m_fActionTime = 1.66f,
    .m_fDodgeTime = 0.1f,
    .chain = {.resets = Chain::Closed, .guide = LongJuanLanDan_3},
    .OnEnter = Focus};
// The order of the hits matters. Gather reaches 400 and draws its targets to a distance of 50,
// inside the circle of 200 that all later hits use. Its pull starts at 0.3 seconds and takes 1, so
// it is over at 1.3, just before Blast throws everyone out by 200 at 1.36. The eight hits between
// the two fall while the targets are still being drawn in.
const PlayerActionsInfo baoYuLongYanDan = {
    .m_damageActions = {At(0.3f).Circle(400).KnockBack(1, 50, KnockBack_Center).By(Gather),
                        At(0.36f).Circle(200).KnockBack(0.5f, 10, KnockBack_Center).By(Hail),
                        At(0.43f).Circle(200).KnockBack(0.5f, 10, KnockBack_Center).By(Hail),
                        At(0.5f).Circle(200).KnockBack(0.5f, 10, KnockBack_Center).By(Hail),
                        At(0.57f).Circle(200).KnockBack(0.5f, 10, KnockBack_Center).By(Hail),
                        At(0.63f).Circle(200).KnockBack(0.5f, 10, KnockBack_Center).By(Hail),
                        At(0.7f).Circle(200).KnockBack(0.5f, 10, KnockBack_Center).By(Hail),
                        At(0.76f).Circle(200).KnockBack(0.5f, 10, KnockBack_Center).By(Hail),
                        At(0.83f).Circle(200).KnockBack(0.5f, 10, KnockBack_Center).By(Hail),
                        At(1.36f).Circle(200).KnockBack(1, 200, KnockBack_UpLow).By(Blast)},
    .m_fBreakTime = 2.53f,
    .m_fActionTime = 2.86f,
    .m_fDodgeTime = 0.1f,
    .chain = {.D = -1, .guide = BaoYuLongYanDan},
    .OnEnter = Focus};

// The other two chains

SkillDummy* SetUpCannon(Character& caster) {
  // The caster may get no cannon; the null is then handed back to the caller as it is. The 5.3
  // matches the break and action times of diTuPao, so these have to be changed together.
  auto* cannon = SpawnDummy<Dumy_DiTuPao>(caster);
  if (cannon) cannon->Fire(DiTuPao, 5.3f);
  return cannon;
}

// Works like SetUpCannon, but the staff gets neither a skill number nor a duration from here.
SkillDummy* SetUpStaff(Character& caster) {
  auto* staff = SpawnDummy<Dumy_SRQ_FaZhang>(caster);
  if (staff) staff->Fire_FaZhang_First();
  return staff;
}

// Runs when the skill is entered and keeps no hold on the field, unlike the staff of the same
// skill, which is returned to the caller.
void SetUpField(Player& owner) {
  if (auto* field = SpawnDummy<Dumy_SRQ_ReQingGuanZhao>(owner.self, 220)) field->FireReQingGuanZhaoSkill();
}

// Has the signature of a hit so that By can take it, but it uses only the owner. The turret
// therefore appears at the time of that hit and not when the skill is entered.
bool SetUpTurret(const DamageAction&, Character& owner, int, int) {
  if (auto* turret = SpawnDummy<Dumy_SRQ_PaoTai>(owner, 235)) turret->FirePaoTaiSkill();
  return false;
}

// The table holds a single hit, right at the start; the skill itself goes on until 4.73 seconds.
// It doesn't aim, and its chain closes at the exit instead of at the end.
const PlayerActionsInfo jiQiangSiChongZou = {
    .m_damageActions = {At(0.067f).Cone(500, 30).KnockBack(0.5f, 10, KnockBack_Center).By(Hail)},
    .m_fBreakTime = 4,
    .m_fActionTime = 4.73f,
    .m_fDodgeTime = 0.1f,
    .aims = false,
    .chain = {.D = DiTuPao, .resets = Chain::Open, .guide = JiQiangSiChongZou, .closes = Chain::AtExit},
    .OnEnter =
        [](Player& owner) {
          owner.Controller().EnableUpdateMotionDeltaFromHBT(false);  // the player steers
          // Set on entering and cleared in OnExit. The two belong together, or the flag would
          // outlast the skill.
          owner.self.SetStartSpecialSkillOrStateSyncPosFlag(true);
        },
    .OnExit = [](Player& owner) { owner.self.SetStartSpecialSkillOrStateSyncPosFlag(false); }};
// The first four hits reach 500 ahead and the last two 850. These two fall at the same moment with
// the same area, so whoever stands there is hit twice. Break and action time are equal, and no
// dodge time is given.
const PlayerActionsInfo diTuPao = {
    .m_damageActions = {At(1.4f).Rect(500, 500).KnockBack(0.1f, 10, KnockBack_Flying).By(DiTuPaoStyleAttack),
                        At(1.8f).Rect(500, 500).KnockBack(0.1f, 10, KnockBack_Flying).By(DiTuPaoStyleAttack),
                        At(2.1f).Rect(500, 500).KnockBack(0.2f, 10, KnockBack_Flying).By(DiTuPaoStyleAttack),
                        At(2.4f).Rect(500, 500).KnockBack(0.2f, 10, KnockBack_Flying).By(DiTuPaoStyleAttack),
                        At(3.5f).Rect(850, 850).KnockBack(1, 350, KnockBack_Flying).By(DiTuPaoStyleAttack),
                        At(3.5f).Rect(850, 850).KnockBack(1, 350, KnockBack_Flying).By(DiTuPaoStyleAttack)},
    .m_fBreakTime = 5.3f,
    .m_fActionTime = 5.3f,
    .chain = {.D = -1}};
// Has no hits of its own. The skill works through two helpers, the field that OnEnter spawns and
// the staff that is set up beside it in the table of scripts.
const PlayerActionsInfo reQingGuanZhao = {
    .m_fBreakTime = 1,
    .m_fActionTime = 2.3f,
    .m_fDodgeTime = 0.3f,
    .aims = false,
    .chain = {.D = DianGun, .resets = Chain::Open, .guide = ReQingGuanZhao, .closes = Chain::AtExit},
    .OnEnter = SetUpField};
// The only hit has no area and no knock-back, since it merely carries SetUpTurret. The turret
// comes at 1.3 seconds, ahead of the break time of 1.5, while the skill runs on until 6.
const PlayerActionsInfo dianGun = {.m_damageActions = {At(1.3f).By(SetUpTurret)},
                                   .m_fBreakTime = 1.5f,
                                   .m_fActionTime = 6,
                                   .m_fDodgeTime = 0.1f,
                                   .aims = false,
                                   .firesWeaponSkill = true,
                                   .chain = {.D = -1, .guide = DianGun}};

// The chain of the second script

void FireBarrage(Player& owner) {
  // OnEnter holds one function, so this one does the focusing as well, which the other skills
  // leave to Focus directly.
  Focus(owner);
  auto* barrage = SpawnDummy<Dumy_SRQ_PaoHuoZhiYuan>(owner.self);
  if (!barrage) return;
  // Only the helper's own body is hidden, and before it fires, so that it isn't seen standing
  // there.
  barrage->self.SetVisible(false);
  barrage->Fire_PaoHuoZhiYuan();
}

// Leads on through the A button, unlike the links that follow, which name their successor as next.
// Its one hit at 0.46 seconds throws everyone within 300 away by 150.
const PlayerActionsInfo geLinQiangJi = {
    .m_damageActions = {At(0.46f).Circle(300).KnockBack(1.5f, 150, KnockBack_UpLow).By(Blast)},
    .m_fBreakTime = 0.93f,
    .m_fActionTime = 2.7f,
    .m_fDodgeTime = 0.1f,
    .chain = {.A = GeLinHuoShe_1, .resets = Chain::Open}};
// This link does no damage through its table. It is the one that names the D finisher of this
// chain, and it is longer than the later links, 3 seconds against 2.
const PlayerActionsInfo geLinHuoShe_1 = {
    .m_fBreakTime = 2,
    .m_fActionTime = 3,
    .m_fDodgeTime = 0.1f,
    .chain = {.D = PaoHuoZhiYuan, .resets = Chain::Open, .next = GeLinHuoShe_2, .closes = Chain::AtEnd}};
// The last link, which closes the chain. Two hits share 0.43 seconds: a light one of 0.5 seconds
// and 10, and a heavy one of 1.5 seconds and 30. The links before it have only the heavy one at
// that time, so this one hits five times and they four.
const PlayerActionsInfo geLinHuoShe_6 = {
    .m_damageActions = {At(0.03f).Cone(400, 120).KnockBack(0.5f, 10, KnockBack_Center).By(Hail),
                        At(0.17f).Cone(400, 120).KnockBack(0.5f, 10, KnockBack_Center).By(Hail),
                        At(0.3f).Cone(400, 120).KnockBack(0.5f, 10, KnockBack_Center).By(Hail),
                        At(0.43f).Cone(400, 120).KnockBack(0.5f, 10, KnockBack_UpLow).By(Hail),
                        At(0.43f).Cone(400, 120).KnockBack(1.5f, 30, KnockBack_UpLow).By(Hail)},
    .m_fBreakTime = 1,
    .m_fActionTime = 2,
    .m_fDodgeTime = 0.1f,
    .chain = {.resets = Chain::Closed},
    .OnEnter = Focus};
// Carries no hits, as these are left to the barrage that OnEnter spawns.
const PlayerActionsInfo paoHuoZhiYuan = {.m_fBreakTime = 1.43f,
                                         .m_fActionTime = 1.83f,
                                         .m_fDodgeTime = 0.1f,
                                         .chain = {.D = -1},
                                         .OnEnter = FireBarrage};

// GeLinHuoShe_2 to GeLinHuoShe_5
PlayerActionsInfo HuoSheBefore(int next) {
  // Four links share this record and differ only in their successor. The argument is the skill
  // that follows, not the one being built: the entry for GeLinHuoShe_3 passes GeLinHuoShe_4.
  return {.m_damageActions = {At(0.03f).Cone(400, 120).KnockBack(0.5f, 10, KnockBack_Center).By(Hail),
                              At(0.17f).Cone(400, 120).KnockBack(0.5f, 10, KnockBack_Center).By(Hail),
                              At(0.3f).Cone(400, 120).KnockBack(0.5f, 10, KnockBack_Center).By(Hail),
                              At(0.43f).Cone(400, 120).KnockBack(1.5f, 30, KnockBack_UpLow).By(Hail)},
          .m_fBreakTime = 1,
          .m_fActionTime = 2,
          .m_fDodgeTime = 0.1f,
          .chain = {.resets = Chain::Open, .next = next, .closes = Chain::AtEnd},
          .OnEnter = Focus};
}

// This script tells the guide nothing.
PlayerActionsInfo Silent(PlayerActionsInfo record) {
  // The record is taken by value, so the shared constants keep their guide number for the script
  // that does report to the guide.
  record.chain.guide = 0;
  return record;
}

// The buttons list the opening skill of each chain; the rest are reached through the chain fields
// of the records, so each skill named there needs an entry under skills. Both scripts share the
// first chain. The second passes its records through Silent, and PointBlankShot, which has no such
// record here, gets tellsGuide = false instead. It has no attack sounds or weapon skills set.
const PlayerScripts scripts = {
    {"Scripts/Player/PlayerSuRuoQin_Ice",
     {.states = {{Vornesk::kMeleeAttacking, Gun(500, 20)}, {Vornesk::kDashing, GunDash{}}},
      .skills = {{LongPoDan, PointBlankShot{}},
                 {LongJuanLanDan_1, longJuanLanDan_1},
                 {LongJuanLanDan_2, longJuanLanDan_2},
                 {LongJuanLanDan_3, longJuanLanDan_3},
                 {BaoYuLongYanDan, baoYuLongYanDan},
                 {LanDun, Plain<innerStateLanDun>{}},
                 {JiQiangSiChongZou, MachineGun{jiQiangSiChongZou}},
                 {DiTuPao, Accompanied{diTuPao, SetUpCannon}},
                 {XingSuo, Plain<innerStateXingSuo>{}},
                 {ReQingGuanZhao, Accompanied{reQingGuanZhao, SetUpStaff}},
                 {DianGun, dianGun},
                 {Reborn, Plain<RebornSkill>{}}},
      .buttons = {LongPoDan, LanDun, XingSuo},
      .immortals = AllImmortals,
      .weaponSkills = AllWeaponSkills,
      .attackSounds = true}},
    {"Scripts/Player/PlayerSuRuoQin",
     {.states = {{Vornesk::kMeleeAttacking, Gun(350, 60)},
                 {Vornesk::kDashing, GunDash{.resetsMotionScale = true}}},
      .skills = {{LongPoDan, PointBlankShot{.tellsGuide = false}},
                 {LongJuanLanDan_1, Silent(longJuanLanDan_1)},
                 {LongJuanLanDan_2, Silent(longJuanLanDan_2)},
                 {LongJuanLanDan_3, Silent(longJuanLanDan_3)},
                 {BaoYuLongYanDan, Silent(baoYuLongYanDan)},
                 {GeLinQiangJi, geLinQiangJi},
                 {GeLinHuoShe_1, geLinHuoShe_1},
                 {GeLinHuoShe_2, HuoSheBefore(GeLinHuoShe_3)},
                 {GeLinHuoShe_3, HuoSheBefore(GeLinHuoShe_4)},
                 {GeLinHuoShe_4, HuoSheBefore(GeLinHuoShe_5)},
                 {GeLinHuoShe_5, HuoSheBefore(GeLinHuoShe_6)},
                 {GeLinHuoShe_6, geLinHuoShe_6},
                 {PaoHuoZhiYuan, paoHuoZhiYuan},
                 {Reborn, Plain<RebornSkill>{}}},
      .buttons = {LongPoDan, GeLinQiangJi},
      .immortals = AllImmortals}},
};

}  // namespace
