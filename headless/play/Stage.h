// Lays a scene out for its scripts: the volumes that they sit on, one behind the other, a wave of monsters
// for each monster trigger, whatever else they ask the scene for, and each gate where the player finds it
// open.
#pragma once
#include <string>
#include <vector>

#include "client/Object.h"

class Thing;
class Volume;
class World;

struct PortalPair {
  Thing* portal;
  Thing* exit;
};

// What the player passes.
struct Way {
  std::vector<Ref<Volume>> volumes;  // in this order; a script may remove its own
  std::vector<Volume*> lifts;        // where one boards a platform that waits for waves
  std::vector<PortalPair> portals;   // shut until a script opens them
  int players = 1;                   // for whom the scene waits
};

// Fills the world. Where several scripts want the same volumes, the favourite gets them.
Way LayOut(World& world, const std::string& folder, const std::string& favourite = "");
