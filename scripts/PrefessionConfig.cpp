// Which prefab a player character is built from. The prefab carries the profession's script.
#include <fmt/format.h>

#include "client/Client.h"
#include "client/GlobalScript.h"
#include "framework/Registry.h"

namespace {

class PrefessionConfig : public GlobalScript {
 public:
  using GlobalScript::GlobalScript;

  std::string GetProfessionPrefabPath(Vornesk::Profession profession,
                                      Vornesk::Department department) override {
    // The enum values index this table directly, profession by row and department by column, so
    // its order must follow theirs. A profession with a single prefab repeats it to fill both
    // columns: row 2 gives Player_SuRuoQin_Ice either way.
    constexpr const char* prefabs[4][2] = {{"Player_TieDan", "Player_TieDan_Hammer"},
                                           {"Player_XuanYuanHuang", "Player_XuanYuanHuang_Loop"},
                                           {"Player_SuRuoQin_Ice", "Player_SuRuoQin_Ice"},
                                           {"Player_LongDan", "Player_LongDan"}};
    // As unsigned, a negative value becomes a huge one, so the one comparison below catches both
    // ends of the range before the table is read.
    const auto row = static_cast<unsigned>(profession);
    const auto column = static_cast<unsigned>(department);
    if (row >= 4 || column >= 2) {
      client.log.Print(fmt::format("Dalo - Invalid profession:{}", static_cast<int>(profession)));
      return "";
    }
    return fmt::format("Prefabs/Profession/{}.vprefab", prefabs[row][column]);
  }
};

const MixedScripts scripts = {{"Scripts/PrefessionConfig", Alone<PrefessionConfig>{}}};

}  // namespace
