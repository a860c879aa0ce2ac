// What the client asks and tells scripts that belong to the game or to a scene as a whole. Each runs on an
// entity that stands in no scene. Several may know the same question; the client decides whom it asks.
#pragma once
#include <optional>
#include <string>

#include "client/Script.h"

class GlobalScript : public Script {
 public:
  using Script::Script;

  // Scenes
  virtual Vornesk::GameModule OnGetGameModule(std::string_view /*scene*/) {
    return Vornesk::GameModule_PlayingFight;
  }
  virtual bool CanShowLoadingMap() { return false; }

  // Players
  // The prefab of a player character; empty when there is none.
  virtual std::string GetProfessionPrefabPath(Vornesk::Profession, Vornesk::Department) { return ""; }
  // A player's property as scripts scale it; none when they leave it alone.
  virtual std::optional<float> GetPlayerProperty(int /*kind*/, float /*a*/, float /*b*/) { return {}; }

  // The window that shows the state of the connection
  virtual void OnInitNetConnect() {}
  virtual void OnUnNetConnect() {}
  virtual void OpenNetUI(bool /*loading*/) {}  // false: offers to connect again
  virtual void SetNetConnetVisble(bool /*visible*/) {}

  // The window for errors
  virtual void OnLoadMsgBox() {}
  virtual void OnUnLoadMsgBox() {}
  virtual void SetMsgBoxVisble(bool /*visible*/) {}
  virtual void SetErrorInfo(std::string_view /*text*/) {}  // screens bring their own texts with "ErrorMsg"
  virtual void CloseErrorWin() {}

  // The window for questions
  virtual void OnLoadPormpMsgBox() {}
  virtual void OnUnLoadPormpMsgBox() {}
  virtual void SetPrompMsgBoxVisble(bool /*visible*/) {}

  // The logo and the game's film
  virtual void BeCalled_OnAfterSceneLoaded() {}
  virtual void BeCalled_OnAfterSceneUnloaded() {}
  virtual void BeCalled_LoadGameCG() {}
  virtual void HideCG() {}
  virtual void BeCalled_UnLoadGameCG() {}
};
