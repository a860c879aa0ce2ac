/*
 * Sends camera scripts the events that start and end a view and checks what they do to the
 * player's screen. One test maps skill events to camera effects, one checks that input and display
 * are given back, and one follows a view along a route through the city.
 */
#include "headless/characters/Figure.h"
#include "headless/world/Cameras.h"
#include "headless/world/Taken.h"
#include "tests/Fixture.h"

namespace {

using CamerasTest = Fixture;

TEST_F(CamerasTest, ASkillLeadsThePlayersCamera) {
  Figure& camera = world.Put<Figure>("camera", Vector3(0));
  camera.Attach("Scripts/Camera");
  const auto* component = camera.GetComponent<CAdventureCamera>();
  // Each event must choose its own effect; the journal records the effect as a number, hence the
  // conversion below.
  const std::pair<Vornesk::CameraEventType, Vornesk::CameraTrackEffect> effects[] = {
      {Vornesk::kEventCameraStart, Vornesk::CAdventureCamera_movie_skeleton},
      {Vornesk::kEventCameraBonePosEnd, Vornesk::CAdventureCamera_movie_skeleton_NoFadeOut},
      {Vornesk::kEventCameraBonePosVerticalStart, Vornesk::CAdventureCamera_moive_skeleton_pos_vertical},
  };
  for (const auto& [type, effect] : effects) {
    camera.Call([&](Script& script) { script.OnProcessEvent(component->GetEventIDFromEventType(type)); });
    EXPECT_EQ(Calls("SwitchCameraTrackEffect").back(), std::to_string(effect));
  }
  // Neither an unknown event nor the start of a path may switch the effect, so the count stays at
  // three. The end of the path switches once more and restores the camera.
  camera.Call([](Script& script) { script.OnProcessEvent(-1); });
  camera.Call([](Script& script) { script.OnPathCameraAction("pathStarted"); });
  EXPECT_EQ(Calls("SwitchCameraTrackEffect").size(), 3);
  camera.Call([](Script& script) { script.OnPathCameraAction("pathFinished"); });
  EXPECT_EQ(Calls("SwitchCameraTrackEffect").size(), 4);
  EXPECT_EQ(Calls("RestoreCameraProxy").size(), 1);
}

TEST_F(CamerasTest, AReplyAndABossTakeTheScreenAndGiveItBack) {
  for (const auto& [script, taken] :
       {std::pair("Scripts/NPC/ReplyCamera", "display, input, input map"),
        std::pair("Scripts/Scenes/263_HD_Activity_01/TianGongCamera", "input, input map")}) {
    SCOPED_TRACE(script);
    Thing& camera = world.Add("camera");
    camera.Attach(script);
    camera.Call([](Script& script) { script.OnEventCameraStart(); });
    EXPECT_EQ(TakenFromPlayer(world), taken);
    camera.Call([](Script& script) { script.OnEventCameraEnd(); });
    EXPECT_EQ(TakenFromPlayer(world), "");
    // One frame later the camera must have removed itself, which also frees its key for the next
    // round.
    world.Frame();
    EXPECT_FALSE(world.GetEntity("camera"));
  }
}

TEST_F(CamerasTest, AViewTravelsThroughTheCity) {
  Thing& layer = world.Add("layer");
  layer.Attach("Scripts/MainCity_PathCamera");
  // Without a route the call must do nothing: the lists below are complete and hold a single
  // start.
  layer.Call([](Script& script) { script.Init(); });  // no route yet
  world.Put<Route>("pathcam", Vector3(1, 2, 3));
  layer.Call([](Script& script) { script.Init(); });
  layer.Call([](Script& script) { script.OnEndPathCamera(); });
  EXPECT_EQ(journal.All("pathcam"), (Lines{"Start()", "Stop()"}));
  // The view is detached last, after it has been turned and moved to the position of the route.
  EXPECT_EQ(journal.All("view"), (Lines{"AttachTo(pathcam)", "SetRotation((1, 0, 0), (0, 0, 1))",
                                        "SetPosition((1, 2, 3))", "Detach()"}));
}

}  // namespace
