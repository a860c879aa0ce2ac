// A small world for tests: an empty scene, a player who stands still, monsters without a will of their own.
#pragma once
#include <gtest/gtest.h>

#include "framework/Registry.h"
#include "headless/characters/Hero.h"
#include "headless/characters/Mob.h"
#include "headless/world/Volume.h"
#include "headless/world/World.h"

using Lines = std::vector<std::string>;

// Each search starts where the last match ended, so {"A", "A"} needs two of them in the story. A
// failed assertion leaves only this function; the calling test goes on.
inline void ExpectInThisOrder(std::initializer_list<std::string_view> moments, const std::string& story) {
  size_t place = 0;
  for (std::string_view moment : moments) {
    place = story.find(moment, place);
    ASSERT_NE(place, std::string::npos) << "\"" << moment << "\" is missing, or comes too early, in\n"
                                        << story;
    place += moment.size();
  }
}

// The world is declared first, because journal refers into it.
struct Fixture : testing::Test {
  World world{AllScripts()};
  Journal& journal = world.journal;

  Mob& Monster(std::string_view script, Vector3 position = {0, 0, 0}) {
    Mob& mob = world.AddMonster(script, position);
    mob.hasWill = false;
    return mob;
  }
  // By default 100 units from where Monster puts a mob.
  Hero& Player(Vector3 position = {100, 0, 0}) {
    return world.AddPlayer("Scripts/Player/PlayerTieDan_BroadSword", position);
  }
  Lines Calls(std::string_view name) const { return world.journal.Of(name); }
};
