// Activity 286, the endless tower of WuJinZhiTa. The client counts the layers that the player has cleared,
// and the game's own script carries the player to the next one.
#include <fmt/format.h>

#include "client/Client.h"
#include "client/SharedTable.h"
#include "client/Surroundings.h"
#include "framework/Windows.h"
#include "framework/scene/Story.h"
#include "scripts/Scenes/EndlessTower.h"

namespace {

class Run : public Script {
 public:
  using Script::Script;
  void OnAfterSceneLoaded() override { client.shared.Scene286ScripsControl = true; }
  void OnFBEndType() override { client.shared.Scene286ScripsControl = false; }
  void OnBeforeSceneUnloaded() override { client.shared.Scene286ScripsControl = false; }
};

// Not always the first layer: the sixth is played on the same floor.
void BeginLayer(SceneEntity& self) {
  Client& client = self.client;
  const int layer = client.game.GetEndlessTowerCurrentLayer() + 1;
  SetUILayerInfo(client, layer);
  ShowSceneCaption(client, 70660 + layer, 70760 + layer, -1);
  for (std::string_view key : {"TT1", "TT2", "TT3", "TT4", "TT5"}) {
    if (SceneEntity* entrance = client.scene.GetEntity(key)) entrance->Remove();
  }
}

// On the monster trigger of each layer. The scene fires the first one, the way into the next layer the
// others.
struct Layer {
  using Script = class LayerTrigger;
  void Describe(Surroundings& surroundings) const {
    surroundings.entered = true;
    surroundings.volumes = {"Trigger1"};
    for (int layer = 2; layer <= 6; ++layer) surroundings.spawners.push_back(fmt::format("Trigger{}", layer));
    surroundings.passages.push_back({this, "layer cleared"});
  }
};

class LayerTrigger : public Script {
 public:
  LayerTrigger(SceneEntity& self, const Layer& layer) : Script(self), m_layer(layer) {}
  void OnAllBodyDead() override {
    client.game.EnterEndlessTowerNextLayer();
    FireTrigger(client, "Call_Win");
    client.log.Reached(&m_layer);
  }
  void OnBeforeSceneUnloaded() override { SetUILayerInfo(client, 0); }

 private:
  const Layer& m_layer;
};

// Where the level switches it on, it rises for 2 s and stands in its place again.
class Platform : public Script {
 public:
  using Script::Script;
  void OnAfterSceneLoaded() override {
    fPosition = self.GetPosition();
    Switch = self.GetExposed("Switch", false);
  }
  void OnThink() override {
    if (!Switch) return;
    self.IncPosition({0, 0, 100 * client.clock.step});
    Switch = self.GetPosition().z < fPosition.z + 200;
    if (!Switch) self.SetPosition(fPosition);
  }

 private:
  Vector3 fPosition{0};
  bool Switch = false;
};

const SceneScripts scene = {"286_HD_WuJinZhiTa_01",
                            {
                                {"286_SceneScript", Alone<Run>{}},
                                {"StartTrigger", OnEntry(BeginLayer)},
                                {"MonsterTrigger", Layer{}},
                                {"286_elevator", Alone<Platform>{}},
                            }};

}  // namespace
