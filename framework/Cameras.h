// Steps of the player's camera that skills with a camera move of their own end with.
#pragma once

class SceneEntity;

void OnCameraActionExit_Skeleton(SceneEntity& entity);
