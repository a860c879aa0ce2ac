// The death-curse caster (LCX): shots and volleys, a blast to the front, and a curse on the ground where its
// target stands.
#include "framework/monster/Monster.h"

namespace {

// Shot, Blast and Curse build single skills from timings, mainDungeon puts them together, and the
// other tables are copies of a table above them with some skills exchanged. A change therefore
// runs down from mainDungeon through storyDungeon and storyDungeonElite to the ordinary casters,
// unless a later table replaces that skill. The tables must keep their order, since each is
// initialised from one defined before it.
enum SkillIndex { PuGong, LongJuanFeng, SiWangDiaoLing, JiShiQi };

constexpr Particle mark = {R"(Particles\TX_TongYong_YuJing_YuanXing_2_004.xml)", 2};
constexpr Particle curseMark = {R"(Particles\TX_YuJing_SiWangDiaoLing_001.xml)", 2};
constexpr Particle curse = {R"(Particles\TX_Boss_LCX_SWDL_001.xml)", 3.1f};

ActionsInfo Shot(int projectile, float hit, float end) {
  return {.m_damageActions = {At(hit).Projectile(projectile)}, .m_fActionTime = end};
}

ActionsInfo Blast(float hit, float end) {
  return {.m_damageActions = {At(hit).Cone(350, 120).KnockBack(1.2f, 450, KnockBack_UpLow)},
          .m_fActionTime = end};
}

// Six hits, on the cursed ground or around the caster
ActionsInfo Curse(Particle warning, DamageAction hit) {
  // Aimed once on entry, so the cursed ground stays put while the target walks. Every(2, 0.5f, 6)
  // gives hits at 2, 2.5, 3, 3.5, 4 and 4.5 s, and the last just fits in before the end at 4.6 s.
  return {
      .m_damageActions = {Aim(AtEntry), Show(0.1f, warning), Show(1.7f, curse), Each(Every(2, 0.5f, 6), hit)},
      .m_fActionTime = 4.6f,
      .during = Unbreakable};
}

const SkillSet mainDungeon = {
    {PuGong, Shot(4, 1.3f, 1.8f)},
    {LongJuanFeng,
     {.m_damageActions = {At(0.8f).Projectile(3).Arc(40, 4), At(1.3f).Projectile(3).Arc(70, 4)},
      .m_fActionTime = 2.6f,
      .m_fTurnToTarget = true}},
    {SiWangDiaoLing, Curse(mark, At(0).Spot(400))},
    {JiShiQi, Blast(1.6f, 2.7f)},
};

const SkillSet storyDungeon = mainDungeon.With({
    {PuGong, Shot(4, 0.6f, 1.3f)},
    {SiWangDiaoLing, Curse(curseMark, At(0).Spot(400))},
    {JiShiQi, Blast(1, 2.3f)},
});

const SkillSet tower = mainDungeon.With({
    {PuGong, Shot(24, 1.3f, 1.8f)},
    {SiWangDiaoLing, Curse(curseMark, At(0).Spot(400))},
});

// Shared by both elite tables: one volley in place of the two in mainDungeon.
const ActionsInfo smallVolley = {
    .m_damageActions = {At(0.8f).Projectile(3).Arc(40, 2)}, .m_fActionTime = 2.6f, .m_fTurnToTarget = true};

const SkillSet treasureMapElite = mainDungeon.With({
    {LongJuanFeng, smallVolley},
    {SiWangDiaoLing, Curse(curseMark, At(0).Spot(400))},
});

const SkillSet storyDungeonElite = storyDungeon.With({{LongJuanFeng, smallVolley}});

// Cone(400, 360) is a full circle about the caster, where the other tables hit the aimed spot. The
// volley is edited rather than replaced, which keeps the timing and projectiles of smallVolley.
const SkillSet storyDungeonOrdinary =
    storyDungeonElite
        .With({{PuGong, Shot(4, 0.6f, 1.2f)}, {SiWangDiaoLing, Curse(curseMark, At(0).Cone(400, 360))}})
        .With(LongJuanFeng, [](ActionsInfo& volley) {
          volley.m_fTurnToTarget = false;
          volley.during = Unbreakable;
        });

// Built on the story chain, so JiShiQi strikes at 1 s here and not at the 1.6 s of mainDungeon;
// only the shot returns to the slower timing.
const SkillSet mainDungeonOrdinary = storyDungeonOrdinary.With({{PuGong, Shot(3, 1.3f, 1.8f)}});

const Death falls = {4, arenaBlockers};

const MonsterScripts curseCaster = {
    {"Scripts/Monster/BOSS_LCX_200", {.skills = mainDungeon, .death = falls, .intro = Intro::Shared}},
    {"Scripts/Monster/PT_LCX_200", {.skills = mainDungeonOrdinary, .anger = Resentful, .pauses = true}},
    {"Scripts/Monster/JQFB/BOSS_LCX_200", {.skills = storyDungeon, .death = falls, .intro = Intro::Banner}},
    {"Scripts/Monster/JQFB/JY_LCX_200", {.skills = storyDungeonElite, .intro = Intro::Banner}},
    {"Scripts/Monster/JQFB/PT_LCX_200", {.skills = storyDungeonOrdinary, .anger = Resentful}},
    {"Scripts/Monster/JYFB/JYBOSS_LCX_200",
     {.skills = mainDungeon, .death = falls, .intro = Intro::Shared, .phases = Waves(0.9f, 0.6f)}},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/Level14_LCX_000",
     {.skills = tower, .death = falls, .intro = Intro::Shared}},
    {"Scripts/Monster/CangBaoTu/JY_LCX_200", {.skills = treasureMapElite, .intro = Intro::BannerAndMap}},
};

}  // namespace
