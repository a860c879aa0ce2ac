// Anything that stands in a scene: trigger volumes, gates, actors, platforms, characters.
#pragma once
#include <string>
#include <string_view>
#include <variant>

#include "client/Colour.h"
#include "client/Components.h"
#include "client/EntityValues.h"
#include "client/Routine.h"
#include "client/Vector3.h"

class Script;
struct Client;

class SceneEntity : public Object {
 public:
  explicit SceneEntity(Client& client) : client(client) {}

  Client& client;       // the services, within reach of everything that has an entity at hand
  EntityValues shared;  // what scripts leave here for the scripts of other entities

  virtual const std::string& GetKey() const = 0;
  virtual void SetKey(std::string_view key) = 0;
  virtual Vector3 GetPosition() const = 0;
  virtual void SetPosition(Vector3 position) = 0;
  void IncPosition(Vector3 way) { SetPosition(GetPosition() + way); }
  virtual Vector3 GetDirection() const = 0;    // the facing, of length 1
  virtual Vector3 GetOrientation() const = 0;  // the same as angles in degrees
  virtual void SetOrientation(Vector3 angles) = 0;
  virtual void IncOrientation(Vector3 angles) = 0;
  virtual Vector3 GetScaling() const = 0;
  virtual void SetScaling(Vector3 scale) = 0;
  virtual void SetVisible(bool visible) = 0;
  // Inside a callback or a routine of its own it goes once that has returned or waits. Until then this may
  // be called again.
  virtual void Remove() = 0;
  virtual SceneEntity* GetChild(int index) = 0;
  virtual SceneEntity* GetParent() = 0;
  virtual void AttachTo(SceneEntity& parent) = 0;  // it moves with it from now on

  // What the level sets for this entity under that name, or the script's own choice where it sets nothing.
  template <class Value>
  Value GetExposed(std::string_view name, Value otherwise) const {
    const Value* set = std::get_if<Value>(FindExposed(name));
    return set ? *set : otherwise;
  }

  // Fires everything linked to a trigger: a monster trigger spawns its wave.
  virtual void MyTriggerAllTargets() = 0;
  virtual void SetIsNeedTriggerTarget(bool fires) = 0;  // whether entering the volume fires its targets

  // Runs code with waits for this entity: to its first wait now, on in later frames. As the entity goes, its
  // routines go first: what they hold may still look at it.
  virtual void Run(Routine routine) = 0;

  template <class T>
  T* GetComponent(std::string_view instanceName = {}) {
    return dynamic_cast<T*>(FindComponent(T::Type, instanceName));
  }
  template <class T>
  T& AddComponent(std::string_view instanceName = {}) {
    return dynamic_cast<T&>(AddComponentOfType(T::Type, instanceName));
  }
  virtual void RemoveComponent(Component& component) = 0;

  virtual void Attach(std::string_view script) = 0;  // by its path; it may be asked for at once
  // The entity's script of that class, so that others can call it; null when it has none.
  template <class T>
  T* GetScript() {
    for (size_t i = 0; Script* script = ScriptAt(i); ++i) {
      if (auto* found = dynamic_cast<T*>(script)) return found;
    }
    return nullptr;
  }

 protected:
  using Exposed = std::variant<bool, float, Vector3, std::string>;
  virtual const Exposed* FindExposed(std::string_view name) const = 0;  // null when the level sets nothing
  virtual Script* ScriptAt(size_t index) = 0;                           // null past the last
  virtual Component* FindComponent(std::string_view type, std::string_view instanceName) = 0;
  virtual Component& AddComponentOfType(std::string_view type, std::string_view instanceName) = 0;
};

// Has a key space of its own: one key may name both an effect and another entity.
class ParticleEffect : public virtual SceneEntity {
 public:
  virtual void Restart() = 0;
  virtual void Pause() = 0;            // until it is restarted
  virtual void KeepAfterFinish() = 0;  // it no longer goes when its particles have ended
};

class SceneLight : public virtual SceneEntity {
 public:
  virtual void SetColour(Colour colour) = 0;
};
