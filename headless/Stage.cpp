/*
 * Builds a straight line of arenas, 1500 apart along x, from the needs that the scene's scripts
 * state. LayOut first settles which script answers for which volume keys, with FindVolumes and
 * then LeaveOneGateScript, and only then places volumes, gates and effects and attaches the
 * scripts. The list of ScriptOfScene carries those decisions from step to step, so the steps
 * cannot be swapped. The order of keys that InOrder sets is also the order in space and on the
 * returned route.
 */
#include "headless/Stage.h"

#include <algorithm>
#include <map>
#include <set>

#include "headless/Mob.h"
#include "headless/Volume.h"
#include "headless/World.h"

namespace {

constexpr std::string_view scenesPath = "Scripts/Scenes/";
constexpr std::string_view monstersPath = "Scripts/Monster/";
constexpr float ArenaLength = 1500;

// The first letter is left off so that both Monster and monster match, and likewise Boss and boss.
bool SpawnsMonsters(std::string_view key) {
  return key.find("onster") != std::string_view::npos || key.find("oss") != std::string_view::npos ||
         key.find("OSS") != std::string_view::npos;
}

// "MonsterTrigger10" comes after "MonsterTrigger9", and whatever spawns nothing before them.
struct InOrder {
  // The number at the end of the key: MonsterTrigger10 gives 10. A key without one gives 1000, and
  // so sorts behind smaller numbers in its group.
  static int NumberOf(std::string_view key) {
    const size_t digits = key.find_last_not_of("0123456789") + 1;
    return digits == key.size() ? 1000 : std::stoi(std::string(key.substr(digits)));
  }
  bool operator()(const std::string& a, const std::string& b) const {
    const auto rank = [](const std::string& key) {
      // The key itself comes last, so that set and map do not take two keys with equal numbers for
      // one.
      return std::tuple(SpawnsMonsters(key), NumberOf(key), key);
    };
    return rank(a) < rank(b);
  }
};

struct ScriptOfScene {
  std::string path;
  Surroundings needs;
  std::set<std::string, InOrder> volumes;
};

std::vector<ScriptOfScene> ScriptsOf(const ScriptLibrary& library, const std::string& folder) {
  std::vector<ScriptOfScene> scripts;
  const std::string prefix = std::string(scenesPath) + folder + "/";
  for (const std::string& path : library.Paths()) {
    if (path.compare(0, prefix.size(), prefix) == 0)
      scripts.push_back({path, library.Find(path)->surroundings(), {}});
  }
  return scripts;
}

// The volumes that a script answers for: those that its moves name; for a counted gate, as many as it counts,
// numbered on from the last one counted before; for a script that names none, one of its own.
void FindVolumes(std::vector<ScriptOfScene>& scripts) {
  int counted = 0;
  for (ScriptOfScene& script : scripts) {
    if (!script.needs.entered) continue;
    for (const Surroundings::GateMove& move : script.needs.gates) {
      if (!move.volume.empty()) script.volumes.insert(move.volume);
    }
    // If two were counted before and the script counts three without naming any, it gets
    // MonsterTrigger3 to MonsterTrigger5, and counted ends at 5. A script that names volumes
    // counts from the number of its first one instead.
    const int first = script.volumes.empty() ? counted + 1 : InOrder::NumberOf(*script.volumes.begin());
    for (int i = 0; i < script.needs.clears; ++i) {
      counted = first + i;
      script.volumes.insert(fmt::format("MonsterTrigger{}", counted));
    }
    if (script.volumes.empty()) script.volumes.insert(script.path.substr(script.path.rfind('/') + 1));
  }
}

// Gate scripts of one scene overlap. A trigger carries the one that answers for the fewest triggers.
void LeaveOneGateScript(std::vector<ScriptOfScene>& scripts) {
  std::map<std::string, std::pair<size_t, ScriptOfScene*>> carried;
  for (ScriptOfScene& script : scripts) {
    // Taken before the loop, since the set shrinks in it. After a script with five triggers, one
    // with two takes over those they share; on a tie the later script takes the trigger.
    const size_t all = script.volumes.size();
    for (auto key = script.volumes.begin(); key != script.volumes.end() && !script.needs.gates.empty();) {
      auto& [count, other] = carried[*key];
      if (other && count < all) {
        key = script.volumes.erase(key);
        continue;
      }
      if (other) other->volumes.erase(*key);
      count = all;
      other = &script;
      ++key;
    }
  }
}

// Three soldiers, or a soldier with a boss at the end: the dungeon's own kind where there is one.
std::vector<std::string> Wave(World& world, const std::string& folder, bool last) {
  const bool elite = folder.find("_JYFB_") != std::string::npos;
  std::vector<std::string> soldiers, bosses;
  const auto collect = [&](bool ownOnly) {
    for (const std::string& path : world.library.Paths()) {
      if (path.compare(0, monstersPath.size(), monstersPath) != 0) continue;
      const bool inFolder = path.find('/', monstersPath.size()) != std::string::npos;
      const bool own = elite ? path.find("/JYFB/") != std::string::npos : !inFolder;
      if (own || !ownOnly) (Kind(path).tier == Kind::Boss ? bosses : soldiers).push_back(path);
    }
  };
  collect(true);
  // draw needs lists that are not empty, so the whole library is let in when the dungeon lacks
  // soldiers or bosses of its own.
  if (soldiers.empty() || bosses.empty()) collect(false);
  const auto draw = [&](const std::vector<std::string>& from) {
    return from[world.dice.Whole(0, static_cast<int>(from.size()) - 1)];
  };
  // One draw fills the vector, so the three soldiers are of one kind.
  std::vector<std::string> wave(last ? 1 : 3, draw(soldiers));
  if (last) wave.push_back(draw(bosses));
  return wave;
}

}  // namespace

std::vector<std::string> SceneFolders(const ScriptLibrary& library) {
  std::vector<std::string> folders;
  for (const std::string& path : library.Paths()) {
    if (path.compare(0, scenesPath.size(), scenesPath) != 0) continue;
    const size_t end = path.find('/', scenesPath.size());
    folders.push_back(path.substr(scenesPath.size(), end - scenesPath.size()));
  }
  // unique drops only neighbours that are equal, so this relies on the library listing a folder's
  // scripts together.
  folders.erase(std::unique(folders.begin(), folders.end()), folders.end());
  return folders;
}

std::vector<Volume*> LayOut(World& world, const std::string& folder) {
  std::vector<ScriptOfScene> scripts = ScriptsOf(world.library, folder);
  FindVolumes(scripts);
  LeaveOneGateScript(scripts);

  std::map<std::string, Volume*, InOrder> volumes;
  for (const ScriptOfScene& script : scripts) {
    for (const std::string& key : script.volumes) volumes[key] = nullptr;
  }
  std::vector<Volume*> route;
  std::map<std::string, int> arenas;
  for (auto& [key, volume] : volumes) {
    const int number = static_cast<int>(route.size());
    volume = &world.AddVolume(key, {ArenaLength * static_cast<float>(number), 0, 0});
    if (SpawnsMonsters(key))
      volume->wave = Wave(world, folder, number + 1 == static_cast<int>(volumes.size()));
    arenas[key] = number;
    route.push_back(volume);
  }
  // With four volumes the end is at 5249, just short of 5250, where a gate behind the last arena
  // stands.
  world.end = ArenaLength * (static_cast<float>(route.size()) - 0.5f) - 1;

  // A gate stands before the arena whose entry shuts it, or behind the one whose clear opens it. One that is
  // opened before it is ever shut is shut from the start.
  struct Gate {
    int before = 0;
    int firstMove = 1 << 30;
    float height = 0;
    std::string wall;
  };
  std::map<std::string, Gate> gates;
  for (const ScriptOfScene& script : scripts) {
    for (const Surroundings::GateMove& move : script.needs.gates) {
      // Scripts that are not entered have no volumes, and others may have lost the named one to
      // another script; such moves place no gate.
      if (script.volumes.empty() || (!move.volume.empty() && !script.volumes.count(move.volume))) continue;
      const int arena = arenas[move.volume.empty() ? *script.volumes.rbegin() : move.volume];
      Gate& gate = gates[move.gate];
      gate.before = std::max(gate.before, move.opens ? arena + 1 : arena);
      // Shutting comes before opening in one arena: in arena 2 they count as 4 and 5. The earliest
      // move decides the starting height.
      if (2 * arena + move.opens < gate.firstMove) {
        gate.firstMove = 2 * arena + move.opens;
        gate.height = move.opens ? -move.height : 0;
      }
      if (!move.wall.empty()) gate.wall = move.wall;
    }
  }
  for (const auto& [key, gate] : gates) {
    const float x = ArenaLength * (static_cast<float>(gate.before) - 0.5f);
    world.gates.push_back(&world.Add(key, {x, 0, gate.height}));
    if (!gate.wall.empty()) world.AddEffect(gate.wall, {x, 0, gate.height});
  }

  for (const ScriptOfScene& script : scripts) {
    for (const std::string& effect : script.needs.effects) world.AddEffect(effect);
    // A script that lost all of its volumes is attached to nothing; one that is not entered gets a
    // thing of its own.
    for (const std::string& key : script.volumes) volumes[key]->Attach(script.path);
    if (!script.needs.entered) world.Add(script.path.substr(script.path.rfind('/') + 1)).Attach(script.path);
  }
  return route;
}
