/*
 * Checks the scripts of the two city scenes: stories that a guide starts, walks that a task
 * starts, and the small displays for chests and friends. Open builds a city around a layer script,
 * Tell and Call then speak to that script as the movie and the engine would, and the journal shows
 * what it did. Stories run from camera to camera and end with a black title whose tag decides what
 * gets completed. CityStoryTest adds a cast of actors with marked actions, so that whole stories
 * play by themselves in world time, also with a part missing.
 */
#include "client/GlobalScript.h"
#include "client/SharedTable.h"
#include "framework/City.h"
#include "headless/characters/Actor.h"
#include "tests/Fixture.h"

namespace {

// Both cameras exist from the start because a story begins by triggering its first camera. A test
// that wants a story not to begin removes one of them, as with firstCamera below.
struct CityTest : Fixture {
  Thing& layer = world.Add("layer");
  Actor& firstCamera = world.Put<Actor>("Story1_Camera1");
  Actor& descentCamera = world.Put<Actor>("Story07_Camera1");

  // The module, the main movie and the player are in place before the scene script is attached.
  // The journal is emptied last, so a test counts only the calls that it causes itself.
  void Open(const std::string& scene) {
    world.game.module = Vornesk::GameModule_PlayingCity;
    world.movies.Load("UI/UI_SafeMain_01.swf", 0, 0);
    world.Add("ZuoBiao", {0, 900, 0});
    Player().Attach("Scripts/Util/LocalPlayerAutoPathCallBack");
    layer.Attach("Scripts/Scenes/" + scene);
    journal.calls.clear();
  }
  // Commands arrive at the layer script as from a movie. The argument is passed even when it is
  // empty, so the list holds one string in either case.
  void Tell(const std::string& command, const std::string& what = "") {
    layer.Call([&](Script& script) { script.OnExternalInterfaceCall("movie", command, {what}); });
  }
  void Call(void (Script::*callback)()) {
    layer.Call([&](Script& script) { (script.*callback)(); });
  }
  // The story's last event shows the title, and the movie tells when that is over.
  void EndStory(std::string_view tag) {
    // The tag has to be set before the movie reports the end, since the report carries no tag of
    // its own. Unlocking afterwards frees the title for the next story.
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
    // The player starts at y 0, so the 900 expected below proves that he was moved to the place
    // named ZuoBiao, which Open put there.
    world.hero->position = {0, 0, 0};
    Call(&Script::LoadUISafeMainFinsh);
    EXPECT_EQ(journal.All(camera), Lines{"TriggerEvent(ShowTime)"});
    EXPECT_EQ(world.hero->position.y, 900);
    // A title also runs when a story begins. Its end arrives without an ending tag and must not
    // complete the guide.
    Tell("ShowBlackChapterEnd");  // of the title at its start
    EXPECT_TRUE(Calls("CompleteDaloStoryScriptGuide").empty());
    EndStory(tag);
    EXPECT_EQ(Calls("CompleteDaloStoryScriptGuide"), Lines{done});
    // The placard is hidden when the story starts and given back when it ends, hence one pair for
    // each round.
    EXPECT_EQ(Calls("SetHideGameCityModulePlacard"), (Lines{"true", "false"}));
  }
  // Without its first camera the story must not start at all. Hiding the placard would otherwise
  // last, as no later event could show it again.
  firstCamera.Remove();
  journal.calls.clear();
  layer.Call([](Script& script) { script.OnDaloStoryScriptGuide(10001); });  // nobody would ever end it
  EXPECT_TRUE(Calls("SetHideGameCityModulePlacard").empty());
}

TEST_F(CityTest, TheGatheringPlaceBeginsWithTheFirstEntry) {
  Open("3_PT_JuJiDi/3_MainLayer");
  // Guide 100 is due, but the first entry goes ahead: the camera starts and the guide is not
  // activated until both parts of the story are over.
  world.game.dueGuide = 100;
  Call(&Script::LoadUISafeMainFinsh);
  EXPECT_EQ(journal.All("Story1_Camera1"), Lines{"TriggerEvent(ShowTime)"});
  EXPECT_TRUE(Calls("ActiveGuideByDalo").empty());
  // The two endings build on each other. The first sets the status to true, the second sets it
  // back to false and only then activates the guide. The journal is not cleared in between, so the
  // second check sees both values.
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
  // A name without a walk behind it must neither move the player nor take his input, because no
  // arrival would give it back.
  Tell("Task_Exec_Fun", "RunNowhere");
  EXPECT_TRUE(Calls("MoveToSetPointInCity").empty());
  EXPECT_TRUE(world.game.playing.input);
  Tell("Task_Exec_Fun", "RunToFifty");
  EXPECT_EQ(world.shared.AutoPathCallBackTag, "Tag_RunToFifty");
  // The second task comes while the first walk is still open. It sends the player again and
  // replaces the tag, so his arrival counts for the later task.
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
  // The same call that did nothing above now works, since the camera has a place to go to. The
  // chest then gets one event for playing and one for the reset, in that order.
  world.Add("UICamera_BaoXiangCameraInfoEntity");
  Call(&Script::PlayBaoXiangAnimationEvent);
  Call(&Script::ResetBaoXiangAnimationEvent);
  EXPECT_EQ(journal.All(chest.GetKey()), (Lines{"TriggerEvent(Die)", "TriggerEvent(TakeControl)"}));
  // The chest's own script, not the layer, turns this animation event into the report that the
  // chest is done.
  chest.Call([](Script& script) { script.OnAnimationEvent("Camera_UI", 0); });
  EXPECT_EQ(Calls("BaoXiangIsDead").size(), 1u);

  // The hero is moved to the entity whose key ends in TieDan; x 7 can come from nowhere else, as
  // this is the only thing placed there.
  world.Add("UICameraPos_friendPlayerInfoEntity_TieDan", {7, 0, 0});
  layer.Call([&](Script& script) { script.TeleportTempFriend(*world.hero); });
  EXPECT_EQ(world.hero->position.x, 7);
}

// Who acts in a story, in turn: its key, its script, and the marks of its actions.
struct Part {
  std::string key;
  std::string script;
  // Each inner list holds the marks of one action. {{a, b}, {c}} is therefore two actions, the
  // first with two marks, and a part that needs no action can leave the field out.
  std::deque<Actor::Marks> actions = {};
};

struct CityStoryTest : CityTest {
  // All of them, or all but one that doesn't begin.
  void Cast(const std::vector<Part>& parts, size_t missing = 0) {
    // Actors of an earlier round with the same keys go first, and a frame passes before the new
    // ones come, so that a key doesn't lead to a leftover. Things with other keys stay.
    for (const Part& part : parts) {
      if (Thing* earlier = world.Find(part.key, false)) earlier->Remove();
    }
    world.Frame();
    for (const Part& part : parts) {
      // The index 0 stands for nobody missing, so the first part can't be left out. An index equal
      // to the number of parts matches none either: with two parts, 0 and 2 give the full cast and
      // 1 drops the second.
      if (missing > 0 && &part == &parts[0] + missing) continue;
      Actor& actor = world.Put<Actor>(part.key);
      actor.Attach("Scripts/Scenes/1_PT_DanRenZhuCheng/" + part.script);
      actor.actions = part.actions;
    }
    world.Load();
  }
};

TEST_F(CityStoryTest, EachWalkLeadsToItsDungeonAlsoWithASkippedDialogueOrAMissingPart) {
  const std::string to168 = "Event_JuJiDi_JuQing_168_", to144 = "Event_JuJiDi_JuQing_144_";
  const std::tuple<std::string, std::vector<Part>, std::string> walks[] = {
      {"Fourth",
       {{"Story02_Camera", "Story_Camera02", {{to168 + "1", to168 + "2"}}},
        {"Story02_Camera1", "Story_Camera02_1", {{to168 + "3"}}}},
       "168"},
      {"Ninth",
       {{"Story03_Camera", "Story_Camera03", {{to144 + "1", to144 + "2"}}},
        {"Story03_Camera1", "Story_Camera03_1", {{to144 + "1a", to144 + "3"}}}},
       "144"},
      {"Eleth",
       {{"Story04_Camera",
         "Story_Camera04",
         {{"Event_JuJiDi_03_1", "Event_JuJiDi_03_2"}, {"Event_JuJiDi_03_3"}}}},
       "321"},
      {"ThirtyOne",
       {{"Story05_Camera", "Story_Camera05", {{"Event_JuQing_126_01_1"}}},
        {"Story05_SuRuoQin", "Story_SuRuoQin05", {{"Event_JuQing_126_01_2"}}}},
       "126"},
      {"ThirtyNine",
       {{"Story06_Camera",
         "Story_SuRuoQin06",
         {{"Event_JuJiDi_190_1", "Event_JuJiDi_190_2", "Event_JuJiDi_190_3"}}}},
       "190"},
      {"Fifty", {{"MXStoryTrigger", "StoryTrigger"}}, "246"},
  };
  Open("1_PT_DanRenZhuCheng/1_MainLayer");
  world.Add("100", {300, 0, 0});
  for (const auto& [walk, parts, scene] : walks) {
    // One round more than there are parts. For a walk with two parts, round 0 plays it in full,
    // round 1 lacks the second part, and round 2 has the full cast again but skips the dialogues.
    for (size_t missing = 0; missing <= parts.size(); ++missing) {
      SCOPED_TRACE(fmt::format("{} {}", walk, missing));
      const bool skips = missing == parts.size();
      Cast(parts, missing);
      journal.calls.clear();
      world.hero->position = {0, 0, 0};
      world.game.dialogues.skips = skips;
      Tell("Task_Exec_Fun", "RunTo" + walk);
      // Time enough for the walk of 300 units, the dialogue and the actions. The scene must then
      // have been entered exactly once, whichever way the story took.
      world.Run(40);
      EXPECT_EQ(Calls("GoToSceneByIDInCity"), Lines{scene});
    }
  }
}

TEST_F(CityStoryTest, TheStoriesOfGuidesEndWithTheirTitleWhicheverPartIsMissing) {
  const std::tuple<int, std::string, std::vector<Part>> stories[] = {
      {50060,
       "5000",
       {{"Story07_Camera1",
         "Story07_Camera1",
         {{"TX_Lightning_Star", "DZ_PTZFall_Star", "JuQing_Dialogue_00"}}},
        {"Story07_Camera2", "Story07_Camera2", {{"JuQing_Dialogue_01"}}},
        {"Story07_Camera3", "Story07_Camera3", {{"JuQing_PangBai_02", "JuQing_RunNextCamera_00"}}},
        {"Story07_Camera4", "Story07_Camera4", {{"JuQing_EndTheStory"}}}}},
      {10001,
       "100",
       {{"Story1_Camera1", "Story1_Camera1", {{"JuQing_JuJiDi_1_PangBai_A", "JuQing_JuJiDi_1_A"}}},
        {"Story1_Camera2", "Story1_Camera2", {{"JuQing_JuJiDi_1_HanHua_01", "JuQing_JuJiDi_1_B"}}},
        {"Story1_Camera3", "Story1_Camera3", {{"JuQing_JuJiDi_1_C"}}},
        {"Story1_Camera4", "Story1_Camera4", {{"JuQing_JuJiDi_1_D"}}},
        {"Story1_Camera5", "Story1_Camera5", {{"JuQing_JuJiDi_1_HanHua_04", "JuQing_JuJiDi_1_E"}}}}}};
  Open("1_PT_DanRenZhuCheng/1_MainLayer");
  const Playing& playing = world.game.playing;
  for (const auto& [guide, done, parts] : stories) {
    // Round 0 is the full cast, and the later rounds each lack one part after the first. The first
    // is never dropped, since a story without it doesn't begin.
    for (size_t missing = 0; missing < parts.size(); ++missing) {
      SCOPED_TRACE(fmt::format("{} {}", guide, missing));
      Cast(parts, missing);
      journal.calls.clear();
      layer.Call([guide = guide](Script& script) { script.OnDaloStoryScriptGuide(guide); });
      // The input is taken as soon as the story begins, and the check after the title proves that
      // it comes back even if a camera in the middle is missing.
      EXPECT_FALSE(playing.input);
      world.Run(40);
      Tell("ShowBlackChapterEnd");
      EXPECT_EQ(Calls("CompleteDaloStoryScriptGuide"), Lines{done});
      EXPECT_TRUE(playing.input && playing.uisShown);
      // The tag of this title must be gone before the next round, whose opening would otherwise
      // find it.
      UnLockBlackChapterTitle(world.client);
    }
  }
}

TEST_F(CityStoryTest, TheWalkToPuTiZiGivesTheDisplayBack) {
  Open("1_PT_DanRenZhuCheng/1_MainLayer");
  world.Add("StoryPath", {300, 0, 0});
  // The order matters: the camera cast in the second round would still be standing in a later one,
  // because Cast removes only the keys it is given.
  for (const bool there : {false, true}) {
    SCOPED_TRACE(there);
    Cast({{"StoryTrigger", "Story_Trigger"}});
    if (there) Cast({{"Story_Camera", "Story_Camera", {{"Event_JuQing_JuJiDi_1"}}}});
    journal.calls.clear();
    world.hero->position = {0, 0, 0};
    Call(&Script::LoadUISafeMainFinsh);
    Tell("Task_Exec_Fun", "RunToPuTiZi");
    world.Run(10);
    // Without the camera no story follows, so the display is shown again by the same call that hid
    // it. With the camera that call only hides, yet the display is back by the end.
    EXPECT_EQ(Calls("ShowCurrentShowingUIs"), there ? Lines{"false"} : (Lines{"false", "true"}));
    EXPECT_TRUE(world.game.playing.uisShown);
  }
}

TEST_F(Fixture, OnlyTheGatheringPlaceHidesTheButtonsOfAFight) {
  for (int visit = 1; visit <= 2; ++visit) {
    world.ScriptOfScene("Scripts/Scenes/3_PT_JuJiDi");
    world.Run(1);
    world.Unload();
    world.Run(1);  // the next scene
    // One more "false" is expected per visit, as the journal is kept. The scene that follows runs
    // for a second too and must add none.
    EXPECT_EQ(Calls("ShowInput"), Lines(visit, "false"));
  }
}

}  // namespace
