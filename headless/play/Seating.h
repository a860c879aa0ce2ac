// Which script sits where. The scripts of a scene tell what they need around them; a play gives each of them
// its trigger volumes and puts those in order.
#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "client/ScriptLibrary.h"
#include "client/Surroundings.h"

struct SceneScript {
  std::string path;
  Surroundings needs;
  std::vector<std::string> volumes;  // that it sits on
  bool waitsForWaves = false;        // the lift that one boards there
  std::string Name() const { return path.substr(path.rfind('/') + 1); }
  bool OnlyBoards() const { return !needs.boards.empty() && needs.volumes.empty(); }
};

// The folders of all scenes that have scripts.
std::vector<std::string> SceneFolders(const ScriptLibrary& library);
// Its scripts, in the order of their rows.
std::vector<SceneScript> ScriptsOf(const ScriptLibrary& library, std::string_view folder);

struct Seating {
  std::vector<SceneScript> scripts;
  std::vector<std::string> way;  // the volumes in the player's order, but for lifts that wait for waves
};
// The scripts of one scene overlap, and a volume carries only one of those that name it. The favourite, a
// path, gets all of its own; so every script has its turn in some play.
Seating Seat(const ScriptLibrary& library, std::string_view folder, std::string_view favourite);

// What a trigger volume is for, told from its key.
enum class Use { Title, Passing, Wave, Boss };
Use UseOf(std::string_view key);
