// A lobby: the scene begins when enough players have arrived. Who waits too long for the next one is sent
// back to the city.
//
//   {"261_MainLayer", Arrivals{"TimeTigger"}}, {"TimeTigger", Lobby{.players = 2, .caption = 11980}}
#pragma once
#include "client/Script.h"
#include "framework/scene/SceneScripts.h"
#include "framework/scene/Steps.h"

// On the entity that keeps the lobby.
struct Lobby {
  using Script = class LobbyScript;
  int players = 2;
  int caption = 0;          // shown to those who wait
  bool holdsInput = false;  // of those who wait
  Steps then = {};          // once all are there

  void Describe(Surroundings& surroundings) const;
};

class LobbyScript : public StepScript {
 public:
  LobbyScript(SceneEntity& self, const Lobby& lobby) : StepScript(self), m_lobby(lobby) {}
  void OnAfterSceneLoaded() override;
  void OnThink() override;
  void OnDestroy() override;
  void PlayerArrives();

 private:
  Routine Wait();
  void HoldInput(bool held);

  const Lobby& m_lobby;
  Routine m_wait;  // for the next player
  bool m_inputHeld = false;
};

// On the main layer, which hears of each player: the key of the lobby's entity.
struct Arrivals {
  using Script = class ArrivalScript;
  std::string_view lobby;
};

class ArrivalScript : public Script {
 public:
  ArrivalScript(SceneEntity& self, const Arrivals& arrivals) : Script(self), m_arrivals(arrivals) {}
  void OnPlayerCompleteEnter(PlayerCharacter& player) override;

 private:
  const Arrivals& m_arrivals;
};
