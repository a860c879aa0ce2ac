/*
 * Checks how the scripts for the map, missions, errors and dialogues show and hide movies, and
 * when they take or give back the player's input. On() clears the journal, runs a callback and
 * turns what the journal then holds into short lines; Send() uses it for commands as a movie would
 * send them. The journal keeps its content afterwards, so Calls() may still look at it. The last
 * test follows a film through its events up to its removal.
 */
#include "client/SharedTable.h"
#include "framework/Movies.h"
#include "scripts/Module_GamePlaying.h"
#include "tests/Fixture.h"

namespace {

struct LevelScreensTest : Fixture {
  LevelScreensTest() {
    for (std::string_view movie : {BigMap, MissionCaption, MissionDialog, SafeMain})
      world.movies.Load(movie, 0, 0);
    // The panel is reached through a variable that scripts share, and not by its movie's name, so
    // the fixture has to set it as well.
    world.shared.RolePanleMenu = world.movies.Load("role panel", 0, 0)->GetVariableValue("_root");
    journal.calls.clear();
  }
  // What the script does then, with the movie or the service that each call goes to.
  template <class Callback>
  Lines On(Callback callback) {
    journal.calls.clear();
    callback();
    Lines lines;
    for (const Journal::Call& call : journal.calls) {
      // Display_SetVisible becomes "shown" or "hidden", any other call keeps its name and
      // arguments. Receivers without an entry in names, such as game, appear under their own name.
      const bool shows = call.name == "Display_SetVisible";
      const std::string what = shows ? (call.arguments == "true" ? "shown" : "hidden")
                                     : fmt::format("{}({})", call.name, call.arguments);
      lines.push_back(fmt::format("{} {}", names.contains(call.who) ? names.at(call.who) : call.who, what));
    }
    return lines;
  }
  Lines Send(Script& script, std::string_view command, const UiArguments& arguments = {}) {
    return On([&] { script.OnExternalInterfaceCall("", command, arguments); });
  }
  const std::map<std::string, std::string, std::less<>> names = {{std::string(BigMap), "map"},
                                                                 {std::string(MissionCaption), "caption"},
                                                                 {std::string(MissionDialog), "dialog"},
                                                                 {std::string(SafeMain), "city"}};
};

TEST_F(LevelScreensTest, TheBigMapOpensAndClosesWithItsPanel) {
  Script& script = world.Global("Scripts/Fighting");
  EXPECT_EQ(Send(script, "OpenBigMap"), (Lines{"map shown", "game ShowInput(true)"}));
  EXPECT_EQ(Send(script, "OpenRolePanle"), Lines{"role panel shown"});
  // Closing the map hides the panel too; ChangeSence and GotoFB_05 below touch only the map and
  // leave the input as it is.
  EXPECT_EQ(Send(script, "CloseBigMap"), (Lines{"map hidden", "role panel hidden", "game ShowInput(false)"}));
  EXPECT_EQ(Send(script, "ChangeSence"), Lines{"map hidden"});
  EXPECT_EQ(Send(script, "GotoFB_05"),
            (Lines{"game LoadScene(Scenes/PellumTest/Pellum_test.vscene)", "map hidden"}));
  EXPECT_EQ(Send(script, "Exit"), Lines{});
  world.movies.UnloadAll();
  // With the movies gone the calls to them drop out, while the call for the input still comes.
  EXPECT_EQ(Send(script, "CloseBigMap"), Lines{"game ShowInput(false)"});
}

TEST_F(LevelScreensTest, AMissionIsOfferedAcceptedAndClosed) {
  GlobalScript& script = world.Global("Scripts/MissionScence");
  EXPECT_EQ(On([&] { script.OnAfterSceneLoaded(); }), (Lines{"dialog hidden", "caption shown"}));
  EXPECT_EQ(On([&] { script.ShowCanAcceptMission(7); }),
            (Lines{"caption SetMissionState(1)", "game SetShowMissionID(7)",
                   "caption SetTxt_MissionName(mission 7)", "caption shown"}));
  // The command carries no number: 7 comes from the offer before it.
  EXPECT_EQ(Send(script, "MissionScene_agree"), (Lines{"game AcceptMission(7)", "caption hidden"}));
  EXPECT_EQ(On([&] { script.ShowCanAcceptMission(7); }), Lines{});  // the player has it

  // ShowMission and SetComplateMission must do the same, so both are held against one list.
  const Lines offered = {"dialog SetMissionText(go)", "dialog Setvisable(0)", "dialog shown",
                         "caption hidden", "city hidden"};
  EXPECT_EQ(On([&] { script.ShowMission("go"); }), offered);
  EXPECT_EQ(On([&] { script.SetComplateMission("go"); }), offered);
  EXPECT_EQ(Send(script, "MissionScene_finish"), Lines{"game ComplateMission(0)"});
  EXPECT_EQ(Send(script, "MissionScene_close"), (Lines{"dialog hidden", "caption shown", "city shown"}));
  EXPECT_EQ(On([&] { script.SetAccetpMission("go", "north"); }),
            (Lines{"dialog SetMissionText(go)", "caption SetMissionCaptionText(north)",
                   "caption SetMissionState(3)", "dialog Setvisable(1)", "dialog hidden", "caption shown",
                   "city shown"}));
  EXPECT_EQ(Send(script, "MissionScene_next"), Lines{});

  // Five calls while the list of missions is empty, but one as soon as it has an entry: then the
  // caption is just hidden.
  EXPECT_EQ(On([&] { script.InitMainMission(0); }).size(), 5u);
  world.game.missions = {100};
  EXPECT_EQ(On([&] { script.InitMainMission(0); }), Lines{"caption hidden"});
}

TEST_F(LevelScreensTest, AMissionTellsAnErrorUntilThePlayerClosesIt) {
  // The box that shows errors has to be loaded first.
  world.Global("Scripts/GameScript").OnLoadMsgBox();
  Script& script = world.Global("Scripts/MissionScence");
  Send(script, "ErrorMsg", {"the bag is full"});
  EXPECT_EQ(Calls("SetErrorInfo"), Lines{"the bag is full"});
  EXPECT_FALSE(world.game.playing.input);
  Send(script, "CloseErrorWin");
  EXPECT_TRUE(world.game.playing.input);
}

TEST_F(LevelScreensTest, ADungeonMayEndWithADialogue) {
  GlobalScript& script = world.Global("Scripts/GameFightMoudleScript");
  EXPECT_EQ(On([&] { EXPECT_TRUE(script.OnExit_PlayDialogue(5)); }),
            (Lines{"playing ShowCurrentShowingUIs(false)", "dialogues ShowDialogueUI(5)"}));
}

TEST_F(LevelScreensTest, AFilmHoldsTheInputUntilItIsOver) {
  GlobalScript& none = world.Global("Scripts/Module_GamePlaying");
  // Without a film, none of the three events causes a call.
  EXPECT_EQ(On([&] {
              none.OnAfterSceneLoaded();
              none.OnReceiveSceneCGEvent(0);
              none.OnClickTick();
            }),
            Lines{});

  const PlayingModule withFilm = {.beginsWithFilm = true};
  Module_GamePlaying script(world.Add("level"), withFilm);
  const std::string film(script.GetPlayCGName("").second);
  script.OnAfterSceneLoaded();
  script.OnClickTick();  // too early
  // Until the film is over a click does nothing: the movie is still loaded, with input and screens
  // off.
  EXPECT_FALSE(world.game.playing.input || world.game.playing.uisShown);
  EXPECT_NE(world.movies.Find(film), nullptr);
  // The end of the film gives back input and screens but only hides the movie; the click after it
  // unloads it.
  script.OnReceiveSceneCGEvent(0);
  EXPECT_TRUE(world.game.playing.input && world.game.playing.uisShown);
  EXPECT_EQ(Calls("SetVisible"), Lines{"false"});  // the film
  EXPECT_EQ(On([&] { script.OnClickTick(); }), Lines{film + " Unload()"});
}

}  // namespace
