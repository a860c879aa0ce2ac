// The cameras that take the view from the player: during skills, for an answer, on a path through the city.
#include "framework/Cameras.h"

#include "client/Client.h"
#include "client/Script.h"
#include "framework/Registry.h"

namespace {

// The player's own camera follows the character's bones while a skill says so.
class SkillCamera : public Script {
 public:
  using Script::Script;

  // Translates a skill's camera event into a track effect. An entity without an adventure camera
  // ignores the events.
  void OnProcessEvent(int event) override {
    auto* camera = self.GetComponent<CAdventureCamera>();
    if (!camera) return;
    // All three end events lead to the same effect, the one without a fade.
    constexpr std::pair<Vornesk::CameraEventType, Vornesk::CameraTrackEffect> effects[] = {
        {Vornesk::kEventCameraStart, Vornesk::CAdventureCamera_movie_skeleton},
        {Vornesk::kEventCameraEnd, Vornesk::CAdventureCamera_movie_skeleton_NoFadeOut},
        {Vornesk::kEventCameraBonePosStart, Vornesk::CAdventureCamera_moive_skeleton_pos},
        {Vornesk::kEventCameraBonePosEnd, Vornesk::CAdventureCamera_movie_skeleton_NoFadeOut},
        {Vornesk::kEventCameraBonePosVerticalStart, Vornesk::CAdventureCamera_moive_skeleton_pos_vertical},
        {Vornesk::kEventCameraBonePosVerticalEnd, Vornesk::CAdventureCamera_movie_skeleton_NoFadeOut},
    };
    for (const auto& [type, effect] : effects) {
      // The number of an event is known only to the camera, so the table holds types and each is
      // translated before it is compared. The first match ends the search.
      if (event == camera->GetEventIDFromEventType(type)) return camera->SwitchCameraTrackEffect(effect);
    }
  }

  void OnPathCameraAction(std::string_view action) override {
    if (action != "pathFinished") return;
    if (auto* camera = self.GetComponent<CAdventureCamera>())
      camera->SwitchCameraTrackEffect(Vornesk::CAdventureCamera_movie_skeleton_FadeOut);
    // Runs even if the entity has no adventure camera of its own.
    if (CameraTrackMng* tracks = client.game.GetCameraTrackMng()) tracks->RestoreCameraProxy();
  }
};

// Plays one move and goes.
class ReplyCamera : public Script {
 public:
  using Script::Script;

  void OnEventCameraStart() override {
    GamePlayingModule* module = client.game.GetGamePlayingModule();
    if (!module) return;
    // Set only once there is a module to take the view from, so that OnDestroy gives back nothing
    // that was never taken.
    m_hasView = true;
    module->ShowCurrentShowingUIs(false);
    module->SetInputEnabled(false);
    module->ShowInputMap(Vornesk::ETypeVirtualInputMap_DaloCamera, false);
  }

  void OnEventCameraEnd() override {
    // Gives the view back before the entity goes. Should the removal call OnDestroy again, the
    // cleared flag makes that second call do nothing.
    OnDestroy();
    self.Remove();
  }

  void OnDestroy() override {
    GamePlayingModule* module = client.game.GetGamePlayingModule();
    // The exchange reads and clears the flag in one step, so the view is handed back at most once
    // for each start.
    if (!std::exchange(m_hasView, false) || !module) return;
    module->ShowInputMap(Vornesk::ETypeVirtualInputMap_DaloCamera, true);
    module->ReplaceCameraAndUIToPlayer();
  }

 private:
  bool m_hasView = false;
};

// Looks the route up by name both times and keeps no pointer to it, so a scene without "pathcam"
// simply has no ride.
class CityPathCamera : public Script {
 public:
  using Script::Script;

  void Init() override {
    if (CameraRoute* route = FindRoute(client, "pathcam")) SetPathCamera(client, *route);
  }

  void OnEndPathCamera() override {
    if (CameraRoute* route = FindRoute(client, "pathcam")) route->Stop();
    // The view is detached whether or not the route was found.
    client.view.Detach();
  }
};

const MixedScripts scripts = {{"Scripts/Camera", Alone<SkillCamera>{}},
                              {"Scripts/NPC/ReplyCamera", Alone<ReplyCamera>{}},
                              {"Scripts/MainCity_PathCamera", Alone<CityPathCamera>{}}};

}  // namespace
