// Dungeon 117, YunMengShan 05: its lift follows the frame rate.
#include "client/Client.h"
#include "client/Surroundings.h"
#include "framework/Windows.h"
#include "framework/monster/BossIntro.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

namespace {

// Goes down by the same bit in every frame, but not more often than a hundred times a second.
class Elevator : public Script {
 public:
  using Script::Script;
  // The passage is keyed by the address of arrival, the same one that OnThink reports as reached,
  // so the two must go on using one key.
  static void Describe(Surroundings& surroundings) {
    surroundings.platforms = {"elevator"};
    surroundings.passages = {{&arrival, "goes down"}};
  }
  // Gives the input back if the lift is destroyed on its way down; after arrival isBegin is false
  // and nothing is left to undo.
  void OnDestroy() override {
    if (isBegin) SetPlayerInput(client, true);
  }
  // Starts the ride and tells whether it did. The exchange sets m_boarded and yields its old
  // value, so the first call returns true and later ones false, even after arrival.
  bool Board() {
    if (std::exchange(m_boarded, true)) return false;
    isBegin = true;
    SetPlayerInput(client, false);
    return true;
  }
  void OnThink() override {
    if (!isBegin) return;
    g_CurTime += client.clock.step;
    if (g_CurTime < 0.01f) return;
    // The excess is dropped, not carried over. Steps of 0.004 move the lift in every third frame,
    // steps of 0.02 in each one.
    g_CurTime = 0;
    Raise(self, -2);
    // Tested after the move, so the lift may stop a little below 130: from 133 it goes to 131,
    // then 129, and ends there.
    if (self.GetPosition().z > 130) return;
    isBegin = false;
    SetPlayerInput(client, true);
    client.log.Reached(&arrival);
  }

 private:
  // Only its address matters, as a key; the value is not read.
  static constexpr char arrival = 0;
  bool m_boarded = false;  // it goes down once
  bool isBegin = false;
  float g_CurTime = 0;  // since the last bit
};

// The condition itself starts the lift, so testing it has an effect. It fails if there is no such
// entity, if that has no Elevator script, or if the lift was boarded before.
const Step board = {.onlyIf =
                        [](SceneEntity& self) {
                          SceneEntity* platform = self.client.scene.GetEntity("elevator");
                          auto* elevator = platform ? platform->GetScript<Elevator>() : nullptr;
                          return elevator && elevator->Board();
                        },
                    .boards = "elevator"};

const SceneScripts scene = {
    "117_FB_YunMengShan_05",
    {
        {"TitleWord_117", TitleCard{70199, 70211, 70223}},
        {"Door_Trigger", Gates{.shuts = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_1"},
                                         {"MonsterTrigger3", "Door_3"}},
                               .rise = 400,
                               .opens = {{"MonsterTrigger1", "Door_1"},
                                         {"MonsterTrigger2", "Door_2"},
                                         {"MonsterTrigger3", "Door_4", ShowEffects({"guide"})}},
                               .fall = -600,
                               .showGateEffect = true,
                               .entered = {{"MonsterTrigger1", Objective(70299)},
                                           {"MonsterTrigger5", Objective(70301).After(7)},
                                           {"MonsterTrigger5", ShowBossBanner}},
                               .cleared = {{"MonsterTrigger5", Objective(-1)}}}},
        {"Door_Open_trigger", Gates{.opens = {{"MonsterTrigger2", "Door_2"},
                                              {"MonsterTrigger4", "Door_4", ShowEffects({"guide"})}},
                                    .fall = -600,
                                    .loaded = {{"", HideEffects({"guide"})}},
                                    .cleared = {{"MonsterTrigger2", Objective(70300)}}}},
        {"107_elevator", Alone<Elevator>{}},
        {"Elevator_Trigger", OnPlayerEntry({board, RaiseGates({"Door_4"}, 1200)})},
    }};

}  // namespace
