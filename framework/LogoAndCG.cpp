/*
 * Loads the logo and the film into slots of the shared table, from where later calls hide or
 * unload them, and sets the showing-CG flag to match what is on screen.
 */
#include "framework/LogoAndCG.h"

#include "client/Client.h"
#include "client/SharedTable.h"

void LogoAndCG::BeCalled_OnAfterSceneLoaded() {
  client.shared.mainLogo = client.movies.Load("UI/Logo.swf", 0, 0);
  client.vornesk.SetShowingCGFlag(true);
}

void LogoAndCG::BeCalled_OnAfterSceneUnloaded() {
  client.movies.Unload(client.shared.mainLogo.get());
  client.vornesk.SetShowingCGFlag(false);
}

void LogoAndCG::BeCalled_LoadGameCG() {
  // Only hidden here: its unloading waits for BeCalled_OnAfterSceneUnloaded, which lowers the flag
  // too.
  if (client.shared.mainLogo) client.shared.mainLogo->SetVisible(false);
  client.shared.mainCG = client.movies.Load("UI/UI_Action_01.swf", 0, 0);
  client.vornesk.SetShowingCGFlag(true);
}

void LogoAndCG::HideCG() {
  if (client.shared.mainCG) client.shared.mainCG->SetVisible(false);
  client.vornesk.SetShowingCGFlag(false);
}

void LogoAndCG::BeCalled_UnLoadGameCG() {
  HideCG();
  client.movies.Unload(client.shared.mainCG.get());
}
