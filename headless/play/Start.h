// The start of the game as a new player sees it: logo, intro, login, the heroes, a role of one's own, and the
// first scene.
#pragma once
#include <string>

#include "client/UiMovie.h"
#include "client/Vornesk.h"

class World;

struct Newcomer {
  Secret userName{"somebody"};
  Secret password{"a secret"};
  std::string name = "Yun";
  Vornesk::Profession profession = Vornesk::Profession_TieDan;
  std::string script = "Scripts/Player/PlayerTieDan_BroadSword";
};

// Answers whether the player got into the scene.
bool PlayStart(World& world, const Newcomer& player);
