#include "headless/play/Seating.h"

#include "client/Surroundings.h"

#include <fmt/format.h>

#include <algorithm>
#include <set>

namespace {

constexpr std::string_view scenesPath = "Scripts/Scenes/";

std::string_view StemOf(std::string_view key) {
  return key.substr(0, key.find_last_not_of("0123456789") + 1);
}

int NumberOf(std::string_view key) {
  const std::string digits(key.substr(StemOf(key).size()));
  return digits.empty() ? 0 : std::stoi(digits);
}

void AddOnce(std::vector<std::string>& keys, std::string key) {
  if (std::find(keys.begin(), keys.end(), key) == keys.end()) keys.push_back(std::move(key));
}

// A lift that nobody boards, or a volume that boards none: the other half is the level's own business, and
// that of a sister scene stands in for it. The last one needs the waves, too, that make its lift ready.
struct Loan {
  std::string_view folder;
  std::string_view script;
};
constexpr Loan loans[] = {
    {"195_JYFB_Volcano_05", "106_FB_YunMengShan_01/106_elevator_trigger"},
    {"263_HD_Activity_01", "106_FB_YunMengShan_01/106_elevator_trigger"},
    {"264_HD_Activity_01", "106_FB_YunMengShan_01/106_elevator_trigger"},
    {"329_FB_JiQiaoTang_09", "334_JYFB_JiQiaoTang_04/trigger_begin"},
    {"333_JYFB_JiQiaoTang_03", "328_FB_JiQiaoTang_08/trigger_begin"},
    {"408_FB_Underground_04", "106_FB_YunMengShan_01/106_elevator"},
    {"517_FB_TianGong_07", "516_FB_TianGong_06/trigger_begin"},
    {"563_FB_ZhiYanGuangMo_03", "128_FB_ZhiYanGuangMo_08/elevator_trigger"},
    {"567_FB_JiQiaoTang_03", "328_FB_JiQiaoTang_08/trigger_begin"},
    {"567_FB_JiQiaoTang_03", "328_FB_JiQiaoTang_08/Door_Trigger1"},
    {"567_FB_JiQiaoTang_03", "328_FB_JiQiaoTang_08/Door_Trigger2"},
};

// A story that begins at load and a plain first dialogue: a level attaches one of the two.
void LeaveOneOpening(std::vector<SceneScript>& scripts, std::string_view favourite) {
  const auto has = [](const SceneScript& script, std::string_view name) {
    const std::vector<Passage>& passages = script.needs.passages;
    return std::any_of(passages.begin(), passages.end(),
                       [&](const Passage& passage) { return passage.name == name; });
  };
  const auto talks = [&](const SceneScript& script) { return has(script, "opening"); };
  const auto acts = [&](const SceneScript& script) {
    return has(script, "begins on its load") && !script.needs.cutScenes.empty();
  };
  if (std::none_of(scripts.begin(), scripts.end(), acts)) return;
  const bool talk = std::any_of(scripts.begin(), scripts.end(), [&](const SceneScript& script) {
    return script.path == favourite && talks(script);
  });
  std::erase_if(scripts, [&](const SceneScript& script) { return talk ? acts(script) : talks(script); });
}

void FindWaitingLifts(std::vector<SceneScript>& scripts) {
  std::set<std::string> waiting;
  for (const SceneScript& script : scripts) {
    if (script.needs.clears > 0) waiting.insert(script.needs.platforms.begin(), script.needs.platforms.end());
  }
  for (SceneScript& script : scripts) {
    const std::vector<std::string>& boards = script.needs.boards;
    script.waitsForWaves = std::any_of(boards.begin(), boards.end(),
                                       [&](const std::string& key) { return waiting.contains(key); });
  }
}

// The volumes that a script sits on: those that it names, and more of them while it counts more waves,
// numbered on from the last one counted before; for a script that names none, one of its own. Whoever waits
// for a single wave leaves those alone that others name.
void FindVolumes(std::vector<SceneScript>& scripts) {
  int counted = 0;
  const auto isNamed = [&](const std::string& key) {
    return std::any_of(scripts.begin(), scripts.end(), [&](const SceneScript& script) {
      const std::vector<std::string>& named = script.needs.volumes;
      return std::find(named.begin(), named.end(), key) != named.end();
    });
  };
  for (SceneScript& script : scripts) {
    if (!script.needs.entered) continue;
    for (const std::string& key : script.needs.volumes) AddOnce(script.volumes, key);
    int next = script.volumes.empty() ? counted + 1 : NumberOf(script.volumes.front());
    while (static_cast<int>(script.volumes.size()) < script.needs.clears) {
      while (script.needs.clears == 1 && isNamed(fmt::format("MonsterTrigger{}", next))) ++next;
      counted = next++;
      AddOnce(script.volumes, fmt::format("MonsterTrigger{}", counted));
    }
    if (script.volumes.empty()) script.volumes.push_back(script.Name());
  }
}

// Leaves one script on each volume: the favourite, or that which counts its wave, or the one that names the
// fewest.
void LeaveOneScript(std::vector<SceneScript>& scripts, std::string_view favourite) {
  std::vector<SceneScript*> inTurn;
  for (SceneScript& script : scripts) {
    if (!script.needs.volumes.empty() || script.needs.clears > 0) inTurn.push_back(&script);
  }
  const auto turn = [&](const SceneScript* script) {
    return std::tuple(script->path != favourite, script->needs.clears == 0, script->volumes.size());
  };
  std::stable_sort(inTurn.begin(), inTurn.end(),
                   [&](const auto* a, const auto* b) { return turn(a) < turn(b); });
  std::set<std::string> taken;
  for (SceneScript* script : inTurn)
    std::erase_if(script->volumes, [&](const std::string& key) { return !taken.insert(key).second; });
}

// Numbered volumes follow their numbers, others stand where the rows name them.
std::vector<std::string> InOrder(const std::vector<SceneScript>& scripts) {
  std::vector<std::string> way;
  for (const SceneScript& script : scripts) {
    if (script.OnlyBoards() && script.waitsForWaves) continue;
    auto place = way.end();
    for (const std::string& key : script.volumes) {
      const auto isLater = [&](const std::string& other) {
        return StemOf(other) == StemOf(key) && NumberOf(other) > NumberOf(key);
      };
      const auto later = std::find_if(way.begin(), way.end(), isLater);
      const bool inTurn = script.needs.laps > 1;  // each waits for the one before, whatever its number
      if (later != way.end() && !inTurn) place = later;
      place = way.insert(place, key) + 1;
    }
  }
  std::stable_sort(way.begin(), way.end(), [](const std::string& a, const std::string& b) {
    const auto rank = [](const std::string& key) {
      return UseOf(key) == Use::Title ? 0 : UseOf(key) == Use::Boss ? 2 : 1;
    };
    return rank(a) < rank(b);
  });
  return way;
}

// Where a story or a dialogue lets waves loose, these and all later fights come after it.
void PutBehindStories(const std::vector<SceneScript>& scripts, std::vector<std::string>& way) {
  for (const SceneScript& script : scripts) {
    if (script.volumes.empty() || UseOf(script.volumes.front()) != Use::Passing) continue;
    const std::vector<std::string>& waves = script.needs.releases;
    const auto story = std::find(way.begin(), way.end(), script.volumes.front());
    const auto first = std::find_first_of(way.begin(), story, waves.begin(), waves.end());
    if (story == way.end() || first == story) continue;
    const std::string wave = *first;
    std::stable_partition(first, story + 1, [&](const std::string& key) {
      return UseOf(key) == Use::Passing || (StemOf(key) == StemOf(wave) && NumberOf(key) < NumberOf(wave));
    });
  }
}

}  // namespace

Use UseOf(std::string_view key) {
  const auto has = [&](std::string_view part) { return key.find(part) != std::string_view::npos; };
  if (has("TitleWord")) return Use::Title;
  if (has("Story")) return Use::Passing;
  if (has("oss") || has("OSS") || has("TriggerB")) return Use::Boss;
  return has("onster") || has("Obs") || key.starts_with("Trigger") ? Use::Wave : Use::Passing;
}

std::vector<std::string> SceneFolders(const ScriptLibrary& library) {
  std::vector<std::string> folders;
  for (const std::string& path : library.Paths()) {
    if (path.compare(0, scenesPath.size(), scenesPath) != 0) continue;
    const size_t end = path.find('/', scenesPath.size());
    const std::string folder = path.substr(scenesPath.size(), end - scenesPath.size());
    if (end == std::string::npos || folder == "General") continue;  // scripts for any scene
    if (folder.find("_PT_") != std::string::npos && !path.ends_with("_MainLayer")) continue;  // a mere view
    folders.push_back(folder);
  }
  folders.erase(std::unique(folders.begin(), folders.end()), folders.end());
  return folders;
}

std::vector<SceneScript> ScriptsOf(const ScriptLibrary& library, std::string_view folder) {
  std::vector<const ScriptEntry*> rows;
  const std::string prefix = fmt::format("{}{}/", scenesPath, folder);
  for (const std::string& path : library.Paths()) {
    if (path.starts_with(prefix)) rows.push_back(library.Find(path));
  }
  std::sort(rows.begin(), rows.end(),
            [](const ScriptEntry* a, const ScriptEntry* b) { return a->row < b->row; });
  std::vector<SceneScript> scripts;
  for (const ScriptEntry* row : rows) {
    SceneScript script = {row->path, row->surroundings(), {}};
    if (script.needs.skills.empty()) scripts.push_back(std::move(script));  // monsters come with the waves
  }
  return scripts;
}

Seating Seat(const ScriptLibrary& library, std::string_view folder, std::string_view favourite) {
  Seating seating{ScriptsOf(library, folder), {}};
  LeaveOneOpening(seating.scripts, favourite);
  for (const auto& [borrower, script] : loans) {
    if (borrower != folder) continue;
    const std::string path = fmt::format("{}{}", scenesPath, script);
    seating.scripts.push_back({path, library.Find(path)->surroundings(), {}});
  }
  FindWaitingLifts(seating.scripts);
  FindVolumes(seating.scripts);
  LeaveOneScript(seating.scripts, favourite);
  seating.way = InOrder(seating.scripts);
  PutBehindStories(seating.scripts, seating.way);
  return seating;
}
