// Lets the view fly along the path of a login screen.
#include "client/Client.h"
#include "framework/Cameras.h"
#include "framework/Registry.h"

namespace {

class LoginSceneLogicNew : public Script {
 public:
  using Script::Script;
  void OnAfterSceneLoaded() override {
    CameraRoute* route = FindRoute(client, "PathCamera");
    if (!route) return;
    route->LoadPath("UI/XML/CharacterCameraPath.xml");
    SetPathCamera(client, *route);
  }
};

const MixedScripts scripts = {{"Scripts/LoginSceneLogicNew", Alone<LoginSceneLogicNew>{}}};

}  // namespace
