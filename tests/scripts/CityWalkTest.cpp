/*
 * Follows a walk through the city from GoToNPCWithObjKey to what its tag leads to: a dialogue, a
 * cut-scene or nothing. The request takes the input and stores the tag in the shared table; the
 * script on the player acts on the tag when he arrives. The tests replace, break off or prevent
 * the walk and check that the input comes back and that no stale tag is left to act later. The
 * last one covers the tag of the black screen itself.
 */
#include "client/GlobalScript.h"
#include "client/SharedTable.h"
#include "framework/City.h"
#include "headless/characters/Actor.h"
#include "tests/Fixture.h"

namespace {

struct CityWalkTest : Fixture {
  CityWalkTest() {
    world.game.module = Vornesk::GameModule_PlayingCity;
    Player({0, 0, 0}).Attach("Scripts/Util/LocalPlayerAutoPathCallBack");
    world.Add("100", {700, 0, 0});
    world.Add("MXStoryTrigger");
  }
  // Both the player's and the windows' input must be on, so a half-finished return counts as none.
  bool HasInput() const { return world.game.playing.input && world.game.playing.uisInput; }
};

TEST_F(CityWalkTest, OpensTheDialogueOfItsStepOnArrival) {
  GoToNPCWithObjKey(world.client, "100", "Tag_RunToFifty");
  EXPECT_FALSE(HasInput());
  world.Run(1);
  GoToNPCWithObjKey(world.client, "100", "Tag_RunToSecond");  // takes over
  world.Run(0.5f);
  EXPECT_FALSE(HasInput());
  world.Run(3);
  EXPECT_TRUE(HasInput());
  // He stops near the target rather than on it; 35 units to either side are allowed.
  EXPECT_NEAR(world.hero->position.x, 700, 35);
  EXPECT_NEAR(world.hero->position.y, 0, 35);
  // Two walks were asked for, but only the one that took over opens its dialogue. Its tag is used
  // up on arrival.
  EXPECT_EQ(Calls("ShowDialogueUI"), Lines{"10027"});
  EXPECT_EQ(world.shared.DialogueTag, "DiaTag_RunToSecond");
  EXPECT_EQ(world.shared.AutoPathCallBackTag, "");
}

TEST_F(CityWalkTest, KeepsTheNextStepWhenTheWalkBeforeItEndsFirst) {
  GoToNPCWithObjKey(world.client, "100", "Tag_RunToSecond");
  world.Run(0.5f);
  GoToNPCWithObjKey(world.client, "100", "Tag_RunToSecond");  // the player asks for it once more
  // The end of the first walk and the start of the second are reported only after the second
  // request. The idle state must not be taken for the end of the new walk, or its tag and dialogue
  // would be lost.
  for (auto state : {Vornesk::kIdling, Vornesk::kAutoPathForDalo})
    world.hero->Call([&](Script& script) { script.OnFSMStateChange(state); });
  EXPECT_FALSE(HasInput());
  world.Run(3);
  EXPECT_EQ(Calls("ShowDialogueUI"), Lines{"10027"});
  EXPECT_TRUE(HasInput());
}

TEST_F(CityWalkTest, ForgetsAWalkThatNeverBegins) {
  // The first request of a round is carried out only if walks is true; the second never is. So the
  // forgotten walk is tested both from standing and in the middle of another walk.
  for (const bool walks : {false, true}) {  // when he is sent
    SCOPED_TRACE(walks);
    world.game.city.sendsPlayer = walks;
    world.hero->position = {0, 0, 0};
    GoToNPCWithObjKey(world.client, "100", "Tag_RunToSecond");
    world.Run(1.5f);
    world.game.city.sendsPlayer = false;
    GoToNPCWithObjKey(world.client, "100", "Tag_RunToThird");
    world.hero->input.move = true;
    // The input is still held after 1.9 seconds and free after 2.1, so an unstarted walk is given
    // up about two seconds after its request.
    world.Run(1.9f);
    EXPECT_FALSE(HasInput());
    world.Run(0.2f);
    world.hero->input = {};
    EXPECT_TRUE(HasInput());
    EXPECT_EQ(world.shared.AutoPathCallBackTag, "");
  }
  EXPECT_TRUE(Calls("ShowDialogueUI").empty());
}

TEST_F(CityWalkTest, GivesTheInputBackWhenItIsBrokenOff) {
  const std::pair<const char*, std::function<void()>> ends[] = {
      {"by a key", [&] { world.hero->input.move = true; }},
      {"by a window",
       [&] {
         world.Global("Scripts/GameScript").OnExternalInterfaceCall("", "Exec_Script_Fun", {"CloseAutoPath"});
       }},
  };
  for (const auto& [how, end] : ends) {
    SCOPED_TRACE(how);
    world.hero->position = {0, 0, 0};
    GoToNPCWithObjKey(world.client, "100", "Tag_RunToSecond");
    world.Run(0.5f);
    EXPECT_FALSE(HasInput());
    end();
    world.Run(0.2f);
    world.hero->input = {};
    EXPECT_TRUE(HasInput());
    EXPECT_EQ(world.shared.AutoPathCallBackTag, "");
    // Five more seconds would be enough to arrive, so a walk that went on in secret would show up
    // in the dialogue check at the end.
    world.Run(5);
  }
  // An unknown target is reported before anything is taken: the input stays on.
  GoToNPCWithObjKey(world.client, "nobody", "Tag_RunToSecond");
  EXPECT_TRUE(HasInput());
  EXPECT_EQ(Calls("Print").back(), "Get NPC fail In Function GoToNPCWithObjKey");
  EXPECT_TRUE(Calls("ShowDialogueUI").empty());
}

TEST_F(CityWalkTest, BeginsTheCutSceneOfItsStepBehindABlackScreen) {
  for (const char* key : {"Story06_XiaoMi", "Story06_XiaoYe", "Story06_Camera", "MusicPause"}) {
    world.Put<Actor>(key);
  }
  world.movies.Load("UI/UI_SafeMain_01.swf", 0, 0);
  // The actors above belong to the other step. With none for this one the cut-scene can't begin,
  // and the input has to come back.
  GoToNPCWithObjKey(world.client, "100", "Tag_RunToFourth");  // its actors are not there
  world.Run(3);
  EXPECT_TRUE(HasInput());
  GoToNPCWithObjKey(world.client, "100", "Tag_RunToThirtyNine");
  world.Run(3);
  EXPECT_EQ(journal.All("Story06_XiaoMi"), Lines{"SetVisible(true)"});
  EXPECT_EQ(journal.All("Story06_Camera"), Lines{"TriggerEvent(ShowTime)"});
  EXPECT_EQ(journal.All("MusicPause"), Lines{"MyTriggerAllTargets()"});
  EXPECT_EQ(Calls("Display_SetVisible"), Lines{"false"});
  EXPECT_EQ(Calls("playBlackChapterWithText"), Lines{"-1"});
  // Unlike after a dialogue walk, the input stays with the running cut-scene.
  EXPECT_FALSE(world.game.playing.input);
  EXPECT_NEAR(world.hero->position.x, 700, 35);
}

TEST_F(CityWalkTest, ABlackScreenKeepsItsTagUntilItIsOver) {
  PlayBlackChapterTitleAndSetTag(world.client, 71029, "EndCameraAction_Sixty");
  EXPECT_EQ(GetBlackChapterTitleTag(world.client), "EndCameraAction_Sixty");
  world.hero->Call([](Script& script) { script.UnLockBlackChapterTitle(); });
  EXPECT_EQ(GetBlackChapterTitleTag(world.client), "");
  EXPECT_EQ(Calls("Unload").size(), 1);
}

}  // namespace
