// Missions on the screen: a dialog offers one or closes it, and a caption names the current one.
#include "client/Client.h"
#include "client/GlobalScript.h"
#include "client/SharedTable.h"
#include "framework/Movies.h"
#include "framework/Registry.h"
#include "framework/Windows.h"

namespace {

// Switches the screen between a mission dialog and a caption, and keeps the mission on offer in
// client.shared.curShowMissionID. ShowCanAcceptMission stores that id, and the MissionScene_agree
// command reads it later, so the offer has to come before the agreement. Commands from the movies
// come in through OnExternalInterfaceCall and are looked up in m_commands, while the other
// overrides push texts, button states and visibility out to the movies.
class MissionScence : public GlobalScript {
 public:
  using GlobalScript::GlobalScript;

  void OnAfterSceneLoaded() override {
    client.shared.curShowMissionID = 100;  // the last scene's is no longer on offer
    ShowMovie(client, MissionDialog, false);
    ShowMovie(client, MissionCaption, true);
  }
  void OnExternalInterfaceCall(std::string_view, std::string_view command,
                               const UiArguments& arguments) override {
    Obey(m_commands, command, arguments);
  }

  void InitMainMission(int) override {
    // Set here as well, because ShowCanAcceptMission returns without storing an id when
    // IsHaveMission is already true for 100.
    client.shared.curShowMissionID = 100;
    ShowCanAcceptMission(100);
    // Comes last, since the offer above may have shown the caption; its name and button state stay
    // filled in.
    ShowMovie(client, MissionCaption, false);
  }
  void ShowCanAcceptMission(int mission) override {
    // Leaves the current offer, its id and the caption as they were.
    if (client.game.IsHaveMission(mission)) return;
    SetMissionBtnState(1);
    client.shared.curShowMissionID = mission;
    client.game.SetShowMissionID(mission);
    InvokeOnMovie(client, MissionCaption, "SetTxt_MissionName", {client.game.GetMissionName(mission)});
    ShowMovie(client, MissionCaption, true);
  }

  void SetAccetpMission(const std::string& text, const std::string& caption) override {
    InvokeOnMovie(client, MissionDialog, "SetMissionText", {text});
    InvokeOnMovie(client, MissionCaption, "SetMissionCaptionText", {caption});
    SetMissionBtnState(3);
    InvokeOnMovie(client, MissionDialog, "Setvisable", {1});
    // Hides the dialog after its text is set, so the new text is already there when ShowOnHide
    // brings the dialog up.
    ShowDialog(false);
  }
  void SetComplateMission(const std::string& text) override { ShowMission(text); }
  void ShowMission(const std::string& text) override {
    InvokeOnMovie(client, MissionDialog, "SetMissionText", {text});
    InvokeOnMovie(client, MissionDialog, "Setvisable", {0});
    ShowDialog(true);
  }

  void OnMissionDone(int) override { SetMissionBtnState(1); }
  void SetMissionBtnState(int state) override {
    InvokeOnMovie(client, MissionCaption, "SetMissionState", {state});
  }
  // Unlike ShowDialog, this and ShowOnHide switch the dialog alone; the caption and the city's
  // display keep their state.
  void SetHide() override { ShowMovie(client, MissionDialog, false); }
  void ShowOnHide() override { ShowMovie(client, MissionDialog, true); }

 private:
  // The dialog takes the place of the caption and of the city's display.
  void ShowDialog(bool shown) {
    ShowMovie(client, MissionDialog, shown);
    ShowMovie(client, MissionCaption, !shown);
    ShowMovie(client, SafeMain, !shown);
  }

  const Commands m_commands = {
      {"MissionScene_finish", [this](const UiArguments&) { client.game.ComplateMission(0); }},
      {"MissionScene_close", [this](const UiArguments&) { ShowDialog(false); }},
      {"MissionScene_agree",
       [this](const UiArguments&) {
         // Accepts whatever id was stored last: 100 from the scene's start, or that of a later
         // offer.
         client.game.AcceptMission(client.shared.curShowMissionID);
         ShowMovie(client, MissionCaption, false);
       }},
      {"GotodoMission",
       [this](const UiArguments&) {
         InvokeOnMovie(client, MissionCaption, "SetMissionCaptionText", {"", "123123"});
       }},
      {"ErrorMsg", [this](const UiArguments& error) { ShowError(client, error.Text(1)); }},
      {"CloseErrorWin", [this](const UiArguments&) { ::SetMsgBoxVisble(client, false); }},
  };
};

const MixedScripts missionScence = {{"Scripts/MissionScence", Alone<MissionScence>{}}};

}  // namespace
