// The city between two dungeons: the player comes back, hears the story that is due, takes up the next task,
// and leaves for the dungeon to which it leads.
#pragma once
#include <string>

#include "headless/play/Dungeon.h"

bool IsCity(std::string_view folder);

// Won, once every task has led where it should.
Outcome PlayCity(World& world, const std::string& folder, const std::string& playerScript, const Turn& turn);
