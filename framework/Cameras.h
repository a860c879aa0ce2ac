// The player's camera during skills.
#pragma once
#include <optional>

#include "client/Cameras.h"

struct Client;

CameraRoute* FindRoute(Client& client, std::string_view key);  // null when there is no route of that key
void SetPathCamera(Client& client, CameraRoute& route);        // starts it and lets the view travel along

// A skill with a camera move of its own ends with this.
void OnCameraActionExit_Skeleton(SceneEntity& entity);

// A skill that moves fast sets the camera's stiffness on entry, and gives back on exit what it was.
std::optional<float> SetSkillCameraStiffness(SceneEntity& entity);
void ResetSkillCameraStiffness(SceneEntity& entity, std::optional<float> stiffness);
