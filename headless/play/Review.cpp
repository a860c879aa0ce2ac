// Whether all of a scene comes when it is played.
#include <fmt/format.h>

#include <map>

#include "headless/play/Dungeon.h"
#include "headless/play/Seating.h"

namespace {

struct Missing {
  std::string path;
  std::string title;
};

// A passage that scripts play together is filed under its name alone, so one script that reaches
// it settles it for all; any other is filed under script and passage.
std::vector<Missing> MissingIn(const ScriptLibrary& library, const std::vector<SceneScript>& scripts,
                               const Passages& reached) {
  std::set<std::string> done;  // of those that several scripts share
  std::map<std::string, Missing> missing;
  for (const SceneScript& script : scripts) {
    if (script.needs.entered && !reached.contains(library.Find(script.path)))
      missing[script.path] = {script.path, fmt::format("{}: nobody enters", script.Name())};
    for (const Passage& passage : script.needs.passages) {
      const std::string title = fmt::format("{}: {}", script.Name(), passage.name);
      const std::string& key = passage.together ? passage.name : title;
      if (reached.contains(passage.id)) done.insert(key);
      // For a shared passage, the first script in the list stays the one to favour.
      missing.try_emplace(key, Missing{script.path, title});
    }
  }
  std::vector<Missing> left;
  // Sorted out only now, since a later script may have reached what an earlier one left open.
  for (const auto& [key, passage] : missing) {
    if (!done.contains(key)) left.push_back(passage);
  }
  return left;
}

}  // namespace

std::vector<std::string> LeftOut(const ScriptLibrary& library, const std::string& folder, Passages& reached,
                                 const std::function<void(const Turn& turn)>& play) {
  const std::vector<SceneScript> scripts = ScriptsOf(library, folder);
  std::set<std::pair<std::string, bool>> tried;
  // Favours each script at most once per setting: with P and Q left over, the turns are P and Q
  // with dialogues skipped, then P and Q without. As tried outlives the rounds, the loop below
  // ends even if the plays bring nothing new.
  const auto nextTurn = [&](const std::vector<Missing>& left) -> std::optional<Turn> {
    for (const bool skips : {true, false}) {
      for (const Missing& missing : left) {
        if (tried.emplace(missing.path, skips).second) return Turn{missing.path, skips};
      }
    }
    return {};
  };
  for (;;) {
    const std::vector<Missing> left = MissingIn(library, scripts, reached);
    const std::optional<Turn> turn = nextTurn(left);
    if (turn) {
      play(*turn);
      continue;
    }
    std::vector<std::string> titles;
    for (const Missing& missing : left) titles.push_back(missing.title);
    return titles;
  }
}
