// Activity 300, ShiJieBoss: the client says when a world boss is born, and of which level. An early one
// begins a countdown for whoever comes in.
#include <fmt/format.h>

#include "client/Client.h"
#include "client/SharedTable.h"
#include "client/Surroundings.h"
#include "framework/Windows.h"
#include "framework/scene/Guide.h"
#include "framework/scene/Story.h"

namespace {

class BossCall : public Script {
 public:
  using Script::Script;
  void OnCreate() override { client.shared.IfWorldBossTrigger = false; }
  void OnSpawnWorldBoss(int level, int bornTime) override {
    client.log.Print(fmt::format("BossLv {}BornTime {}", level, bornTime));
    if (bornTime == 0) client.shared.IfWorldBossTrigger = true;
    if (bornTime < 0 || bornTime > 1 || level < 1 || level > 20) return;
    const std::string trigger = fmt::format("{}BossTrigger{}", bornTime + 1, level);
    client.log.Print("Ismor;TriggerTable[i]" + trigger);
    FireTrigger(client, trigger);
  }
};

Step Announce(int text) {
  return {[text](SceneEntity& self) { ShowSceneCaption(self.client, text, 0, 0); }};
}

// 120, 60, 30, 10 and 5 s before its end
const Steps countdown = {Announce(81319).After(10), Announce(81320).After(60), Announce(81321).After(30),
                         Announce(81322).After(20), Announce(81323).After(5),  Wait(5)};

// Each early boss brings one countdown, however often somebody comes in.
class Countdown : public StepScript {
 public:
  using StepScript::StepScript;
  static void Describe(Surroundings& surroundings) {
    surroundings.entered = true;
    surroundings.volumes = {"Entrance"};
    surroundings.passages.push_back({&countdown, "countdown"});
  }
  void OnObjectEnter(SceneEntity&) override {
    if (std::exchange(client.shared.IfWorldBossTrigger, false)) Take(countdown, &countdown);
  }
};

const SceneScripts scene = {
    "300_HD_ShiJieBoss",
    {
        {"300_MainLayer", Alone<BossCall>{}, DisplaySetup{Display("SettingDisplay", false)}},
        {"Trigger", Alone<Countdown>{}},
    }};

}  // namespace
