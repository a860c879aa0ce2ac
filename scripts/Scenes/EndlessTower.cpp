/*
 * Takes the player from one layer of the tower to the next. The five floors are reused in turn,
 * while the layer's own number picks the captions, the number on screen and the trigger that is
 * set off.
 */
#include "scripts/Scenes/EndlessTower.h"

#include <string>

#include "client/Character.h"
#include "client/Client.h"
#include "client/SharedTable.h"
#include "framework/EntityEffects.h"
#include "framework/Movies.h"
#include "framework/Windows.h"

Routine EnterNextLayer(Client& client, int layer) {
  constexpr float floors[] = {7440, 10, 2440, 4595, 6035};
  const Ref<PlayerCharacter> player = client.vornesk.GetLocalPlayer();
  if (!player) co_return;
  player->SetArmour(player->GetMaxArmour());
  player->SetHp(player->GetMaxHP());

  co_await WaitForSecond(3);
  // The run may have ended or the player gone during the wait, so both are tested again after it.
  if (!client.shared.Scene286ScripsControl) co_return;
  FadeIn(client, 2);
  ShowSceneCaption(client, 70660 + layer, 70760 + layer, -1);
  // Layer 7 gives 7 % 5 = 2, the floor at 2440; layer 5 wraps to 0, the floor at 7440.
  if (player) player->Teleport({0, 0, floors[static_cast<unsigned>(layer) % 5]});
  SetUILayerInfo(client, layer);
  client.game.OnResetPlayTime(90);
  if (SceneEntity* trigger = client.scene.GetEntity("Trigger" + std::to_string(layer)))
    trigger->MyTriggerAllTargets();
}

void SetUILayerInfo(Client& client, int layer) {
  InvokeOnMovie(client, MainUi, "SetEndlessTowerLayer", {layer});
}
