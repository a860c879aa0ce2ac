// The scripts that the client can attach, by the paths that its data name.
#pragma once
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "client/Script.h"

struct Surroundings;

struct ScriptEntry {
  std::string path;
  std::function<std::vector<std::unique_ptr<Script>>(SceneEntity& self)> attach;  // one path may mean several
  std::function<Surroundings()> surroundings;  // for a client without the level's data
  int row = 0;                                 // counts on from table to table
};

class ScriptLibrary {
 public:
  virtual ~ScriptLibrary() = default;
  virtual const ScriptEntry* Find(std::string_view path) const = 0;  // null for a path without a script
  virtual std::vector<std::string> Paths() const = 0;                // sorted
};
