// The scene that is loaded: what stands in it, found by key.
#pragma once
#include <memory>
#include <string_view>
#include <vector>

#include "client/Colour.h"
#include "client/Vector3.h"

class ParticleEffect;
class SceneEntity;

// A picture that covers the whole screen, blended by its alpha, for as long as it exists.
class ScreenOverlay {
 public:
  virtual ~ScreenOverlay() = default;
  virtual void SetColour(Colour colour) = 0;
};

class SceneContext {
 public:
  virtual ~SceneContext() = default;
  // Null when the scene has nothing under that key; the first match wins.
  virtual SceneEntity* GetEntity(std::string_view key) = 0;
  virtual ParticleEffect* GetEffect(std::string_view key) = 0;
  // What the prefab holds, its root first.
  virtual std::vector<SceneEntity*> InstantiatePrefab(Vector3 position, std::string_view path) = 0;
  virtual ParticleEffect* CreateEffect(Vector3 position, std::string_view file,
                                       std::string_view key = {}) = 0;  // null without such a file
  virtual std::unique_ptr<ScreenOverlay> CreateScreenOverlay(std::string_view texture) = 0;
};
