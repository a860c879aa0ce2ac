// How the client itself behaves, and the scene that it enters by default.
#include "client/GlobalScript.h"
#include "framework/Registry.h"

namespace {

// Answers the client's questions about its own setup with fixed values, such as a frame limit of
// 30. System inherits the default scene from DefaultScene, so a change there reaches both
// registered scripts.
class DefaultScene : public GlobalScript {
 public:
  using GlobalScript::GlobalScript;
  std::pair<std::string_view, int> GetDefaultEnterSceneNameAndID() override {
    return {"Scenes/102_FB_WuMingGuSen/102_FB_WuMingGuSen.vscene", 10};
  }
};

class System : public DefaultScene {
 public:
  using DefaultScene::DefaultScene;
  bool IsRealTimeReConnect() override { return false; }
  bool IsOpenCheatSystem() override { return false; }
  int GetSelectCharPos() override { return 0; }
  int GetLimitMaxFPS() override { return 30; }
  std::array<int, 2> GetOneKeyBtnToChangeEquipConfig() override { return {5, 10}; }
};

// The client finds the scripts by these paths, so they must stay as they are.
const MixedScripts scripts = {{"Scripts/IniConfig/Scene", Alone<DefaultScene>{}},
                              {"Scripts/IniConfig/System", Alone<System>{}}};

}  // namespace
