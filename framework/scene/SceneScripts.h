// The scripts of one scene: a row for each, named like the script, with the settings of a behaviour.
#pragma once
#include <functional>
#include <initializer_list>
#include <string>
#include <utility>

#include "framework/Registry.h"

class SceneScripts {
 public:
  struct Row {
    template <class Settings>
    Row(std::string name, Settings settings)
        : name(std::move(name)),
          enter([settings](std::string path) { Register(std::move(path), settings); }) {}
    std::string name;
    std::function<void(std::string path)> enter;
  };
  SceneScripts(const std::string& folder, std::initializer_list<Row> rows) {
    for (const Row& row : rows) row.enter("Scripts/Scenes/" + folder + "/" + row.name);
  }
};
