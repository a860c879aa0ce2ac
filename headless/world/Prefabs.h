// What the client's data say of prefabs.
#pragma once
#include <span>
#include <string_view>

#include "client/Vector3.h"

std::string_view ScriptOfPrefab(std::string_view prefab);  // of its root; empty when it has none
// The prefab that a component of that name spawns, on the characters that come with it; empty when none do.
std::string_view PrefabCarriedAs(std::string_view component);

// What a prefab carries beside its root.
struct PrefabPart {
  std::string_view script;
  Vector3 way;  // that it flies in a second: ahead, aside, up
};
std::span<const PrefabPart> PartsOfPrefab(std::string_view prefab);
