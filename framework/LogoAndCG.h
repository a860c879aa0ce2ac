// What plays before the login: the logo, then the game's film. The client tells which one is due.
#pragma once
#include "client/GlobalScript.h"

class LogoAndCG : public GlobalScript {
 public:
  using GlobalScript::GlobalScript;
  void BeCalled_OnAfterSceneLoaded() override;
  void BeCalled_OnAfterSceneUnloaded() override;
  void OnAfterSceneUnloaded() override { BeCalled_OnAfterSceneUnloaded(); }
  void BeCalled_LoadGameCG() override;
  void HideCG() override;
  void BeCalled_UnLoadGameCG() override;
};
