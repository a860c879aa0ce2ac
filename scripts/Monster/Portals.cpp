// Portals: whoever comes near one that is open stands at its partner a moment later.
#include <fmt/format.h>

#include <map>

#include "client/Character.h"
#include "client/Client.h"
#include "framework/EntityEffects.h"
#include "framework/Movies.h"
#include "framework/Registry.h"
#include "framework/Windows.h"

namespace {

struct Portal {
  using Script = class PortalScript;
  std::map<std::string_view, int> steps = {};  // what the display's guide shows after the portal of that key
};

// The player's input is gone for as long as this exists.
class WithoutInput {
 public:
  explicit WithoutInput(Client& client) : m_client(client) { SetPlayerInput(client, false); }
  ~WithoutInput() { SetPlayerInput(m_client, true); }
  WithoutInput(const WithoutInput&) = delete;

 private:
  Client& m_client;
};

class PortalScript : public Script {
 public:
  PortalScript(SceneEntity& self, const Portal& portal) : Script(self), m_portal(portal) {}

  void OnCreate() override { self.SetKey(self.GetExposed("ObjectKey", self.GetKey())); }
  void OnAfterSceneLoaded() override { self.Run(Watch()); }

 private:
  bool IsOpen() const {
    return self.shared.bIsOpenTelePort.value_or(self.GetExposed("bIsOpenTelePort", true));
  }

  Routine Watch() {
    const Vector3 place = self.GetPosition();  // whatever moves the portal later
    for (;;) {
      co_await WaitForSecond(0.5f);
      PlayerCharacter* player = client.vornesk.GetLocalPlayer();
      if (!player || !IsOpen()) continue;
      const float distance = glm::distance(place, player->GetPosition());
      bool& armed = self.shared.TeleportState;
      if (!armed) {
        armed = distance > 150;
      } else if (distance < 100) {
        co_await TelePortPlayer(player);
      }
    }
  }

  Routine TelePortPlayer(Ref<PlayerCharacter> player) {
    const std::string target = self.GetExposed<std::string>("TargetKey", "TargetProtalKey");
    const Ref<SceneEntity> partner = client.scene.GetEntity(target);
    if (!partner) {
      client.log.Error(fmt::format("Can't Find TargetProtal ! The Key is [{}]", target));
      co_return;
    }
    const Vector3 goal = partner->GetPosition();
    {
      const WithoutInput meanwhile(client);
      FadeOut(client, 0.5f);
      co_await WaitForSecond(0.4f);
      if (partner) partner->shared.TeleportState = false;  // else it would send the player straight back
      if (player) player->Teleport(goal);
    }
    const auto step = m_portal.steps.find(self.GetKey());
    if (step != m_portal.steps.end()) InvokeOnMovie(client, MainUi, "SetCurStep", {step->second});
  }

  const Portal& m_portal;
};

const Scripts<Portal> portals = {
    {"Scripts/Monster/ObstacleMonster/Machine_Portal", {}},
    {"Scripts/Monster/ObstacleMonster/Machine_Portal_DHMJ",
     {.steps = {{"P0", 0}, {"P1", 1}, {"P2", 2}, {"P5", 3}, {"P3", 4}, {"P4", 5}}}},
};

}  // namespace
