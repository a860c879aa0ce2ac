// Activities 263 and 264: a platform carries the players up a tower, and rests at two stops until the wave
// there is dead. In 263 it waits for three players first; in 264 it leaves at once.
#include <fmt/format.h>

#include <cmath>

#include "client/Character.h"
#include "client/Client.h"
#include "framework/Movies.h"
#include "framework/monster/BossIntro.h"
#include "framework/scene/Gates.h"
#include "framework/scene/Guide.h"
#include "framework/scene/Lift.h"
#include "framework/scene/Lobby.h"
#include "framework/scene/Story.h"

namespace {

constexpr std::string_view sounds = "Scene_HillandForest";
const Steps departs = RideSounds(sounds, "Scene_TianGongElevator");
const Steps arrives = PlaySound(sounds, "Scene_TianGongElevator_fin");

// The client treats players on a platform in its own way.
Step SetRiding(bool riding) {
  return {[riding](SceneEntity& self) {
    if (GamePlayingModule* module = self.client.game.GetGamePlayingModule())
      module->SetPlayerStateForSecretHeavenElevator(riding);
  }};
}

// Whoever is left of a group of numbered figures
void ForEach(SceneEntity& self, std::string_view name, int first, int last,
             const std::function<void(SceneEntity& figure)>& act) {
  // Both ends count, and numbers are padded to two digits: 7 gives TianGongZhanShi07. Figures
  // already gone are passed over, so a range may be worked through again.
  for (int number = first; number <= last; ++number) {
    if (SceneEntity* figure = self.client.scene.GetEntity(fmt::format("{}{:02}", name, number))) act(*figure);
  }
}
Step RemoveSoldiers(int first, int last) {
  return {[=](SceneEntity& self) {
    ForEach(self, "TianGongZhanShi", first, last, [](SceneEntity& soldier) { soldier.Remove(); });
  }};
}
// A floor up, and around the tower by that angle
Step MoveSoldiers(float degrees, float turn) {
  // Turns each position around the origin of x and y, so the tower's axis must lie there. With 58
  // degrees a soldier at (1000, 0, 0) comes to about (530, 848, 3000). The turn is the soldier's
  // own and is given apart from the angle: 354 degrees around goes with a turn of -4.
  return {[=](SceneEntity& self) {
    const float angle = degrees * static_cast<float>(M_PI) / 180;
    const float c = std::cos(angle);
    const float s = std::sin(angle);
    ForEach(self, "TianbingZhanShi", 1, 17, [=](SceneEntity& soldier) {
      const Vector3 from = soldier.GetPosition();
      soldier.IncOrientation({turn, 0, 0});
      soldier.SetPosition({from.x * c - from.y * s, from.x * s + from.y * c, from.z + 3000});
    });
  }};
}

// Both activities share these rows. A cleared wave sends the platform on its next leg: wave 1
// starts leg 2 and wave 2 starts leg 3, since firstLeg has taken leg 1.
Gates Floors() {
  // The same step stands under all seven boss triggers, so the upper soldiers go whichever boss is
  // entered.
  const Step soldiersAbove = RemoveSoldiers(15, 26);
  const auto next = [](int leg, std::string_view camera) {
    return Steps{Depart("elevator", leg).After(0.5f), SendEvent("Idle", {camera}).After(0.5f)};
  };
  return {.entered = {{"MonsterTrigger2", RemoveSoldiers(1, 14)},
                      {"BossTrigger0", soldiersAbove},
                      {"BossTrigger1", soldiersAbove},
                      {"BossTrigger2", soldiersAbove},
                      {"BossTrigger3", soldiersAbove},
                      {"BossTrigger4", soldiersAbove},
                      {"BossTrigger5", soldiersAbove},
                      {"BossTrigger6", soldiersAbove}},
          .cleared = {{"MonsterTrigger1", next(2, "M_TianGong_JingTou2")},
                      {"MonsterTrigger2", next(3, "M_TianGong_JingTou3")}}};
}
// Taken after the lobby in 263 and at load in 264.
const Steps firstLeg = {Depart("elevator", 1), SendEvent("Idle", {"M_TianGong_JingTou1"})};

// The height is set to the exact end of the leg before the riding state is taken off the players.
Lift::Leg RideUpTo(float z) {
  return {.z = z, .arrived = {SetHeights({"elevator"}, z), SetRiding(false), arrives}};
}

void HideHeights(SceneEntity& self) { self.client.game.SetSyncPositionIgnoreZ(true); }

void StrengthenPlayer(SceneEntity& self) {
  PlayerCharacter* player = self.client.vornesk.GetLocalPlayer();
  if (!player) return;
  for (int state : {221, 237}) player->OnStartEffectByStateID(state);
}

void BringBossUp(SceneEntity& self) {
  if (Character* boss = Vornesk::CastToCharacter(self.client.scene.GetEntity("NZSTZ")))
    boss->Teleport({-17, -101, 8826});
}

// Takes view and input from the player while the camera runs, and gives them back once, whether
// the camera ends or is destroyed.
class TianGongCamera : public Script {
 public:
  using Script::Script;
  void OnEventCameraStart() override {
    ShowBossBanner(self);
    GiveView(false);
  }
  void OnEventCameraEnd() override {
    ShowBossBanner(self);
    // Gives the view back before the entity goes. A second call after Remove finds the player
    // already has it and does nothing.
    OnDestroy();
    self.Remove();
  }
  // Also covers a camera destroyed halfway, which would otherwise leave the player without his
  // view.
  void OnDestroy() override {
    if (!m_playerHasView) GiveView(true);
  }

 private:
  void GiveView(bool toPlayer) {
    // Noted before the module is looked up, so the flag changes even when there is none.
    m_playerHasView = toPlayer;
    if (GamePlayingModule* module = client.game.GetGamePlayingModule()) {
      toPlayer ? module->ReplaceCameraAndUIToPlayer() : module->SetInputEnabled(false);
      module->ShowInputMap(Vornesk::ETypeVirtualInputMap_DaloCamera, toPlayer);
    }
    InvokeOnMovie(client, MainUi, "PlayBtnShow", {toPlayer});
  }

  // True at first, so a camera destroyed before it starts gives nothing back.
  bool m_playerHasView = true;
};

// The lobby waits for three players, marks them as riding, waits 3 and starts the first leg. The
// stops lie 3000 apart, the same height by which MoveSoldiers lifts the soldiers; keep the two in
// step.
const SceneScripts forThree = {
    "263_HD_Activity_01",
    {
        {"MainLayer_SceneScript", Arrivals{"elevator"}, AtLoad(HideHeights),
         DisplaySetup{Display("SettingDisplay", false)}},
        {"263_elevator", Lobby{.players = 3, .caption = 11983, .then = {SetRiding(true), Wait(3), firstLeg}},
         Lift{.ready = 0,
              .takesInput = false,
              .speed = 300,
              .departs = {SetRiding(true), departs},
              .legs = {RideUpTo(2300), RideUpTo(5300), RideUpTo(8300)}}},
        {"trigger_begin", Floors()},
        {"LittleMonster", OnEntry(Fire({"MonsterTrigger3"}))},
        {"Modelmove", Gates{.entered = {{"ModelTrigger1", MoveSoldiers(58, 58)},
                                        {"ModelTrigger2", MoveSoldiers(354, -4)}}}},
        {"name", OnClear(BringBossUp)},
        {"BossBattle", AtLoad(StrengthenPlayer)},
        {"TianGongCamera", Alone<TianGongCamera>{}},
    }};

// There is no lobby here, so the ride starts at load. The arrival sound is set for the whole lift,
// as the legs have no steps of their own, and the riding state is not used.
const SceneScripts forOne = {"264_HD_Activity_01",
                             {
                                 {"MainLayer_SceneScript", Alone<Script>{}},
                                 {"264_elevator",
                                  Lift{.ready = 0,
                                       .takesInput = false,
                                       .speed = 300,
                                       .departs = departs,
                                       .arrives = arrives,
                                       .legs = {{.z = 2300}, {.z = 5300}, {.z = 8300}}},
                                  AtLoad(firstLeg)},
                                 {"trigger_begin", Floors()},
                             }};

}  // namespace
