// Rooms that are played one after the other, lap after lap. A room answers its entry only when its turn has
// come, and then once; the end of its wave brings the next one's turn:
//
//   const Rooms rooms = {{"11"}, {"12", {"Door_12", "Door_13"}}, {"00", {"Door_61"}}};
//
//   {"260_MainLayer", RoomLoop{}},
//   {"MonsterTrigger", RoomEntries{rooms}},
//   {"Door_Trigger", RoomClears{rooms}}
//
// Room "12" is the second one of the first area. One enters it at "MonsterTrigger12"; "MonsterTrigger1231"
// brings its third wave, whose end "MonsterTrigger1232" reports. An area's portal "P1" is shut from its first
// room to the end of its second. Room "00" is the boss's: "BOSSTrigger" and "MonsterTrigger003".
#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "client/Script.h"
#include "framework/scene/SceneScripts.h"
#include "framework/scene/Steps.h"

struct Room {
  std::string_view number;
  std::vector<std::string_view> shuts = {};  // the gates that rise around its wave
  std::vector<std::string_view> opens = {};  // and those that sink at its end; when empty, the same

  static constexpr int Laps = 5;
  bool IsBoss() const { return number == "00"; }
  std::string Entry() const;
  std::string Wave(int lap) const;
  std::string Clear(int lap) const;
  std::string Portal() const { return {'P', number[0]}; }
  bool ShutsPortal() const { return number[1] != '2'; }
  bool OpensPortal() const { return number[1] != '1'; }
};
using Rooms = std::vector<Room>;

// On the scene's main layer: the first room's turn.
struct RoomLoop {
  using Script = class RoomLoopScript;
};

class RoomLoopScript : public Script {
 public:
  using Script::Script;
  void OnCreate() override;
  void OnAfterSceneLoaded() override;
};

struct RoomEntries {
  using Script = class RoomEntryScript;
  Rooms rooms;
  std::string_view bossEntry = "BOSSTrigger";
  Steps firstBoss = {};  // once the first lap's boss has been called

  void Describe(Surroundings& surroundings) const;
};

class RoomEntryScript : public StepScript {
 public:
  RoomEntryScript(SceneEntity& self, const RoomEntries& entries) : StepScript(self), m_entries(entries) {}
  void OnCharacterEnter(Character& character) override;

 private:
  const RoomEntries& m_entries;
  int m_answered = -1;  // the last turn that has brought its wave
};

struct RoomClears {
  using Script = class RoomClearScript;
  Rooms rooms;
  bool anyTriggerCounts = false;  // whatever its key

  void Describe(Surroundings& surroundings) const;
};

class RoomClearScript : public Script {
 public:
  RoomClearScript(SceneEntity& self, const RoomClears& clears) : Script(self), m_clears(clears) {}
  void OnObjectEnter(SceneEntity& other) override;
  void OnAllBodyDead() override;

 private:
  const Room* Find(std::string (Room::*key)(int lap) const) const;
  const RoomClears& m_clears;
  bool m_shut = false;  // its gates: each lap has a trigger of its own
};
