// What the client asks scripts that belong to the game as a whole. Each runs on an entity that stands in no
// scene.
#pragma once
#include <optional>
#include <string>

#include "client/Script.h"

class GlobalScript : public Script {
 public:
  using Script::Script;

  // The prefab of a player character; empty when there is none.
  virtual std::string GetProfessionPrefabPath(Vornesk::Profession, Vornesk::Department) { return ""; }
  // A player's property as scripts scale it; none when they leave it alone.
  virtual std::optional<float> GetPlayerProperty(int /*kind*/, float /*a*/, float /*b*/) { return {}; }
};
