/*
 * Plays the rooms in order, lap after lap, with client.shared.DuoHunMiJingButtonNum as the turn,
 * counted from 1. RoomLoopScript sets it after loading, RoomEntryScript fires the wave of the room
 * whose turn it is, and RoomClearScript moves the gates and counts the turn on when the wave is
 * dead.
 */
#include "framework/scene/RoomLoop.h"

#include <fmt/format.h>

#include "client/Client.h"
#include "client/SharedTable.h"
#include "client/Surroundings.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Portals.h"

std::string Room::Entry() const { return fmt::format("MonsterTrigger{}", number); }
std::string Room::Wave(int lap) const {
  return fmt::format("MonsterTrigger{}{}{}", number, lap, IsBoss() ? "" : "1");
}
std::string Room::Clear(int lap) const {
  // The boss has one trigger a lap, which both brings the wave and reports its end.
  return IsBoss() ? Wave(lap) : fmt::format("MonsterTrigger{}{}2", number, lap);
}

// While the turn is empty, entries bring no wave and clears count nothing.
void RoomLoopScript::OnCreate() { client.shared.DuoHunMiJingButtonNum.reset(); }
void RoomLoopScript::OnAfterSceneLoaded() { client.shared.DuoHunMiJingButtonNum = 1; }

void RoomEntryScript::OnCharacterEnter(Character&) {
  // It counts on from lap to lap.
  const int turn = client.shared.DuoHunMiJingButtonNum.value_or(0) - 1;
  const int rooms = static_cast<int>(m_entries.rooms.size());
  // Three rooms have turns 0 to 14. With no rooms every turn returns here, before the division by
  // their number.
  if (turn < 0 || turn >= Room::Laps * rooms) return;
  // With three rooms, a count of 5 is turn 4: the second room (4 % 3 = 1) in lap 2 (4 / 3 + 1).
  const Room& room = m_entries.rooms[turn % rooms];
  if (self.GetKey() != (room.IsBoss() ? m_entries.bossEntry : room.Entry())) return;
  // Further characters entering in the same turn bring no second wave; a later lap has another
  // turn and is answered again.
  if (std::exchange(m_answered, turn) == turn) return;

  const int lap = turn / rooms + 1;
  FireTrigger(client, room.Wave(lap));
  // Room "00" passes this test too and asks for "P0"; SetPortalOpen skips a key the scene lacks.
  if (room.ShutsPortal()) SetPortalOpen(client, room.Portal(), false);
  if (room.IsBoss() && lap == 1) Take(m_entries.firstBoss, &m_entries.firstBoss);
  if (lap == Room::Laps) client.log.Reached(&room);
}

void RoomEntries::Describe(Surroundings& surroundings) const {
  surroundings.entered = true;
  surroundings.laps = Room::Laps;
  for (const Room& room : rooms) {
    surroundings.volumes.push_back(room.IsBoss() ? std::string(bossEntry) : room.Entry());
    surroundings.passages.push_back({&room, fmt::format("last wave of room {}", room.number)});
  }
  if (!firstBoss.empty()) surroundings.passages.push_back({&firstBoss, "first boss"});
}

// The key function is a parameter, so one search tells whether this trigger brings a wave or
// reports its end, in any lap.
const Room* RoomClearScript::Find(std::string (Room::*key)(int lap) const) const {
  for (const Room& room : m_clears.rooms) {
    for (int lap = 1; lap <= Room::Laps; ++lap) {
      if ((room.*key)(lap) == self.GetKey()) return &room;
    }
  }
  return nullptr;
}

void RoomClearScript::OnObjectEnter(SceneEntity&) {
  const Room* room = Find(&Room::Wave);
  // The flag is set only for a trigger that belongs to a room, and keeps later entries from
  // raising the gates again.
  if (!room || std::exchange(m_shut, true)) return;
  for (std::string_view gate : room->shuts) {
    if (SceneEntity* door = client.scene.GetEntity(gate)) Raise(*door, 500);
  }
}

void RoomClearScript::OnAllBodyDead() {
  const Room* room = Find(&Room::Clear);
  if (!room && !m_clears.anyTriggerCounts) return;
  // Counted before the room is tested, so that with anyTriggerCounts a trigger of no room still
  // brings the next turn.
  if (std::optional<int>& turn = client.shared.DuoHunMiJingButtonNum) ++*turn;
  if (!room) return;
  if (room->OpensPortal()) SetPortalOpen(client, room->Portal(), true);
  for (std::string_view gate : room->opens.empty() ? room->shuts : room->opens) {
    if (SceneEntity* door = client.scene.GetEntity(gate)) Raise(*door, -500);
  }
}

void RoomClears::Describe(Surroundings& surroundings) const {
  for (int lap = 1; lap <= Room::Laps; ++lap) {
    // Laps outside, rooms inside: the links come in the order of play.
    for (const Room& room : rooms) surroundings.links.push_back({room.Wave(lap), room.Clear(lap)});
  }
  for (const Room& room : rooms) {
    if (room.OpensPortal()) surroundings.portals.push_back(room.Portal());
  }
}
