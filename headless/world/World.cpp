/*
 * Ties the headless parts into one world and advances it in frames of fixed length. In a frame the
 * global scripts go first, then the entities, the end of the global update, dialogues, display and
 * due hits; removed entities are destroyed last. Load and Unload call the scripts at the two ends
 * of a scene, while global scripts can outlive it. The world also answers the client's requests
 * for entities, effects and prefabs. Loops that call scripts go by index, because a script may add
 * entities meanwhile.
 */
#include "headless/world/World.h"

#include <algorithm>

#include "client/GlobalScript.h"
#include "client/Surroundings.h"
#include "headless/characters/Hero.h"
#include "headless/characters/Mob.h"
#include "headless/characters/TreelessMob.h"
#include "headless/world/Prefabs.h"
#include "headless/world/Volume.h"

namespace {

class Overlay : public ScreenOverlay, Speaker {
 public:
  Overlay(Journal& journal, std::string_view texture) : Speaker(journal, "screen") {
    Record("CreateScreenOverlay", texture);
  }
  ~Overlay() override {
    Record("RemoveScreenOverlay");
    if (m_alpha > 0) Tell("is clear");
  }
  void SetColour(Colour colour) override {
    Record("SetColour", colour.red, colour.green, colour.blue, colour.alpha);
    // Only a change of alpha is told, so a first colour with alpha 0 stays silent.
    if (colour.alpha == std::exchange(m_alpha, colour.alpha)) return;
    if (colour.alpha == 255) Tell("is covered");
    if (colour.alpha == 0) Tell("is clear");
  }

 private:
  int m_alpha = 0;
};

}  // namespace

// Written out, not left to the standard library's distributions, so that every build draws the same.
int Dice::Whole(int least, int greatest) {
  // Both ends are included: for 1 to 6 the remainder by 6 is 0 to 5, and 1 is added. The greatest
  // must not be below the least.
  return least + static_cast<int>(m_numbers() % static_cast<unsigned>(greatest - least + 1));
}

// Without its low 8 bits a 32-bit draw has 24 left, which a float holds exactly.
float Dice::Real(float greatest) { return greatest * static_cast<float>(m_numbers() >> 8) / (1 << 24); }

World::World(const ScriptLibrary& library, unsigned seed)
    : library(library),
      dice(seed),
      game(*this),
      movies(journal),
      sounds(journal),
      view(journal),
      client{clock,  settings, dice,    *this, *this,  game,  *this,
             movies, sounds,   pointer, view,  device, shared} {
  movies.heard = [this](auto movie, auto function, const auto& arguments) {
    display.Hear(movie, function, arguments);
  };
}

World::~World() { journal.on = false; }  // what goes now is no part of the story

void World::Frame() {
  clock.step = FrameTime;
  clock.now += FrameTime;
  clock.processorTime = clock.now;
  journal.now = clock.now;
  for (size_t i = 0; i < m_globals.size(); ++i) {
    m_globals[i]->Call([](Script& script) { dynamic_cast<GlobalScript&>(script).OnUpdateSceneBegin(); });
    m_globals[i]->Update(FrameTime);
  }
  for (size_t i = 0; i < things.size(); ++i) {  // scripts add to them meanwhile
    if (!things[i]->removed) things[i]->Update(FrameTime);
  }
  for (size_t i = 0; i < m_globals.size(); ++i)
    m_globals[i]->Call([](Script& script) { dynamic_cast<GlobalScript&>(script).OnUpdateSceneEnd(); });
  game.dialogues.Update(FrameTime);
  display.Update(FrameTime);
  DealHits();
  // All calls to OnDestroy come before anything is freed, so a script can still refer to another
  // entity that goes in the same frame.
  for (size_t i = 0; i < things.size(); ++i) {
    if (things[i]->removed) things[i]->Call([](Script& script) { script.OnDestroy(); });
  }
  // Gates point at things, so they are sorted out while those still exist; the other way round
  // this test would read destroyed entities.
  std::erase_if(gates, [](const Gate& gate) { return gate.thing->removed; });
  std::erase_if(things, [](const auto& thing) { return thing->removed; });
}

void World::Run(float seconds) {
  // Only whole frames are run, so the clock may pass the end by a part of one.
  const double end = clock.now + seconds;
  while (clock.now < end) Frame();
}

void World::DealHits() {
  // Due hits are collected first, so that whatever Take does to the list of hits can't disturb the
  // erasing.
  std::vector<PendingHit> due;
  std::erase_if(hits, [&](PendingHit& hit) {
    hit.seconds -= FrameTime;
    if (hit.seconds > 0) return false;
    due.push_back(hit);
    return true;
  });
  for (const PendingHit& hit : due) {
    auto* attacker = dynamic_cast<Fighter*>(hit.attacker.get());
    auto* target = dynamic_cast<Fighter*>(hit.target.get());
    // A hit is dropped if its attacker or target is gone by now or is no Fighter.
    if (attacker && target) target->Take(*attacker, hit.skill, hit.hitIndex, hit.amount);
  }
}

Thing& World::Add(std::string key, Vector3 position) { return Put<Thing>(std::move(key), position); }

Volume& World::AddVolume(std::string key, Vector3 position) { return Put<Volume>(std::move(key), position); }

Effect& World::AddEffect(std::string key, Vector3 position) { return Put<Effect>(std::move(key), position); }

Mob& World::AddMonster(std::string_view script, Vector3 position) {
  const std::string key = fmt::format("{}#{}", Kind(script).name, m_numbers + 1);
  const ScriptEntry* entry = library.Find(script);
  // A script that the library doesn't know gets a plain Mob.
  const bool treeless = entry && entry->surroundings().choice != Surroundings::Choice::BehaviourTree;
  return treeless ? Put<TreelessMob>(key, script, position) : Put<Mob>(key, script, position);
}

Hero& World::AddPlayer(std::string_view script, Vector3 position) {
  hero = &Put<Hero>(script, position);
  return *hero;
}

void World::Load() {
  CallAll([](Script& script) { script.OnAfterSceneLoaded(); });
}

void World::FireLinks(SceneEntity& trigger) {
  for (size_t i = 0; i < things.size(); ++i) {
    Thing& target = *things[i];
    if (target.links.empty()) continue;
    // The link is copied and taken off before the call, so a script that fires again from
    // OnTrigger meets the next one. With links a and b, the first trigger to fire delivers a, the
    // second b.
    const std::string link = target.links.front();
    target.links.erase(target.links.begin());
    journal.Tell(trigger.GetKey(), "fires {} {}", target.GetKey(), link);
    target.Call([&](Script& script) { script.OnTrigger(trigger, link); });
  }
}

void World::CallAll(const std::function<void(Script&)>& callback) {
  for (size_t i = 0; i < things.size(); ++i) things[i]->Call(callback);
}

// The order counts: OnBeforeSceneUnloaded finds the entities still there, whereas
// OnAfterSceneUnloaded comes when they are cleared and is for the global scripts. The scene's own
// global script goes last, so that it hears both.
void World::Unload() {
  const auto tell = [&](void (Script::*callback)()) {
    for (auto* all : {&things, &m_globals}) {
      for (size_t i = 0; i < all->size(); ++i) (*all)[i]->Call([&](Script& script) { (script.*callback)(); });
    }
  };
  tell(&Script::OnBeforeSceneUnloaded);
  // What refers to entities is let go before the entities themselves. Clearing the removed names
  // too allows the next scene to have them provided again.
  gates.clear();
  hits.clear();
  hero = nullptr;
  camera = {};
  things.clear();
  removed.clear();
  tell(&Script::OnAfterSceneUnloaded);
  std::erase_if(m_globals, [&](const auto& global) { return global->GetKey() == m_ofScene; });
  m_ofScene.clear();
}

GlobalScript& World::Global(std::string_view path) {
  for (const auto& global : m_globals) {
    if (global->GetKey() == path) return dynamic_cast<GlobalScript&>(*global->scripts[0]);
  }
  // Made at the first request and kept under its path, so later requests get the same script. It
  // isn't among the things, which is why it survives their clearing. An unknown path throws in
  // Attach, and a first script of another type throws at the cast.
  auto global = std::make_unique<Thing>(*this, std::string(path), Vector3(0));
  global->Attach(path);
  m_globals.push_back(std::move(global));
  return dynamic_cast<GlobalScript&>(*m_globals.back()->scripts[0]);
}

GlobalScript& World::ScriptOfScene(std::string_view path) {
  m_ofScene = path;
  return Global(path);
}

std::string World::AskForSpawn(const std::string& script) {
  std::optional<SpawnInfo> wanted;
  // The first answer wins, and scripts after it aren't asked.
  CallAll([&](Script& spawner) { wanted = wanted ? wanted : spawner.OnGetSpawnInfo(); });
  if (!wanted) return script;
  const std::string_view file = wanted->prefab.substr(wanted->prefab.rfind('/') + 1);
  journal.Tell("client", "spawns monster {}, {}", wanted->monster, file);
  // A prefab "Prefabs/Monster/Abc.vprefab" leads to "Scripts/Monster/Abc"; if the library has no
  // such script, the one that was asked for comes.
  const std::string own = fmt::format("Scripts/Monster/{}", file.substr(0, file.find('.')));
  return library.Find(own) ? own : script;
}

Vector3 World::Walk(Vector3 from, Vector3 to) {
  for (Gate& gate : gates) {
    const float line = gate.thing->position.x;
    // With a shut gate at 100, who comes from below stops at 99 and who comes back stops at 100,
    // so each stays on his side for the next step. Having once gone forward through the open gate,
    // he may do so again when it is shut, but going back still needs it open.
    if (from.x < line && to.x >= line) {
      gate.passed = gate.passed || !gate.IsShut();
      if (!gate.passed) to.x = line - 1;
    } else if (from.x >= line && to.x < line && gate.IsShut()) {
      to.x = line;
    }
  }
  return {std::min(to.x, end), to.y, from.z};  // nobody is pushed off the ground
}

// Effects and other entities are looked up apart, so one of each may share a key. Removed ones are
// skipped though they remain in the list until the frame ends.
Thing* World::Find(std::string_view key, bool effect) {
  for (const auto& thing : things) {
    if (!thing->removed && thing->GetKey() == key &&
        effect == (dynamic_cast<Effect*>(thing.get()) != nullptr))
      return thing.get();
  }
  return nullptr;
}

SceneEntity* World::GetEntity(std::string_view key) { return Ask(key, false); }
ParticleEffect* World::GetEffect(std::string_view key) { return dynamic_cast<Effect*>(Ask(key, true)); }

Thing* World::Ask(std::string_view key, bool effect) {
  Thing* found = Find(key, effect);
  // Unlike Find, this has a lacking entity made on demand. An empty key, or one whose bearer was
  // removed in this scene, still gives null, so scripts can see that it is gone.
  const bool lacking = !found && provide && !key.empty() && !removed.contains({std::string(key), effect});
  return lacking ? &provide(key, effect) : found;
}

std::vector<SceneEntity*> World::InstantiatePrefab(Vector3 position, std::string_view path) {
  journal.Record("scene", "InstantiatePrefab", position, path);
  const std::string_view script = ScriptOfPrefab(path);
  // An NPC with a script becomes a Mob, keyed by its file's name and a number. Anything else is a
  // Thing keyed by the whole path, by which Thing::Remove recognises it.
  if (path.starts_with("Prefabs/NPC/")) {
    const std::string_view file = path.substr(path.rfind('/') + 1);
    std::string key(file.substr(0, file.find('.')));
    if (!script.empty()) key += fmt::format("#{}", m_numbers + 1);
    journal.Tell("scene", "brings in {}", key);
    if (!script.empty()) return {&Put<Mob>(key, script, position)};  // else it only stands there
  }
  Thing& root = Add(std::string(path), position);
  if (!script.empty()) root.Attach(script);
  return {&root};
}

ParticleEffect* World::CreateEffect(Vector3 position, std::string_view file, std::string_view key) {
  journal.Record("scene", "CreateEffect", position, file, key);
  return &AddEffect(std::string(key.empty() ? file : key), position);
}

std::unique_ptr<ScreenOverlay> World::CreateScreenOverlay(std::string_view texture) {
  return std::make_unique<Overlay>(journal, texture);
}

PlayerCharacter* World::GetLocalPlayer() { return hero; }

void World::SetShowingCGFlag(bool showing) {
  journal.Record("client", "SetShowingCGFlag", showing);
  showingCG = showing;
}

// This and the next method need a player in the world, whereas GetLocalPlayer simply gives null
// without one.
void World::FaceToTargetSmooth(RPG_PlayerControllerComponent&, float) { hero->TurnToTarget(); }

Characters World::StepJuQiZhanAttack(RPG_PlayerControllerComponent&, float length, float width) {
  return hero->FindEntitiesByRect(length, width);
}

void World::OnTickPressMove(RPG_PlayerControllerComponent&) {}  // the pilot stands while it fires

void World::Print(std::string_view line) { journal.Record("log", "Print", line); }

void World::Error(std::string_view line) {
  journal.Record("log", "Error", line);
  journal.Tell("error", "{}", line);
}
