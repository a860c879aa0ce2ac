#include "headless/play/Stage.h"

#include <algorithm>
#include <map>
#include <set>

#include "headless/characters/Actor.h"
#include "headless/characters/Mob.h"
#include "headless/world/Volume.h"
#include "headless/world/World.h"

namespace {

constexpr std::string_view scenesPath = "Scripts/Scenes/";
constexpr std::string_view monstersPath = "Scripts/Monster/";
constexpr float ArenaLength = 1500;

// What a trigger volume is for, told from its key, in the order in which the player meets them.
enum class Use { Title, Entry, Wave, Story, Boss };

Use UseOf(std::string_view key) {
  const auto has = [&](std::string_view part) { return key.find(part) != std::string_view::npos; };
  if (has("TitleWord")) return Use::Title;
  if (has("Story")) return Use::Story;
  if (has("oss") || has("OSS") || has("TriggerB")) return Use::Boss;
  return has("onster") || has("Obs") || key.starts_with("Trigger") ? Use::Wave : Use::Entry;
}

int NumberOf(std::string_view key) {
  const size_t digits = key.find_last_not_of("0123456789") + 1;
  return digits == key.size() ? 0 : std::stoi(std::string(key.substr(digits)));
}

struct InOrder {
  bool operator()(const std::string& a, const std::string& b) const {
    return std::tuple(UseOf(a), NumberOf(a), a) < std::tuple(UseOf(b), NumberOf(b), b);
  }
};

struct ScriptOfScene {
  std::string path;
  Surroundings needs;
  std::set<std::string, InOrder> volumes;
  std::string Name() const { return path.substr(path.rfind('/') + 1); }
};

std::vector<ScriptOfScene> ScriptsOf(const ScriptLibrary& library, const std::string& folder) {
  std::vector<ScriptOfScene> scripts;
  const std::string prefix = std::string(scenesPath) + folder + "/";
  for (const std::string& path : library.Paths()) {
    if (path.starts_with(prefix)) scripts.push_back({path, library.Find(path)->surroundings(), {}});
  }
  return scripts;
}

// The volumes that a script sits on: those that it names, and more of them while it counts more waves,
// numbered on from the last one counted before; for a script that names none, one of its own.
void FindVolumes(std::vector<ScriptOfScene>& scripts) {
  int counted = 0;
  for (ScriptOfScene& script : scripts) {
    if (!script.needs.entered) continue;
    script.volumes.insert(script.needs.volumes.begin(), script.needs.volumes.end());
    int next = script.volumes.empty() ? counted + 1 : NumberOf(*script.volumes.begin());
    while (static_cast<int>(script.volumes.size()) < script.needs.clears) {
      counted = next++;
      script.volumes.insert(fmt::format("MonsterTrigger{}", counted));
    }
    if (script.volumes.empty()) script.volumes.insert(script.Name());
  }
}

// The scripts of one scene overlap. A trigger that several of them name carries one: that which counts its
// wave, or else the one that names the fewest triggers.
void LeaveOneScript(std::vector<ScriptOfScene>& scripts) {
  std::vector<ScriptOfScene*> inTurn;
  for (ScriptOfScene& script : scripts) {
    if (!script.needs.volumes.empty() || script.needs.clears > 0) inTurn.push_back(&script);
  }
  const auto turn = [](const ScriptOfScene* script) {
    return std::tuple(script->needs.clears == 0, script->volumes.size(), script->path);
  };
  std::sort(inTurn.begin(), inTurn.end(), [&](const auto* a, const auto* b) { return turn(a) < turn(b); });
  std::set<std::string> taken;
  for (ScriptOfScene* script : inTurn)
    std::erase_if(script->volumes, [&](const std::string& key) { return !taken.insert(key).second; });
}

// Three soldiers, or a soldier with a boss: the dungeon's own kind where there is one.
std::vector<std::string> Wave(World& world, const std::string& folder, bool withBoss) {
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
  if (soldiers.empty() || bosses.empty()) collect(false);
  const auto draw = [&](const std::vector<std::string>& from) {
    return from[world.dice.Whole(0, static_cast<int>(from.size()) - 1)];
  };
  std::vector<std::string> wave(withBoss ? 1 : 3, draw(soldiers));
  if (withBoss) wave.push_back(draw(bosses));
  return wave;
}

// The actors of the cut-scenes. The scripts of one cut-scene name the same marks and share its actors: each
// sits on another one, and the first actor raises all marks.
class Casts {
 public:
  explicit Casts(World& world) : m_world(world) {}

  // Where a script that acts sits; null for any other.
  Thing* PlaceOf(const ScriptOfScene& script) {
    Thing* place = nullptr;
    for (const Surroundings::CutScene& scene : script.needs.cutScenes) {
      std::vector<Actor*>& cast = m_casts[scene.marks];
      if (cast.empty()) {
        for (const std::string& key : scene.actors) cast.push_back(&m_world.Put<Actor>(key));
        if (!cast.empty()) cast.front()->actions = {{scene.marks.begin(), scene.marks.end()}};
      }
      const auto free =
          std::find_if(cast.begin(), cast.end(), [](Actor* actor) { return actor->scripts.empty(); });
      if (scene.acts && free != cast.end()) place = *free;
    }
    return place;
  }

 private:
  World& m_world;
  std::map<std::vector<std::string>, std::vector<Actor*>> m_casts;  // by their marks
};

// Everything that carries a script. Answers the volumes that the player passes, one behind the other.
std::vector<Volume*> AddScripts(World& world, const std::vector<ScriptOfScene>& scripts) {
  std::set<std::string, InOrder> keys;
  for (const ScriptOfScene& script : scripts) keys.insert(script.volumes.begin(), script.volumes.end());
  std::vector<Volume*> route;
  for (const std::string& key : keys)
    route.push_back(&world.AddVolume(key, {ArenaLength * static_cast<float>(route.size()), 0, 0}));
  Casts casts(world);
  for (const ScriptOfScene& script : scripts) {
    for (Volume* volume : route) {
      if (script.volumes.contains(volume->GetKey())) volume->Attach(script.path);
    }
    for (const std::string& key : script.needs.spawners) {
      Volume& spawner = world.AddVolume(key);
      spawner.remote = true;
      spawner.Attach(script.path);
    }
    Thing* actor = casts.PlaceOf(script);
    if (!script.needs.entered) (actor ? *actor : world.Add(script.Name())).Attach(script.path);
  }
  return route;
}

// The scene is rehearsed without its player, in a world that has whatever the scripts ask for. That tells
// what else the scene consists of, and when its gates are open.
class Rehearsal : public World {
 public:
  Rehearsal(const ScriptLibrary& library, const std::vector<ScriptOfScene>& scripts) : World(library) {
    journal.on = false;
    const std::vector<Volume*> route = AddScripts(*this, scripts);
    Load();
    Note();
    for (Volume* volume : route) {
      volume->Call([&](Script& script) { script.OnObjectEnter(*volume); });
      Note();
      KillAll();
      volume->Call([](Script& script) { script.OnAllBodyDead(); });
      Note();
    }
  }
  SceneEntity* GetEntity(std::string_view key) override {
    heights.try_emplace(std::string(key));
    SceneEntity* found = World::GetEntity(key);
    return found ? found : &Add(std::string(key));
  }
  ParticleEffect* GetEffect(std::string_view key) override {
    ParticleEffect* found = World::GetEffect(key);
    return found ? found : &AddEffect(std::string(key));
  }

  // Of each entity that was asked for: at the load, and then after the entry and the clear of each volume.
  std::map<std::string, std::vector<float>> heights;

 private:
  void Note() {
    for (auto& [key, noted] : heights) {
      const SceneEntity* entity = World::GetEntity(key);
      noted.resize(m_notes);
      noted.push_back(entity ? entity->GetPosition().z : 0);
    }
    ++m_notes;
  }
  void KillAll() {
    for (size_t i = 0; i < things.size(); ++i) {
      auto* mob = dynamic_cast<Mob*>(things[i].get());
      if (mob && mob->Alive()) mob->Take(*mob, 0, 0, 1e6f);
    }
  }
  size_t m_notes = 0;
};

// A gate stands where it opens in front of the player, or else where it shuts behind him. One that is opened
// before it is ever shut is shut from the start.
void PlaceGate(World& world, Thing& thing, const std::vector<float>& heights) {
  const auto moved = std::find_if(heights.begin(), heights.end(), [](float height) { return height != 0; });
  if (moved == heights.end()) return;
  const bool opens = (moved - heights.begin()) % 2 == 0;
  const float start = opens ? -*moved : 0;
  const float shutSide = (opens ? start : *moved) > 0 ? 1.f : -1.f;
  const auto isShut = [&](int note) { return (start + heights[note]) * shutSide > 0; };

  const int volumes = static_cast<int>(heights.size()) / 2;
  const auto firstVolume = [&](auto fits) {
    int volume = 0;
    while (volume < volumes && !fits(volume)) ++volume;
    return volume;
  };
  int next = firstVolume([&](int i) { return i > 0 && isShut(2 * i - 1) && !isShut(2 * i); });
  if (next == volumes) next = firstVolume([&](int i) { return !isShut(2 * i) && isShut(2 * i + 1); });
  thing.position = {ArenaLength * (static_cast<float>(next) - 0.5f), 0, start};
  world.gates.push_back({&thing, shutSide});
}

}  // namespace

std::vector<std::string> SceneFolders(const ScriptLibrary& library) {
  std::vector<std::string> folders;
  for (const std::string& path : library.Paths()) {
    if (path.compare(0, scenesPath.size(), scenesPath) != 0) continue;
    const size_t end = path.find('/', scenesPath.size());
    if (end == std::string::npos) continue;  // a script for any scene
    folders.push_back(path.substr(scenesPath.size(), end - scenesPath.size()));
  }
  folders.erase(std::unique(folders.begin(), folders.end()), folders.end());
  return folders;
}

std::vector<std::string> LeftOut(const ScriptLibrary& library, const std::string& folder,
                                 const std::set<const void*>& reached) {
  const std::vector<ScriptOfScene> scripts = ScriptsOf(library, folder);
  std::set<std::string> done;  // of those that several scripts share
  std::map<std::string, std::string> missing;
  for (const ScriptOfScene& script : scripts) {
    for (const Passage& passage : script.needs.passages) {
      const std::string key = passage.together ? passage.name : script.Name() + ": " + passage.name;
      if (reached.contains(passage.id)) done.insert(key);
      missing.try_emplace(key, script.Name() + ": " + passage.name);
    }
  }
  std::vector<std::string> left;
  for (const auto& [key, title] : missing) {
    if (!done.contains(key)) left.push_back(title);
  }
  return left;
}

std::vector<Volume*> LayOut(World& world, const std::string& folder) {
  std::vector<ScriptOfScene> scripts = ScriptsOf(world.library, folder);
  FindVolumes(scripts);
  LeaveOneScript(scripts);

  const std::vector<Volume*> route = AddScripts(world, scripts);
  world.end = ArenaLength * (static_cast<float>(route.size()) - 0.5f) - 1;
  for (const auto& thing : world.things) {
    auto* volume = dynamic_cast<Volume*>(thing.get());
    const Use use = UseOf(thing->GetKey());
    if (volume && (use == Use::Wave || use == Use::Boss))
      volume->wave = Wave(world, folder, use == Use::Boss || volume == route.back());
  }

  const Rehearsal rehearsal(world.library, scripts);
  for (const auto& [key, heights] : rehearsal.heights) {
    auto* there = dynamic_cast<Thing*>(world.GetEntity(key));  // it carries a script
    PlaceGate(world, there ? *there : world.Add(key), heights);
  }
  for (const auto& thing : rehearsal.things) {
    const bool effect = dynamic_cast<Effect*>(thing.get());
    if (effect && !world.GetEffect(thing->GetKey())) world.AddEffect(thing->GetKey());
  }
  return route;
}
