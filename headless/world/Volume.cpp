/*
 * Watches how far the player is along x and turns his coming and going into calls to the volume's
 * scripts. Update decides whether he enters or leaves; Enter reports him and, where the volume
 * fires by itself, goes on to MyTriggerAllTargets, which fires the links and spawns the wave.
 * BodyDied counts the wave down and reports when nobody is left.
 */
#include "headless/world/Volume.h"

#include <algorithm>

#include "client/ScriptLibrary.h"
#include "client/SharedTable.h"
#include "headless/characters/Hero.h"
#include "headless/characters/Mob.h"
#include "headless/world/World.h"

Volume::Volume(World& world, std::string key, Vector3 position)
    : SceneEntity(world.client), Thing(world, std::move(key), position) {}

void Volume::MyTriggerAllTargets() {
  Thing::MyTriggerAllTargets();
  world.FireLinks(*this);
  if (surrounds && world.hero) Enter(*world.hero);
  // With a linked trigger in the world the wave is left to it, and this volume's own wave and boss
  // stay unused.
  if (Thing* linked = firesInto.empty() ? nullptr : world.Find(firesInto, false))
    return linked->MyTriggerAllTargets();
  std::vector<std::string> coming = wave;
  // The name is emptied before any script is called, so firing again brings the wave without the
  // boss.
  if (const std::string chief = std::exchange(boss, ""); !chief.empty()) {
    coming.push_back(world.AskForSpawn(chief));
    Call([](Script& script) { script.OnBossBirth(); });
  }
  if (coming.empty()) return;
  spawned = true;
  Vector3 place = position;
  if (world.hero) {
    // A story may have parked the player; a script may have put him up or down, and the way goes on there.
    const Vector3 stands = world.client.shared.qubPlayerPosition.value_or(world.hero->position);
    place = remote ? stands : Vector3(position.x, position.y, stands.z);
  }
  std::string names;
  for (size_t i = 0; i < coming.size(); ++i) {
    // The wave stands in a row centred on the place, 150 apart: three get -150, 0 and 150, two get
    // -75 and 75.
    const float aside = 150 * (static_cast<float>(i) - static_cast<float>(coming.size() - 1) / 2);
    Mob& mob = world.AddMonster(coming[i], place + Vector3(100, aside, 0));
    mob.spawnedBy = this;
    names += (i ? ", " : "") + mob.GetKey();
    ++alive;
  }
  Tell("spawns {}", names);
}

void Volume::Enter(SceneEntity& other) {
  std::string scripts;  // that aren't called like the volume
  for (const ScriptEntry* entry : entries) {
    const std::string name = entry->path.substr(entry->path.rfind('/') + 1);
    if (name != GetKey()) scripts += (scripts.empty() ? "script " : ", ") + name;
  }
  world.journal.Tell(other.GetKey(), "{} {}{}", platforms.empty() ? "enters" : "tries the lift at", GetKey(),
                     scripts.empty() ? "" : " (" + scripts + ")");
  world.lastProgress = world.clock.now;
  world.reached.insert(entries.begin(), entries.end());
  if (!boss.empty()) Call([](Script& script) { script.SetSpawnBossChallengeID(1, 0); });
  Call([&](Script& script) { script.OnObjectEnter(other); });
  if (Character* character = Vornesk::CastToCharacter(&other)) {
    Call([&](Script& script) { script.OnCharacterEnter(*character); });
  }
  // A surrounding volume is entered from within MyTriggerAllTargets, so firing from here would
  // call the two in turn without end.
  if (firesTargets && !spawned && !surrounds) MyTriggerAllTargets();
}

bool Volume::IsRiding() const {
  return std::any_of(platforms.begin(), platforms.end(), [&](const std::string& key) {
    const Thing* platform = world.Find(key, false);
    return platform && platform->Glides();
  });
}

void Volume::Update(float dt) {
  Thing::Update(dt);
  if (remote || !world.hero) return;
  const float distance = std::abs(world.hero->position.x - position.x);
  const float height = world.hero->position.z;
  // Before the first leaving, the current height stands in and the difference is 0. After leaving
  // at height 0, passing by at 1200 is no entry.
  const bool otherFloor = std::abs(m_leftAt.value_or(height) - height) > 1000;
  // The flag is set only if both tests before it hold, so a player on another floor isn't taken as
  // inside.
  if (distance < reach && !otherFloor && !std::exchange(m_inside, true)) Enter(*world.hero);
  // One step back over the edge is no leaving, and a monster trigger reports him only once.
  if (distance > 2 * Radius && wave.empty() && std::exchange(m_inside, false)) {
    m_leftAt = height;
    Call([&](Script& script) { script.OnObjectLeave(*world.hero); });
  }
}

void Volume::BodyDied() {
  if (--alive > 0) return;
  Tell("is cleared");
  Call([](Script& script) { script.OnAllBodyDead(); });
}
