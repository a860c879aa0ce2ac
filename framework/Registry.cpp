/*
 * Keeps one table of script entries, sorted by path, for the whole program. Register turns a
 * path's behaviours into two functions, one that makes an entity's scripts and one that gathers
 * their surroundings; rows of MixedScripts pass through it one by one.
 */
#include "framework/Registry.h"

#include "client/Surroundings.h"

#include <map>
#include <stdexcept>

namespace {

class Library : public ScriptLibrary {
 public:
  const ScriptEntry* Find(std::string_view path) const override {
    const auto found = m_entries.find(path);
    return found == m_entries.end() ? nullptr : &found->second;
  }
  std::vector<std::string> Paths() const override {
    std::vector<std::string> paths;
    for (const auto& [path, entry] : m_entries) paths.push_back(path);
    return paths;
  }
  void Add(ScriptEntry entry) {
    // Counts the entries already there: the first gets 0, the third 2. Paths() goes by path
    // instead, not by this order.
    entry.row = static_cast<int>(m_entries.size());
    // Copied, because the entry is moved from in the same call that needs its path as the key.
    std::string path = entry.path;
    if (!m_entries.emplace(path, std::move(entry)).second) {
      throw std::logic_error("two scripts are registered as " + path);
    }
  }

 private:
  // std::less<> lets Find search with a string_view without building a string. Later additions
  // leave pointers from Find valid.
  std::map<std::string, ScriptEntry, std::less<>> m_entries;
};

Library& TheLibrary() {
  // Built on first use, so static tables elsewhere can register during start-up in whatever order
  // they are initialised.
  static Library library;
  return library;
}

}  // namespace

const ScriptLibrary& AllScripts() { return TheLibrary(); }

void Register(std::string path, std::vector<Behaviour> behaviours) {
  const auto all = std::make_shared<const std::vector<Behaviour>>(std::move(behaviours));
  TheLibrary().Add({std::move(path),
                    [all](SceneEntity& self) {
                      std::vector<std::unique_ptr<Script>> scripts;
                      for (const Behaviour& behaviour : *all) scripts.push_back(behaviour.make(self));
                      return scripts;
                    },
                    [all] {
                      Surroundings surroundings;
                      for (const Behaviour& behaviour : *all) behaviour.describe(surroundings);
                      return surroundings;
                    }});
}

MixedScripts::Row::Row(std::string_view path, Behaviour behaviour)
    : path(path), behaviours{std::move(behaviour)} {}
MixedScripts::Row::Row(std::string_view path, Behaviour first, Behaviour second)
    : path(path), behaviours{std::move(first), std::move(second)} {}
MixedScripts::Row::Row(std::string_view path, Behaviour first, Behaviour second, Behaviour third)
    : path(path), behaviours{std::move(first), std::move(second), std::move(third)} {}

MixedScripts::MixedScripts(std::initializer_list<Row> rows) : MixedScripts("", rows) {}

MixedScripts::MixedScripts(const std::string& folder, std::initializer_list<Row> rows) {
  // Joined without a separator: "a/" and "b" give "a/b".
  for (const Row& row : rows) Register(folder + row.path, row.behaviours);
}
