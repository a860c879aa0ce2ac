// The shadow blade (WXZM, WXZQ): quick thrusts, thrown blades, and a dive through the shadows. One boss of
// the main story chooses its attacks itself.
#include "framework/monster/Monster.h"
#include "framework/monster/ScriptDriven.h"

namespace {

// Describes the attacks of a boss and its soldiers as timed hits and binds them to scripts of two
// kinds. Most entries are MonsterSettings, whose sets all go back to skills; one is ScriptDriven,
// with a set of its own and extra rules for distance and pace. The derived sets either replace a
// skill whole or edit a few of its fields in a function. The enum values are the keys that join a
// set with its overrides, gates and offers, so the same name must be used in all of them.
enum SkillIndex { PuGong, TuXi, KongQie, YingDun, FeiRen, GeHou };

// Holds no FeiRen and no GeHou. A set made from this one has them only if it adds them.
const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {At(0.7f).Cone(200, 100).KnockBack(0.1f, 150, KnockBack_Center)},
      .m_fActionTime = 1.8f}},
    {TuXi,
     {.m_damageActions = {At(0.6f).Rect(400, 100).KnockBack(0.8f, 300, KnockBack_UpLow)},
      .m_fActionTime = 1.3f}},
    {KongQie,
     {.m_damageActions = {At(0.9f).Cone(500, 60).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 1.5f,
      .m_fActionDistance = 180}},
    {YingDun, {.m_damageActions = {At(0.2f).Cone(250, 60).KnockDown(KnockDown_Down)}, .m_fActionTime = 1.7f}},
};

// Shows both ways to derive. TuXi is given anew, so all its values must be written out; KongQie is
// edited in place in the new set and keeps its cone, time and knock-back. skills itself is const
// and stays as it was.
const SkillSet tower =
    skills
        .With({{TuXi,
                {.m_damageActions = {At(0.7f).Rect(200, 150).KnockBack(0.8f, 300, KnockBack_UpLow)},
                 .m_fActionTime = 1.3f,
                 .m_fActionDistance = 200}}})
        .With(KongQie, [](ActionsInfo& cut) { cut.m_fActionDistance = 0; });

// FeiRen is not in skills, so With adds it here instead of replacing it. Its two projectiles leave
// at the same moment, 0.8. The dive still hits at 0.2 and merely ends sooner, at 1.4 instead of
// 1.7.
const SkillSet eliteDungeonBoss =
    skills
        .With({{PuGong,
                {.m_damageActions = {At(0.7f).Cone(300, 120).KnockBack(0.3f, 150, KnockBack_Center)},
                 .m_fActionTime = 1.8f}},
               {TuXi,
                {.m_damageActions = {At(0.6f).Rect(500, 100).KnockBack(0.8f, 350, KnockBack_UpLow)},
                 .m_fActionTime = 1.3f,
                 .m_fActionDistance = 220}},
               {FeiRen,
                {.m_damageActions = {At(0.8f).Projectile(73), At(0.8f).Projectile(74)},
                 .m_fActionTime = 1.5f}}})
        .With(YingDun, [](ActionsInfo& dive) { dive.m_fActionTime = 1.4f; });

const SkillSet storySoldier =
    skills.With(PuGong, [](ActionsInfo& blow) { blow.m_damageActions[0].m_fKnockBackDist = 50; })
        .With(TuXi, [](ActionsInfo& thrust) { thrust.m_fActionTime = 1.5f; })
        .With(KongQie, [](ActionsInfo& cut) { cut.m_fActionTime = 1.6f; })
        .With(YingDun, [](ActionsInfo& dive) { dive.m_fActionTime = 1.5f; });

// One time in the list for the one blow of PuGong. It goes from 0.1 to 0.3, while the distance of
// 50 comes from storySoldier.
const SkillSet mainSoldier = storySoldier.WithKnockBackTimes(PuGong, {0.3f});

// A light blow for use in a chain: a push of 10 hardly moves the target, so that the next slash,
// 0.2 seconds later, can still reach it.
DamageAction Slash(float seconds, float range) {
  return At(seconds).Cone(range, 60).KnockBack(0.1f, 10, KnockBack_Center).Effect(0);
}

// TuXi and KongQie start Unbreakable and switch that off before they end, so their last part can
// be broken off. For TuXi the last hit is at 1.5, the switch at 1.7 and the end at 2; for KongQie
// the last slash and the switch are both at 0.8 and the end at 1. Whoever moves the hits must move
// the switch with them. YingDun strikes nobody; like FeiRen, it hands over to GoToShowTime when it
// ends.
const SkillSet bladeThrower = {
    {PuGong,
     {.m_damageActions = {At(0.8f).Cone(250, 120).KnockBack(0.13f, 50, KnockBack_Center)},
      .m_fActionTime = 2}},
    {TuXi,
     {.m_damageActions = {Each({0.5f, 1, 1.5f}, {At(0).Cone(200, 60)}), SwitchOff(1.7f, Unbreakable)},
      .m_fActionTime = 2,
      .m_fActionDistance = 10,
      .during = Unbreakable}},
    {KongQie,
     {.m_damageActions = {Slash(0.4f, 150), Slash(0.6f, 200), Slash(0.8f, 200), SwitchOff(0.8f, Unbreakable)},
      .m_fActionTime = 1,
      .m_fActionDistance = 200,
      .during = Unbreakable}},
    {YingDun, {.m_fActionTime = 2, .OnActionEnd = GoToShowTime}},
    {FeiRen,
     {.m_damageActions = {At(0.4f).Projectile(2).Arc(30, 2), At(1.4f).Projectile(2).Arc(35, 2)},
      .m_fActionTime = 3.3f,
      .OnActionEnd = GoToShowTime}},
    {GeHou,
     {.m_damageActions = {Each({1, 1, 1.5f}, {At(0).Cone(200, 60)})},
      .m_fActionTime = 2,
      .m_fActionDistance = 30}},
};

// The first string is the part of the path that all keys share, so the keys leave it out. Each
// entry names its type because the table takes two. The tower entry sets only reroll within anger,
// and the other fields of anger keep their defaults. In the ScriptDriven entry FeiRen appears
// twice: its gate asks for a distance beyond 500, and its offer is a separate rule, so both need a
// look when the skill changes.
const MixedScripts shadowBlade = {
    "Scripts/Monster/",
    {{"BOSS_WXZM_100", MonsterSettings{.skills = skills, .death = ofBoss, .intro = Intro::Shared}},
     {"JY_WXZM_100", MonsterSettings{.skills = skills, .intro = Intro::Map}},
     {"PT_WXZQ_100", MonsterSettings{.skills = mainSoldier, .anger = Grudging, .pauses = true}},
     {"JQFB/BOSS_WXZM_100", MonsterSettings{.skills = skills, .death = ofBoss, .intro = Intro::Plain}},
     {"JQFB/JY_WXZM_100", MonsterSettings{.skills = skills, .intro = Intro::Plain}},
     {"JQFB/PT_WXZQ_100", MonsterSettings{.skills = storySoldier, .anger = Grudging}},
     {"JYFB/JYBOSS_WXZM_100", MonsterSettings{.skills = eliteDungeonBoss,
                                              .death = {2},
                                              .intro = Intro::Shared,
                                              .leaves = {Shadows(1), Shadows(2), Shadows(3)}}},
     {"HuoDongMonster/WuJinZhiTa/Level19_WXZM_000",
      MonsterSettings{.skills = tower, .anger = {.reroll = 0.4f}, .death = ofBoss, .intro = Intro::Shared}},
     {"BOSS_WXZQ_102", ScriptDriven{.skills = bladeThrower,
                                    .gates = {{FeiRen, Beyond(500)}},
                                    .reach = 200,
                                    .offers = {{FeiRen, 2}},
                                    .pace = {{250, 400}},
                                    .dissolve = 2,
                                    .rootMotionWhileNotControlled = true,
                                    .log = "WXZQ_TriggerHATSkillAttack"}}}};

}  // namespace
