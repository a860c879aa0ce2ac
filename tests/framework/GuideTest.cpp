/*
 * Drives tutorial guides and a display setup by hand and compares the client calls that come out.
 * A guide is plain data: a move names the step it leaves, the event it waits for, the step it goes
 * to and what to do on the way. The current step lives in an optional of the world's shared table.
 * Follow puts a guide on the layer, the tests feed it events, and Take returns the calls so far
 * and empties the journal, so an expected list covers one stretch.
 */
#include "client/SharedTable.h"
#include "framework/scene/Guide.h"

#include "tests/Fixture.h"

namespace {

enum { Skill = 1, FollowUp = 2, Learnt = 3 };
// FollowUp has two ways out: skill 9 or 16 goes on to Learnt, while skill 12 turning up on button
// A leads back to Skill. The first move applies at whatever step the guide is in and leaves that
// step alone.
const Guide chain = {.step = &SharedTable::NoSevenSceneButtonNum,
                     .hints = {{Skill, ButtonC, 11125, 1, 3, false}, {FollowUp, ButtonA, 11126, 1, 3}},
                     .moves = {{Guide::Anywhere, EndsSkill(), Guide::Stay, MovieInput(true)},
                               {Skill, UsesSkill({8, 15}), FollowUp, {UnlockScreen(), MovieInput(false)}},
                               {FollowUp, GetsOnA({12}), Skill, ResumeGame()},
                               {FollowUp, UsesSkill({9, 16}), Learnt, UnlockScreen()},
                               {Learnt, GetsOnD({11}), Guide::Over}}};

const Guide taps = {.step = &SharedTable::NoTwoSceneButtonNum,
                    .hints = {{.at = 1,
                               .element = BossArmourBar,
                               .text = 11122,
                               .kindA = 3,
                               .kindB = 3,
                               .after = 1,
                               .then = PauseGame(),
                               .to = 2}},
                    .moves = {{2, TapsScreen(), 3}, {3, TapsScreen(), Guide::Over, UnlockScreen()}}};

struct GuideTest : Fixture {
  Script& Follow(const Guide& guide) {
    world.movies.Load("UI/UI_MainUi_01.swf", 0, 0);
    layer.scripts.push_back(std::make_unique<GuideScript>(layer, guide));
    journal.calls.clear();
    return *layer.scripts.back();
  }
  // The client's calls since the last time.
  Lines Take() {
    Lines calls = journal.All();
    journal.calls.clear();
    return calls;
  }
  Thing& layer = world.Add("MainLayer");
};

TEST_F(GuideTest, LeadsThroughAChainOfSkills) {
  std::optional<int>& step = world.shared.NoSevenSceneButtonNum;
  step = FollowUp;  // left by an earlier play
  Script& guide = Follow(chain);
  const ScreenArea button = {10, 20, 30, 40};
  guide.OnUISizeDataToDalo(button);  // somebody else has asked
  guide.OnUseSkill(8);
  EXPECT_EQ(Take(), Lines{});

  // Teaching sets the step and asks for the button's area; the hint waits for the answer in
  // OnUISizeDataToDalo.
  Teach(chain, Skill).take(layer);
  EXPECT_EQ(Take(), (Lines{"SetButtonDisplay(2, true)", "RequestSkillButtonInfo(2)"}));
  guide.OnUISizeDataToDalo(button);
  EXPECT_EQ(Take(), Lines{"ShowGuideHandAndLockScreen(10, 20, 1, 3, 11125, 30, 40, false)"});
  guide.OnUseSkill(9);  // out of turn
  EXPECT_EQ(step, Skill);
  world.shared.bVisiableOfMainUI = true;  // a story runs, whose end teaches it again
  TeachAgain(chain, {Skill}).take(layer);
  EXPECT_EQ(Take(), Lines{});
  world.shared.bVisiableOfMainUI.reset();

  const Lines asksForA = {"UnLockScreen()", "SetVelloqInput(false)", "SetButtonDisplay(0, true)",
                          "RequestSkillButtonInfo(0)"};
  // Skill 15 serves as well as 8. The move's own actions come first, in the order of the table,
  // and the request for the next hint follows them.
  guide.OnUseSkill(15);
  EXPECT_EQ(Take(), asksForA);
  guide.OnReFreshBtnSkillIndex(Vornesk::SKILL_BUTTON_TYPE_D, 12);
  EXPECT_EQ(step, FollowUp);
  guide.OnReFreshBtnSkillIndex(Vornesk::SKILL_BUTTON_TYPE_A, 12);  // too slow
  EXPECT_EQ(Take(), (Lines{"PausedEnd()", "SetButtonDisplay(2, true)", "RequestSkillButtonInfo(2)"}));
  guide.OnUseSkill(8);
  EXPECT_EQ(Take(), asksForA);
  // Stay runs its action without entering the step anew, so button A isn't requested a second
  // time.
  guide.OnSkillFinish(8);
  guide.OnUseSkill(16);
  EXPECT_EQ(Take(), (Lines{"SetVelloqInput(true)", "UnLockScreen()"}));
  EXPECT_EQ(step, Learnt);
  // Learnt isn't among the steps listed here, so nothing is taught.
  TeachAgain(chain, {Skill, FollowUp}).take(layer);
  guide.OnReFreshBtnSkillIndex(Vornesk::SKILL_BUTTON_TYPE_D, 11);
  EXPECT_EQ(Take(), Lines{});
  EXPECT_EQ(step, std::nullopt);
}

TEST_F(GuideTest, ShowsAHintOnceAndGoesOnTapByTap) {
  Script& guide = Follow(taps);
  Teach(taps, 1).take(layer);
  EXPECT_EQ(Take(), Lines{"RequestBossArmourBarInfo()"});
  guide.OnUISizeDataToDalo({1, 2, 3, 4});
  world.Run(0.5f);
  guide.OnUISizeDataToDalo({1, 2, 3, 4});  // asked for twice
  // Half a second of the hint's one has gone, so the guide is still at step 1, which has no move
  // for a tap. The tap isn't kept: two more are needed below.
  guide.OnGuideClickScreenTime();          // too early
  world.Run(2);
  EXPECT_EQ(Take(), (Lines{"ShowGuideHandAndLockScreen(1, 2, 3, 3, 11122, 3, 4, none)", "SetPausedTime(0)",
                           "PausedBegin(0)"}));
  guide.OnGuideClickScreenTime();
  EXPECT_EQ(Take(), Lines{});
  guide.OnGuideClickScreenTime();
  EXPECT_EQ(Take(), Lines{"UnLockScreen()"});
}

TEST_F(GuideTest, SetsTheDisplayUpForAPlayerWhoHasNotLearntYet) {
  // UnlessDone cuts the list in two: what stands before it runs in any case, what follows runs
  // until task 50007 is complete. The order of the entries therefore matters.
  const DisplaySetup setup{Display("TimerDisplay", false), UnlessDone(50007), HideButtons({2})};
  DisplaySetupScript script(layer, setup);
  script.OnFightUIFinished();  // without a display
  EXPECT_EQ(Take(), Lines{});
  world.movies.Load("UI/UI_MainUi_01.swf", 0, 0);
  Take();
  script.OnFightUIFinished();
  EXPECT_EQ(Take(), (Lines{"TimerDisplay(false)", "SetButtonDisplay(2, false)"}));
  world.game.playing.completeTasks = {50007};
  script.OnFightUIFinished();
  EXPECT_EQ(Take(), Lines{"TimerDisplay(false)"});
}

}  // namespace
