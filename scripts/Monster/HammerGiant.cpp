// The hammer giant (JLS): heavy blows, shock waves that fly off in an arc, and hammers that fall where its
// target stood.
#include "framework/monster/Monster.h"

namespace {

// Sets out the skills as timed steps and gives them to two bosses, the second of which takes over
// all but the shock waves. Most skills strike around or before the giant, while the hammers first
// collect spots and strike them later, in the same order.
enum SkillIndex { PuGong, YeManChongZhuang, LieBoChongJi, MoRiFeiChui, ShengHouTianXia };

constexpr Particle mark = {R"(Particles\TX_Boss_WXJL_YuJing_001.xml)", 4};
constexpr Particle hammer = {R"(Particles\TX_Boss_JuLingShen_MoRiFeiChui_02.xml)", 2};

// MoRiFeiChui aims at 2.2, 2.7 and 3.2, all before the first hammer at 4.2. InTurn then gives each
// hammer the next spot, so both lists need the same length. Each hit comes 0.2 after its hammer is
// shown: the spot marked at 2.2 is struck at 4.4, the one of 3.2 at 5.4.
const SkillSet mainDungeon = {
    {PuGong, {.m_damageActions = {At(1.9f).Cone(400, 120).KnockDown(KnockDown_Down)}, .m_fActionTime = 2.6f}},
    {YeManChongZhuang,
     {.m_damageActions = {At(2.2f).Cone(250, 120).KnockDown(KnockDown_Blowup_High),
                          At(2.4f).Cone(250, 180).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 3.1f}},
    {LieBoChongJi,
     {.m_damageActions = {At(2.3f).Projectile(58).Arc(30, 2), At(4.4f).Projectile(58).Arc(30, 4),
                          At(6.8f).Projectile(58).Arc(30, 6)},
      .m_fActionTime = 8}},
    {MoRiFeiChui,
     {.m_damageActions = {Each({2.2f, 2.7f, 3.2f}, {Aim(0), Show(0, mark)}),
                          InTurn({4.2f, 4.7f, 5.2f},
                                 {Show(0, hammer), At(0.2f).Spot(200).KnockDown(KnockDown_Blowup_High)}),
                          At(6.6f).Circle(400).KnockDown(KnockDown_Blowup_High)},
      .m_fActionTime = 13.5f}},
    {ShengHouTianXia,
     {.m_damageActions = {At(1.6f).Circle(400).KnockBack(1, 400, KnockBack_UpLow, AttackerToTarget_Dir)},
      .m_fActionTime = 3.4f}},
};

// One wave in a set direction, seen from where the giant looks
DamageAction WaveTowards(float angle) { return At(6.8f).Projectile(58).Scatter(1, angle, angle); }

// Doubles the second number of each Arc and adds four single waves to the sides and back.
// WaveTowards has 6.8 built in to go off with the third volley, so moving that volley means
// changing both places.
const SkillSet eliteDungeon = mainDungeon.With(
    {{LieBoChongJi,
      {.m_damageActions = {At(2.3f).Projectile(58).Arc(30, 4), At(4.4f).Projectile(58).Arc(30, 8),
                           At(6.8f).Projectile(58).Arc(30, 12), WaveTowards(-135), WaveTowards(135),
                           WaveTowards(-165), WaveTowards(165)},
       .m_fActionTime = 8}}});

const MonsterScripts hammerGiant = {
    {"Scripts/Monster/BOSS_JLS_000",
     {.skills = mainDungeon, .anger = Unshaken, .death = ofBoss, .intro = Intro::Shared, .armour = true}},
    {"Scripts/Monster/JYFB/JYBOSS_JLS_000",
     {.skills = eliteDungeon,
      .anger = Unshaken,
      .death = ofBoss,
      .intro = Intro::Shared,
      .phases = Waves(0.7f, 0.4f),
      .armour = true}},
};

}  // namespace
