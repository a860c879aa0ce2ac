// The fire caster: volleys, breath and rain of fire, a step through the air, and a magic shield. The boss of
// the main story (WXZL) chooses its attacks itself.
#include "framework/monster/ScriptDriven.h"

namespace {

enum SkillIndex { PuGong, YanBaoShu, HuoYanZhiYu, ShanXian, FaLiHuDun, LongZhiTuXi, HuoQiuShu };

constexpr Particle breath = {"Particles\\TX_NPC_HuoShe_001.xml", 3.3f};
constexpr Particle rain = {"Particles\\TX_NPC_HuoYu_ST_001.xml", 3.2f};

void SoundBreath(SkillRun& run) {
  run.owner.PlaySoundOfEvent("Enemy_ZhongQing_Zhang", "Battle_ZhongQing_Zhang_LongZhiTuXi_01");
}

// None for FaLiHuDun: the client raises the shield.
const SkillSet skills = {
    {PuGong, {.m_damageActions = {At(1.4f), At(2.7f)}, .m_fActionTime = 3.3f}},
    {YanBaoShu,
     {.m_damageActions = {Each({0.4f, 1.4f}, {At(0).Projectile(1).Arc(35, 4)})},
      .m_fActionTime = 3.3f,
      .OnActionEnd = GoToShowTime}},
    {HuoYanZhiYu,
     {.m_damageActions = {Aim(AtEntry, AtSelf), Show(AtEntry, rain),
                          Each({0.5f, 1, 1.5f, 2}, {At(0).Cone(400, 360)}),
                          Each({2.5f, 3}, {At(0).Cone(250, 360)})},
      .m_fActionTime = 3.2f,
      .during = Unbreakable}},
    {ShanXian, {.m_fActionTime = 2, .OnActionEnd = GoToShowTime}},
    {LongZhiTuXi,
     {.m_damageActions = {Do(AtEntry, SoundBreath), Aim(AtEntry, AtSelf), Show(AtEntry, breath),
                          Each(Every(0.5f, 0.5f, 6), {At(0).Cone(500, 60)})},
      .m_fActionTime = 3.3f,
      .during = Unbreakable}},
    {HuoQiuShu, {.m_damageActions = {At(0.5f), At(1)}, .m_fActionTime = 2}},
};

const Scripts<ScriptDriven> fireCaster = {
    {"Scripts/Monster/BOSS_WXZL_202",
     {.skills = skills,
      .gates =
          {{HuoYanZhiYu, UpTo(300)}, {ShanXian, UpTo(400)}, {FaLiHuDun, UpTo(600)}, {LongZhiTuXi, UpTo(500)}},
      .reach = 600,
      .offers = {{HuoQiuShu, 4.5f}},
      .dissolve = 2,
      .magicShield = true,
      .attackSounds = true}},
};

}  // namespace
