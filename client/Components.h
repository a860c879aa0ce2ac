// Parts of an entity that scripts look up by their type and, where an entity has several, by an instance
// name.
#pragma once
#include <string_view>

#include "client/Object.h"
#include "client/Vector3.h"
#include "client/Vornesk.h"

class ScenePath;

class Component : public Object {};

// The animation graph of a character.
class BehaviourGraph : public Component {
 public:
  static constexpr std::string_view Type = "BehaviourGraph";
  virtual void SetWordVar(std::string_view name, int value) = 0;
  virtual void SetFloatVar(std::string_view name, float value) = 0;
  virtual void TriggerEvent(std::string_view name) = 0;
  virtual Vector3 GetBonePosition(std::string_view bone) const = 0;
};

// Plays the effects that a character's animations raise.
class AnimationEventEffectTrigger : public Component {
 public:
  static constexpr std::string_view Type = "AnimationEventEffectTrigger";
  virtual void SetParticleSpeed(float factor) = 0;  // 0 freezes them
  virtual void PauseAllEffect(bool paused) = 0;
};

class CAdventureCamera : public Component {
 public:
  static constexpr std::string_view Type = "CAdventureCamera";
  virtual void SetEnabled(bool on) = 0;
  virtual int GetEventIDFromEventType(Vornesk::CameraEventType type) const = 0;  // as OnProcessEvent gets it
  virtual void SwitchCameraTrackEffect(Vornesk::CameraTrackEffect effect) = 0;
  virtual float GetStiffness() const = 0;
  virtual void SetStiffness(float stiffness) = 0;
  // Where the track effect CAdventureCamera_fly carries it, and which way it looks there
  virtual void FlyPos(Vector3 position) = 0;
  virtual void FlyDir(Vector3 direction) = 0;
};

// Plays the animation sequences of a prop.
class AnimationPlayer : public Component {
 public:
  static constexpr std::string_view Type = "AnimationPlayer";
  virtual void Play(std::string_view sequence, bool looped) = 0;
  virtual void Pause() = 0;
  virtual void Resume() = 0;
  virtual void Stop() = 0;
  virtual void SetTime(float seconds) = 0;
  virtual void SetSpeed(float factor) = 0;
  virtual float GetLength(std::string_view sequence) const = 0;  // in seconds; 0 when it has no such sequence
};

// Carries an entity along a path, again and again.
class PathFollower : public Component {
 public:
  static constexpr std::string_view Type = "PathFollower";
  virtual void Follow(ScenePath& path, float seconds, float fromFraction) = 0;  // seconds: of one run
};

// A body that physics moves.
class PhysicsBody : public Component {
 public:
  static constexpr std::string_view Type = "PhysicsBody";
  virtual void ApplyLinearImpulse(Vector3 impulse) = 0;
};

// Lets an entity appear little by little.
class ChangeTransparencyComponent : public Component {
 public:
  static constexpr std::string_view Type = "ChangeTransparencyComponent";
  virtual void Play() = 0;
};

// The round shadow under an entity.
class GroundShadow : public Component {
 public:
  static constexpr std::string_view Type = "GroundShadow";
  virtual void SetEnabled(bool on) = 0;
};

// Makes the client report an entity's animation events. Whoever has a script that answers them comes with it:
// bosses, the actors of stories, the city's chest, the heroes of the character screen.
class CHATEventScriptListener : public Component {
 public:
  static constexpr std::string_view Type = "CHATEventScriptListener";
};
