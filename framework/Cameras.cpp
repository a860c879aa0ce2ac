/*
 * Finds camera routes and lets the view follow them, and adjusts an entity's own camera around a
 * skill; an entity without that camera is passed over.
 */
#include "framework/Cameras.h"

#include "client/Client.h"

CameraRoute* FindRoute(Client& client, std::string_view key) {
  return dynamic_cast<CameraRoute*>(client.scene.GetEntity(key));
}

void SetPathCamera(Client& client, CameraRoute& route) {
  route.Start();
  client.view.AttachTo(route);
  client.view.SetRotation(route.GetRotation());
  client.view.SetPosition(route.GetPosition());
}

void OnCameraActionExit_Skeleton(SceneEntity& entity) {
  if (auto* camera = entity.GetComponent<CAdventureCamera>()) {
    camera->SwitchCameraTrackEffect(Vornesk::CAdventureCamera_movie_skeleton_NoFadeOut);
  }
}

std::optional<float> SetSkillCameraStiffness(SceneEntity& entity) {
  auto* camera = entity.GetComponent<CAdventureCamera>();
  if (!camera) return {};
  // Read before it is overwritten. Entry and reset have to alternate, as a second entry would read
  // back 0.1 instead of the original stiffness.
  const float stiffness = camera->GetStiffness();
  camera->SetStiffness(0.1f);
  return stiffness;
}

void ResetSkillCameraStiffness(SceneEntity& entity, std::optional<float> stiffness) {
  auto* camera = entity.GetComponent<CAdventureCamera>();
  if (camera && stiffness) camera->SetStiffness(*stiffness);
}
