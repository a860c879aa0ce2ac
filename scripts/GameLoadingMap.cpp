// What a loading screen shows: a tip, and one of the fighting professions with its name beside it.
#include <fmt/format.h>

#include "client/Client.h"
#include "client/GlobalScript.h"
#include "framework/Registry.h"

namespace {

constexpr int loginKind = 3;  // the login's own picture fills the screen, without a tip

constexpr std::string_view pictures[] = {"loading_tiedan", "loading_xuanyuanhuang", "loading_suruoqin"};

std::string Json(std::string_view picture, std::string_view ending, int x, int y, int fullScreen) {
  return fmt::format(R"({{"m_strPicName":"{}{}","m_nPosX":{},"m_nPosY":{},"m_bNeedFullSceen":{}}})", picture,
                     ending, x, y, fullScreen);
}

class GameLoadingMap : public GlobalScript {
 public:
  using GlobalScript::GlobalScript;

  int GetCurShowLoadingMapText(int kind) override { return kind == loginKind ? -1 : Tip(); }
  int GetCurShowLoadingForPro() override { return Tip(); }
  int GetCurShowLoadingTextForCityID() override { return Tip(); }
  int GetCurLoadingMapNum() override { return 2; }
  std::string GetCurShowLoadingMapName(int picture, int count) override;
  std::pair<bool, std::string_view> GerIsNeedFullScreen(int kind) override {
    if (kind == loginKind) return {true, "loading_Login"};
    return {false, ""};
  }
  std::array<float, 3> GetCurLoadingMapInfo() override { return {510, 555, 1.133f}; }

 private:
  int Tip() const { return 61 + static_cast<int>(client.clock.processorTime) % 9; }

  std::string_view m_picture;  // the one last drawn
};

const MixedScripts scripts = {{"Scripts/GameLoadingMap", Alone<GameLoadingMap>{}}};

// The first picture draws a profession, and the others are its name.
std::string GameLoadingMap::GetCurShowLoadingMapName(int picture, int count) {
  if (count <= 0) return "{}";
  if (picture == 0) {
    const int drawn = client.random.Whole(0, 2);
    client.log.Print(fmt::format("========== 2 Scene loading map random: {}", drawn + 1));
    m_picture = pictures[drawn];
    return Json(m_picture, "", 448, 94, 1);
  }
  return m_picture.empty() ? "{}" : Json(m_picture, "_zi", 0, 121, 0);
}

}  // namespace
