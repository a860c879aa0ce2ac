#include "headless/play/Stage.h"

#include <algorithm>
#include <map>
#include <set>

#include "client/Surroundings.h"
#include "headless/characters/Actor.h"
#include "headless/characters/Mob.h"
#include "headless/play/Seating.h"
#include "headless/play/Waves.h"
#include "headless/world/Volume.h"
#include "headless/world/World.h"

namespace {

constexpr float ArenaLength = 1500;
constexpr float OutOfTheWay = 0.5f;  // in the ground, or overhead: some scripts look on which side a gate is

// The actors of the cut-scenes. The scripts of one cut-scene name the same marks and share its actors: each
// sits on another one, and the first actor raises all marks.
class Casts {
 public:
  explicit Casts(World& world) : m_world(world) {}

  // Where a script that acts sits; null for any other.
  Thing* PlaceOf(const SceneScript& script) {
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

Volume& VolumeOf(World& world, const std::string& key) {
  auto* there = dynamic_cast<Volume*>(world.Find(key, false));
  return there ? *there : world.AddVolume(key);
}

// A portal stands away from everything else. The player himself puts its exit where the way goes on.
void AddPortal(World& world, Way& way, const std::string& key, std::string_view script) {
  if (world.Find(key, false)) return;
  Thing& portal = world.Add(key, {-ArenaLength * static_cast<float>(way.portals.size() + 3), 0, 0});
  Thing& exit = world.Add(key + " exit");
  portal.exposed = {{"ObjectKey", key}, {"TargetKey", exit.GetKey()}, {"bIsOpenTelePort", false}};
  portal.Attach(script);
  way.portals.push_back({&portal, &exit});
}

// The volumes that the player walks into; where he boards a lift that waits for waves, the way has one more.
void SitOnVolumes(World& world, Way& way, const SceneScript& script) {
  for (const std::string& key : script.volumes) {
    Volume& volume = VolumeOf(world, key);
    volume.Attach(script.path);
    if (!script.needs.boards.empty()) volume.platforms = script.needs.boards;
    if (!script.waitsForWaves) continue;
    volume.remote = volume.remote || script.OnlyBoards();
    way.lifts.push_back(&volume);
  }
}

// A trigger that the script fires, and the one that brings the wave for it.
void Link(World& world, const SceneScript& script) {
  const ScriptEntry* entry = world.library.Find(script.path);
  for (const auto& [trigger, spawner] : script.needs.links) {
    for (const std::string& key : {trigger, spawner}) {
      Volume& volume = VolumeOf(world, key);
      volume.remote = true;
      const auto& attached = volume.entries;
      if (std::find(attached.begin(), attached.end(), entry) == attached.end()) volume.Attach(script.path);
    }
    VolumeOf(world, trigger).surrounds = true;
    if (trigger != spawner) VolumeOf(world, trigger).firesInto = spawner;
  }
}

void SitOnSpawners(World& world, const SceneScript& script) {
  for (const std::string& key : script.needs.spawners) {
    Volume& spawner = VolumeOf(world, key);
    if (!spawner.scripts.empty()) continue;  // on the way, too
    spawner.remote = true;
    spawner.Attach(script.path);
  }
}

// Platforms, an actor, or a thing of its own for a script that nobody's entry calls.
void SitOnThings(World& world, const SceneScript& script, Thing* actor) {
  std::vector<Thing*> places;
  for (const std::string& key : script.needs.platforms) places.push_back(&world.Add(key));
  if (actor && !script.needs.entered) places = {actor};
  if (places.empty() && !script.needs.entered) places = {&world.Add(script.Name())};
  for (Thing* place : places) {
    place->links = script.needs.fired;
    place->Attach(script.path);
  }
}

// Everything that carries a script.
Way AddScripts(World& world, const Seating& seating) {
  Way way;
  for (const std::string& key : seating.way)
    way.volumes.push_back(
        &world.AddVolume(key, {ArenaLength * static_cast<float>(way.volumes.size()), 0, 0}));
  Casts casts(world);
  for (const SceneScript& script : seating.scripts) {
    SitOnVolumes(world, way, script);
    Link(world, script);
    for (const std::string& key : script.needs.portals)
      AddPortal(world, way, key,
                script.needs.links.empty() ? "Scripts/Monster/ObstacleMonster/Machine_Portal"
                                           : "Scripts/Monster/ObstacleMonster/Machine_Portal_DHMJ");
    SitOnSpawners(world, script);
    SitOnThings(world, script, casts.PlaceOf(script));
  }
  return way;
}

bool IsFight(std::string_view key) { return UseOf(key) == Use::Wave || UseOf(key) == Use::Boss; }

// Three soldiers wait at each monster trigger, or one with a boss: the last fight has one whatever its name.
void AddWaves(World& world, const Way& way, const WaveKinds& kinds) {
  const auto last = std::find_if(way.volumes.rbegin(), way.volumes.rend(),
                                 [](const Ref<Volume>& volume) { return IsFight(volume->GetKey()); });
  for (const auto& thing : world.things) {
    auto* volume = dynamic_cast<Volume*>(thing.get());
    if (!volume || !IsFight(volume->GetKey()) || !volume->platforms.empty() || !volume->firesInto.empty())
      continue;
    const bool isLast = last != way.volumes.rend() && volume == last->get();
    const bool withBoss = isLast || UseOf(volume->GetKey()) == Use::Boss;
    const int kind = world.dice.Whole(0, static_cast<int>(kinds.soldiers.size()) - 1);
    volume->wave.assign(withBoss ? 1 : volume->remote ? kinds.called : 3, kinds.soldiers[kind]);
    if (withBoss) volume->boss = kinds.boss;
  }
}

// The player passes his volumes once, or in laps.
void RepeatLaps(World& world, Way& way, const std::vector<SceneScript>& scripts) {
  int laps = 1;
  for (const SceneScript& script : scripts) {
    if (script.needs.laps == 1) continue;
    laps = script.needs.laps;
    for (const std::string& key : script.volumes) {
      // It only leads to the waves of others. Without one of its own it answers each lap.
      Volume& volume = VolumeOf(world, key);
      volume.wave.clear();
      volume.boss.clear();
      volume.reach = 150;  // no fight before may lead into it
    }
  }
  const std::vector<Ref<Volume>> lap = way.volumes;
  for (int i = 1; i < laps; ++i) way.volumes.insert(way.volumes.end(), lap.begin(), lap.end());
}

// A level has whatever its scripts ask for; a monster trigger that stands nowhere on the way is one that only
// scripts fire.
void CompleteLevel(World& world, const WaveKinds& kinds) {
  world.provide = [&world, kinds](std::string_view key, bool effect) -> Thing& {
    if (effect) return world.AddEffect(std::string(key));
    if (const std::string boss = HeldBackAs(world.library, key); !boss.empty())
      return world.Put<Mob>(std::string(key), boss, Vector3(0));
    if (!IsFight(key)) return world.Put<Actor>(std::string(key));
    Volume& spawner = world.AddVolume(std::string(key));
    spawner.remote = true;
    spawner.wave = {kinds.soldiers.front()};
    if (UseOf(key) == Use::Boss) spawner.boss = kinds.boss;
    return spawner;
  };
}

// The scene is rehearsed without its player. That tells when its gates are open.
class Rehearsal : public World {
 public:
  Rehearsal(const ScriptLibrary& library, const Seating& seating) : World(library) {
    journal.on = false;
    provide = [this](std::string_view key, bool effect) -> Thing& {
      if (effect) return AddEffect(std::string(key));
      m_provided.emplace(key);
      return Add(std::string(key), {0, 0, -OutOfTheWay});
    };
    const Way way = AddScripts(*this, seating);
    Load();
    Note();
    for (const Ref<Volume>& volume : way.volumes) {
      volume->Call([&](Script& script) { script.OnObjectEnter(*volume); });
      Note();
      volume->Call([](Script& script) { script.OnAllBodyDead(); });
      Note();
    }
  }
  SceneEntity* GetEntity(std::string_view key) override {
    heights.try_emplace(std::string(key));
    return World::GetEntity(key);
  }

  // Of each entity that was asked for: at the load, and then after the entry and the clear of each volume.
  std::map<std::string, std::vector<float>> heights;

 private:
  void Note() {
    for (auto& [key, noted] : heights) {
      const SceneEntity* entity = World::GetEntity(key);
      noted.resize(m_notes);
      noted.push_back(entity ? entity->GetPosition().z + (m_provided.contains(key) ? OutOfTheWay : 0) : 0);
    }
    ++m_notes;
  }
  std::set<std::string, std::less<>> m_provided;
  size_t m_notes = 0;
};

// A gate stands where it opens in front of the player, or else where it shuts behind him. One that is opened
// before it is ever shut is shut from the start.
void PlaceGate(World& world, const std::string& key, const std::vector<float>& heights) {
  const auto moved = std::find_if(heights.begin(), heights.end(), [](float height) { return height != 0; });
  if (moved == heights.end()) return;
  const bool opens = (moved - heights.begin()) % 2 == 0;
  const float shutSide = (opens ? -*moved : *moved) > 0 ? 1.f : -1.f;
  const float start = opens ? -*moved : -shutSide * OutOfTheWay;
  const auto isShut = [&](int note) { return (start + heights[note]) * shutSide > 0; };

  const int volumes = static_cast<int>(heights.size()) / 2;
  const auto firstVolume = [&](auto fits) {
    int volume = 0;
    while (volume < volumes && !fits(volume)) ++volume;
    return volume;
  };
  int next = firstVolume([&](int i) { return i > 0 && isShut(2 * i - 1) && !isShut(2 * i); });
  if (next == volumes) next = firstVolume([&](int i) { return !isShut(2 * i) && isShut(2 * i + 1); });
  Thing* there = world.Find(key, false);  // it carries a script
  Thing& gate = there ? *there : world.Add(key);
  gate.position = {ArenaLength * (static_cast<float>(next) - 0.5f), 0, start};
  world.gates.push_back({&gate, shutSide});
}

}  // namespace

Way LayOut(World& world, const std::string& folder, const std::string& favourite) {
  Seating seating = Seat(world.library, folder, favourite);
  if (std::none_of(seating.way.begin(), seating.way.end(), IsFight) && !HasWorldBoss(folder))
    seating.way.insert(seating.way.end(), {"MonsterTrigger", "BossTrigger"});

  const WaveKinds kinds = WavesOf(world.library, folder);
  Way way = AddScripts(world, seating);
  world.end = ArenaLength * (static_cast<float>(way.volumes.size()) - 0.5f) - 1;
  AddWaves(world, way, kinds);

  const Rehearsal rehearsal(world.library, seating);
  for (const auto& [key, heights] : rehearsal.heights) PlaceGate(world, key, heights);
  CompleteLevel(world, kinds);

  for (const SceneScript& script : seating.scripts) way.players = std::max(way.players, script.needs.players);
  // Where waves make a lift ready, a fight must not lead into the next one.
  for (const Ref<Volume>& volume : way.volumes) {
    if (!way.lifts.empty()) volume->reach = std::min(volume->reach, 300.f);
  }
  RepeatLaps(world, way, seating.scripts);
  return way;
}
