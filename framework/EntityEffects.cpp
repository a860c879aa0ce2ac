#include "framework/EntityEffects.h"

#include <algorithm>

#include "client/Client.h"

static FadeOutEffect* NewFade(Client& client) {
  const auto made = client.scene.InstantiatePrefab({0, 0, 0}, "Prefabs/Effect/FadeInOutEffect.vprefab");
  return made.empty() ? nullptr : made.front()->GetScript<FadeOutEffect>();
}

void FadeIn(Client& client, float seconds) {
  if (FadeOutEffect* fade = NewFade(client)) fade->FadeIn(seconds);
}

void FadeOut(Client& client, float seconds) {
  if (FadeOutEffect* fade = NewFade(client)) fade->FadeOut(seconds);
}

void FadeOutEffect::FadeIn(float seconds) { Start(1, -1 / seconds); }
void FadeOutEffect::FadeOut(float seconds) { Start(0, 1 / seconds); }

void FadeOutEffect::Start(float percent, float speed) {
  mFadeSpeed = speed;
  if (mFadeOutScreenMask) return;
  mPercent = percent;
  mFadeOutScreenMask = client.scene.CreateScreenOverlay("plainwhite.dds");
  mFadeOutScreenMask->SetColour({.alpha = static_cast<int>(255 * percent)});
}

void FadeOutEffect::OnThink() {
  if (!mFadeOutScreenMask) return;
  mPercent += client.clock.step * mFadeSpeed;
  if (mPercent >= 1.2f || mPercent <= -0.2f) {
    mFadeOutScreenMask.reset();
    self.Remove();
  } else {
    mFadeOutScreenMask->SetColour({.alpha = static_cast<int>(255 * std::clamp(mPercent, 0.f, 1.f))});
  }
}
