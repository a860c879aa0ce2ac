/*
 * Chooses the monsters of a scene from its folder name and from the scripts that the library has.
 * WavesOf starts with a default set and lets each later rule override the earlier ones: elite
 * folders, then a monster among the scene's own scripts, then the table of bosses. The other
 * functions answer single questions by the same naming patterns.
 */
#include "headless/play/Waves.h"

#include <fmt/format.h>

#include "client/ScriptLibrary.h"
#include "client/Surroundings.h"

namespace {

// Some of these teach, or call reinforcements: their scenes go on only with them.
struct OwnBoss {
  // The underscore belongs to the prefix: without it, 104 would also fit a folder that starts with
  // 1045.
  std::string_view scene;
  std::string_view script;
  bool callsHelp = false;  // again and again: few come at once, or nobody could stand against them
};
constexpr OwnBoss ownBosses[] = {
    {"104_", "Scripts/Monster/BOSS_WXSWZ_100"},
    {"105_", "Scripts/Monster/BOSS_WXTG_000"},
    {"165_", "Scripts/Monster/BOSS_HuangGuWuSheng_001", true},
    {"396_", "Scripts/Monster/JYFB/JYBOSS_WXSWZ_100"},
    {"286_", "Scripts/Monster/HuoDongMonster/WuJinZhiTa/BOSS_GML_000"},
    {"300_", "Scripts/Monster/ShiJieBoss/BOSS_PMW_000"},
    {"471_", "Scripts/Monster/CangBaoTu/BOSS_BZ_100"},
    {"483_", "Scripts/Monster/CangBaoTu/BOSS_KWXJG_000"},
    {"487_", "Scripts/Monster/CangBaoTu/BOSS_HHFJ_000"},
};

}  // namespace

WaveKinds WavesOf(const ScriptLibrary& library, std::string_view folder) {
  WaveKinds kinds{{"Scripts/Monster/JQFB/PT_LFQS_000", "Scripts/Monster/JY_LFQS_000"},
                  "Scripts/Monster/BOSS_LFQS_000"};
  if (folder.find("_JYFB_") != std::string_view::npos)
    kinds = {{"Scripts/Monster/JYFB/JYJY_LFQS_000"}, "Scripts/Monster/JYFB/JYBOSS_LFQS_000"};
  for (const std::string& path : library.Paths()) {
    // A script with skills is taken for a monster. If the folder has several, the last path wins.
    if (path.starts_with(fmt::format("Scripts/Scenes/{}/", folder)) &&
        !library.Find(path)->surroundings().skills.empty())
      kinds.soldiers = {path};
  }
  for (const OwnBoss& own : ownBosses) {
    if (!folder.starts_with(own.scene) || !library.Find(own.script)) continue;
    kinds.boss = own.script;
    if (!own.callsHelp) continue;
    // Keeps the first kind only. The list must not become empty, since the stage draws an index
    // from it.
    kinds.soldiers.resize(1);
    kinds.called = 1;
  }
  return kinds;
}

std::string HeldBackAs(const ScriptLibrary& library, std::string_view key) {
  // The key PMW, for example, leads to BOSS_PMW_000, which counts only if the library has it.
  const std::string script = fmt::format("Scripts/Monster/BOSS_{}_000", key);
  return library.Find(script) ? script : "";
}

bool HasWorldBoss(std::string_view folder) { return folder.ends_with("_ShiJieBoss"); }

std::string_view CompanionIn(std::string_view folder) {
  return folder.find("_CangBaoTu_") == folder.npos ? "" : "Scripts/Monster/CangBaoTu/HuSong/HuSongNpc";
}
