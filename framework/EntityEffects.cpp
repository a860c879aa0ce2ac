/*
 * Fades the screen and scales entities over time. The free functions only start the work: a fade
 * makes an entity of its own, while scaling reuses one script on the scaled entity. From then on
 * OnThink carries it forward by the frame's time and cleans up at the end.
 */
#include "framework/EntityEffects.h"

#include <fmt/format.h>

#include <algorithm>

#include "client/Character.h"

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

void RemoveShadow(SceneEntity& entity) {
  if (auto* shadow = entity.GetComponent<GroundShadow>()) entity.RemoveComponent(*shadow);
}

void BreakProp(Character& prop) {
  RemoveShadow(prop);
  prop.SetDeathDissolveDelay(1.5f);
}

// Starts opaque and loses 1 / seconds each second: over 2 seconds the speed is -0.5. Seconds must
// not be zero.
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
  // The margin of 0.2 keeps the mask up past the end: a fade out over 2 seconds is black after 2
  // and removed after about 2.4. Until then the clamp below keeps alpha within 0 to 255.
  if (mPercent >= 1.2f || mPercent <= -0.2f) {
    mFadeOutScreenMask.reset();
    self.Remove();
  } else {
    mFadeOutScreenMask->SetColour({.alpha = static_cast<int>(255 * std::clamp(mPercent, 0.f, 1.f))});
  }
}

void ScaleTo(SceneEntity& entity, float targetScale, float seconds, float holdSeconds) {
  if (!entity.GetScript<ScaleEntityEffect>()) entity.Attach("Scripts/Util/ScaleEntityEffect");
  entity.GetScript<ScaleEntityEffect>()->ScaleNow(targetScale, seconds, holdSeconds);
}

void ScaleEntityEffect::ScaleNow(float target, float seconds, float hold) {
  constexpr float least = 0.01f;
  if (target < least) client.log.Error(fmt::format("非法的缩放值:{},必须 >= 0.01", target));
  // Taken only when none is stored, since a call in the middle of a scaling would otherwise record
  // a passing scale as the entity's own.
  if (!oldScaleVal) oldScaleVal = self.GetScaling();
  m_scaling = Scale(std::max(target, least), seconds, hold);
  m_scaling.Resume(0);
}

Routine ScaleEntityEffect::Scale(float target, float seconds, float hold) {
  co_await Move(self.GetScaling().x, target, seconds);
  if (hold != 0) {
    co_await WaitForSecond(hold);
    co_await Move(target, 1, seconds);
  }
  // Emptied as it is given back, so that the next ScaleNow records the scale afresh.
  self.SetScaling(*std::exchange(oldScaleVal, std::nullopt));
}

Routine ScaleEntityEffect::Move(float from, float to, float seconds) {
  for (Clock clock; !clock.Reached(seconds); co_await NextFrame()) {
    self.SetScaling(Vector3(from + (to - from) * clock.Now() / seconds));
  }
  // The last frame of the loop may fall short of the target, so it is set exactly here.
  self.SetScaling(Vector3(to));
}

void RotateOwner::Reset() { self.SetOrientation({0, 0, client.random.Real(180) - 90}); }
