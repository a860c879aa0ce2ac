// What scripts take from the player for a while: his view, his input, the running game.
#pragma once
#include <string>

class World;

// What they have not given back, as "view, input"; "" when he can play on.
std::string TakenFromPlayer(World& world);
// What an unloaded scene has left behind: the same, and whatever else ends with a scene.
std::string LeftByScene(World& world);
