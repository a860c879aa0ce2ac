// The mine layer (LSH): fists and kicks, and mines that it puts down one after another. They stand ready in
// its scene and look after themselves once they lie.
#include <string>

#include "client/Client.h"
#include "framework/monster/Monster.h"

namespace {

// Gives a boss its blows and one skill without hits, whose end puts a mine in place. Mines are not
// created here: the callback looks up the next numbered one in the scene and moves it to a fixed
// spawn point. The count lives in the boss's own script, so its settings have to be made for that
// script class. Two sets of blows serve three script paths.
enum SkillIndex { PuGong, GuiBoGong, HuiXuanTi, WuYingJiao, BaoPoZhuanJia, ZiLv };

struct MineLayer : Monster {
  using Monster::Monster;
  int mines = 0;  // laid so far, with those that were missing
};

// Counts before it looks, so the first call asks for DiLei1 and the second for DiLei2. A number
// whose mine is missing is used up all the same, and the next call goes on to the one after it.
void LayMine(AiCharacter& boss) {
  const int number = ++boss.GetScript<MineLayer>()->mines;
  const SceneEntity* place = boss.client.scene.GetEntity("BombSpwanPoint");
  Character* mine = Vornesk::CastToCharacter(boss.client.scene.GetEntity("DiLei" + std::to_string(number)));
  if (place && mine) mine->Teleport(place->GetPosition());
}

const SkillSet mainStory = {
    {PuGong,
     {.m_damageActions = {At(1.5f).Rect(300, 100).KnockBack(0.3f, 50, KnockBack_Center),
                          At(2).Rect(300, 100).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 2.2f}},
    {GuiBoGong,
     {.m_damageActions = {At(1.9f).Cone(250, 120).KnockDown(KnockDown_Blowup_High),
                          At(2.5f).Cone(300, 120).KnockBack(1, 500, KnockBack_Center)},
      .m_fActionTime = 3.6f}},
    {HuiXuanTi,
     {.m_damageActions = {At(1.3f).Cone(200, 120).KnockBack(1, 450, KnockBack_UpLow)},
      .m_fActionTime = 2,
      .m_fActionDistance = 200}},
    {WuYingJiao,
     {.m_damageActions = {At(1.4f).Cone(200, 120).KnockBack(0.3f, 100, KnockBack_Center),
                          At(1.7f).Cone(200, 120).KnockBack(0.4f, 100, KnockBack_Center),
                          At(2.2f).Cone(250, 120).KnockBack(1, 400, KnockBack_UpLow)},
      .m_fActionTime = 3.3f}},
    {BaoPoZhuanJia, {.m_fActionTime = 2.1f, .OnActionEnd = LayMine}},
    {ZiLv,
     {.m_damageActions = {At(2.5f).Circle(400).KnockBack(1, 400, KnockBack_UpLow, AttackerToTarget_Dir)},
      .m_fActionTime = 3.2f}},
};

// PuGong's single time reaches its first hit and WuYingJiao's two reach its first two, so their
// last hits keep a time of 1. GuiBoGong opens with a knock-down, so the knock-back time of its
// second hit is set by index.
const SkillSet otherModes =
    mainStory.WithKnockBackTimes(PuGong, {0.1f})
        .With(GuiBoGong, [](ActionsInfo& blows) { blows.m_damageActions[1].m_fKnockBackTime = 1.2f; })
        .With(HuiXuanTi, [](ActionsInfo& kick) { kick.m_fActionDistance = 150; })
        .WithKnockBackTimes(WuYingJiao, {0.1f, 0.1f});

// The inner braces fill the settings that monsters share, the outer ones the wrapper that names
// the script class.
SettingsOf<MineLayer> Boss(const SkillSet& skills, std::vector<Phase> phases = {}) {
  return {{.skills = skills,
           .anger = Unshaken,
           .death = ofBoss,
           .intro = Intro::Shared,
           .phases = std::move(phases),
           .armour = true}};
}

const Scripts<SettingsOf<MineLayer>> mineLayer = {
    {"Scripts/Monster/BOSS_LSH_000", Boss(mainStory)},
    {"Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_LSH_000", Boss(otherModes)},
    {"Scripts/Monster/JYFB/JYBOSS_LSH_000", Boss(otherModes, Waves(0.9f, 0.6f))},
};

}  // namespace
