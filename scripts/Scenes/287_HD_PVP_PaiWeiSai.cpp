// Activity 287, PaiWeiSai: the arena where players are ranked.
#include "client/Character.h"
#include "client/Client.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Sets off the start effect of state 279 on the local player as the scene loads, or does nothing
// if there is no player yet, and sets the arena's camera view.
static void StartArenaEffect(SceneEntity& self) {
  if (PlayerCharacter* player = self.client.vornesk.GetLocalPlayer()) player->OnStartEffectByStateID(279);
}

static const SceneScripts scene = {
    "287_HD_PVP_PaiWeiSai",
    {
        {"287_BuffTrigger", AtLoad(StartArenaEffect)},
        {"287_MainLayer", CameraView{.InitialPitch = 30, .RelativeLookAtHeight = 0.05f, .InitialYaw = 45}},
    }};
