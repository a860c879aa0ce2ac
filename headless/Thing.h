// An entity of the headless client's world: gates, actors, platforms; volumes and characters build on it.
#pragma once
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "client/Script.h"

class World;

class Thing : public virtual SceneEntity {
 public:
  Thing(World& world, std::string key, Vector3 position);

  const std::string& GetKey() const override { return m_key; }
  Vector3 GetPosition() const override { return position; }
  void SetPosition(Vector3 to) override;
  Vector3 GetDirection() const override { return direction; }
  void SetVisible(bool visible) override;
  void Remove() override;
  SceneEntity* GetChild(int index) override;
  std::string GetExposed(std::string_view name, std::string_view otherwise) const override;
  void MyTriggerAllTargets() override;
  void SetIsNeedTriggerTarget(bool fires) override { firesTargets = fires; }
  void Run(Routine routine) override;
  void RemoveComponent(Component& component) override;

  void Attach(std::string_view path) override;  // a path without a script is an error of the caller
  // Calls every script of the entity. An error that leaves one is logged, and the play goes on.
  void Call(const std::function<void(Script&)>& callback);
  // One frame of the entity: its scripts think, and their waits go on.
  virtual void Update(float dt);

  World& world;
  Vector3 position;
  Vector3 direction{1, 0, 0};
  bool removed = false;  // answers no look-up any more, and goes at the end of the frame
  bool firesTargets = true;
  std::map<std::string, std::string, std::less<>> exposed;  // what the level sets for it
  std::vector<std::unique_ptr<Thing>> children;
  std::vector<std::unique_ptr<Script>> scripts;

 protected:
  Component* FindComponent(std::string_view type, std::string_view instanceName) override;
  Component& AddComponentOfType(std::string_view type, std::string_view instanceName) override;
  Script* ScriptAt(size_t index) override { return index < scripts.size() ? scripts[index].get() : nullptr; }

 private:
  struct Part {
    std::string type;
    std::string instanceName;
    std::unique_ptr<Component> component;
  };
  void Call(Script& script, const std::function<void(Script&)>& callback);

  const std::string m_key;
  std::vector<Part> m_parts;
  std::vector<Routine> m_routines;
};

class Effect : public ParticleEffect {
 public:
  Effect(World& world, std::string key, Vector3 position)
      : key(std::move(key)), m_world(world), m_position(position) {}
  Vector3 GetPosition() const override { return m_position; }
  void SetPosition(Vector3 to) override;
  void SetVisible(bool visible) override;
  void Restart() override;
  void Remove() override;

  const std::string key;
  bool removed = false;

 private:
  World& m_world;
  Vector3 m_position;
};
