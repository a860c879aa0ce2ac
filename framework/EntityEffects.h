// Visual effects of single entities, which other scripts start.
#pragma once
#include <memory>

#include "client/SceneContext.h"
#include "client/Script.h"

// Fade the whole screen in from black, or out to black.
void FadeIn(Client& client, float seconds);
void FadeOut(Client& client, float seconds);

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
