// Lays a scene out from what its scripts say they need: a volume for each key that they answer for, one
// behind the other, a gate where its moves make sense, and a wave of monsters for each monster trigger.
#pragma once
#include <string>
#include <vector>

class ScriptLibrary;
class Volume;
class World;

// The folders of all scenes that have scripts.
std::vector<std::string> SceneFolders(const ScriptLibrary& library);

// Fills the world and answers the volumes in the order in which the player passes them.
std::vector<Volume*> LayOut(World& world, const std::string& folder);
