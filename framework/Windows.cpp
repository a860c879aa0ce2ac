/*
 * Shows and hides the shared windows and switches the current module's input the opposite way.
 * SetVisible is the common path: it changes the window, records it as the input taker and calls
 * OnShowModuleWindow. The remaining functions pass captions, player input and scene changes to the
 * playing or city module, if there is one.
 */
#include "framework/Windows.h"

#include "client/Client.h"
#include "client/SharedTable.h"

void OnShowModuleWindow(Client& client, bool shown) {
  const bool input = !shown;
  switch (client.game.GetCurrentGameModule()) {
    case Vornesk::GameModule_Login:  // has both screens
      if (client.shared.mainLogin) client.shared.mainLogin->EnableInput(input);
      // Login goes on to switch the character screen as well; character creation starts here and
      // leaves the login screen alone.
      [[fallthrough]];
    case Vornesk::GameModule_CreateCharacter:
      if (client.shared.mainCreatCharacter) client.shared.mainCreatCharacter->EnableInput(input);
      break;
    case Vornesk::GameModule_PlayingCity:
    case Vornesk::GameModule_PlayingFight:
      if (GamePlayingModule* module = client.game.GetGamePlayingModule()) {
        module->EnableCurrentShowingUisInput(input);
        // Closing a window in a cut-scene gives true && !true, so the module's input stays off,
        // while the open UIs and the input map are still switched on.
        module->SetInputEnabled(input && !client.shared.InCutScene());  // whose end gives it back
        module->ShowInputMap(Vornesk::ETypeVirtualInputMap_ModeUI, input);
      }
      break;
    case Vornesk::GameModule_Logo:
      break;
  }
}

static void SetVisible(Client& client, UiMovieValue* window, bool visible) {
  // Leaves before the input is touched; otherwise a window that isn't there could take the input
  // with nothing on screen to close.
  if (!window) return;
  window->Display_SetVisible(visible);
  // UnloadWindow compares against this to tell whether its window holds the input.
  client.shared.inputTaker = visible ? window : nullptr;
  OnShowModuleWindow(client, visible);
}

void UnloadWindow(Client& client, UiMovie* movie, UiMovieValue* root) {
  // Has to come before the unload, as hiding still calls the window's root.
  if (root && root == client.shared.inputTaker.get()) SetVisible(client, root, false);
  client.movies.Unload(movie);
}

void SetNetConnetVisble(Client& client, bool visible) {
  SetVisible(client, client.shared.PromptSceneMenu.get(), visible);
}

void SetMsgBoxVisble(Client& client, bool visible) {
  SetVisible(client, client.shared.ErrorWinMenu.get(), visible);
}

void SetPrompMsgBoxVisble(Client& client, bool visible) {
  SetVisible(client, client.shared.PromptWindowMenu.get(), visible);
}

void ShowError(Client& client, const std::string& text) {
  if (client.shared.ErrorWinMenu) client.shared.ErrorWinMenu->Invoke("SetErrorInfo", {text});
  // Comes after the text, so the window doesn't appear with an earlier message.
  SetMsgBoxVisble(client, true);
}

void SetPlayerInput(Client& client, bool on) {
  GamePlayingModule* module = client.game.GetGamePlayingModule();
  if (!module) return;
  module->EnableCurrentShowingUisInput(on);
  // Doesn't ask about a cut-scene, unlike OnShowModuleWindow, and leaves the input map as it is.
  module->SetInputEnabled(on);
}

void ShowSceneCaption(Client& client, int firstText, int secondText, int thirdText) {
  if (GamePlayingModule* module = client.game.GetGamePlayingModule())
    module->ShowSceneDlg(firstText, secondText, thirdText);
}

void OnLoadSubititleTitle(Client& client, int text, float seconds) {
  GamePlayingModule* module = client.game.GetGamePlayingModule();
  if (!module) return client.log.Print("OnLoadSubititleTitle Fail no find playModule");
  // A missing module is logged above, but a missing caption is passed over silently.
  if (UiMovieValue* caption = module->GetAndShowSubititleTitleUI())
    caption->Invoke("showTitle", {text, seconds});
}

void OnUnLoadSubititleTitle(Client& client) {
  GamePlayingModule* module = client.game.GetGamePlayingModule();
  if (!module) return client.log.Print("UnLoadSubititleTitle Fail no find playModule");
  module->UnLoadSubititleTitleUI();
}

void GoToSceneById(Client& client, int scene) {
  // Does nothing when there is no city module.
  if (GameCityModule* city = client.game.GetGameCityModule()) city->GoToSceneByIDInCity(scene);
}
