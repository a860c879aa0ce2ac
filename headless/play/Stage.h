// Lays a scene out for its scripts: the volumes that they sit on, one behind the other, a wave of monsters
// for each monster trigger, whatever else they ask the scene for, and each gate where the player finds it
// open.
#pragma once
#include <set>
#include <string>
#include <vector>

class ScriptLibrary;
class Volume;
class World;

// The folders of all scenes that have scripts.
std::vector<std::string> SceneFolders(const ScriptLibrary& library);

// The passages of a scene's scripts that are not among those reached, as "script: passage".
std::vector<std::string> LeftOut(const ScriptLibrary& library, const std::string& folder,
                                 const std::set<const void*>& reached);

// Fills the world and answers the volumes in the order in which the player passes them.
std::vector<Volume*> LayOut(World& world, const std::string& folder);
