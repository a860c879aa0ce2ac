// Ends the game when the film at its end is over.
#include "client/Client.h"
#include "client/GlobalScript.h"
#include "framework/Registry.h"

namespace {

class PlayingGame : public GlobalScript {
 public:
  using GlobalScript::GlobalScript;
  void OnExternalInterfaceCall(std::string_view, std::string_view command, const UiArguments&) override {
    GamePlayingModule* module = client.game.GetGamePlayingModule();
    if (command == "MovieEnd" && module) module->Temp_SendGameEndToGS(-1);
  }
};

const MixedScripts scripts = {{"Scripts/MainScene_PlayingGame", Alone<PlayingGame>{}}};

}  // namespace
