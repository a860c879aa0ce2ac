// Elite dungeon 173, UndergroundPalace 03.
#include "client/Client.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"

namespace {

// Warns of the boss 35 s after the latest entry into its arena.
class BossAlarm : public Script {
 public:
  using Script::Script;
  // Another entry starts the count again: entries at 0 s and 20 s give one warning at about 55 s.
  void OnObjectEnter(SceneEntity&) override { DalayTime = 35; }
  void OnThink() override {
    // Zero or less means that no warning is pending, which also keeps a given warning from
    // repeating on later thinks.
    if (DalayTime <= 0) return;
    DalayTime -= client.clock.step;
    // True just on the think that uses up the time: 0.01 left and a step of 0.03 give -0.02, and
    // the warning goes out once.
    if (DalayTime <= 0) WarnOfBoss().take(self);
  }

 private:
  float DalayTime = 0;  // seconds left
};

// BOSSAlarm_173 carries both a Gates and the timer. Three entries shut Door_2, one on
// MonsterTrigger7 and two on BossTrigger.
const SceneScripts scene = {
    "173_JYFB_UndergroundPalace_03",
    {
        {"TitleWord_163", TitleCard{70013, 70049, 1611}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger7", "Door_2", Objective(70323)}}}},
        {"Door_Trigger1", Gates{.shuts = {{"BossTrigger", "Door_2"}}}},
        {"BOSSAlarm_173", Gates{.shuts = {{"BossTrigger", "Door_2"}}}, Alone<BossAlarm>{}},
        {"BossTrigger", Gates{.cleared = {{"", RemoveEffects({"GuangQuan1"})},
                                          {"", RemoveEntities({"BOSSLCX"})},
                                          {"", Objective(70324)}}}},
        {"BossTrigger2", Gates{.cleared = {{"", Objective(-1)}}}},
    }};

}  // namespace
