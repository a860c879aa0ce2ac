#include "framework/Cameras.h"

#include "client/SceneEntity.h"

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
