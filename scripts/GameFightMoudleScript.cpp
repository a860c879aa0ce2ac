// A dungeon that ends with a dialogue.
#include "client/Client.h"
#include "client/GlobalScript.h"
#include "framework/Registry.h"

namespace {

class GameFightMoudleScript : public GlobalScript {
 public:
  using GlobalScript::GlobalScript;
  // The other windows are hidden only if there is a dialogue manager to fill the screen. The
  // answer is true even when no dialogue could be shown.
  bool OnExit_PlayDialogue(int dialogue) override {
    DialogueManager* dialogues = client.game.GetDialogueManager();
    GamePlayingModule* module = client.game.GetGamePlayingModule();
    if (dialogues && module) module->ShowCurrentShowingUIs(false);
    if (dialogues) dialogues->ShowDialogueUI(dialogue);
    return true;
  }
};

const MixedScripts fightModule = {{"Scripts/GameFightMoudleScript", Alone<GameFightMoudleScript>{}}};

}  // namespace
