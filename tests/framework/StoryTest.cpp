/*
 * Plays cut-scenes described as tables of steps and checks that the player gets everything back,
 * however the scene ends. A callback on a trigger begins a story, which hides the screen, parks
 * the player and starts its actors. Marks in the actors' actions then call for the steps listed
 * under events, and one of these closes the story and fires what follows. The tests skip
 * dialogues, remove actors, enter again or unload the scene at awkward moments. Position, screen
 * and input have to be restored, and the closing trigger fired once.
 */
#include "framework/scene/Story.h"

#include "client/GlobalScript.h"
#include "headless/characters/Actor.h"
#include "tests/Fixture.h"

namespace {

// Shared by the normal end and the skipped one, so that both fire the same trigger. It has to
// stand above meeting, because constants in one file are initialised from top to bottom.
const Steps release = {Close(1), Fire({"BOSSTrigger"})};
// The camera leads: its first action brings Event_Voice and Event_Talk. When dialogue 209 is over,
// Next moves XiaoMi and the camera on to their next actions; XiaoMi's brings Event_Answer, and the
// camera's brings Event_End, which closes the story.
const Story meeting = {
    .cast = {{"XiaoMi", "Story_XiaoMi"}, {"TieDan", "Story_TieDan"}, {"Camera", "Story_Camera"}},
    .before = {FadeIn(1), HideMainUI(), Wait(0.5f)},
    .shows = {"XiaoMi", "TieDan"},
    .starts = {"Camera"},
    .then = {PlaySound("Music", "Begin")},
    .events = {{"Event_Voice", {Narrate(71502, 4, "PangBai", "PangBai_05")}},
               {"Event_Talk", {Talk(209), Next({"XiaoMi", "Camera"})}},
               {"Event_Answer", {TalkAndGoOn(210), Say({{2, 0, 40012, 71127}}), Hide({"TieDan"})}},
               {"Event_End", {EndNarration(), release}}},
    .skipped = {ShowUIs(), release}};

struct StoryTest : Fixture {
  static constexpr Vector3 Here{300, 20, 5};

  template <class Settings>
  void Attach(Thing& thing, const Settings& settings) {
    thing.scripts.push_back(std::make_unique<typename Settings::Script>(thing, settings));
  }
  // Each element of actions holds the marks of one action, in order. The actor also gets a script
  // built from the story, through which its marks find their steps.
  void AddActor(const std::string& key, std::deque<Actor::Marks> actions) {
    Actor& actor = world.Put<Actor>(key);
    Attach(actor, meeting);
    actor.actions = std::move(actions);
  }
  void AddCast() {
    // No event is listed for Event_Nothing, so that mark passes without any steps.
    AddActor("Story_Camera", {{"Event_Voice", "Event_Talk"}, {"Event_Nothing", "Event_End"}});
    AddActor("Story_XiaoMi", {{"Event_Answer"}});
    AddActor("Story_TieDan", {});
  }
  void Enter() {
    volume.Call([&](Script& script) { script.OnObjectEnter(volume); });
  }
  // A story puts the player far below the scene while it plays, so the height alone tells whether
  // he is parked.
  bool Parked() const { return world.hero->position.z < -9000; }
  // All three have to be back: a player who sees his UIs but has no input is still stuck.
  bool HasScreen() const {
    const Playing& playing = world.game.playing;
    return playing.uisShown && playing.input && playing.inputMap;
  }

  const Story byTrigger = OnEntry(meeting);
  // Both triggers lie far from where the player stands, so that only the callbacks sent by a test
  // set them off.
  Volume& volume = world.AddVolume("StoryTrigger", {5000, 0, 0});
  Volume& boss = world.AddVolume("BOSSTrigger", {9000, 0, 0});
};

TEST_F(StoryTest, TakesThePlayerThroughACutSceneAndGivesEverythingBack) {
  Player(Here);
  AddCast();
  Attach(volume, byTrigger);
  world.movies.Load("UI/UI_MainUi_01.swf", 0, 0);
  Enter();
  EXPECT_FALSE(Parked() || world.game.playing.input);  // waits for the fade
  // A further entry doesn't begin it again, neither now nor in its middle.
  Enter();
  // Past the wait of 0.5 that stands before the first scene, so the player is parked and the
  // actors have begun.
  world.Run(0.6f);
  Enter();
  EXPECT_TRUE(Parked());
  EXPECT_FALSE(world.game.playing.input || world.game.playing.inputMap);
  // One ShowTime in spite of three entries. XiaoMi is only made visible so far, because starts
  // names nobody but the camera.
  EXPECT_EQ(journal.All("Story_Camera"), Lines{"TriggerEvent(ShowTime)"});
  EXPECT_EQ(journal.All("Story_XiaoMi"), Lines{"SetVisible(true)"});

  world.Run(2);
  EXPECT_EQ(Calls("showTitle"), Lines{"71502, 4"});
  EXPECT_EQ(Calls("PlaySoundOfEvent"), (Lines{"Music, Begin", "PangBai, PangBai_05"}));
  EXPECT_EQ(Calls("ShowDialogueUI"), Lines{"209"});
  EXPECT_FALSE(world.game.playing.uisShown);
  // Long enough for dialogue 209 to close by itself, which lets Next start XiaoMi.
  world.Run(Dialogues::Seconds);
  EXPECT_EQ(journal.All("Story_XiaoMi").back(), "TriggerEvent(ShowTime)");
  world.Run(1 + Dialogues::Seconds);
  EXPECT_EQ(Calls("ShowDialogueUI").back(), "210");
  EXPECT_EQ(Calls("ShowSubititleUIAndPlaySound").size(), 1);

  world.Run(2);
  EXPECT_EQ(world.hero->position, Here);
  EXPECT_TRUE(HasScreen());
  EXPECT_EQ(Calls("PlayBtnShow"),
            (Lines{"false", "false", "false", "true"}));  // a dialogue had shown them again
  for (const char* key : {"Story_Camera", "Story_XiaoMi", "Story_TieDan"})
    EXPECT_FALSE(world.GetEntity(key)) << key;
  EXPECT_EQ(journal.All("BOSSTrigger"), Lines{"MyTriggerAllTargets()"});
  // Walking proves that the input really works again, beyond the flags that HasScreen reads.
  world.hero->goal = {900, 0, 0};
  world.hero->input.move = true;
  world.Run(0.5f);
  EXPECT_GT(world.hero->position.x, Here.x + 50);

  Enter();  // its actors are gone: nobody could end it
  world.Run(1);
  EXPECT_FALSE(Parked());
  EXPECT_TRUE(HasScreen());
}

TEST_F(StoryTest, EndsOnceWhenADialogueIsSkipped) {
  Player(Here);
  AddCast();
  Attach(volume, byTrigger);
  Enter();
  world.Run(3);
  ASSERT_TRUE(world.game.dialogues.Open());
  world.game.dialogues.Skip();
  // Checked without running the world: the skip itself brings the player back, not a later frame.
  EXPECT_EQ(world.hero->position, Here);
  RoleToNextAction(world.client, GetRole(world.client, "XiaoMi"));  // too late
  EXPECT_TRUE(HasScreen());
  world.Run(10);
  // One firing, although both the skipped steps and Event_End contain it. XiaoMi's lines never
  // come, because his action was asked for after the end.
  EXPECT_EQ(journal.All("BOSSTrigger"), Lines{"MyTriggerAllTargets()"});
  EXPECT_TRUE(Calls("ShowSubititleUIAndPlaySound").empty());
}

TEST_F(StoryTest, LeavesASkipToTheActorThatSpeaks) {
  Player(Here);
  AddCast();
  Attach(volume, byTrigger);
  Enter();
  world.Run(7);
  ASSERT_EQ(Calls("ShowDialogueUI").back(), "210");
  world.game.dialogues.Skip();  // the camera hears of it too
  // Dialogue 210 was opened by TalkAndGoOn, so skipping it leads to the steps behind it and not to
  // the end of the story.
  EXPECT_TRUE(Parked());
  world.Run(2);
  EXPECT_EQ(Calls("ShowSubititleUIAndPlaySound").size(), 2);
  EXPECT_EQ(journal.All("BOSSTrigger"), Lines{"MyTriggerAllTargets()"});
}

TEST_F(StoryTest, KeepsThePlayersPlaceWhenAnotherStoryTakesOver) {
  const Story second = {.cast = {"Camera2"}, .starts = {"Camera2"}, .events = {{"Event_End", Close()}}};
  // The first story hands over without closing, so the second begins while the player is already
  // parked.
  const Story first = {.cast = {"Camera1"}, .starts = {"Camera1"}, .events = {{"Event_Next", Begin(second)}}};
  Player(Here);
  const Story opening = AtLoad(first);
  Actor& camera = world.Put<Actor>("Camera1");
  camera.actions = {{"Event_Next"}};
  Attach(camera, opening);
  Actor& next = world.Put<Actor>("Camera2");
  next.actions = {{"Event_End"}};
  Attach(next, second);
  world.Load();
  world.Run(1.5f);
  EXPECT_TRUE(Parked());
  world.Run(1);
  // Back at the place he had before the first story. Had the second noted his position anew, he
  // would return to the parking place below the scene.
  EXPECT_EQ(world.hero->position, Here);
}

TEST_F(StoryTest, EndsWhenAnActorGoesMissingInItsMiddle) {
  Player(Here);
  AddCast();
  Attach(volume, byTrigger);
  Enter();
  world.Run(1);
  ASSERT_TRUE(Parked());
  // The camera carries Event_End, so without it no mark would ever close the story.
  world.GetEntity("Story_Camera")->Remove();
  world.Run(0.1f);
  EXPECT_EQ(world.hero->position, Here);
  EXPECT_TRUE(HasScreen());
  EXPECT_EQ(journal.All("BOSSTrigger"), Lines{"MyTriggerAllTargets()"});
}

TEST_F(StoryTest, DoesNotBeginAgainOnceOnlyItsCameraIsLeft) {
  const Story story = {.cast = {"TieDan", "Camera"},
                       .starts = {"Camera"},
                       .events = {{"Event_End", CloseButKeep("Camera", 0.1f)}}};
  const Story begins = OnClear(story);
  Player(Here);
  world.Put<Actor>("TieDan");
  Actor& camera = world.Put<Actor>("Camera");
  // The second action is never used. It is there so that a story begun by mistake would have
  // something to play and would show as another ShowTime.
  camera.actions = {{"Event_End"}, {"Event_End"}};
  Attach(camera, story);
  Attach(volume, begins);
  for (int clear = 0; clear < 2; ++clear) {
    volume.Call([](Script& script) { script.OnAllBodyDead(); });
    EXPECT_EQ(Parked(), clear == 0);
    world.Run(2);
    EXPECT_TRUE(HasScreen());
  }
  EXPECT_EQ(journal.All("Camera"), Lines{"TriggerEvent(ShowTime)"});
}

TEST_F(StoryTest, BeginsOnceWhenTwoWavesDieTogether) {
  // The check has to come before Begin: the second wave dies in the same frame, finds the story
  // told already and goes no further.
  const Story late = OnClear(Steps{UnlessTold(meeting), Begin(meeting)});
  Player(Here);
  AddCast();
  for (Volume* wave : {&volume, &boss}) {
    Attach(*wave, late);
    wave->Call([](Script& script) { script.OnAllBodyDead(); });
  }
  world.Run(2);
  EXPECT_EQ(journal.All("Story_Camera"), Lines{"TriggerEvent(ShowTime)"});
}

TEST_F(StoryTest, GoesOnWhenSomebodyOfTheLastStoryIsStillBusyAsHeGoes) {
  const Story second = {.cast = {"Camera2"}, .starts = {"Camera2"}};
  const Story first = {
      .cast = {"TieDan", "Camera1"},
      .starts = {"TieDan", "Camera1"},
      .events = {{"Event_Wait", {Wait(5), Objective(1)}}, {"Event_Next", {Close(), Begin(second)}}}};
  Player(Here);
  for (const auto& [key, marks] :
       {std::pair("TieDan", Actor::Marks{"Event_Wait"}), {"Camera1", {"Event_Nothing", "Event_Next"}}}) {
    Actor& actor = world.Put<Actor>(key);
    actor.actions = {marks};
    Attach(actor, first);
  }
  world.Put<Actor>("Camera2");
  const Story begins = OnEntry(first);
  Attach(volume, begins);
  Enter();
  world.Run(3);
  EXPECT_FALSE(world.GetEntity("TieDan"));
  // The second story has no events and so never closes, which makes a parked player the sign that
  // it has begun.
  EXPECT_TRUE(Parked());
}

TEST_F(StoryTest, FliesByWithoutParkingThePlayer) {
  const Story flight = OnEntry(
      Story{.cast = {"Camera"}, .parksPlayer = false, .starts = {"Camera"}, .then = ShowMainUI().After(4)});
  Player(Here);
  world.Put<Actor>("Camera");
  Attach(volume, flight);
  // Nothing closes this story, so its camera stays and the flight can begin a second time. The UIs
  // come back after 4 seconds: not yet at 3.9, but at 4.1.
  for (int entry = 0; entry < 2; ++entry) {
    Enter();
    world.Run(3.9f);
    EXPECT_FALSE(Parked() || HasScreen());
    world.Run(0.2f);
    EXPECT_TRUE(HasScreen());
  }
}

// Steps without a cast, on each callback that can begin them.
TEST_F(StoryTest, TakesStepsOnTheCallbackOfTheirRow) {
  Player(Here);
  const Steps steps = {Talk(5), Objective(1)};
  // Each row pairs a way of beginning the steps with the callback that sets it off. "first entry"
  // and "exit" send theirs twice and still expect a single dialogue.
  const std::tuple<const char*, Story, std::function<void(Script&)>> rows[] = {
      {"load", AtLoad(steps), [](Script& script) { script.OnAfterSceneLoaded(); }},
      {"entry", OnEntry(steps), [&](Script& script) { script.OnObjectEnter(boss); }},
      {"first entry", OnFirstEntry(steps),
       [&](Script& script) { script.OnObjectEnter(boss), script.OnObjectEnter(boss); }},
      {"player", OnPlayerEntry(steps), [&](Script& script) { script.OnCharacterEnter(*world.hero); }},
      {"clear", OnClear(steps), [](Script& script) { script.OnAllBodyDead(); }},
      {"link", OnFired("start", steps), [&](Script& script) { script.OnTrigger(boss, "start"); }},
      {"exit", AtExit(steps),
       [](Script& script) { EXPECT_TRUE(script.OnExit_PlayStory() && script.OnExit_PlayStory()); }},
  };
  for (const auto& [what, row, begin] : rows) {
    SCOPED_TRACE(what);
    journal.calls.clear();
    Volume& other = world.AddVolume(what, {8000, 0, 0});
    Attach(other, row);
    // Neither callback matches a row: the link expects "start" and not "over", and the dialogue
    // event belongs to none of these stories.
    other.Call([&](Script& script) {
      script.OnTrigger(boss, "over");
      script.OnDialogueEvent(4, 8, false);
    });
    EXPECT_TRUE(Calls("ShowDialogueUI").empty());
    other.Call(begin);
    EXPECT_EQ(Calls("ShowDialogueUI"), Lines{"5"});
    // Talk holds back the steps behind it, so the objective appears only after the dialogue has
    // closed by itself.
    EXPECT_TRUE(Calls("ShowMissionUI").empty());
    world.Run(Dialogues::Seconds + 0.1f);
    EXPECT_EQ(Calls("ShowMissionUI"), Lines{"1"});
  }
}

// A scene may lack anybody from the start.
TEST_F(StoryTest, EndsWhereWhoeverLeadsItOnIsMissingAndPlaysOnWithoutAnybodyElse) {
  Story late = meeting;
  // Naming him here makes the story end where he is missing. With XiaoMi absent, 209 is still
  // shown, and 210, which his own mark would open, is not.
  late.leads = {"XiaoMi"};
  Story alike = meeting;
  alike.skipped = {};
  const std::tuple<const char*, const Story*, const char*, Lines> casts[] = {
      {"an extra", &byTrigger, "Story_TieDan", {"209", "210"}},
      {"an actor who leads from the second scene on", &late, "Story_XiaoMi", {"209"}},
      {"the camera", &byTrigger, "Story_Camera", {}},
      {"the camera of a story that ends the same way when it is skipped", &alike, "Story_Camera", {}},
  };
  for (const auto& [who, story, key, dialogues] : casts) {
    SCOPED_TRACE(who);
    // A world for each case, because the actors' keys are used again and what a story has left
    // behind must not reach the next case.
    World own(AllScripts());
    own.AddPlayer("Scripts/Player/PlayerTieDan_BroadSword", Here);
    const Story begins = OnEntry(*story);
    for (const auto& [name, actions] :
         std::initializer_list<std::pair<const char*, std::deque<Actor::Marks>>>{
             {"Story_Camera", {{"Event_Talk"}, {"Event_Nothing", "Event_Nothing", "Event_End"}}},
             {"Story_XiaoMi", {{"Event_Answer"}}},
             {"Story_TieDan", {}}}) {
      // Compares the text; two const char pointers would compare addresses.
      if (std::string_view(name) == key) continue;
      Actor& actor = own.Put<Actor>(name);
      Attach(actor, *story);
      actor.actions = actions;
    }
    Volume& trigger = own.AddVolume("StoryTrigger", {5000, 0, 0});
    own.AddVolume("BOSSTrigger", {9000, 0, 0});
    Attach(trigger, begins);
    for (int entry = 0; entry < 3; ++entry) {  // the second in its middle, the third after it
      trigger.Call([&](Script& script) { script.OnObjectEnter(trigger); });
      own.Run(entry == 0 ? 2 : 12);
    }
    EXPECT_EQ(own.journal.Of("ShowDialogueUI"), dialogues);
    // One firing over all three entries, even where the story can't play because its camera is
    // missing.
    EXPECT_EQ(own.journal.All("BOSSTrigger"), Lines{"MyTriggerAllTargets()"});
    EXPECT_EQ(own.hero->position, Here);
    EXPECT_TRUE(own.game.playing.uisShown && own.game.playing.input && own.game.playing.inputMap);
  }
}

TEST_F(StoryTest, EndsWithItsScene) {
  Player(Here);
  AddCast();
  Attach(volume, byTrigger);
  Enter();
  world.Run(1);
  // Ends the running story with its scene. What it noted about the player has to be forgotten too.
  world.Global("Scripts/GameScript").OnBeforeSceneUnloaded();
  world.hero->position = {7, 7, 7};  // in the next scene
  Enter();
  world.Run(1);
  EXPECT_TRUE(Parked());
  world.Run(12);
  // The new story gives back the place he had when it began. Here would mean that the position
  // noted in the old scene had survived.
  EXPECT_EQ(world.hero->position, Vector3(7, 7, 7));
}

TEST_F(StoryTest, ReachesItsEndWhateverIsMissing) {
  // The order matters, since nothing is restored between the rows: the player added by the second
  // stays for the rest, and the boss trigger stays away once it is removed.
  const std::pair<const char*, std::function<void()>> missing[] = {
      {"the player", [] {}},
      {"an actor", [&] { Player(Here), world.GetEntity("Story_XiaoMi")->Remove(); }},
      {"the trigger of what follows", [&] { boss.Remove(); }},
      {"the camera, and so the whole story", [&] { world.GetEntity("Story_Camera")->Remove(); }},
      {"the dialogues", [&] { world.game.hasDialogues = false; }},
  };
  Attach(volume, byTrigger);
  for (const auto& [what, remove] : missing) {
    SCOPED_TRACE(what);
    AddCast();
    remove();
    Enter();
    world.Run(12);
    EXPECT_TRUE(HasScreen());
    EXPECT_TRUE(Calls("Error").empty());
    // The first round has no player at all, so there is no position to compare.
    EXPECT_TRUE(!world.hero || world.hero->position == Here);
  }
}

}  // namespace
