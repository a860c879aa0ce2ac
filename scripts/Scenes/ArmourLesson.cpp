/*
 * Builds a lesson as a table of hints and moves that steps through the numbers in the shared
 * NoTwoSceneButtonNum. A hint waits at one number and passes on to the next, where it is shown;
 * taps lead on from there and take down the frame, the lock and the pause. No move leads from
 * Fights to a broken or renewed bar, so those numbers have to be set from outside.
 */
#include "scripts/Scenes/ArmourLesson.h"

#include "client/Client.h"
#include "client/SharedTable.h"
#include "framework/Movies.h"

// The place where a hint is shown must directly follow its own in the enum: BossBar is 2, so its
// hint passes on to 3, BossBarShown.
static Guide::Hint PointAt(const GuideElement& bar, const ArmourLesson::Hand& hand, int at, int text,
                           const Steps& then) {
  return {.at = at,
          .element = bar,
          .text = text,
          .kindA = hand.kindA,
          .kindB = hand.kindB,
          .then = then,
          .to = at + 1};  // where it is shown
}

static Steps Frame(std::string_view bar) {
  const auto hideOtherHand = [](SceneEntity& self) {
    InvokeOnMovie(self.client, "UI/FunctionGuide.swf", "HideTheHand");
  };
  return {Display(bar, true), hideOtherHand};
}

Guide TeachArmour(const ArmourLesson& lesson) {
  using enum ArmourLesson::Place;
  constexpr std::string_view bossBar = "DisPlayBossArmourGuideFrame";
  constexpr std::string_view ownBar = "DisPlayArmourGuideFrame";
  // Several moves take a frame down, and leaving the dungeon takes down both, whichever is up.
  const Step unframeBoss = Display(bossBar, false);
  const Step unframeOwn = Display(ownBar, false);

  // The dungeon may be over before the wait is, and nobody would end a pause that begins then.
  const Step unlessOver =
      OnlyIf([](SceneEntity& self) { return self.client.shared.NoTwoSceneButtonNum.has_value(); });
  // The check has to stand between the wait and the pause, so that it sees what changed during the
  // 0.3 seconds. Without pausesAgain the last part is empty and the fight runs on behind the hint.
  const Steps frameAgain = {Frame(bossBar), Wait(0.3f), unlessOver,
                            lesson.pausesAgain ? Steps(PauseGame()) : Steps()};

  // The first two bars take two taps each. The tap at 4 leads to 5, OwnBar, where the second hint
  // waits, and the pause from the first hint lasts until the tap at OwnBarTapped.
  return {.step = &SharedTable::NoTwoSceneButtonNum,
          .hints = {PointAt(BossArmourBar, lesson.atBoss, BossBar, 11122,
                            {lesson.begins, Frame(bossBar), PauseGame()}),
                    PointAt(ArmourBar, lesson.atPlayer, OwnBar, 11123, Frame(ownBar)),
                    PointAt(BossArmourBar, lesson.atBoss, BrokenBar, 11124, frameAgain),
                    PointAt(BossArmourBar, lesson.atBoss, RenewedBar, 11127, frameAgain)},
          .moves = {{BossBarShown, TapsScreen(), BossBarTapped},
                    {BossBarTapped, TapsScreen(), OwnBar, {unframeBoss, UnlockScreen()}},
                    {OwnBarShown, TapsScreen(), OwnBarTapped},
                    {OwnBarTapped, TapsScreen(), Fights, {unframeOwn, UnlockScreen(), ResumeGame()}},
                    {BrokenBarShown, TapsScreen(), FightsOn},
                    {FightsOn, TapsScreen(), Guide::Stay, {unframeBoss, UnlockScreen(), ResumeGame()}},
                    {RenewedBarShown, TapsScreen(), Guide::Over, {unframeBoss, ResumeGame(), UnlockScreen()}},
                    {Guide::Anywhere,
                     LeavesDungeon(),
                     Guide::Over,
                     {ResumeGame(), UnlockScreen(), unframeBoss, unframeOwn}}}};
}
