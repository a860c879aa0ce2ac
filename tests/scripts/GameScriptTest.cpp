#include "client/GlobalScript.h"
#include "framework/Windows.h"
#include "tests/Fixture.h"

namespace {

struct GameScriptTest : Fixture {
  GlobalScript& script = world.Global("Scripts/GameScript");
  const Playing& playing = world.game.playing;
};

TEST_F(GameScriptTest, ASharedWindowTakesTheInputWhileItIsShown) {
  SetMsgBoxVisble(world.client, true);  // not loaded yet
  EXPECT_TRUE(playing.input);
  script.OnLoadMsgBox();
  script.OnLoadPormpMsgBox();
  EXPECT_TRUE(playing.input);
  SetPrompMsgBoxVisble(world.client, true);
  ShowError(world.client, "wrong name");
  EXPECT_EQ(Calls("SetErrorInfo"), Lines{"wrong name"});
  EXPECT_FALSE(playing.input || playing.uisInput || playing.inputMap);
  script.CloseErrorWin();  // the question is still open, and yet:
  EXPECT_TRUE(playing.input && playing.uisInput && playing.inputMap);
  script.OnUnLoadMsgBox();
  ShowError(world.client, "late");
  EXPECT_TRUE(playing.input);
}

TEST_F(GameScriptTest, TheInputIsThatOfTheCurrentModule) {
  world.shared.mainLogin = world.movies.Load("login", 0, 0);
  world.shared.mainCreatCharacter = world.movies.Load("characters", 0, 0);
  const auto inputs = [&](Vornesk::GameModule module) {
    journal.calls.clear();
    world.game.module = module;
    OnShowModuleWindow(world.client, true);
    return journal.All();
  };
  EXPECT_EQ(inputs(Vornesk::GameModule_Logo), Lines{});
  EXPECT_EQ(inputs(Vornesk::GameModule_Login), Lines{"EnableInput(false)"});
  EXPECT_EQ(journal.calls[0].who, "login");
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
  EXPECT_EQ(journal.All("UI/UI_PromptScene_01.swf"),
            (Lines{"Display_SetVisible(true)", "OpenReNetPanl(false)", "OpenLoadPanl(true)",
                   "Display_SetVisible(true)", "OpenReNetPanl(true)", "OpenLoadPanl(false)"}));
  EXPECT_FALSE(playing.input);
}

TEST_F(GameScriptTest, LogoAndFilmHoldTheFlagUntilTheyAreGone) {
  script.BeCalled_OnAfterSceneLoaded();
  script.BeCalled_LoadGameCG();
  EXPECT_TRUE(world.showingCG);
  EXPECT_EQ(journal.All("UI/Logo.swf"), (Lines{"Load(0, 0)", "SetVisible(false)"}));
  script.BeCalled_UnLoadGameCG();
  EXPECT_FALSE(world.showingCG || world.shared.mainCG);
  script.OnAfterSceneUnloaded();
  EXPECT_FALSE(world.shared.mainLogo);
  script.BeCalled_UnLoadGameCG();  // nothing is left to unload
  EXPECT_EQ(Calls("Unload").size(), 2u);
}

TEST_F(GameScriptTest, ACommandEndsAnAutomaticWalk) {
  const auto command = [&](const char* name, UiArguments arguments) {
    script.OnExternalInterfaceCall("movie", name, arguments);
  };
  command("Exec_Script_Fun", {"CloseAutoPath"});  // without a player
  Player();
  journal.calls.clear();
  command("Exec_Script_Fun", {"OpenAutoPath"});
  command("Exec_Script_Fun", {});
  command("CloseAutoPath", {"CloseAutoPath"});
  EXPECT_EQ(Calls("SetState"), Lines{});
  command("Exec_Script_Fun", {"CloseAutoPath"});
  EXPECT_EQ(Calls("SetState"), Lines{std::to_string(Vornesk::kIdling)});
}

TEST_F(GameScriptTest, ChoosesTheModuleByTheExactPathOfTheScene) {
  EXPECT_EQ(script.OnGetGameModule("Scenes\\LoginScence\\Login.scene"), Vornesk::GameModule_Logo);
  EXPECT_EQ(script.OnGetGameModule("Scenes/LoginScence/Login.scene"), Vornesk::GameModule_PlayingFight);
  EXPECT_EQ(script.OnGetGameModule("Scenes\\3_PT_JuJiDi\\3_PT_JuJiDi.scene"),
            Vornesk::GameModule_PlayingCity);
}

}  // namespace
