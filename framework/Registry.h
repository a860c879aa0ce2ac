// Puts scripts under the paths that the client's data name. Settings are plain data; they name the script
// class that reads them and may describe what has to be around it.
#pragma once
#include <functional>
#include <initializer_list>
#include <memory>
#include <string>
#include <tuple>
#include <type_traits>
#include <utility>
#include <vector>

#include "client/ScriptLibrary.h"

const ScriptLibrary& AllScripts();

void Register(ScriptEntry entry);

template <class Settings>
std::unique_ptr<Script> MakeScript(SceneEntity& self, const Settings& settings) {
  if constexpr (std::is_constructible_v<typename Settings::Script, SceneEntity&, const Settings&>) {
    return std::make_unique<typename Settings::Script>(self, settings);
  } else {
    return std::make_unique<typename Settings::Script>(self);
  }
}

// Several settings under one path are several scripts on the entity, side by side.
template <class... Settings>
void Register(std::string path, Settings... values) {
  auto all = std::make_shared<const std::tuple<Settings...>>(std::move(values)...);
  Register(ScriptEntry{
      std::move(path),
      [all](SceneEntity& self) {
        std::vector<std::unique_ptr<Script>> scripts;
        std::apply([&](const auto&... settings) { (scripts.push_back(MakeScript(self, settings)), ...); },
                   *all);
        return scripts;
      },
      [all] {
        Surroundings surroundings;
        const auto describe = [&](const auto& settings) {
          if constexpr (requires { settings.Describe(surroundings); }) settings.Describe(surroundings);
        };
        std::apply([&](const auto&... settings) { (describe(settings), ...); }, *all);
        return surroundings;
      }});
}

// In place of settings, for a script that has none. Its class may describe its surroundings itself.
template <class ScriptClass>
struct Alone {
  using Script = ScriptClass;
  void Describe(Surroundings& surroundings) const {
    if constexpr (requires { ScriptClass::Describe(surroundings); }) ScriptClass::Describe(surroundings);
  }
};

// A table of scripts that run the same class: one row a script.
template <class Settings>
class Scripts {
 public:
  struct Row {
    std::string path;
    Settings settings;
  };
  Scripts(std::initializer_list<Row> rows) {
    for (const Row& row : rows) Register(row.path, row.settings);
  }
};

// The same for scripts of several classes. A row may name several settings.
class MixedScripts {
 public:
  struct Row {
    template <class... Settings>
    Row(std::string path, Settings... settings)
        : path(std::move(path)),
          enter([settings...](std::string path) { Register(std::move(path), settings...); }) {}
    std::string path;
    std::function<void(std::string path)> enter;
  };
  MixedScripts(std::initializer_list<Row> rows) : MixedScripts("", rows) {}
  MixedScripts(const std::string& folder, std::initializer_list<Row> rows) {
    for (const Row& row : rows) row.enter(folder + row.path);
  }
};
