// The fist fighter (LFQS): a melee species with blows to the front, a long thrust and a sweep all around.
#include "framework/monster/Monster.h"

namespace {

// Describes one melee fighter as a chain of skill sets and ties them to script paths.
// mainDungeonBoss holds the full list of blows; otherDungeons is derived from it, ordinary from
// otherDungeons, and escort from ordinary, each changing only what differs. A change near the
// start of the chain therefore runs down to the later sets unless one of them overrides it. The
// table at the end picks a set for each script and adds temper, death and intro.
enum SkillIndex { PuGong, QianLongZuan, MiZongQuan, TianXuanDiZhuan };

const SkillSet mainDungeonBoss = {
    {PuGong,
     {.m_damageActions = {At(0.6f).Cone(250, 120).KnockBack(0.1f, 50, KnockBack_Center)},
      .m_fActionTime = 1.2f}},
    {QianLongZuan,
     {.m_damageActions = {At(1.2f).Rect(300, 100).KnockBack(0.2f, 100, KnockBack_Center),
                          At(1.5f).Rect(400, 100).KnockBack(0.2f, 150, KnockBack_Center),
                          At(1.8f).Rect(500, 100).KnockBack(0.6f, 200, KnockBack_UpLow)},
      .m_fActionTime = 2.5f}},
    {MiZongQuan,
     {.m_damageActions = {At(2.1f).Cone(250, 120).KnockBack(0.1f, 100, KnockBack_Center),
                          At(2.8f).Cone(250, 120).KnockBack(0.1f, 100, KnockBack_Center),
                          At(3.8f).Cone(300, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 4.2f,
      .m_fTurnToTarget = true}},
    {TianXuanDiZhuan,
     {.m_damageActions = {At(0.6f).Circle(250).KnockDown(KnockDown_Down),
                          At(1.5f).Cone(200, 120).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.5f,
      .m_fActionDistance = 120}},
};

// Shared by mainDungeonElite and escort. It lands at 1.5 where the boss's PuGong lands at 0.6.
const ActionsInfo slowBlow = {
    .m_damageActions = {At(1.5f).Cone(250, 120).KnockBack(0.3f, 50, KnockBack_Center)},
    .m_fActionTime = 2.1f};

const SkillSet mainDungeonElite =
    mainDungeonBoss.With({{PuGong, slowBlow}}).WithKnockBackTimes(MiZongQuan, {0.4f, 0.4f});

const SkillSet otherDungeons = mainDungeonBoss.With(MiZongQuan, [](ActionsInfo& blows) {
  // Index 2 is the third blow of MiZongQuan, moved from 3.8 to 3.7 so that it still falls before
  // the shorter end at 3.9. Adding or reordering blows in mainDungeonBoss would make this hit
  // another one.
  blows.m_damageActions[2].m_fDamageTime = 3.7f;
  blows.m_fActionTime = 3.9f;
});

// Puts the end of MiZongQuan back to 4.2, but the third blow stays at 3.7 as otherDungeons set it.
const SkillSet ordinary =
    otherDungeons.With(MiZongQuan, [](ActionsInfo& blows) { blows.m_fActionTime = 4.2f; })
        .With(QianLongZuan,
              [](ActionsInfo& thrusts) {
                // The second thrust pushes 100 instead of 150 and the third 300 instead of 200;
                // their times and shapes stay.
                thrusts.m_damageActions[1].m_fKnockBackDist = 100;
                thrusts.m_damageActions[2].m_fKnockBackDist = 300;
              })
        .With(TianXuanDiZhuan, [](ActionsInfo& sweep) {
          // Only the list of blows is replaced, so the end at 2.5 and the action distance of 120
          // still come from mainDungeonBoss.
          sweep.m_damageActions = {At(0.6f).Circle(250).KnockBack(0.4f, 0, KnockBack_UpLow),
                                   At(1.5f).Cone(200, 120).KnockBack(0.6f, 300, KnockBack_UpLow)};
        });

const SkillSet escort = ordinary.With({{PuGong, slowBlow}});

const MonsterScripts fistFighter = {
    {"Scripts/Monster/BOSS_LFQS_000",
     {.skills = mainDungeonBoss, .death = {3, arenaBlockers}, .intro = Intro::Shared}},
    {"Scripts/Monster/JY_LFQS_000", {.skills = mainDungeonElite}},
    {"Scripts/Monster/JQFB/BOSS_LFQS_000",
     {.skills = otherDungeons, .death = {3, arenaBlockers}, .intro = Intro::Banner}},
    {"Scripts/Monster/JQFB/JY_LFQS_000", {.skills = otherDungeons}},
    {"Scripts/Monster/JQFB/PT_LFQS_000", {.skills = ordinary, .anger = Grudging}},
    {"Scripts/Monster/JYFB/JYBOSS_LFQS_000",
     {.skills = otherDungeons, .death = {3, arenaBlockers}, .intro = Intro::Shared}},
    {"Scripts/Monster/JYFB/JYJY_LFQS_000", {.skills = otherDungeons, .pauses = true}},
    {"Scripts/Monster/CangBaoTu/HuSong/PT_LFQS_000", {.skills = escort, .anger = Grudging, .pauses = true}},
};

}  // namespace
