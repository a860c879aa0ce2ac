// A monster trigger's arena: entering it shuts gates, clearing its wave opens the next ones. One script
// serves several triggers and finds what it moves by the key of the trigger that it sits on. Each trigger
// shuts its gates only once: whoever comes back finds open what has opened.
//
//   Gates{.shuts = {{"MonsterTrigger1", "Door_1"}},
//         .opens = {{"MonsterTrigger1", "Door_2", ShowEffects({"guide"})}},
//         .entered = {{"MonsterTrigger1", Objective(70293).After(2)}}}
#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "client/Script.h"
#include "framework/scene/SceneScripts.h"
#include "framework/scene/Steps.h"

// In every row a trigger "" stands for all triggers that carry the script.
struct Gates {
  using Script = class GateScript;

  struct Move {
    std::string_view trigger;
    std::string_view gate;
    Steps then = {};  // only when the gate is there
    int clears = 1;   // opens from this clear on, counted over all triggers that open it
  };
  // Opens once so many waves have been cleared, counted over all triggers that carry it. It then falls from
  // its height at load, whatever moved it meanwhile.
  struct Counted {
    std::string_view gate;
    int Times = 2;
  };
  struct Then {
    std::string_view trigger;
    Steps steps;
  };

  // On the first entry: a "Door_3" with its wall effect "Effect_Wall_03", or not at all
  std::vector<Move> shuts = {};
  float rise = 500;              // all of them, by this height
  bool walls = true;             // false: they rise without their wall effects
  std::vector<Move> opens = {};  // on the clear of the trigger's wave
  float fall = -500;
  Counted counted = {};
  bool showGateEffect = false;  // on the clear: the effect with the key of the gate that it opens

  // What else happens, after the gates have moved. Each row is a list of its own. While one waits to begin,
  // the trigger starts no other that does.
  std::vector<Then> loaded = {};
  std::vector<Then> entered = {};
  std::vector<Then> cleared = {};

  void Describe(Surroundings& surroundings) const;
};

class GateScript : public StepScript {
 public:
  GateScript(SceneEntity& self, const Gates& gates) : StepScript(self), m_gates(gates) {}
  void OnAfterSceneLoaded() override;
  void OnObjectEnter(SceneEntity& other) override;
  void OnAllBodyDead() override;

 private:
  bool Answers(std::string_view trigger) const { return trigger.empty() || trigger == self.GetKey(); }
  void TakeRow(const Steps& steps, const void* row);
  void TakeRows(const std::vector<Gates::Then>& rows);

  const Gates& m_gates;
  Ref<SceneEntity> door;  // the counted gate
  Vector3 dPos = {};      // its place at load, and after each opening
  bool m_shut = false;
  double m_waitsUntil = 0;  // to begin a row
};

// Moves an entity up from where it stands, or down by a negative height.
void Raise(SceneEntity& entity, float height);
// The gate together with its wall effect; false when the scene lacks either, and then neither moves.
bool RaiseGate(Client& client, std::string_view gate, float height, bool withWall = true);
Step RaiseGates(std::initializer_list<std::string_view> gates, float height);

extern template Behaviour::Behaviour(Gates);
