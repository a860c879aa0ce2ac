// A platform that carries the player, leg by leg: up and down to a height, or across the ground in a given
// time. All of a ride stands on the platform; whatever boards it or makes a leg ready only names it:
//
//   {"323_elevator", Lift{.platforms = {"elevator1"},
//                         .ready = 0,
//                         .wait = 0.5f,
//                         .departs = RideSounds("Scene_JiQiaoTang", "Scene_Elevator"),
//                         .legs = {{.z = 1375, .guide = "guideEffect", .fences = 660},
//                                  {.z = 2119, .guide = "guideEffect0", .fences = 1400}}}},
//   {"trigger_begin", OnPlayerEntry(Board("elevator1"))},
//   {"Door_Trigger1", Gates{.cleared = {{"MonsterTrigger1", MakeReady("elevator1", 1)},
//                                       {"MonsterTrigger3", MakeReady("elevator1", 2)}}}}
#pragma once
#include <initializer_list>
#include <optional>
#include <string_view>
#include <vector>

#include "client/Script.h"
#include "framework/scene/SceneScripts.h"
#include "framework/scene/Steps.h"

struct Lift {
  using Script = class LiftScript;

  struct Leg {
    // Up or down to this height at the lift's speed, and less than a frame's way beyond it
    std::optional<float> z = {};
    // Or across the ground in so many seconds, to a point and a heading. Without any, it stands so long.
    std::optional<float> x = {};
    std::optional<float> y = {};
    std::optional<float> heading = {};  // in degrees
    bool home = false;                  // to where it stood at load: from there it rides again
    float seconds = 0;

    std::string_view guide = "";       // the effect that leads to it, shown once the leg is ready
    std::optional<float> fences = {};  // the height of the fences around whoever has boarded
    Steps boarded = {};                // at once, before the wait
    Steps arrived = {};
  };

  std::vector<std::string_view> platforms = {"elevator"};  // their keys in the level
  int ready = 1;                                           // the legs that wait for no wave
  bool stops = true;                                       // after each leg, until it is boarded again
  bool takesInput = true;                                  // of the player and the shown UIs while it rides
  bool holdsInput = false;                                 // already from the boarding on
  float speed = 200;                                       // up and down
  float wait = 0;                                          // seconds from the boarding to the ride
  Steps departs = {};                                      // whenever a ride begins
  Steps arrives = {};                                      // and when it ends
  std::vector<Leg> legs = {};

  void Describe(Surroundings& surroundings) const;
};

// Takes the platform to the furthest leg that is ready. Nothing happens while it rides, and at its last stop.
// With a leg, counted from 1: to that one, which then waits for nothing. With a wait: that one in place of
// the lift's own. Without such a platform in the level the list is broken off.
Step Board(std::string_view platform, int leg = 0, std::optional<float> wait = {});
// That leg may be boarded. A ride goes on undisturbed; the next one skips the legs before.
Step MakeReady(std::string_view platform, int leg);
// The platform leaves for that leg at once, out of any other, whoever stands on it.
Step Depart(std::string_view platform, int leg);

// At the player, as a ride begins: the events "X_start" and "X_Loop" of a group.
Step RideSounds(std::string_view group, std::string_view name);
Step SetHeights(std::initializer_list<std::string_view> keys, float z);
Step SetRoadMark(int mark);

class LiftScript : public StepScript {
 public:
  LiftScript(SceneEntity& self, const Lift& lift) : StepScript(self), m_lift(lift), m_ready(lift.ready) {}
  void OnAfterSceneLoaded() override { m_home = self.GetPosition(); }
  void OnDestroy() override;

  void Board(int leg, std::optional<float> wait);
  void MakeReady(int leg);
  void Depart(int leg);

 private:
  Routine Leave(int leg, float wait);
  Routine Ride(int leg);
  Routine Travel(const Lift::Leg& leg, int ride);
  void TakeInput(bool taken);  // given back however the ride ends

  const Lift& m_lift;
  Vector3 m_home = {};
  int m_ready;          // the furthest leg that may be boarded
  int m_reached = 0;    // the last leg that is over
  int m_rides = 0;      // begun so far: only the last one moves the platform
  bool m_busy = false;  // from the boarding to the stop
};

extern template Behaviour::Behaviour(Lift);
