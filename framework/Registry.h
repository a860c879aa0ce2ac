// Puts scripts under the paths that the client's data name. Settings are plain data; they name the script
// class that reads them and may describe what has to be around it.
#pragma once
#include <functional>
#include <initializer_list>
#include <memory>
#include <string>
#include <type_traits>
#include <utility>
#include <vector>

#include "client/ScriptLibrary.h"

const ScriptLibrary& AllScripts();

// What a script does, made for each entity from one set of settings.
class Behaviour {
 public:
  template <class Settings>
  Behaviour(Settings values);
  std::function<std::unique_ptr<Script>(SceneEntity& self)> make;
  std::function<void(Surroundings& surroundings)> describe;

 private:
  template <class Settings>
  static std::unique_ptr<Script> Make(SceneEntity& self, const Settings& settings) {
    if constexpr (std::is_constructible_v<typename Settings::Script, SceneEntity&, const Settings&>) {
      return std::make_unique<typename Settings::Script>(self, settings);
    } else {
      return std::make_unique<typename Settings::Script>(self);
    }
  }
};

// Outside its class, so that "extern template" spares the files that only use it.
template <class Settings>
Behaviour::Behaviour(Settings values) {
  const auto settings = std::make_shared<const Settings>(std::move(values));
  make = [settings](SceneEntity& self) { return Make(self, *settings); };
  describe = [settings](Surroundings& surroundings) {
    if constexpr (requires { settings->Describe(surroundings); }) settings->Describe(surroundings);
  };
}

// Several behaviours under one path stand on the entity side by side.
void Register(std::string path, std::vector<Behaviour> behaviours);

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
    for (const Row& row : rows) Register(row.path, {row.settings});
  }
};

// The same for scripts of several classes. A row may name several settings.
class MixedScripts {
 public:
  struct Row {
    Row(std::string_view path, Behaviour behaviour);
    Row(std::string_view path, Behaviour first, Behaviour second);
    Row(std::string_view path, Behaviour first, Behaviour second, Behaviour third);
    std::string path;
    std::vector<Behaviour> behaviours;
  };
  MixedScripts(std::initializer_list<Row> rows);
  MixedScripts(const std::string& folder, std::initializer_list<Row> rows);
};
