// A hero on the stage of the character scene: after its performance it slows down to a stop, and the view
// goes on to the next of its three cameras.
#include "client/Client.h"
#include "framework/Cameras.h"
#include "framework/Registry.h"
#include "scripts/CharacterScreen.h"

namespace {

class MainScene_CreateCharacter_Player : public Script {
 public:
  using Script::Script;

  void OnAnimationEvent(std::string_view event, int) override {
    if (event == "SlowStop") m_fAniPlaySpeed = 1;
  }

  void OnThink() override {
    if (m_fAniPlaySpeed <= 0) return;
    m_fAniPlaySpeed -= 2 * client.clock.step;
    if (m_fAniPlaySpeed < 0) {
      m_fAniPlaySpeed = 0;
      StartNextCamera();
    }
    SetAnimationSpeed(self, m_fAniPlaySpeed);
  }

 private:
  void StartNextCamera() {
    const std::pair<std::string_view, std::string> cameras[] = {{"PathCamera01", "PathCamera_TieDan01"},
                                                                {"PathCamera02", "PathCamera_TieDan02"},
                                                                {"PathCamera03", "PathCamera_TieDan03"}};
    const auto& [name, ofTieDan] = cameras[m_nPathIndex];
    if (CameraRoute* camera = FindRoute(client, self.GetExposed(name, ofTieDan))) camera->Start();
    m_nPathIndex = (m_nPathIndex + 1) % 3;
  }

  float m_fAniPlaySpeed = 0;
  int m_nPathIndex = 0;
};

const MixedScripts scripts = {
    {"Scripts/MainScene_CreateCharacter_Player", Alone<MainScene_CreateCharacter_Player>{}}};

}  // namespace
