#include "framework/Cameras.h"

#include "client/SceneEntity.h"

void OnCameraActionExit_Skeleton(SceneEntity& entity) {
  if (auto* camera = entity.GetComponent<CAdventureCamera>()) {
    camera->SwitchCameraTrackEffect(Vornesk::CAdventureCamera_movie_skeleton_NoFadeOut);
  }
}
