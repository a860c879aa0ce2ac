// One dungeon from its first trigger volume to its end, played once or until all of it has come.
#pragma once
#include <functional>
#include <set>
#include <string>
#include <vector>

#include "headless/play/Stage.h"

class ScriptLibrary;

// Loads the windows that every screen shares, and asks for what the client needs from its first moment.
void StartClient(World& world);
// Asks which module the scene runs in, and goes on in it.
void OpenScene(World& world, const std::string& scene);

// One play of a scene differs from the next.
struct Turn {
  std::string favourite = "";  // the script that gets the volumes which others want, too
  bool skipsDialogues = false;
};

// Puts the player into the scene and answers what lies on the way through it.
Way EnterDungeon(World& world, const std::string& folder, const std::string& playerScript,
                 const Turn& turn = {});

enum class Outcome { Won, Lost, Stuck };

Outcome PlayDungeon(World& world, const std::string& folder, const std::string& playerScript,
                    const Turn& turn = {});

// A dungeon, or a city.
Outcome PlayScene(World& world, const std::string& folder, const std::string& playerScript,
                  const Turn& turn = {});

// What a first play has left out may come in others: the scene is played on until all has come that can.
// Answers what never did, as "script: passage". To play adds to the passages reached.
using Passages = std::set<const void*>;
std::vector<std::string> LeftOut(const ScriptLibrary& library, const std::string& folder, Passages& reached,
                                 const std::function<void(const Turn& turn)>& play);
