// The player's hero shouts, each profession with a voice of its own. The level may set other voices, the time
// until it shouts, how often its trigger has to fire first, and whether it shouts again.
#pragma once
#include <string_view>
#include <vector>

#include "client/Script.h"
#include "framework/Registry.h"

struct Voice {
  std::string_view group;
  std::string_view event;
};

struct Shout {
  using Script = class ShoutScript;
  enum Start { OnEntry, OnCharacterEntry, WhenFired };

  Start start;
  std::vector<Voice> voices;  // by profession; who has none keeps silent
  float dalayTime = 0.9f;

  void Describe(Surroundings& surroundings) const;
};

class ShoutScript : public Script {
 public:
  ShoutScript(SceneEntity& self, const Shout& shout) : Script(self), m_shout(shout) {}
  void OnAfterSceneLoaded() override;
  void OnObjectEnter(SceneEntity&) override { BeginAt(Shout::OnEntry); }
  void OnCharacterEnter(Character&) override { BeginAt(Shout::OnCharacterEntry); }
  void OnTrigger(SceneEntity&, std::string_view) override { BeginAt(Shout::WhenFired); }

 private:
  void BeginAt(Shout::Start now);
  Routine ShoutLater();
  void ShoutNow();

  const Shout& m_shout;
  int TriggerTimes = 1;  // until it shouts
  bool IsTriggered = false;
};

extern template Behaviour::Behaviour(Shout);
