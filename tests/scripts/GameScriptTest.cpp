/*
 * Tests the global game script and the free functions around it: shared windows, the input they
 * take, captions, the opening film, the choice of module, lookup tables and the tower. Most tests
 * load a window or set the module, call the script as the engine would, and then read either the
 * journal or the state in playing. A recurring rule is that whoever takes the input gives back no
 * more than it took, also when windows, cut-scenes and scenes end in an unusual order.
 */
#include "client/GlobalScript.h"
#include "client/SharedTable.h"
#include "framework/GameDefine.h"
#include "framework/Windows.h"
#include "framework/scene/CutScene.h"
#include "headless/world/Taken.h"
#include "tests/Fixture.h"

namespace {

struct GameScriptTest : Fixture {
  GlobalScript& script = world.Global("Scripts/GameScript");
  const Playing& playing = world.game.playing;
};

TEST_F(GameScriptTest, ASharedWindowTakesTheInputWhileItIsShown) {
  // Showing a window that has not been loaded must not take the input, because nobody could close
  // it.
  SetMsgBoxVisble(world.client, true);  // not loaded yet
  EXPECT_TRUE(playing.input);
  script.OnLoadMsgBox();
  script.OnLoadPormpMsgBox();
  EXPECT_TRUE(playing.input);
  SetPrompMsgBoxVisble(world.client, true);
  ShowError(world.client, "wrong name");
  EXPECT_EQ(Calls("SetErrorInfo"), Lines{"wrong name"});
  // One window takes all three kinds of input together: the player's, the windows' and the input
  // map.
  EXPECT_FALSE(playing.input || playing.uisInput || playing.inputMap);
  // Windows are not counted. Closing either one returns the input, even with the other still open.
  script.CloseErrorWin();  // the question is still open, and yet:
  EXPECT_TRUE(playing.input && playing.uisInput && playing.inputMap);
  ShowError(world.client, "again");
  // An unload must do what closing would have done, as the window can no longer be closed. After
  // it, a late error finds no window and takes nothing.
  script.OnUnLoadMsgBox();  // while it shows
  EXPECT_TRUE(playing.input);
  ShowError(world.client, "late");
  EXPECT_TRUE(playing.input);
}

TEST_F(GameScriptTest, AWindowThatIsUnloadedGivesBackOnlyWhatItHasTaken) {
  script.OnInitNetConnect();
  script.OnLoadMsgBox();
  script.OnLoadPormpMsgBox();
  ShowError(world.client, "closed again");
  script.CloseErrorWin();
  // The input is now held by something other than the windows, all of which are closed. Unloading
  // them must leave it off.
  SetPlayerInput(world.client, false);  // a cut-scene
  script.OnUnNetConnect();
  script.OnUnLoadMsgBox();
  EXPECT_FALSE(playing.input);
  // Here the window is open when it is unloaded, so this time the input does come back.
  SetPrompMsgBoxVisble(world.client, true);
  script.OnUnLoadPormpMsgBox();
  EXPECT_TRUE(playing.input);
}

TEST_F(GameScriptTest, AWindowThatClosesInACutSceneLeavesTheInputToItsEnd) {
  script.OnInitNetConnect();
  // Hiding the main display stands for the cut-scene and takes the player's input. The connection
  // window opens and closes within it and may return only the input of the windows.
  SetVisiableOfMainUI(world.client, false);
  for (const bool talks : {false, true}) {
    // The second round repeats this while a dialogue runs, which must make no difference.
    if (talks) PlayDialogue(world.Add("actor"), 1);
    script.OpenNetUI(true);
    script.SetNetConnetVisble(false);
    EXPECT_FALSE(playing.input);
    EXPECT_TRUE(playing.uisInput);
  }
  SetVisiableOfMainUI(world.client, true);
  EXPECT_TRUE(playing.input);
}

TEST_F(GameScriptTest, TheInputIsThatOfTheCurrentModule) {
  world.shared.mainLogin = world.movies.Load("login", 0, 0);
  world.shared.mainCreatCharacter = world.movies.Load("characters", 0, 0);
  // Clears the journal before each change of module, so each answer holds only the calls for that
  // module, in order.
  const auto inputs = [&](Vornesk::GameModule module) {
    journal.calls.clear();
    world.game.module = module;
    OnShowModuleWindow(world.client, true);
    return journal.All();
  };
  EXPECT_EQ(inputs(Vornesk::GameModule_Logo), Lines{});
  // At the login both movies lose their input, during character creation only the second does. The
  // text is the same for both, so the receivers are checked separately.
  EXPECT_EQ(inputs(Vornesk::GameModule_Login), Lines(2, "EnableInput(false)"));
  EXPECT_EQ(journal.calls[0].who, "login");
  EXPECT_EQ(journal.calls[1].who, "characters");
  EXPECT_EQ(inputs(Vornesk::GameModule_CreateCharacter), Lines{"EnableInput(false)"});
  EXPECT_EQ(journal.calls[0].who, "characters");
  EXPECT_EQ(
      inputs(Vornesk::GameModule_PlayingCity),
      (Lines{"EnableCurrentShowingUisInput(false)", "SetInputEnabled(false)", "ShowInputMap(1, false)"}));
}

TEST_F(GameScriptTest, TheConnectionWindowLoadsOrOffersToConnectAgain) {
  script.OnInitNetConnect();
  journal.calls.clear();
  script.OpenNetUI(true);
  script.OpenNetUI(false);
  // Each opening shows the window first and then sets both panels, one on and the other off.
  // Setting only one would leave the panel of the previous use visible.
  EXPECT_EQ(journal.All("UI/UI_PromptScene_01.swf"),
            (Lines{"Display_SetVisible(true)", "OpenReNetPanl(false)", "OpenLoadPanl(true)",
                   "Display_SetVisible(true)", "OpenReNetPanl(true)", "OpenLoadPanl(false)"}));
  EXPECT_FALSE(playing.input);
}

TEST_F(GameScriptTest, WhatASceneHasTakenEndsWithIt) {
  Player();
  SetVisiableOfMainUI(world.client, false);
  SetPlayerOutOfScreen(world.client);
  OnLoadSubititleTitle(world.client, 71286, 3);
  Game& game = world.game;
  // Everything a scene might change is set away from its normal value by hand, in addition to what
  // the calls above took. Some flags are normally on and so are switched off here, the rest the
  // other way round.
  game.playing.view = game.moviesInput = false;
  game.playing.ridesTower = game.screenLocked = game.pause.holds = game.hidesHeight = true;
  world.Unload();
  // LeftByScene answers with text for what is still changed, so an empty answer means that the
  // unload restored it all.
  EXPECT_EQ(LeftByScene(world), "");
}

TEST_F(GameScriptTest, TheScreenEffectOfARevivalEndsWithItsScene) {
  Player().Use(gSkillID::Reborn);
  // The effect has to be seen running first, or its absence after the unload would prove nothing.
  world.Run(1);
  EXPECT_TRUE(playing.rebornEffect);
  world.Unload();
  EXPECT_FALSE(playing.rebornEffect);
}

TEST_F(GameScriptTest, CaptionsNeedALevel) {
  OnLoadSubititleTitle(world.client, 71286, 3);
  EXPECT_EQ(Calls("showTitle"), Lines{"71286, 3"});
  // Outside a level both functions only print a message. The count of showTitle stays at the one
  // call made before the change.
  world.game.module = Vornesk::GameModule_Login;
  OnLoadSubititleTitle(world.client, 71286, 3);
  OnUnLoadSubititleTitle(world.client);
  EXPECT_EQ(Calls("showTitle").size(), 1u);
  EXPECT_EQ(Calls("Print"), (Lines{"OnLoadSubititleTitle Fail no find playModule",
                                   "UnLoadSubititleTitle Fail no find playModule"}));
}

TEST_F(GameScriptTest, LogoAndFilmHoldTheFlagUntilTheyAreGone) {
  script.BeCalled_OnAfterSceneLoaded();
  script.BeCalled_LoadGameCG();
  EXPECT_TRUE(world.showingCG);
  // The logo is loaded first and hidden once the film starts, but it isn't unloaded until the
  // scene is.
  EXPECT_EQ(journal.All("UI/Logo.swf"), (Lines{"Load(0, 0)", "SetVisible(false)"}));
  script.BeCalled_UnLoadGameCG();
  EXPECT_FALSE(world.showingCG || world.shared.mainCG);
  script.OnAfterSceneUnloaded();
  EXPECT_FALSE(world.shared.mainLogo);
  // A second unload finds the pointer already cleared, so the total stays at two: the film and the
  // logo.
  script.BeCalled_UnLoadGameCG();  // nothing is left to unload
  EXPECT_EQ(Calls("Unload").size(), 2u);
}

TEST_F(GameScriptTest, ACommandEndsAnAutomaticWalk) {
  const auto command = [&](const char* name, UiArguments arguments) {
    script.OnExternalInterfaceCall("movie", name, arguments);
  };
  // With no player there is nobody to stop, and the command has to pass quietly.
  command("Exec_Script_Fun", {"CloseAutoPath"});  // without a player
  Player();
  journal.calls.clear();
  // Three near misses: a wrong argument, no argument at all, and the right argument under the
  // wrong command. None may touch the walk; only the exact pair sets the idle state.
  command("Exec_Script_Fun", {"OpenAutoPath"});
  command("Exec_Script_Fun", {});
  command("CloseAutoPath", {"CloseAutoPath"});
  EXPECT_EQ(Calls("SetState"), Lines{});
  command("Exec_Script_Fun", {"CloseAutoPath"});
  EXPECT_EQ(Calls("SetState"), Lines{std::to_string(Vornesk::kIdling)});
}

TEST_F(GameScriptTest, ChoosesTheModuleByTheExactPathOfTheScene) {
  EXPECT_EQ(script.OnGetGameModule("Scenes\\LoginScence\\Login.scene"), Vornesk::GameModule_Logo);
  // The same path with forward slashes is not recognised and falls back to the fight module, so
  // callers must pass backslashes.
  EXPECT_EQ(script.OnGetGameModule("Scenes/LoginScence/Login.scene"), Vornesk::GameModule_PlayingFight);
  EXPECT_EQ(script.OnGetGameModule("Scenes\\3_PT_JuJiDi\\3_PT_JuJiDi.scene"),
            Vornesk::GameModule_PlayingCity);
}

TEST_F(GameScriptTest, AnswersByLimitsAndTables) {
  // The limits belong to the upper grade: 90 already gives 2 and 150 already gives 4. The step
  // from 2 to 3 lies between them.
  EXPECT_EQ(script.FuBenevaluate(89.9f), 1);
  EXPECT_EQ(script.FuBenevaluate(90), 2);
  EXPECT_EQ(script.FuBenevaluate(149.9f), 3);
  EXPECT_EQ(script.FuBenevaluate(150), 4);

  EXPECT_EQ(script.GetHighLevelEquipModel(1, 25100), 2047);
  // An item of another profession and a profession outside the table both give -1 instead of a
  // model.
  EXPECT_EQ(script.GetHighLevelEquipModel(0, 21100), -1);  // another profession's
  EXPECT_EQ(script.GetHighLevelEquipModel(3, 31100), -1);
  EXPECT_EQ(script.GetHighLevelEquipModel(-1, 11100), -1);

  // Of the three languages tried, only one creates a font configuration.
  for (int language : {0, 4, 5}) script.OnInitLanguageConfig(language);
  EXPECT_EQ(Calls("CreateFontConfig"),
            Lines{"CH_TRA, UI/Localization/fonts_tr.swf, Fonts/Loading_chinesefan.fnt, 4, 50"});

  script.OnChangeNewCityModule(5);  // not in the city
  world.game.module = Vornesk::GameModule_PlayingCity;
  // Four changes lead to only two calls, so some module numbers are ignored even in the city.
  for (int module : {5, 0, 2, 1}) script.OnChangeNewCityModule(module);
  EXPECT_EQ(Calls("ChangeNewCityModule"), (Lines{"true", "false"}));
}

TEST_F(GameScriptTest, ReturnsAPlayerToWhereItsSceneIsEntered) {
  struct Case {
    int scene;
    float x;
    const char* panel;  // and its page, 0 for none
  };
  const Vector3 start(1, 2, 3);
  // Only the last row, scene 281, returns the player to this point, which is why it expects x 7.
  // The other rows have fixed places.
  world.game.leftCityAt = {7, 8, 9};
  Hero& player = Player(start);
  const Vector3 facing = player.direction;
  for (const Case& row : std::initializer_list<Case>{{321, -2545.519f, "23, 2"},
                                                     {325, -2545.519f, "23, 2"},  // the tenth of its page
                                                     {161, -2545.519f, "23, 3"},
                                                     {454, -2545.519f, "23, 12"},
                                                     {155, -2545.519f, "23, 1"},
                                                     {467, -2545.519f, "23, 4"},
                                                     {466, -2545.519f, "23, 12"},
                                                     {286, -919.8055f, "34, 0"},
                                                     {260, -919.8055f, "32, 0"},
                                                     {508, -919.8055f, "32, 0"},
                                                     {262, -1035.107f, "33, 0"},
                                                     {287, -130.9177f, "36, 0"},
                                                     {281, 7, "32, 0"}}) {
    SCOPED_TRACE(row.scene);
    EXPECT_TRUE(script.UpdateLocalPlayerPosAndDir(player, 1, row.scene));
    EXPECT_EQ(player.position.x, row.x);
    // The journal grows with each row, so the last entry is the one of this scene.
    EXPECT_EQ(Calls("OpenChildOfSafeMainUI").back(), row.panel);
  }
  EXPECT_EQ(player.direction, facing);

  player.position = start;
  // Scene 101 has no entry, and scene 321 has one but comes with 0 instead of 1 before it. Both
  // are refused without moving the player.
  EXPECT_FALSE(script.UpdateLocalPlayerPosAndDir(player, 1, 101));
  EXPECT_FALSE(script.UpdateLocalPlayerPosAndDir(player, 0, 321));
  EXPECT_EQ(player.position, start);
}

TEST_F(GameScriptTest, CarriesThePlayerToTheNextLayerOfTheTower) {
  Hero& player = Player();
  world.Add("Trigger12");
  world.movies.Load("UI/UI_MainUi_01.swf", 0, 0);
  world.shared.Scene286ScripsControl = true;
  // The trigger, the movie and the flag are all there, so the missing preparation alone holds this
  // call back.
  script.OnEnterNewLayerCallBack(12);  // the tower has not been prepared
  EXPECT_EQ(Calls("SetHp"), Lines{});

  // Called for its effect: asking for the prefabs of scene 286 prepares the tower, although the
  // answer is empty.
  EXPECT_EQ(script.GetPreLoadPrefabsBySceneId(286), "");
  script.OnEnterNewLayerCallBack(12);
  EXPECT_EQ(Calls("SetHp"), Lines{"2500"});
  EXPECT_EQ(Calls("SetArmour"), Lines{"400"});
  // Health and armour are set at once, the move to the layer waits. Nothing is shown after 2.9
  // seconds, everything after 3.1, so the delay is about three seconds.
  world.Run(2.9f);
  EXPECT_EQ(Calls("ShowSceneDlg"), Lines{});
  world.Run(0.2f);
  EXPECT_EQ(Calls("ShowSceneDlg"), Lines{"70672, 70772, -1"});
  EXPECT_EQ(player.position, Vector3(0, 0, 2440));
  EXPECT_EQ(Calls("SetEndlessTowerLayer"), Lines{"12"});
  EXPECT_EQ(Calls("OnResetPlayTime"), Lines{"90"});
  EXPECT_EQ(Calls("MyTriggerAllTargets").size(), 1u);

  script.OnEnterNewLayerCallBack(13);
  // The flag is read again when the delay is over. Switched off in the meantime, it cancels the
  // move, and the player stays where layer 12 put him.
  world.shared.Scene286ScripsControl = false;  // the run ends meanwhile
  world.Run(4);
  EXPECT_EQ(player.position, Vector3(0, 0, 2440));
}

}  // namespace
