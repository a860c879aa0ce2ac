// An entity of the headless client's world: gates, actors, platforms; volumes and characters build on it.
#pragma once
#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "client/Script.h"
#include "headless/world/Journal.h"

class World;
struct ScriptEntry;

class Thing : public virtual SceneEntity, public Speaker {
 public:
  Thing(World& world, std::string key, Vector3 position);

  const std::string& GetKey() const override { return m_name; }
  void SetKey(std::string_view key) override { m_name = key; }
  Vector3 GetPosition() const override { return position; }
  void SetPosition(Vector3 to) override;
  Vector3 GetDirection() const override { return direction; }
  Vector3 GetOrientation() const override { return orientation; }
  void SetOrientation(Vector3 angles) override { orientation = angles; }
  void IncOrientation(Vector3 angles) override { orientation += angles; }
  Vector3 GetScaling() const override { return scale; }
  void SetScaling(Vector3 to) override { scale = to; }
  void SetVisible(bool visible) override;
  void Remove() override;
  SceneEntity* GetChild(int index) override;
  SceneEntity* GetParent() override { return m_parent.get(); }
  void AttachTo(SceneEntity& parent) override;
  void AddChild(std::unique_ptr<Thing> child);
  void MyTriggerAllTargets() override;
  void SetIsNeedTriggerTarget(bool fires) override { firesTargets = fires; }
  void Run(Routine routine) override;
  void RemoveComponent(Component& component) override;

  void Attach(std::string_view path) override;  // a path without a script is an error of the caller
  // Calls every script of the entity. An error that leaves one is logged, and the play goes on.
  void Call(const std::function<void(Script&)>& callback);
  // One frame of the entity: its scripts think, and their waits go on.
  virtual void Update(float dt);

  bool HasMoreToShow() const;  // a script of it waits, and not all that it does in a play has come
  bool Glides() const { return m_glidesFrom.has_value(); }  // moves a little in each frame

  World& world;
  Vector3 position;
  Vector3 direction{1, 0, 0};
  Vector3 orientation{0, 0, 0};  // of props; who walks has a direction
  Vector3 scale{1, 1, 1};
  bool removed = false;  // answers no look-up any more, and goes at the end of the frame
  bool firesTargets = true;
  std::map<std::string, Exposed, std::less<>> exposed;  // what the level sets for it
  std::vector<std::unique_ptr<Script>> scripts;
  std::vector<const ScriptEntry*> entries;  // what they were made from
  std::vector<std::string> links;           // that aim at it: each trigger that fires follows the next one

 protected:
  Component* FindComponent(std::string_view type, std::string_view instanceName) override;
  Component& AddComponentOfType(std::string_view type, std::string_view instanceName) override;
  const Exposed* FindExposed(std::string_view name) const override;
  Script* ScriptAt(size_t index) override { return index < scripts.size() ? scripts[index].get() : nullptr; }

 private:
  struct Part {
    std::string type;
    std::string instanceName;
    std::unique_ptr<Component> component;
  };
  void Call(Script& script, const std::function<void(Script&)>& callback);

  std::vector<std::unique_ptr<Thing>> m_children;
  Ref<SceneEntity> m_parent;
  std::optional<Vector3> m_carriedAt;  // from its parent, which it was attached to
  std::optional<Vector3> m_glidesFrom;
  double m_moved = 0;  // when it did last
  std::vector<Part> m_parts;
  std::vector<Routine> m_routines;
};

class Effect : public Thing, public virtual ParticleEffect {
 public:
  Effect(World& world, std::string key, Vector3 position);
  void SetVisible(bool visible) override;
  void Restart() override;
  void Pause() override;
  void KeepAfterFinish() override;
};
