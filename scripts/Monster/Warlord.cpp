// The warlord (STW): a boss of heavy combinations who calls soldiers to his side once he is hurt.
#include "framework/monster/Monster.h"

namespace {

// A single table of skills serves four scripts. Three of them go through Boss, which takes what
// differs between them: the death, the phases by remaining health and the place to teleport to.
// The fourth, in the endless tower, is written out directly and has neither phases nor a teleport.
// A change to a skill therefore reaches every warlord.
enum SkillIndex { PuGong, FenLiYiJi, WeiZhenBaFang, KuangBao, ZiLv, XuanFengZhan, WuLianZhan, JiFengCi };

// WuLianZhan strikes seven times, six light blows and a throw at 4.9. The light ones are split
// into two groups because the push grows from 50 to 60 at the fourth, at 3.0. In XuanFengZhan the
// turns at 1.6 and 2.3 stand after the blows of the same moment, so the order in the list matters
// as well as the time.
const SkillSet skills = {
    {PuGong,
     {.m_damageActions = {Each({1.4f, 1.8f}, At(0).Cone(250, 120).KnockBack(0.1f, 50, KnockBack_Center)),
                          At(2.5f).Cone(250, 120).KnockDown(KnockDown_Blowup_High)},
      .m_fActionTime = 3}},
    {FenLiYiJi,
     {.m_damageActions = {At(1.5f).Circle(300).KnockDown(KnockDown_Blowup_High)},
      .m_fActionTime = 4.1f,
      .m_fActionDistance = 200}},
    {WeiZhenBaFang,
     {.m_damageActions = {At(1.3f).Circle(300).KnockDown(KnockDown_Blowup_High),
                          Each({1.8f, 2.1f, 2.3f, 2.5f}, At(0).Circle(300).KnockDown(KnockDown_Down)),
                          At(3.9f).Circle(400).KnockDown(KnockDown_Blowup_High)},
      .m_fActionTime = 5.2f}},
    {KuangBao, Rage(10.6f)},
    {ZiLv,
     {.m_damageActions = {At(2.1f).Circle(400).KnockBack(1, 400, KnockBack_UpLow, AttackerToTarget_Dir)},
      .m_fActionTime = 2.9f}},
    {XuanFengZhan,  // turns as he winds up, so a blow can be stepped out of
     {.m_damageActions = {Turn(0), At(1.6f).Cone(250, 120).KnockBack(0.2f, 100, KnockBack_Center), Turn(1.6f),
                          At(2.3f).Cone(250, 120).KnockBack(0.6f, 250, KnockBack_UpHigh), Turn(2.3f),
                          At(3.5f).Cone(250, 120).KnockDown(KnockDown_Blowup_High)},
      .m_fActionTime = 5.2f}},
    {WuLianZhan,
     {.m_damageActions = {Each({1.4f, 2, 2.2f}, At(0).Cone(250, 120).KnockBack(0.1f, 50, KnockBack_Center)),
                          Each({3, 3.7f, 4.4f}, At(0).Cone(250, 120).KnockBack(0.1f, 60, KnockBack_Center)),
                          At(4.9f).Cone(250, 120).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 5.6f,
      .m_fTurnToTarget = true}},
    {JiFengCi,
     {.m_damageActions = {At(1.9f).Rect(500, 100).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.7f,
      .m_fActionDistance = 400}},
};

// Skills, anger, intro and armour are fixed here for its three callers. The phases are taken by
// value and moved into the settings, so the caller's shared atHalf stays intact.
MonsterSettings Boss(const Death& death, std::vector<Phase> phases, const LeafAnswer& transmit) {
  return {.skills = skills,
          .anger = Unshaken,
          .death = death,
          .intro = {.plays = true, .map = true, .warnsWhenAsked = true, .names = true, .banner = true},
          .phases = std::move(phases),
          .armour = true,
          .leaves = {{"Transmit", transmit}}};
}

// Used by two scripts, so a new threshold or trigger changes both; the elite dungeon has its waves
// at 0.9 and 0.6 instead.
const Phase atHalf = {0.5f, {"MonsterTrigger3"}};

// The teleport points are in the coordinates of each script's own map and cannot be exchanged
// between entries.
const MonsterScripts warlord = {
    {"Scripts/Monster/BOSS_STW_000", Boss({2}, {atHalf}, TeleportTo(78, -722, 340))},
    {"Scripts/Monster/BOSS_STW_441", Boss({2}, {atHalf}, TeleportTo(2700, -2500, -50))},
    {"Scripts/Monster/JYFB/JYBOSS_STW_000", Boss(ofBoss, Waves(0.9f, 0.6f), TeleportTo(6268, -961, 454))},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_STW_000",
     {.skills = skills, .anger = Unshaken, .death = ofBoss, .intro = Intro::BannerAndMap, .armour = true}},
};

}  // namespace
