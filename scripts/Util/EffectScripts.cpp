// Entities with a visual effect of their own: fades, growth, spinning things, and the particles and lights of
// a level that repeat by themselves.
#include "framework/EntityEffects.h"

#include "framework/Registry.h"

namespace {

// Plays a particle effect again and again until something triggers it.
class ParticleRepeat : public Script {
 public:
  explicit ParticleRepeat(SceneEntity& self)
      : Script(self), m_effect(dynamic_cast<ParticleEffect&>(self)), m_fElsTime(ReplayTime) {}
  void OnCreate() override { m_effect.KeepAfterFinish(); }
  void OnThink() override {
    if (m_fElsTime < 0) return;  // a negative interval never repeats
    m_fElsTime -= client.clock.step;
    if (m_fElsTime >= 0) return;
    m_effect.Restart();
    m_fElsTime = ReplayTime;
  }
  void OnTrigger(SceneEntity&, std::string_view) override { self.Remove(); }

 private:
  ParticleEffect& m_effect;
  const float ReplayTime = self.GetExposed("ReplayTime", 10.f);
  float m_fElsTime;
};

// Lightning: each flash lasts one frame.
class DynamicLight : public Script {
 public:
  explicit DynamicLight(SceneEntity& self) : Script(self), m_light(dynamic_cast<SceneLight&>(self)) {}
  void OnAfterSceneLoaded() override { self.Run(Flash()); }

 private:
  Routine Flash() {
    struct Step {
      float gap;  // since the flash before
      Colour colour;
    };
    constexpr Colour grey = {167, 167, 167};
    constexpr Step steps[] = {{0, grey}, {6, grey}, {0.02f, grey}, {0.1f, grey}, {0.05f, {255, 255, 255}}};
    co_await NextFrame();
    for (Clock clock;;) {
      for (const Step& step : steps) {
        co_await clock.Until(step.gap);
        m_light.SetColour(step.colour);
        clock = Clock();
        co_await NextFrame();
        m_light.SetColour({4, 15, 26});
      }
    }
  }

  SceneLight& m_light;
};

const MixedScripts effects = {
    {"Scripts/Util/FadeOutEffect", Alone<FadeOutEffect>{}},
    {"Scripts/Util/ScaleEntityEffect", Alone<ScaleEntityEffect>{}},
    {"Scripts/Util/RotateOwner", Spin{{-600, 3, 5}}},
    {"Scripts/Util/RotateOwner_FenTianLei", Spin{{0, 0, 200}}},
    {"Scripts/Global/ParticleRepeat", Alone<ParticleRepeat>{}},
    {"Scripts/DynamicLight", Alone<DynamicLight>{}},
};

}  // namespace
