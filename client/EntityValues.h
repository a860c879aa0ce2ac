// What scripts write on an entity for the scripts of others. It lives as long as the entity; what the whole
// client shares stands in SharedTable.h.
#pragma once
#include <optional>

struct EntityValues {
  std::optional<int> Times;   // on a counted gate: the clears that it still waits for
  int times = 0;              // on a gate of the new-player dungeon: the clears so far
  int Counter = 0;            // on a gate that opens for dead skeletons: the deaths so far
  bool yesornotBorn = false;  // on the second boss trigger of scene 163: its boss has been born
  int PlayerNum = 0;          // in a lobby: the players who have arrived

  std::optional<bool> bIsOpenTelePort;  // on a portal; unset: as the level has set it
  bool TeleportState = true;            // it sends whoever comes near; not the one who has just arrived

  // On an actor that walks along a path: the part that is behind it. Unset: it stands.
  std::optional<float> m_fPercentToExplode;
  int subtitleGroup = 0;   // the groups of lines that it has begun to speak: only the last one plays
  int objectiveLines = 0;  // that its steps have shown: one that has waited meanwhile comes too late
};
