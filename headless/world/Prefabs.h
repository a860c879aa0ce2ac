// What the client's data say of prefabs.
#pragma once
#include <string_view>

std::string_view ScriptOfPrefab(std::string_view prefab);  // of its root; empty when it has none
// The prefab that a component of that name spawns, on the characters that come with it; empty when none do.
std::string_view PrefabCarriedAs(std::string_view component);
