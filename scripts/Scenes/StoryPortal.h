// The portal that burns beside an opening story for as long as that is told.
#pragma once
#include "client/Client.h"
#include "framework/scene/Steps.h"

inline Steps OpenStoryPortal(Vector3 position) {
  return [position](SceneEntity& self) {
    ParticleEffect* portal =
        self.client.scene.CreateEffect(position, "Particles/TX_CJ_ChuangSongMeng_01.xml", "CSM");
    if (portal) portal->Restart();
  };
}
inline Step CloseStoryPortal() { return RemoveEffects({"CSM"}); }
