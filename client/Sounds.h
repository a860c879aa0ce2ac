// Music and noises of a scene. Each is an event that goes by its name.
#pragma once
#include <string_view>

#include "client/Object.h"

class SoundCue : public Object {
 public:
  virtual void Start() = 0;
  virtual void Stop() = 0;
  virtual void Unpause() = 0;  // some events wait for it
};

class SoundSystem {
 public:
  virtual ~SoundSystem() = default;
  virtual SoundCue* GetEvent(std::string_view name) = 0;     // null for one that the client does not have
  virtual SoundCue* CreateSound(std::string_view file) = 0;  // one that is no event
  virtual void Remove(SoundCue& event) = 0;
};
