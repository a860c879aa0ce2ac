/*
 * Plays the film at the start of a level and keeps the game's windows and input off until it is
 * over. A loaded scene sets the state to Plays, the film's event moves it to WaitsForClick, and a
 * click ends it at NoFilm; events that come in another state are ignored.
 */
#include "scripts/Module_GamePlaying.h"

#include "client/Client.h"
#include "framework/Registry.h"

static const MixedScripts modules = {{"Scripts/Module_GamePlaying", PlayingModule{}}};

void Module_GamePlaying::SwitchPlay(bool on) {
  GamePlayingModule* module = client.game.GetGamePlayingModule();
  if (!module) return;
  module->ShowCurrentShowingUIs(on);
  module->SetInputEnabled(on);
  if (!on) module->SetInputProcessModule(Vornesk::InputProcess_Module_CG);
}

void Module_GamePlaying::OnAfterSceneLoaded() {
  if (!m_module.beginsWithFilm) return;
  // A film from an earlier load goes first, because m_film is about to be overwritten.
  client.movies.Unload(m_film.get());
  m_film = client.movies.Load(film, 0, 0);
  m_state = Plays;
  SwitchPlay(false);
}

// The last picture is gone, but the movie stays until the player clicks.
void Module_GamePlaying::OnReceiveSceneCGEvent(int) {
  if (m_state != Plays) return;
  m_state = WaitsForClick;
  if (m_film) {
    m_film->SetVisible(false);
    m_film->Pause(true);
  }
  SwitchPlay(true);
}

void Module_GamePlaying::OnClickTick() {
  if (m_state != WaitsForClick) return;
  m_state = NoFilm;
  client.movies.Unload(m_film.get());
}
