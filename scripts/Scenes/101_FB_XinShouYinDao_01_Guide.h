// Dungeon 101 teaches the controls one after another: to walk, to attack, and a chain of three skills.
#pragma once
#include <functional>

#include "client/Client.h"
#include "client/SharedTable.h"
#include "framework/GameDefine.h"
#include "framework/scene/Guide.h"
#include "scripts/Scenes/SkillChains.h"

namespace XinShouYinDao {

enum Controls {
  NoneYet = 0,
  MoveStick = 100,
  Attack = 1,
  AttackAgain = 2,
  FirstSkill = 3,
  FollowUp = 5,
  Finisher = 7,
};

using namespace gSkillID;

inline const SkillChains skills =
    WithHammerAndLoop({.first = {JuQiZhan, MiaoMiaoXuanFeng, LongPoDan, XingSuo},
                       .followUps = {JuFengZhan_1, LiuXingSanChongTi_1, LongJuanLanDan_1, ReQingGuanZhao},
                       .finishers = {PoShuiZhan, FengWuHuiTan, BaoYuLongYanDan, DianGun}});

inline Step Log(std::string_view line) {
  return {[line](SceneEntity& self) { self.client.log.Print(line); }};
}

// A hint at the attack leaves the player nothing else, and only the death of a wave unlocks the rest. Whoever
// gets it without one is let go after a moment.
inline Routine LetGoWhenAlone(SceneEntity& self, int step) {
  std::optional<int>& now = self.client.shared.NewPlayerSceneButtonNum;
  for (float alone = 0; alone < 3;) {
    co_await NextFrame();
    if (now != step) co_return;
    alone = self.client.game.GetAiMonsterList().empty() ? alone + self.client.clock.step : 0;
  }
  self.client.game.UnLockScreen();
  now = NoneYet;
}
inline Guide::Hint PointAtAttack(int step, int text) {
  const Steps then = [=](SceneEntity& self) { self.Run(LetGoWhenAlone(self, step)); };
  return {.at = step, .element = ButtonA, .text = text, .kindA = 1, .kindB = 2, .then = then};
}

inline const Guide controls = {
    .step = &SharedTable::NewPlayerSceneButtonNum,
    .hints = {{MoveStick, ThumbStick, 11115, 4, 2},
              PointAtAttack(Attack, 11116),
              PointAtAttack(AttackAgain, 11117),
              {FirstSkill, ButtonB, 11118, 1, 2, false},
              {FollowUp, ButtonA, 11119, 1, 3, false},
              {Finisher, ButtonD, 11120, 1, 2, false}},
    .moves = {
        {Guide::Anywhere, EndsSkill(), Guide::Stay, MovieInput(true)},
        {FirstSkill,
         UsesSkill(skills.first),
         FollowUp,
         {OffersFollowUp(true), UnlockScreen(), MovieInput(false)}},
        {FollowUp, EndsSkill(skills.first), Guide::Stay, PauseGame(5, 0.4f)},
        {FollowUp, UsesSkill(skills.followUps), Finisher, {UnlockScreen(), OnlyIf(std::not_fn(IsTianZui))}},
        {FollowUp,
         UsesSkill(skills.followUps),
         Guide::Over,
         {OnlyIf(IsTianZui), ShowButtons({3}), ResumeGame()}},
        // Too slow: the button has its own skill back.
        {FollowUp,
         GetsOnA({MeleeAttacking}),
         FirstSkill,
         {Log("Ismor_4"), ResumeGame(), OffersFollowUp(false), Log("Ismor=RequestSkillButtonInfo -1")}},
        {Finisher, GetsOnD(skills.finishers), Guide::Stay, ResumeGame()},
        {Finisher, UsesSkill(skills.finishers), Guide::Over, {ResumeGame(), UnlockScreen()}}}};

}  // namespace XinShouYinDao
