/*
 * Opens or shuts a portal by setting its shared flag and showing or hiding its first child, either
 * at once or as a step that finds the portal when it runs.
 */
#include "framework/scene/Portals.h"

#include <string>

#include "client/Client.h"

void SetPortalOpen(Client& client, std::string_view key, bool open) {
  SceneEntity* portal = client.scene.GetEntity(key);
  if (!portal) return;
  portal->shared.bIsOpenTelePort = open;
  if (SceneEntity* effect = portal->GetChild(0)) effect->SetVisible(open);
}

Step OpenPortal(std::string_view key) {
  return {.take = [=](SceneEntity& self) { SetPortalOpen(self.client, key, true); }, .portal = key};
}
Step ShutPortal(std::string_view key) {
  return {[=](SceneEntity& self) { SetPortalOpen(self.client, key, false); }};
}
