#include "client/GlobalScript.h"
#include "framework/City.h"
#include "headless/characters/Actor.h"
#include "tests/Fixture.h"

namespace {

struct CityTest : Fixture {
  Thing& layer = world.Add("layer");
  Actor& firstCamera = world.Put<Actor>("Story1_Camera1");
  Actor& descentCamera = world.Put<Actor>("Story07_Camera1");

  void Open(const std::string& scene) {
    world.game.module = Vornesk::GameModule_PlayingCity;
    world.movies.Load("UI/UI_SafeMain_01.swf", 0, 0);
    world.Add("ZuoBiao", {0, 900, 0});
    Player().Attach("Scripts/Util/LocalPlayerAutoPathCallBack");
    layer.Attach("Scripts/Scenes/" + scene);
    journal.calls.clear();
  }
  void Tell(const std::string& command, const std::string& what = "") {
    layer.Call([&](Script& script) { script.OnExternalInterfaceCall("movie", command, {what}); });
  }
  void Call(void (Script::*callback)()) {
    layer.Call([&](Script& script) { (script.*callback)(); });
  }
  // The story's last event shows the title, and the movie tells when that is over.
  void EndStory(std::string_view tag) {
    PlayBlackChapterTitleAndSetTag(world.client, -1, tag);
    Tell("ShowBlackChapterEnd");
    UnLockBlackChapterTitle(world.client);
  }
};

TEST_F(CityTest, TheCityPlaysTheStoryThatIsDueUntilItsTitleIsOver) {
  Open("1_PT_DanRenZhuCheng/1_MainLayer");
  const std::tuple<int, std::string, std::string, std::string> stories[] = {
      {10001, "Story1_Camera1", "EndCameraAction_HuanCheng", "100"},
      {50002, "Story07_Camera1", "EndCameraAction_Sixty", "5000"},
      {50060, "Story07_Camera1", "EndCameraAction_Sixty", "5000"},
  };
  for (const auto& [guide, camera, tag, done] : stories) {
    SCOPED_TRACE(guide);
    journal.calls.clear();
    world.game.dueGuide = guide;
    world.hero->position = {0, 0, 0};
    Call(&Script::LoadUISafeMainFinsh);
    EXPECT_EQ(journal.All(camera), Lines{"TriggerEvent(ShowTime)"});
    EXPECT_EQ(world.hero->position.y, 900);
    Tell("ShowBlackChapterEnd");  // of the title at its start
    EXPECT_TRUE(Calls("CompleteDaloStoryScriptGuide").empty());
    EndStory(tag);
    EXPECT_EQ(Calls("CompleteDaloStoryScriptGuide"), Lines{done});
    EXPECT_EQ(Calls("SetHideGameCityModulePlacard"), (Lines{"true", "false"}));
  }
  firstCamera.Remove();
  journal.calls.clear();
  layer.Call([](Script& script) { script.OnDaloStoryScriptGuide(10001); });  // nobody would ever end it
  EXPECT_TRUE(Calls("SetHideGameCityModulePlacard").empty());
}

TEST_F(CityTest, TheGatheringPlaceBeginsWithTheFirstEntry) {
  Open("3_PT_JuJiDi/3_MainLayer");
  world.game.dueGuide = 100;
  Call(&Script::LoadUISafeMainFinsh);
  EXPECT_EQ(journal.All("Story1_Camera1"), Lines{"TriggerEvent(ShowTime)"});
  EXPECT_TRUE(Calls("ActiveGuideByDalo").empty());
  EndStory("EndCameraAction_Sixty");
  EXPECT_EQ(Calls("SetFirstEnterCityGuideStatus"), Lines{"true"});
  EndStory("EndCameraAction_HuanCheng");
  EXPECT_EQ(Calls("SetFirstEnterCityGuideStatus"), (Lines{"true", "false"}));
  EXPECT_EQ(Calls("ActiveGuideByDalo").size(), 1u);
}

TEST_F(CityTest, ATaskWalksThePlayerToItsPlace) {
  Open("1_PT_DanRenZhuCheng/1_MainLayer");
  world.Add("100", {500, 0, 0});
  world.Add("StoryPath", {0, 500, 0});
  Tell("Task_Exec_Fun", "RunNowhere");
  EXPECT_TRUE(Calls("MoveToSetPointInCity").empty());
  EXPECT_TRUE(world.game.playing.input);
  Tell("Task_Exec_Fun", "RunToFifty");
  EXPECT_EQ(world.shared.AutoPathCallBackTag, "Tag_RunToFifty");
  Tell("Task_Exec_Fun", "RunToPuTiZi");
  EXPECT_EQ(Calls("MoveToSetPointInCity").size(), 2u);
  EXPECT_EQ(world.shared.AutoPathCallBackTag, "Tag_RunToPuTiZi");
}

TEST_F(CityTest, ShowsChestsAndFriends) {
  Open("3_PT_JuJiDi/3_MainLayer");
  Thing& chest = world.Put<Actor>("UICamera_BaoXiangInfoEntity");
  chest.Attach("Scripts/Scenes/1_PT_DanRenZhuCheng/BaoXiangModel");
  Call(&Script::PlayBaoXiangAnimationEvent);  // without a place for the camera
  EXPECT_EQ(journal.All(chest.GetKey()), Lines());
  world.Add("UICamera_BaoXiangCameraInfoEntity");
  Call(&Script::PlayBaoXiangAnimationEvent);
  Call(&Script::ResetBaoXiangAnimationEvent);
  EXPECT_EQ(journal.All(chest.GetKey()), (Lines{"TriggerEvent(Die)", "TriggerEvent(TakeControl)"}));
  chest.Call([](Script& script) { script.OnAnimationEvent("Camera_UI", 0); });
  EXPECT_EQ(Calls("BaoXiangIsDead").size(), 1u);

  world.Add("UICameraPos_friendPlayerInfoEntity_TieDan", {7, 0, 0});
  layer.Call([&](Script& script) { script.TeleportTempFriend(*world.hero); });
  EXPECT_EQ(world.hero->position.x, 7);
}

}  // namespace
