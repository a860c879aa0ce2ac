// One dungeon from its first trigger volume to its end.
#pragma once
#include <string>

class World;

enum class Outcome { Won, Lost, Stuck };

Outcome PlayDungeon(World& world, const std::string& folder, const std::string& playerScript);
