/*
 * Drives the script that leads a player from one screen element to the next and the one that
 * switches buttons for new players, and compares their calls on the client with exact lists. A
 * guide is a list of steps in world.game.guides; SetUiSizeData, OnUIEvent and OnTick then move it
 * on. Take() cuts the journal into pieces, so that each check sees just what the lines before it
 * caused.
 */
#include "client/GlobalScript.h"
#include "framework/scene/Guide.h"
#include "tests/Fixture.h"

namespace {

struct GuideManagerTest : Fixture {
  GlobalScript& guide = world.Global("Scripts/GuideScript/GuideManager");

  // The client's calls since the last time.
  Lines Take() {
    // Reads only the calls to "game", yet the whole journal is cleared, so calls to others are
    // lost as well.
    Lines calls = journal.All("game");
    journal.calls.clear();
    return calls;
  }
};

const std::string wholeScreen = "LockScreenWithGuideInfo(0, -100, -100, 5, 5)";

TEST_F(GuideManagerTest, LeadsFromElementToElement) {
  // A step holds the element, the number reported to the client and, where given, a pause in
  // seconds. Element 0 ends the guide, so step 204 is never reached.
  world.game.guides[7] = {{21, 201}, {22, 202, 1}, {23, 203, -1}, {0, 204}};
  guide.SetUiSizeData(21, 9, 9, 9, 9);  // forgotten when the guide begins
  guide.BeginLockGuide(7);
  EXPECT_FALSE(guide.OnUIEvent(21));  // nothing is locked yet
  EXPECT_EQ(Take(), Lines{"BeInterestedInThisUIID(21)"});
  guide.SetUiSizeData(5, 0, 0, 1, 1);
  guide.SetUiSizeData(21, 10, 20, 30, 40);
  guide.SetUiSizeData(21, 11, 20, 30, 40);  // it moves
  EXPECT_EQ(Take(), (Lines{"LockScreenWithGuideInfo(201, 10, 20, 30, 40)",
                           "LockScreenWithGuideInfo(201, 11, 20, 30, 40)"}));

  EXPECT_FALSE(guide.OnUIEvent(22));
  EXPECT_EQ(Take(), Lines{});
  EXPECT_FALSE(guide.OnUIEvent(21));
  EXPECT_EQ(Take(),
            (Lines{"UnLockScreen()", "DoneGuideStep(201)", wholeScreen, "BeInterestedInThisUIID(22)"}));
  guide.SetUiSizeData(22, 1, 2, 3, 4);  // early: kept for when the pause is over
  guide.OnTick(0.75f);
  EXPECT_EQ(Take(), Lines{});
  // 0.75 + 0.5 = 1.25 seconds exceed the pause of 1 second, and the place kept from above is used
  // without being sent again.
  guide.OnTick(0.5f);
  EXPECT_EQ(Take(), Lines{"LockScreenWithGuideInfo(202, 1, 2, 3, 4)"});

  guide.OnUIEvent(22);
  guide.OnTick(0.01f);
  Take();
  EXPECT_FALSE(guide.OnUIEvent(22));  // the same event again, while the next element has no place yet
  guide.OnTick(0.125f);
  EXPECT_EQ(Take(), Lines{"BeInterestedInThisUIID(23)"});
  guide.SetUiSizeData(23, 5, 6, 7, 8);
  EXPECT_TRUE(guide.OnUIEvent(23));
  EXPECT_FALSE(guide.OnUIEvent(23));
  EXPECT_EQ(Take(), (Lines{"LockScreenWithGuideInfo(203, 5, 6, 7, 8)", "UnLockScreen()", "DoneGuideStep(203)",
                           "LockScreenGuideFinished()"}));
}

TEST_F(GuideManagerTest, UnlocksTheScreenWhileTheNextElementDoesNotAppear) {
  world.game.guides[7] = {{21, 201}, {22, 202, 2}};
  guide.BeginLockGuide(7);
  guide.SetUiSizeData(21, 1, 2, 3, 4);
  guide.OnUIEvent(21);
  const auto wait = [&](int seconds) {
    // Eight ticks of 0.125 make exactly one second, as 0.125 has no rounding error in binary.
    for (int i = 0; i < 8 * seconds; ++i) guide.OnTick(0.125f);
  };
  wait(2 + 2);
  EXPECT_TRUE(world.game.screenLocked);
  // The screen stays locked for the pause of 2 seconds and at least 2 more; by 6 seconds it has
  // been unlocked.
  wait(2);
  EXPECT_FALSE(world.game.screenLocked);
  Take();
  wait(5);
  EXPECT_EQ(Take(), Lines(5 * 8, "BeInterestedInThisUIID(22)"));  // somebody else may lock it meanwhile
  guide.SetUiSizeData(22, 5, 6, 7, 8);
  EXPECT_EQ(Take(), Lines{"LockScreenWithGuideInfo(202, 5, 6, 7, 8)"});
  EXPECT_TRUE(guide.OnUIEvent(22));

  guide.BeginLockGuide(7);
  guide.SetUiSizeData(21, 1, 2, 3, 4);
  EXPECT_TRUE(world.game.screenLocked);
  guide.BeginLockGuide(7);  // in place of the running one
  EXPECT_FALSE(world.game.screenLocked);
}

TEST_F(GuideManagerTest, StopsAtAnyTimeAndIgnoresAnEmptyGuide) {
  guide.BeginLockGuide(1);
  EXPECT_EQ(Take(), Lines{});
  // Twelve equal steps, of which the guide takes nine: the ninth event already returns true.
  world.game.guides[1].assign(12, {21, 201});
  guide.BeginLockGuide(1);
  for (int step = 1; step <= 9; ++step) {
    guide.SetUiSizeData(21, 1, 2, 3, 4);
    EXPECT_EQ(guide.OnUIEvent(21), step == 9);  // no guide is longer
    guide.OnTick(0.01f);
  }
  guide.BeginLockGuide(1);
  guide.SetUiSizeData(21, 1, 2, 3, 4);
  guide.Stop();
  EXPECT_FALSE(world.game.screenLocked);
  Take();
  guide.SetUiSizeData(21, 1, 2, 3, 4);
  guide.OnTick(1);
  EXPECT_EQ(Take(), Lines{});
}

TEST_F(Fixture, TheGuidelineOfNewPlayersSwitchesTheDisplay) {
  GlobalScript& guideline = world.Global("Scripts/NewGuideline");
  guideline.ShowBtnABC('B', true);  // no display yet
  world.movies.Load("UI/UI_MainUi_01.swf", 0, 0);
  journal.calls.clear();
  guideline.OnInitAllSteps();
  EXPECT_EQ(Calls("AddOneStep").size(), 11u);
  EXPECT_EQ(journal.All().back(), "Load()");
  // The two methods map letters differently: in ShowBtnABC, C gives 2 and D falls to 0, while
  // EnableBtnABC turns D into 3 and x into 0.
  guideline.ShowBtnABC('C', false);
  guideline.ShowBtnABC('D', true);
  guideline.EnableBtnABC('D', true);
  guideline.EnableBtnABC('x', true);
  guideline.UpdateLatout(3);
  EXPECT_EQ(journal.All("UI/UI_MainUi_01.swf"),
            (Lines{"SetButtonDisplay(2, false)", "SetButtonDisplay(0, true)", "SetButtonEnable(3, true)",
                   "SetButtonEnable(0, true)", "PlayBtnShow(3)"}));
  PauseFrame_Begin(world.client, 5, 0.4f);
  PauseFrame_End(world.client);
  EXPECT_EQ(journal.All("pause"), (Lines{"SetPausedTime(5)", "PausedBegin(0.4)", "PausedEnd()"}));
}

}  // namespace
