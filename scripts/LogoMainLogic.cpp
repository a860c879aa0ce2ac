// The logo scene: the first thing that a player sees.
#include "client/Client.h"
#include "framework/LogoAndCG.h"
#include "framework/Registry.h"

namespace {

class LogoMainLogic : public LogoAndCG {
 public:
  using LogoAndCG::LogoAndCG;

  Vornesk::GameModule OnGetGameModule(std::string_view) override { return Vornesk::GameModule_Logo; }
  // By the film that is up: the game's own script goes by the client's setting instead.
  bool CanShowLoadingMap() override { return client.vornesk.GetShowingCGFlag(); }

  void BeCalled_LoadSceneCG(std::string_view movie) override {
    mainSceneCG = client.movies.Load(movie, 0, 0);
    if (mainSceneCG) mainSceneCG->SetVisible(true);
    client.vornesk.SetShowingCGFlag(true);
  }
  void HideSceneCG() override {
    if (mainSceneCG) mainSceneCG->SetVisible(false);
    client.vornesk.SetShowingCGFlag(false);
  }
  void BeCalled_UnLoadSceneCG() override {
    if (!mainSceneCG) return;
    client.movies.Unload(mainSceneCG.get());
    client.vornesk.SetShowingCGFlag(false);
  }

 private:
  Ref<UiMovie> mainSceneCG;
};

const MixedScripts scripts = {{"Scripts/LogoMainLogic", Alone<LogoMainLogic>{}}};

}  // namespace
