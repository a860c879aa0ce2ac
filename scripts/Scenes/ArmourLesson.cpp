#include "scripts/Scenes/ArmourLesson.h"

#include "client/Client.h"
#include "client/SharedTable.h"
#include "framework/Movies.h"

Guide TeachArmour(const ArmourLesson& lesson) {
  const Step bossFrame = Display("DisPlayBossArmourGuideFrame", true);
  const Step noBossFrame = Display("DisPlayBossArmourGuideFrame", false);
  const Step ownFrame = Display("DisPlayArmourGuideFrame", true);
  const Step noOwnFrame = Display("DisPlayArmourGuideFrame", false);
  const Steps hideOtherHand = [](SceneEntity& self) {
    InvokeOnMovie(self.client, "UI/FunctionGuide.swf", "HideTheHand");
  };
  // The dungeon may be over before the wait is, and nobody would end a pause that begins then.
  const Step unlessOver =
      OnlyIf([](SceneEntity& self) { return self.client.shared.NoTwoSceneButtonNum.has_value(); });
  const Steps waits = {Wait(0.3f), unlessOver, lesson.pausesAgain ? Steps(PauseGame()) : Steps()};

  // Every hint takes two taps.
  return {
      .step = &SharedTable::NoTwoSceneButtonNum,
      .hints = {{.at = ArmourLesson::BossBar,
                 .element = BossArmourBar,
                 .text = 11122,
                 .kindA = lesson.atBoss.kindA,
                 .kindB = lesson.atBoss.kindB,
                 .then = {lesson.begins, bossFrame, hideOtherHand, PauseGame()},
                 .to = 3},
                {.at = ArmourLesson::OwnBar,
                 .element = ArmourBar,
                 .text = 11123,
                 .kindA = lesson.atPlayer.kindA,
                 .kindB = lesson.atPlayer.kindB,
                 .then = {ownFrame, hideOtherHand},
                 .to = 6},
                {.at = ArmourLesson::BrokenBar,
                 .element = BossArmourBar,
                 .text = 11124,
                 .kindA = lesson.atBoss.kindA,
                 .kindB = lesson.atBoss.kindB,
                 .then = {bossFrame, hideOtherHand, waits},
                 .to = 10},
                {.at = ArmourLesson::RenewedBar,
                 .element = BossArmourBar,
                 .text = 11127,
                 .kindA = lesson.atBoss.kindA,
                 .kindB = lesson.atBoss.kindB,
                 .then = {bossFrame, hideOtherHand, waits},
                 .to = 13}},
      .moves = {
          {3, TapsScreen(), 4},
          {4, TapsScreen(), ArmourLesson::OwnBar, {noBossFrame, UnlockScreen()}},
          {6, TapsScreen(), 7},
          {7, TapsScreen(), ArmourLesson::Fights, {noOwnFrame, UnlockScreen(), ResumeGame()}},
          {10, TapsScreen(), ArmourLesson::FightsOn},
          {ArmourLesson::FightsOn, TapsScreen(), Guide::Stay, {noBossFrame, UnlockScreen(), ResumeGame()}},
          {13, TapsScreen(), Guide::Over, {noBossFrame, ResumeGame(), UnlockScreen()}},
          {Guide::Anywhere,
           LeavesDungeon(),
           Guide::Over,
           {ResumeGame(), UnlockScreen(), noBossFrame, noOwnFrame}}}};
}
