// The whirlwind soldier (JPT): it charges through whoever stands in its way, and whirls among them.
#include "framework/monster/Monster.h"

namespace {

// Builds the skill tables of a whole family of soldiers from four shared helpers and registers
// them under eight script paths. Blow, Blades, Charges and Whirl each turn a few numbers into one
// skill; boss is put together from them, and the other tables are derived from it with With, which
// replaces the skills named and keeps the rest. The skill numbers have gaps, as PuGong is 0,
// BingDuGeLi 2, YingJiChangKong 3 and JuFengChongJi 5.
enum SkillIndex { PuGong, BingDuGeLi = 2, YingJiChangKong, JuFengChongJi = 5 };

constexpr Particle mainBossMark = {R"(Particles\TX_TongYong_YuJing_YuanXing_1_002.xml)", 1.5f};
constexpr Particle mark = {R"(Particles\TX_Boss_WXJL_YuJing_001.xml)", 1.5f};

// The shape brings its own time and area, and the push is how long the knock-back lasts. The skill
// lasts 1.4 seconds whatever the shape, so the hit has to come earlier.
ActionsInfo Blow(DamageAction shape, float push) {
  return {.m_damageActions = {shape.KnockBack(push, 50, KnockBack_Center)}, .m_fActionTime = 1.4f};
}

// The hits stay at 1, 1.2 and 1.4 seconds; the argument only changes how long the skill goes on
// after them.
ActionsInfo Blades(float end) {
  return {.m_damageActions = {Each({1, 1.2f, 1.4f}, At(0).Circle(300).KnockBack(0.1f, 20, KnockBack_Center))},
          .m_fActionTime = end};
}

// Makes one knock-down for each entry in times, all 550 long and as wide as asked. The end has to
// lie after the last time, as 6.9 does after 5.1.
ActionsInfo Charges(float width, const std::vector<float>& times, float end) {
  return {.m_damageActions = {Each(times, At(0).Rect(550, width).KnockDown(KnockDown_Down))},
          .m_fActionTime = end,
          .during = PassesCharacters};
}

// The warning stays where the target stood; the blows land around the soldier, wherever it is by then.
ActionsInfo Whirl(const SkillSteps& warning, float firstRange, float range) {
  // Six blows in all, at 1.6, 1.8, 2.1, 2.4, 2.7 and 3 seconds. Only the first and the last knock
  // down. The warning may be empty, which leaves just the blows.
  return {.m_damageActions = {warning, At(1.6f).Cone(firstRange, 360).KnockDown(KnockDown_Down),
                              Each({1.8f, 2.1f, 2.4f, 2.7f}, At(0).Cone(range, 360)),
                              At(3).Cone(range, 360).KnockDown(KnockDown_Down)},
          .m_fActionTime = 3.8f,
          .during = PassesCharacters};
}

const SkillSet boss = {
    {PuGong, Blow(At(0.7f).Cone(220, 60), 0.1f)},
    {BingDuGeLi, Blades(2.1f)},
    {YingJiChangKong, Charges(80, {1.1f, 3.2f, 5.1f}, 6.9f)},
    {JuFengChongJi, Whirl({Aim(AtEntry), Show(0.1f, mark)}, 200, 200)},
};

// Tables in one file are initialised from top to bottom, so each has to stay below the one it is
// derived from.
const SkillSet mainBoss = boss.With({
    {PuGong, Blow(At(0.7f).Rect(250, 80), 0.1f)},
    {JuFengChongJi, Whirl({Aim(AtEntry), Show(0.1f, mainBossMark)}, 200, 200)},
});

const SkillSet elite = boss.With({{YingJiChangKong, Charges(60, {1.1f, 3.1f, 5.1f}, 6.9f)}});

// The whirl comes without a warning here, and its first blow reaches 300 while the later ones
// reach 250.
const SkillSet ordinary = boss.With({
    {BingDuGeLi, Blades(3.1f)},
    {YingJiChangKong, Charges(100, {1.1f, 3.2f, 5.2f}, 7)},
    {JuFengChongJi, Whirl({}, 300, 250)},
});

// Only the push of the basic blow changes, from 0.1 to 0.3 seconds.
const SkillSet mainOrdinary = ordinary.With({{PuGong, Blow(At(0.7f).Cone(220, 60), 0.3f)}});

const MonsterScripts whirlwindSoldier = {
    {"Scripts/Monster/BOSS_JPT_100", {.skills = mainBoss, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/JY_JPT_100", {.skills = elite, .intro = Intro::Map}},
    {"Scripts/Monster/PT_JPT_100", {.skills = mainOrdinary, .anger = Grudging}},
    {"Scripts/Monster/JQFB/BOSS_JPT_100", {.skills = boss, .death = ofBoss, .intro = Intro::Map}},
    {"Scripts/Monster/JQFB/JY_JPT_100", {.skills = elite, .intro = Intro::Plain}},
    {"Scripts/Monster/JQFB/PT_JPT_100", {.skills = ordinary, .anger = Grudging}},
    {"Scripts/Monster/JYFB/JYBOSS_JPT_100", {.skills = boss, .death = ofBoss, .intro = Intro::Shared}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/Level7_JPT_100",
     {.skills = boss,
      .anger = {.m_fSmileSpeed = 0.01f, .m_fTimeToAngry = 0.3f},
      .death = ofBoss,
      .intro = Intro::Shared}},
};

}  // namespace
