// Activity 286, the endless tower of WuJinZhiTa.
#include "client/Client.h"
#include "framework/scene/EndlessTower.h"
#include "framework/scene/SceneScripts.h"

namespace {

class LayerTrigger : public Script {
 public:
  using Script::Script;
  void OnAllBodyDead() override {
    client.game.EnterEndlessTowerNextLayer();
    if (SceneEntity* win = client.scene.GetEntity("Call_Win")) win->MyTriggerAllTargets();
  }
  void OnBeforeSceneUnloaded() override { SetUILayerInfo(client, 0); }
};

// On the monster trigger of each layer.
struct Layer {
  using Script = LayerTrigger;
  void Describe(Surroundings& surroundings) const { surroundings.entered = true; }
};

const SceneScripts scene = {"286_HD_WuJinZhiTa_01", {{"MonsterTrigger", Layer{}}}};

}  // namespace
