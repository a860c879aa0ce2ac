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
  const float m_fOldStiffness = camera->GetStiffness();
  camera->SetStiffness(0.1f);
  return m_fOldStiffness;
}

void ResetSkillCameraStiffness(SceneEntity& entity, std::optional<float> m_fOldStiffness) {
  auto* camera = entity.GetComponent<CAdventureCamera>();
  if (camera && m_fOldStiffness) camera->SetStiffness(*m_fOldStiffness);
}
