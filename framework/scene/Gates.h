// A monster trigger's arena: entering it raises gates out of the ground, clearing its wave lowers the next
// ones. One script serves several triggers and finds what it moves by the key of the trigger that it sits on.
#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "client/Script.h"
#include "framework/scene/SceneScripts.h"
#include "framework/scene/Steps.h"

class GateScript;

struct Gates {
  using Script = GateScript;
  enum When { OnEntry, OnClear };

  struct Move {
    std::string_view trigger;  // "" for every trigger that carries the script
    std::string_view gate;  // a "Door_3" rises together with its wall effect "Effect_Wall_03", or not at all
    int clears = 1;         // opens from this clear on, counted over all triggers that lower it
  };
  // Opens once so many waves have been cleared, counted over all triggers that carry it, and goes to its
  // height at load less `fall`, whatever moved it meanwhile.
  struct Counted {
    std::string_view gate;
    int Times = 2;
  };
  struct Then {
    std::string_view trigger;  // "" for every trigger that carries the script
    When when;
    Step step;
  };
  struct Later {  // an objective line some time after the entry
    std::string_view trigger;
    float seconds;
    int text;
  };

  std::vector<Move> enter = {};
  float rise = 500;
  std::vector<Move> clear = {};
  float fall = -500;
  Counted counted = {};
  bool showGateEffect = false;  // on a clear: the effect with the key of the lowered gate
  std::vector<Then> then = {};
  std::vector<Later> later = {};
  bool oneLineAtATime = false;  // an entry while a later line is pending starts no other
  bool onlyWithGate = false;    // the steps of an entry need a gate and wall that moved

  void Describe(Surroundings& surroundings) const;
};

class GateScript : public Script {
 public:
  GateScript(SceneEntity& self, const Gates& gates) : Script(self), m_gates(gates) {}
  void OnAfterSceneLoaded() override;
  void OnObjectEnter(SceneEntity& other) override;
  void OnAllBodyDead() override;

 private:
  bool Answers(std::string_view trigger) const { return trigger.empty() || trigger == self.GetKey(); }
  void Do(Gates::When when);
  Routine ShowLater(Gates::Later line);

  const Gates& m_gates;
  Ref<SceneEntity> door;  // the counted gate
  Vector3 dPos = {};      // its place at load, and after each opening
  bool m_linePending = false;
};

// The effect that rises with a gate: "Effect_Wall_03" for "Door_3", none for other names.
std::string WallOf(std::string_view gate);
