// The dual blades (LH): a wide cut, a charge that runs through whoever stands in its way, and a combo that
// ends in a long throw. The boss of elite dungeons scatters shots as well and calls soldiers.
#include "framework/monster/Monster.h"

namespace {

// Sets up four variants of a blade fighter, each a table of skills with timed hits. The ordinary
// one has a single cut, the treasure map elite has a table of its own with earlier hits, and the
// elite dungeon boss is a changed copy of mainBoss with one skill more. The scripts at the end add
// temper and intro and, for the elite dungeon, phases and leaves.
enum SkillIndex { PuGong, ChongCiShuangQie, WuLianZhan, HunFeiPoSan };

// eliteDungeonBoss changes hits of this table by position: the first of PuGong and the fourth of
// WuLianZhan. A hit inserted before one of them would shift the edit to the wrong hit.
const SkillSet mainBoss = {
    {PuGong,
     {.m_damageActions = {At(1.4f).Cone(400, 180).KnockBack(0.1f, 100, KnockBack_Center)},
      .m_fActionTime = 2}},
    {ChongCiShuangQie,
     {.m_damageActions = {At(1.3f).Rect(650, 150).KnockDown(KnockDown_Down)},
      .m_fActionTime = 1.9f,
      .during = PassesCharacters}},
    {WuLianZhan,
     {.m_damageActions = {At(1.6f).Cone(350, 180).KnockBack(0.1f, 30, KnockBack_Center),
                          At(2).Cone(400, 180).KnockBack(0.1f, 50, KnockBack_Center),
                          At(2.6f).Cone(200, 120).KnockDown(KnockDown_Blowup_High),
                          At(3.25f).Rect(350, 50).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 3.7f,
      .m_fActionDistance = 200}}};

const ActionsInfo quickCut = {
    .m_damageActions = {At(0.9f).Cone(250, 120).KnockBack(0.1f, 100, KnockBack_Center)},
    .m_fActionTime = 1.6f};

const SkillSet ordinary = {{PuGong, quickCut}};

const SkillSet treasureMapElite = {
    {PuGong, quickCut},
    {ChongCiShuangQie,
     {.m_damageActions = {At(1).Rect(500, 150).KnockDown(KnockDown_Down)},
      .m_fActionTime = 1.6f,
      .during = PassesCharacters}},
    {WuLianZhan,
     {.m_damageActions = {At(1).Rect(400, 60).KnockBack(0.1f, 30, KnockBack_Center),
                          At(1.4f).Cone(250, 120).KnockBack(0.1f, 50, KnockBack_Center),
                          At(2).Cone(250, 120).KnockDown(KnockDown_Blowup_High), At(2.1f).Cone(250, 90),
                          At(2.6f).Cone(250, 90).KnockBack(0.8f, 400, KnockBack_UpLow)},
      .m_fActionTime = 3.2f,
      .m_fActionDistance = 150}}};

// With both bounds equal the scatter has no room, so the single shot goes exactly to angle.
DamageAction ShotTo(float angle) { return At(3.7f).Projectile(87).Scatter(1, angle, angle); }

// mainBoss is const and stays as it is; the edits land in the new table. The cut now covers 360
// degrees instead of 180, so standing behind him is no way out. HunFeiPoSan is not in mainBoss and
// is added, with all its shots leaving together at 3.7 s.
const SkillSet eliteDungeonBoss =
    mainBoss.With(PuGong, [](ActionsInfo& cut) { cut.m_damageActions[0].m_fCheckAngle = 360; })
        .With(WuLianZhan,
              [](ActionsInfo& combo) {
                // Index 3 is the closing hit, moved from 3.25 to 3.1 s, which still leaves it
                // after the knock-down at 2.6 s.
                combo.m_damageActions[3].m_fDamageTime = 3.1f;
                combo.m_damageActions[3].m_fKnockBackTime = 0.8f;
                combo.m_fActionDistance = 150;
              })
        .With({{HunFeiPoSan,
                {.m_damageActions = {At(3.7f).Projectile(87).Arc(30, 12), ShotTo(-135), ShotTo(135),
                                     ShotTo(-165), ShotTo(165)},
                 .m_fActionTime = 4.7f}}});

const MonsterScripts dualBlades = {
    {"Scripts/Monster/BOSS_LH_000", {.skills = mainBoss, .anger = Unshaken, .intro = Intro::Shared}},
    {"Scripts/Monster/PT_LH_000", {.skills = ordinary, .anger = Unshaken}},
    {"Scripts/Monster/CangBaoTu/JY_LH_000",
     {.skills = treasureMapElite, .anger = Touchy, .intro = Intro::BannerAndMap}},
    {"Scripts/Monster/JYFB/JYBOSS_LH_000",
     {.skills = eliteDungeonBoss,
      .anger = Unshaken,
      .death = {2},
      .intro = Intro::Shared,
      .phases = Waves(0.9f, 0.6f),
      .leaves = {{"Transmit", TeleportTo(5690, -1037)},
                 {"ShadowActivation", FireTriggers({"MonsterTrigger3"})}}}}};

}  // namespace
