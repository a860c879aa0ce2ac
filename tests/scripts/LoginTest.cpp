// The way into the game: logo, intro, login, and the heroes among whom the player chooses.
#include "client/GlobalScript.h"
#include "headless/characters/Figure.h"
#include "tests/Fixture.h"

namespace {

constexpr std::string_view characters = "UI/CreateCharacter.swf";

struct StartTest : Fixture {
  void Command(GlobalScript& script, std::string_view name, UiArguments arguments = {}) {
    script.OnExternalInterfaceCall("movie", name, arguments);
  }
  void SetStage(std::initializer_list<const char*> heroes) {
    for (const char* hero : heroes) world.Put<Figure>(hero, Vector3(0));
    world.movies.Load(characters, 0, 0);
  }
  // The cast is to a reference, so an entity that is no Figure throws std::bad_cast instead of
  // giving null.
  Figure& Hero(std::string_view key) { return dynamic_cast<Figure&>(*world.GetEntity(key)); }
  void LoadWindows() {
    GlobalScript& game = world.Global("Scripts/GameScript");
    game.OnLoadMsgBox();
    game.OnLoadPormpMsgBox();
    game.OnInitNetConnect();
  }
};

struct LoginTest : StartTest {
  GlobalScript& login = world.Global("Scripts/LoginSceneDlg");
};

TEST_F(LoginTest, APressSkipsTheIntroAfterThreeSeconds) {
  // A press lasts from one time to the other, in seconds after the scene was loaded; skips is the
  // time at which the intro should end, empty if it should go on.
  struct Press {
    bool desktop, mouse;
    float from, to;
    std::optional<float> skips;
  };
  // A desktop listens to the mouse and other devices to the finger; the two rows with the wrong
  // kind skip nothing. A press held from 2.9 to 3.1 takes effect at 3, one that ends at 2.9 is
  // lost, and one from 3.5 works at once.
  for (const Press& press : {
           Press{true, true, 1, 2.9f, {}},
           Press{true, true, 2.9f, 3.1f, 3.f},
           Press{true, true, 3.5f, 3.6f, 3.5f},
           Press{true, false, 2.9f, 3.1f, {}},
           Press{false, false, 2.9f, 3.1f, 3.f},
           Press{false, true, 2.9f, 3.1f, {}},
       }) {
    SCOPED_TRACE(fmt::format("{} {} {}", press.desktop, press.mouse, press.from));
    journal.calls.clear();
    world.device.desktop = press.desktop;
    // An earlier row may have left the module at Login, so each row starts again from the logo.
    world.game.module = Vornesk::GameModule_Logo;
    login.OnAfterSceneLoaded();
    std::optional<float> skipped;
    for (float now = 0; now < 5; now += World::FrameTime) {
      const bool down = now >= press.from && now <= press.to;
      world.pointer.leftButton = down && press.mouse;
      world.pointer.finger.reset();
      if (down && !press.mouse) world.pointer.finger = {1279, 719};
      world.Frame();
      if (!skipped && world.game.module == Vornesk::GameModule_Login) skipped = now;
      // One pointer map exists while the intro can be skipped, and it must go in the same frame as
      // the skip.
      EXPECT_EQ(world.pointer.maps, skipped ? 0 : 1);
    }
    // Time moves in whole frames, so a skip may be noticed a frame late; 1.5 frames of tolerance
    // allow for that. No skip counts as 0 on both sides.
    EXPECT_NEAR(skipped.value_or(0), press.skips.value_or(0), 1.5f * World::FrameTime);
    EXPECT_EQ(Calls("SetGameModule").size(), press.skips ? 1u : 0u);
    // In the rows without a skip the map is still there, and unloading the scene has to remove it.
    login.OnBeforeSceneUnloaded();
    world.Frame();
    EXPECT_EQ(world.pointer.maps, 0);
  }
}

TEST_F(LoginTest, TheScreenWaitsBehindTheLogoAndTheSceneSoundsWithoutMissingEvents) {
  GlobalScript& logo = world.Global("Scripts/LogoMainLogic");
  login.ShowMainLogin();  // not loaded yet
  // This sound is declared as one that does not exist; the others must play all the same, and the
  // missing one stays out of the list below.
  world.sounds.missing = {"Tonvel -Wind"};
  world.game.module = Vornesk::GameModule_Logo;
  logo.BeCalled_OnAfterSceneLoaded();
  login.OnAfterSceneLoaded();
  EXPECT_EQ(world.sounds.playing, (decltype(world.sounds.playing){"Tonvel -VideoSound"}));
  world.movies.Load("UI/UI_LoginScene_01.swf", 0, 0);
  login.OnScriptAfterSceneLoaded();
  login.ShowMainLogin();
  // The call before the movie was loaded left no trace. Loading the scene hides the screen, and
  // ShowMainLogin shows it.
  EXPECT_EQ(journal.All("UI/UI_LoginScene_01.swf"),
            (Lines{"Load(0, 0)", "SetNumber()", "SetVisible(false)", "SetVisible(true)"}));
  EXPECT_EQ(world.sounds.playing,
            (decltype(world.sounds.playing){"Tonvel -Engine", "Tonvel -Music", "Tonvel -ShipNoise"}));
}

TEST_F(LoginTest, AnErrorTakesTheInputOfTheScreenUntilItIsClosed) {
  LoadWindows();
  world.game.module = Vornesk::GameModule_Login;
  world.movies.Load("UI/UI_LoginScene_01.swf", 0, 0);
  login.OnScriptAfterSceneLoaded();
  journal.calls.clear();
  Command(login, "ErrorMsg", {"no such server"});
  Command(login, "CloseErrorWin");
  EXPECT_EQ(Calls("SetErrorInfo"), Lines{"no such server"});
  EXPECT_EQ(Calls("EnableInput"), (Lines{"false", "true", "true"}));  // a question may have been open, too
  Command(login, "LoadingLOGO", {"true"});
  EXPECT_EQ(journal.All("UI/UI_PromptScene_01.swf"), Lines{"Display_SetVisible(true)"});
}

TEST_F(LoginTest, AnyAnswerClosesTheQuestionWhetherToDeleteARole) {
  LoadWindows();
  world.game.module = Vornesk::GameModule_Login;
  world.movies.Load(characters, 0, 0);
  login.OnSelCharAfterSceneLoaded();
  for (const char* answer : {"deleteRole", "CloseErrorWin"}) {
    SCOPED_TRACE(answer);
    Command(login, "weatherDel", {1});
    EXPECT_EQ(journal.All(characters).back(), "EnableInput(false)");
    journal.calls.clear();
    Command(login, answer, {1});
    EXPECT_EQ(journal.All("UI/UI_PromptWindow_01.swf"), Lines{"Display_SetVisible(false)"});
    EXPECT_EQ(journal.All(characters).front(), "EnableInput(true)");
  }
}

TEST_F(LoginTest, ChoosingAHeroMovesHimAndTheView) {
  SetStage({"TieDan", "XuanYuanHuang", "SuRuoQin", "TianZui", "FeiChuan"});
  login.OnSelCharAfterSceneLoaded();
  // Names the heroes that move at full speed, and checks on the way that the particles of each run
  // at the speed of his movement.
  const auto moving = [&] {
    Lines heroes;
    for (const char* hero : {"TieDan", "XuanYuanHuang", "TianZui"}) {
      if (Hero(hero).traces.moveSpeed == 1) heroes.push_back(hero);
      EXPECT_EQ(Hero(hero).traces.moveSpeed, Hero(hero).traces.particleSpeed);
    }
    return heroes;
  };
  Hero("TianZui").traces = {.moveSpeed = 0, .particleSpeed = 0};
  EXPECT_EQ(moving(), Lines{});
  Command(login, "XuanYuanHuang");
  EXPECT_EQ(moving(), Lines{"XuanYuanHuang"});
  journal.calls.clear();
  Command(login, "TieDan");
  EXPECT_EQ(moving(), Lines{"TieDan"});
  // One event for each of the five figures on the stage, not just for the chosen hero.
  EXPECT_EQ(Calls("TriggerEvent"), Lines(5, "ToTieDan"));
  EXPECT_EQ(journal.All("XuanYuanHuang").back(), "SetEnabled(false)");  // his camera
  EXPECT_EQ(world.game.tracks.active.get(), Hero("TieDan").GetComponent<CAdventureCamera>());

  journal.calls.clear();
  // The same hero again causes no call at all. After ReturnUserCentre the choice is forgotten, so
  // the same command sends its five events once more.
  Command(login, "TieDan");
  EXPECT_TRUE(journal.calls.empty());
  Command(login, "ReturnUserCentre");
  EXPECT_EQ(Calls("OnLogout").size(), 1u);
  Command(login, "TieDan");
  EXPECT_EQ(Calls("TriggerEvent").size(), 5u);

  login.StartPerformTail();
  EXPECT_EQ(Calls("TriggerEvent").back(), "StartPlayingGame");

  Command(login, "TianZui");
  EXPECT_EQ(moving(), Lines{"TianZui"});
  EXPECT_EQ(journal.All("TieDan").back(), "SetEnabled(false)");
  EXPECT_EQ(Calls("PauseAllEffect").back(), "false");
}

struct CreationTest : StartTest {
  GlobalScript& script = world.Global("Scripts/MainScene_CreateCharacter");
  CreationTest() {
    LoadWindows();
    SetStage({"TieDan", "XuanYuanHuang", "SuRuoQin"});
    world.game.module = Vornesk::GameModule_CreateCharacter;
    // The windows, the figures and the module are in place before this call, whose own entries are
    // then cleared so that tests see only theirs.
    script.OnScriptAfterSceneLoaded();
    journal.calls.clear();
  }
  // Who was shown or hidden last: heroes that are on stage now.
  Lines OnStage() {
    Lines heroes;
    for (const char* hero : {"TieDan", "XuanYuanHuang", "SuRuoQin"}) {
      Lines shown;
      for (const Journal::Call& call : journal.calls) {
        if (call.who == hero && call.name == "SetVisible") shown.push_back(call.arguments);
      }
      // The last entry decides. A hero with no entry counts as not on stage, so the journal must
      // not be cleared between commands whose effects are to add up.
      if (!shown.empty() && shown.back() == "true") heroes.push_back(hero);
    }
    return heroes;
  }
};

TEST_F(CreationTest, ShowsTheHeroOfTheSelectedRole) {
  script.OnListRoleOk(1, "Yun", Vornesk::Profession_SuRuoQin, 7);
  EXPECT_EQ(journal.All(characters), (Lines{"SetInfoById(2, 7, Yun, 2)", "SetCreateToSelect(2, 2)",
                                            "SetInfoToLable(2)", "btnSetSelectInfo(2)"}));
  Command(script, "SelectRole", {"0"});
  EXPECT_EQ(OnStage(), Lines{});
  Command(script, "SelectRole", {"1"});
  EXPECT_EQ(OnStage(), Lines{"SuRuoQin"});
  Command(script, "XuanYuanHuang");
  EXPECT_EQ(OnStage(), Lines{"XuanYuanHuang"});
  const auto* camera = world.game.tracks.active.get();
  EXPECT_EQ(camera, Hero("XuanYuanHuang").GetComponent<CAdventureCamera>());
  Command(script, "TianZui");  // has no model here
  EXPECT_EQ(OnStage(), Lines{});
  EXPECT_EQ(world.game.tracks.active.get(), camera);
  EXPECT_EQ(journal.All("XuanYuanHuang").back(), "TriggerEvent(BeSelected)");

  world.game.roles[1] = {"Yun", Vornesk::Profession_SuRuoQin};
  Command(script, "deleteRole", {1});
  Command(script, "SelectRole", {"1"});  // an empty place
  EXPECT_EQ(OnStage(), Lines{});
}

TEST_F(CreationTest, MakesPlaysAndDeletesARole) {
  Command(script, "applyRole", {0, "Yun", "3"});
  // The last value is the place: 3 is in use by now, while the first value differs, 0 and then 1.
  // The place may come as text or as a number.
  Command(script, "applyRole", {1, "Lan", "3"});  // the slot is taken
  Command(script, "applyRole", {1, "Lan", 1});
  script.SetToSelect();
  EXPECT_EQ(Calls("btnSetSelectInfo"), Lines{"1"});
  // All three requests reach the service, also the refused one.
  EXPECT_EQ(Calls("CreateRole"), (Lines{"Yun, 0, 3", "Lan, 1, 3", "Lan, 1, 1"}));
  Command(script, "GotoPlaying", {"2"});
  EXPECT_EQ(world.game.played, 2);

  journal.calls.clear();
  Command(script, "weatherDel", {2});
  Command(script, "deleteRole", {2, "contents"});
  Command(script, "deleteRole", {2, "contents"});  // gone already
  EXPECT_EQ(journal.All("UI/UI_PromptWindow_01.swf"),
            (Lines{"setString(deleteRole)", "setInt(2)", "Display_SetVisible(true)",
                   "Display_SetVisible(false)", "Display_SetVisible(false)"}));
  // Each deleteRole gives the input back, but only the first has something to clear: the second
  // sends neither ClearContNow nor SetROle.
  EXPECT_EQ(journal.All(characters),
            (Lines{"EnableInput(false)", "EnableInput(true)", "DelCreateToSelect(1, 1)",
                   "ClearContNow(contents)", "SetROle()", "EnableInput(true)", "DelCreateToSelect(1, 1)"}));
  EXPECT_FALSE(world.game.roles[2]);

  Command(script, "ExitSelectRole");
  EXPECT_EQ(Calls("ExitSelectRole").size(), 1u);
}

// Movies are loaded from outside: what they send is no reason to do anything else.
TEST_F(CreationTest, IgnoresWhatMoviesShouldNotSend) {
  // Each entry must be refused: a name that is no command, if only by the case of a letter; too
  // few values; or a value that is no whole number, is out of range or has something after it. A
  // lenient reading would turn "0;" and 0.5 into 0 and act on role 0.
  const std::pair<const char*, UiArguments> commands[] = {
      {"", {}},
      {"DeleteRole", {0}},
      {"OnLogout", {}},
      {"deleteRole", {}},
      {"deleteRole", {"0;"}},
      {"deleteRole", {0.5f}},
      {"weatherDel", {true}},
      {"GotoPlaying", {"nan"}},
      {"GotoPlaying", {"1e30"}},
      {"SelectRole", {"-1"}},
      {"applyRole", {4, "Yun", 1}},
      {"applyRole", {-1, "Yun", 1}},
      {"applyRole", {"TieDan", "Yun", 1}},
      {"applyRole", {0, "Yun"}},
      {"LoadingLOGO", {"perhaps"}},
      {"ErrorMsg", {}},
  };
  GlobalScript& login = world.Global("Scripts/LoginSceneDlg");
  for (const auto& [name, arguments] : commands) {
    SCOPED_TRACE(name);
    journal.calls.clear();
    Command(login, name, arguments);
    EXPECT_EQ(journal.All(), Lines{});
    Command(script, name, arguments);
    EXPECT_EQ(journal.All(), Lines{"TriggerEvent(BeSelected)"});  // as for every button
  }
}

TEST_F(StartTest, AHeroSlowsDownAndTheNextCameraStarts) {
  Figure& hero = world.Put<Figure>("XuanYuanHuang", Vector3(0));
  // The property puts "Own" in the second place of the cycle, between the two cameras named for
  // TieDan.
  hero.exposed["PathCamera02"] = "Own";
  for (const char* camera : {"PathCamera_TieDan01", "Own", "PathCamera_TieDan03"})
    world.Put<Route>(camera, Vector3(0));
  hero.Attach("Scripts/MainScene_CreateCharacter_Player");
  // step is the length of a frame. With 0.1875 the speed loses 0.375 a frame: 1, 0.625, 0.25, then
  // -0.125, which becomes 0 and starts the camera. The other three of the six frames change
  // nothing.
  const auto slowDown = [&](float step, int frames) {
    journal.calls.clear();
    world.clock.step = step;
    hero.Call([](Script& script) { script.OnAnimationEvent("SlowStop", 0); });
    for (int i = 0; i < frames; ++i) hero.Call([](Script& script) { script.OnThink(); });
  };
  // The fourth round starts the first camera again: after three they repeat.
  for (const char* camera : {"PathCamera_TieDan01", "Own", "PathCamera_TieDan03", "PathCamera_TieDan01"}) {
    slowDown(0.1875f, 6);
    EXPECT_EQ(Calls("SetParticleSpeed"), (Lines{"0.625", "0.25", "0"}));
    EXPECT_EQ(journal.All(camera), Lines{"Start()"});
  }
  // 1 - 0.5 - 0.5 is exactly 0, and the camera starts only when the speed would fall below it.
  slowDown(0.25f, 3);  // lands on 0 without passing it
  EXPECT_EQ(hero.traces.moveSpeed, 0);
  EXPECT_TRUE(Calls("Start").empty());
}

TEST_F(StartTest, TheViewFliesAlongTheLoginPath) {
  Thing& screen = world.Add("screen");
  screen.Attach("Scripts/LoginSceneLogicNew");
  // Without the thing called PathCamera the script does nothing, not even load the path's XML.
  world.Load();  // without the path
  EXPECT_TRUE(journal.calls.empty());
  world.Put<Route>("PathCamera", Vector3(1, 2, 3));
  world.Load();
  EXPECT_EQ(journal.All(),
            (Lines{"LoadPath(UI/XML/CharacterCameraPath.xml)", "Start()", "AttachTo(PathCamera)",
                   "SetRotation((1, 0, 0), (0, 0, 1))", "SetPosition((1, 2, 3))"}));
}

// The same question has another answer in another script.
TEST_F(StartTest, ScriptsAnswerByTheirScene) {
  GlobalScript& logo = world.Global("Scripts/LogoMainLogic");
  GlobalScript& game = world.Global("Scripts/GameScript");
  constexpr std::string_view scene = "Scenes\\LoginScence\\Login.scene";
  EXPECT_EQ(game.OnGetGameModule(scene), Vornesk::GameModule_Logo);
  EXPECT_EQ(world.Global("Scripts/LoginSceneDlg").OnGetGameModule(scene), Vornesk::GameModule_Login);
  world.showLoadingMap = false;
  logo.BeCalled_UnLoadSceneCG();  // none is loaded
  logo.BeCalled_LoadSceneCG("UI/Move_ShenJiang_01.swf");
  // A loaded film makes the logo script say yes; GameScript, asked at the same moment, says no.
  EXPECT_TRUE(logo.CanShowLoadingMap());
  EXPECT_FALSE(game.CanShowLoadingMap());
  logo.BeCalled_UnLoadSceneCG();
  EXPECT_FALSE(logo.CanShowLoadingMap());
  world.showingCG = true;
  logo.BeCalled_UnLoadSceneCG();
  // No film is loaded by now, but world.showingCG still makes the answer yes.
  EXPECT_TRUE(logo.CanShowLoadingMap());
  logo.BeCalled_LoadSceneCG("UI/Move_ShenJiang_01.swf");
  logo.HideSceneCG();
  EXPECT_FALSE(logo.CanShowLoadingMap());
  EXPECT_EQ(Calls("SetVisible").back(), "false");
}

}  // namespace
