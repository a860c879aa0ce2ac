/*
 * Gives a figure the three parts that scripts look up by type: an animation graph, an effect
 * trigger and a camera. The parts show nothing themselves; most calls are recorded with their
 * owner, and settings that must be undone later are kept in its traces. FindComponent hands the
 * parts out and leaves other types to Thing.
 */
#include "headless/characters/Figure.h"

#include "headless/world/World.h"

namespace {

// A component that acts on its figure.
template <class Kind>
class Part : public Kind {
 public:
  explicit Part(Figure& owner) : owner(owner) {}

 protected:
  // The figure owns its parts, so the reference holds as long as they do.
  Figure& owner;
};

class Graph : public Part<BehaviourGraph> {
 public:
  using Part::Part;
  void SetWordVar(std::string_view name, int value) override { owner.Record("SetWordVar", name, value); }
  void SetFloatVar(std::string_view name, float value) override {
    owner.Record("SetFloatVar", name, value);
    // These two are kept as traces; other variables are only recorded.
    if (name == "AttackAniPlaySpeed") owner.traces.attackSpeed = value;
    if (name == "MoveAniPlaySpeed") owner.traces.moveSpeed = value;
  }
  void TriggerEvent(std::string_view name) override {
    owner.Record("TriggerEvent", name);
    // Recorded first, so that the event comes before whatever the figure does about it.
    owner.OnGraphEvent(name);
  }
  Vector3 GetBonePosition(std::string_view) const override {  // all of them just ahead
    return owner.position + owner.direction * 50.f;
  }
};

class Effects : public Part<AnimationEventEffectTrigger> {
 public:
  using Part::Part;
  void SetParticleSpeed(float factor) override {
    owner.Record("SetParticleSpeed", factor);
    owner.traces.particleSpeed = factor;
  }
  void PauseAllEffect(bool paused) override { owner.Record("PauseAllEffect", paused); }
};

class Camera : public Part<CAdventureCamera> {
 public:
  using Part::Part;
  void SetEnabled(bool on) override {
    owner.Record("SetEnabled", on);
    // One camera is active for the whole game. Switching one on replaces the last; switching one
    // off clears the slot only if it is still its own, or a late call would take away another
    // figure's picture.
    Ref<CAdventureCamera>& active = owner.world.game.tracks.active;
    if (on) {
      owner.Tell("comes into the picture");
      active = this;
    } else if (active.get() == this) {
      active = nullptr;
    }
  }
  // Gives each type its own number: type 3 becomes 103.
  int GetEventIDFromEventType(Vornesk::CameraEventType type) const override { return 100 + type; }
  void SwitchCameraTrackEffect(Vornesk::CameraTrackEffect effect) override {
    owner.Record("SwitchCameraTrackEffect", static_cast<int>(effect));
    // All but these four effects count as a skill's camera.
    owner.traces.skillCamera = effect != Vornesk::CAdventureCamera_normal &&
                               effect != Vornesk::CAdventureCamera_fly &&
                               effect != Vornesk::CAdventureCamera_movie_skeleton_NoFadeOut &&
                               effect != Vornesk::CAdventureCamera_movie_skeleton_FadeOut;
  }
  float GetStiffness() const override { return owner.traces.cameraStiffness; }
  void SetStiffness(float stiffness) override { owner.traces.cameraStiffness = stiffness; }
  void FlyPos(Vector3 position) override {
    owner.Record("FlyPos", position);
    owner.world.journal.Tell("view", "flies to {}", position);
  }
  void FlyDir(Vector3 direction) override { owner.Record("FlyDir", direction); }
};

}  // namespace

// The parts receive a figure that is still under construction, so their constructors may only keep
// the reference. The class is written ::Graph because the accessor Figure::Graph hides its name.
Figure::Figure(World& world, std::string key, Vector3 position)
    : SceneEntity(world.client),
      Thing(world, std::move(key), position),
      m_graph(std::make_unique<::Graph>(*this)),
      m_effects(std::make_unique<Effects>(*this)),
      m_camera(std::make_unique<Camera>(*this)) {}

Component* Figure::FindComponent(std::string_view type, std::string_view instanceName) {
  // The instance name plays no part for these three, as there is one of each.
  if (type == BehaviourGraph::Type) return m_graph.get();
  if (type == AnimationEventEffectTrigger::Type) return m_effects.get();
  if (type == CAdventureCamera::Type) return m_camera.get();
  return Thing::FindComponent(type, instanceName);
}
