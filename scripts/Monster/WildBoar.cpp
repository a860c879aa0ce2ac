// The wild boar (GMYZ, and as a boss GMYZW): it rams, gores and tosses. The story dungeon's elite chooses its
// attacks itself.
#include "framework/monster/Monster.h"
#include "framework/monster/ScriptDriven.h"

namespace {

using namespace gSkillID;

// Holds the attack tables of the boar's variants and registers them under seven script paths.
// Three tables are written out in full: mainStory, storyBoss and storyElite. The others are
// derived from storyBoss by replacing whole skills or by editing single fields, so a change to
// storyBoss reaches them too unless they override it. Six scripts take plain settings, and the
// seventh is driven by its own script with rules on distance.
enum SkillIndex { PuGong, KuangBao = 4 };

// The skills after PuGong use the shared numbers from gSkillID, not ones from the enum above.
// GuangMoYeZhu_GangYaTiaoCi hits twice, first with a cone at 1.6 seconds and then with a longer,
// narrower rectangle at 2.4.
const SkillSet mainStory = {
    {PuGong,
     {.m_damageActions = {At(1.6f).Rect(250, 100).KnockBack(0.1f, 150, KnockBack_Center)},
      .m_fActionTime = 2.3f}},
    {GuangMoYeZhu_KuangYeZhuangJi,
     {.m_damageActions = {At(1.6f).Cone(200, 120).KnockBack(1, 300, KnockBack_Flying)},
      .m_fActionTime = 2.2f,
      .m_fActionDistance = 200}},
    {GuangMoYeZhu_GangYaTiaoCi,
     {.m_damageActions = {At(1.6f).Cone(220, 120).KnockBack(0.7f, 20, KnockBack_UpHigh),
                          At(2.4f).Rect(300, 100).KnockBack(1, 350, KnockBack_UpLow)},
      .m_fActionTime = 3}},
    {GuangMoYeZhu_FeiTianYeZhu,
     {.m_damageActions = {At(1.6f).Rect(300, 100).KnockBack(0.8f, 300, KnockBack_Flying)},
      .m_fActionTime = 2.2f,
      .m_fActionDistance = 200}},
};

// The same four skills as in mainStory but quicker: the basic blow lands at 1.3 seconds instead of
// 1.6, and the leap at 0.9 instead of 1.6. Three more tables build on this one, so check
// eliteDungeonBoss, storyOrdinary and mainOrdinary before changing a number.
const SkillSet storyBoss = {
    {PuGong,
     {.m_damageActions = {At(1.3f).Rect(250, 100).KnockBack(0.1f, 100, KnockBack_Center)},
      .m_fActionTime = 1.9f}},
    {GuangMoYeZhu_KuangYeZhuangJi,
     {.m_damageActions = {At(1).Cone(200, 120).KnockBack(1, 200, KnockBack_Flying)},
      .m_fActionTime = 1.76f,
      .m_fActionDistance = 150}},
    {GuangMoYeZhu_GangYaTiaoCi,
     {.m_damageActions = {At(1.1f).Cone(220, 120).KnockBack(0.8f, 20, KnockBack_UpHigh),
                          At(2.1f).Rect(300, 100).KnockBack(0.8f, 350, KnockBack_UpLow)},
      .m_fActionTime = 2.9f}},
    {GuangMoYeZhu_FeiTianYeZhu,
     {.m_damageActions = {At(0.9f).Rect(300, 100).KnockBack(0.5f, 300, KnockBack_Flying)},
      .m_fActionTime = 1.3f,
      .m_fActionDistance = 150}},
};

// The first With exchanges the whole basic blow and adds KuangBao, which storyBoss lacks. The
// second edits the ram in place: its distance goes from 150 to 400, while its hit and its length
// stay those of storyBoss.
const SkillSet eliteDungeonBoss =
    storyBoss
        .With({{PuGong,
                {.m_damageActions = {At(1.3f).Rect(350, 200).KnockBack(0.1f, 100, KnockBack_Center)},
                 .m_fActionTime = 1.9f,
                 .m_fActionDistance = 400}},
               {KuangBao, Rage(3)}})
        .With(GuangMoYeZhu_KuangYeZhuangJi, [](ActionsInfo& ram) { ram.m_fActionDistance = 400; });

// The basic blow keeps its rectangle and its width of 100, and only the length drops from 250 to
// 200. The index 0 relies on the blow having at least one hit in storyBoss.
const SkillSet storyOrdinary =
    storyBoss.With(PuGong, [](ActionsInfo& blow) { blow.m_damageActions[0].m_fRectLength = 200; })
        .With(GuangMoYeZhu_KuangYeZhuangJi, [](ActionsInfo& ram) { ram.m_fActionDistance = 200; })
        .With(GuangMoYeZhu_FeiTianYeZhu, [](ActionsInfo& leap) {
          // The shape itself changes from a rectangle to a cone, so the list of hits is assigned
          // anew instead of edited. Time and knock-back repeat those of storyBoss and don't follow
          // it when they change there.
          leap.m_damageActions = {At(0.9f).Cone(200, 120).KnockBack(0.5f, 300, KnockBack_Flying)};
        });

// Starts from storyOrdinary, so it keeps the shorter rectangle of 200.
const SkillSet mainOrdinary = storyOrdinary.With(PuGong, [](ActionsInfo& blow) {
  // Hit and end move together, from 1.3 and 1.9 seconds to 1.6 and 2.3. These are the times of the
  // basic blow in mainStory, but the knock-back distance stays 100 instead of 150.
  blow.m_damageActions[0].m_fDamageTime = 1.6f;
  blow.m_fActionTime = 2.3f;
});

// Used by the script-driven elite alone. Its basic blow is a cone and not a rectangle, and its
// leap reaches far but narrowly, 650 at an angle of 30.
const SkillSet storyElite = {
    {PuGong,
     {.m_damageActions = {At(1.26f).Cone(200, 120).KnockBack(0.3f, 150, KnockBack_Center)},
      .m_fActionTime = 2.1f}},
    {GuangMoYeZhu_KuangYeZhuangJi,
     {.m_damageActions = {At(1).Cone(200, 120).KnockBack(1, 200, KnockBack_Flying)},
      .m_fActionTime = 1.76f,
      .m_fActionDistance = 200}},
    {GuangMoYeZhu_GangYaTiaoCi,
     {.m_damageActions = {At(1.1f).Cone(200, 180).KnockBack(1, 200, KnockBack_UpHigh),
                          At(2.2f).Cone(200, 180).KnockBack(0.5f, 300, KnockBack_Center)},
      .m_fActionTime = 2.95f,
      .m_fActionDistance = 150}},
    {GuangMoYeZhu_FeiTianYeZhu,
     {.m_damageActions = {At(0.9f).Cone(650, 30).KnockBack(0.5f, 200, KnockBack_Flying)},
      .m_fActionTime = 1.34f,
      .m_fActionDistance = 50}},
};

// The names in the list continue the path given first. The entries are of two kinds, so each
// spells out its type. In the script-driven one the gates divide the skills at a distance of 200:
// the ram is for targets beyond it, the two others for those below it, and PuGong has no gate.
const MixedScripts wildBoar = {
    "Scripts/Monster/",
    {{"BOSS_GMYZW_000",
      MonsterSettings{.skills = mainStory, .anger = Stolid, .death = ofBoss, .intro = Intro::Shared}},
     {"JY_GMYZ_000", MonsterSettings{.skills = mainStory, .anger = Stolid, .intro = Intro::Shared}},
     {"PT_GMYZ_000", MonsterSettings{.skills = mainOrdinary, .anger = Grudging}},
     {"JQFB/BOSS_GMYZW_000", MonsterSettings{.skills = storyBoss, .anger = Stolid, .death = ofBoss}},
     {"JQFB/PT_GMYZ_000", MonsterSettings{.skills = storyOrdinary, .anger = Grudging}},
     {"JYFB/JYBOSS_GMYZW_000", MonsterSettings{.skills = eliteDungeonBoss, .anger = Stolid, .death = ofBoss}},
     {"JQFB/JY_GMYZ_000", ScriptDriven{.skills = storyElite,
                                       .gates = {{GuangMoYeZhu_KuangYeZhuangJi, Beyond(200)},
                                                 {GuangMoYeZhu_GangYaTiaoCi, Below(200)},
                                                 {GuangMoYeZhu_FeiTianYeZhu, Below(200)}},
                                       .reach = 200,
                                       .looksAhead = true,
                                       .attacksFromStuns = true,
                                       .offers = {{GuangMoYeZhu_GangYaTiaoCi, 10}},
                                       .dissolve = 1.8f}}}};

}  // namespace
