// Visual effects of single entities, which other scripts start.
#pragma once
#include <memory>
#include <optional>

#include "client/Client.h"
#include "client/Script.h"

class Character;

// Fade the whole screen in from black, or out to black.
void FadeIn(Client& client, float seconds);
void FadeOut(Client& client, float seconds);

// A prop that breaks lies there for a moment, without a shadow.
void BreakProp(Character& prop);
void RemoveShadow(SceneEntity& entity);

// On an entity made for one fade, which goes with it: a little after the screen is clear or black.
class FadeOutEffect : public Script {
 public:
  using Script::Script;
  // A second call changes the speed, and the fade goes on from where it is.
  void FadeIn(float seconds);
  void FadeOut(float seconds);
  void OnThink() override;
  void OnBeforeSceneUnloaded() override { mFadeOutScreenMask.reset(); }

 private:
  void Start(float percent, float speed);

  float mPercent = 0;    // 1 is black
  float mFadeSpeed = 0;  // its change a second
  std::unique_ptr<ScreenOverlay> mFadeOutScreenMask;
};

// Brings an entity to a uniform scale, holds it there, and gives it back its own. Without a hold it has its
// own scale again as soon as it has reached the other.
void ScaleTo(SceneEntity& entity, float targetScale, float seconds, float holdSeconds);

// Attached by the first ScaleTo, and idle between them.
class ScaleEntityEffect : public Script {
 public:
  using Script::Script;
  void ScaleNow(float target, float seconds, float hold);
  void OnThink() override { m_scaling.Resume(client.clock.step); }

 private:
  Routine Scale(float target, float seconds, float hold);
  Routine Move(float from, float to, float seconds);

  std::optional<Vector3> oldScaleVal;  // the entity's own, while it has another
  Routine m_scaling;
};

// Turns its entity evenly.
struct Spin {
  using Script = class RotateOwner;
  Vector3 AngularVelocity;  // degrees a second; the scene may set another
};

class RotateOwner : public Script {
 public:
  RotateOwner(SceneEntity& self, const Spin& spin)
      : Script(self), AngularVelocity(self.GetExposed("AngularVelocity", spin.AngularVelocity)) {}
  void Reset();  // upright, at a heading of chance
  void OnThink() override { self.IncOrientation(AngularVelocity * client.clock.step); }

 private:
  const Vector3 AngularVelocity;
};
