/*
 * Counts players in shared.PlayerNum and either begins the scene or, after too long a wait, leaves
 * it. ArrivalScript passes each completed entry to PlayerArrives on the lobby's entity, while
 * OnThink advances the countdown held in m_wait.
 */
#include "framework/scene/Lobby.h"

#include "client/Client.h"
#include "client/Surroundings.h"
#include "framework/Windows.h"

void Lobby::Describe(Surroundings& surroundings) const {
  surroundings.players = players;
  surroundings.passages.push_back({this, "all players are there"});
  then.Describe(surroundings);
}

void LobbyScript::OnAfterSceneLoaded() {
  self.shared.PlayerNum = 0;
  HoldInput(m_lobby.holdsInput);
  m_wait = Wait();
}

// Resumed by hand instead of through self.Run, so that assigning to m_wait is enough to drop the
// old countdown.
void LobbyScript::OnThink() { m_wait.Resume(client.clock.step); }

void LobbyScript::OnDestroy() {
  StepScript::OnDestroy();
  HoldInput(false);
}

void LobbyScript::PlayerArrives() {
  const int here = ++self.shared.PlayerNum;
  if (here > m_lobby.players) return;  // it has begun
  // For two players, the first arrival starts the countdown afresh and the second replaces it with
  // an empty routine.
  m_wait = here < m_lobby.players ? Wait() : Routine();
  if (here < m_lobby.players) return;
  OnUnLoadSubititleTitle(client);
  HoldInput(false);
  Take(m_lobby.then, &m_lobby);
}

Routine LobbyScript::Wait() {
  OnLoadSubititleTitle(client, m_lobby.caption, 60);
  co_await WaitForSecond(60);
  OnUnLoadSubititleTitle(client);
  ShowSceneCaption(client, 81249, -1, -1);
  co_await WaitForSecond(2);  // whoever arrives now still begins it
  GamePlayingModule* module = client.game.GetGamePlayingModule();
  if (module && m_lobby.holdsInput) module->ReplaceCameraAndUIToPlayer();
  GoToSceneById(client, 1);
}

void LobbyScript::HoldInput(bool held) {
  GamePlayingModule* module = client.game.GetGamePlayingModule();
  // The module is called only when the state changes, so releasing in PlayerArrives and again in
  // OnDestroy enables the input once.
  if (std::exchange(m_inputHeld, held) != held && module) module->SetInputEnabled(!held);
}

void ArrivalScript::OnPlayerCompleteEnter(PlayerCharacter&) {
  SceneEntity* keeper = client.scene.GetEntity(m_arrivals.lobby);
  if (auto* lobby = keeper ? keeper->GetScript<LobbyScript>() : nullptr) lobby->PlayerArrives();
}
