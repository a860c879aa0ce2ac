// One dungeon from its first trigger volume to its end.
#pragma once
#include <string>
#include <vector>

class Volume;
class World;

// Loads the windows that every screen shares, and asks for what the client needs from its first moment.
void StartClient(World& world);
// Asks which module the scene runs in, and goes on in it.
void OpenScene(World& world, const std::string& scene);
// Puts the player into the scene and answers the volumes on the way through it.
std::vector<Volume*> EnterDungeon(World& world, const std::string& folder, const std::string& playerScript);

enum class Outcome { Won, Lost, Stuck };

Outcome PlayDungeon(World& world, const std::string& folder, const std::string& playerScript);
